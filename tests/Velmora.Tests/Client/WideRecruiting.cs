using SkiaSharp;
using Velmora.Managers;
using Velmora.Ui;

namespace Velmora.Tests;

public sealed class WideRecruiting : IDisposable
{
    private readonly OnlineGame _game = new();

    /// <summary>Also if the window changes while they turn.</summary>
    [Fact]
    public void AWideStageShowsMoreBosses()
    {
        var narrow = _game.Stage.Pixels;
        ScreensManager.Instance.ShowScreen(E_ScreenName.BossCenter);
        _game.Driver.Until("Legends");
        BossRecruitScreenManager.Open(E_BossRecruitType.daily);
        _game.Driver.Wait(1);
        Assert.Equal(3, BossesInSight());
        foreach (var (window, bosses) in new[] { (new SKSizeI(1920, 1080), 5), (narrow, 3) })
        {
            _game.Stage.Shown.OfType<BossShowreel>().Single().SlideShowreel(1);
            _game.Driver.Wait(0.1);
            _game.Stage.Fit(window);
            _game.Driver.Wait(1);
            Assert.Equal(bosses, BossesInSight());
        }
    }

    public void Dispose() => _game.Dispose();

    private int BossesInSight() => _game.Stage.Shown.OfType<BossCard>().Count(card => card.Parent!.Opacity > 0);
}
