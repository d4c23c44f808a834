using SkiaSharp;
using Velmora.Managers;
using Velmora.Ui;

namespace Velmora.Tests;

public sealed class WidePeople : IDisposable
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
            _game.Stage.Shown.OfType<ShowreelManager>().Single().SlideShowreel(1);
            _game.Driver.Wait(0.1);
            _game.Stage.Fit(window);
            _game.Driver.Wait(1);
            Assert.Equal(bosses, BossesInSight());
        }
    }

    [Fact]
    public void NothingLiesOnTheBedsOfAWideHospital()
    {
        _game.Driver.SetPlayer(["hospital=1", "wounds=50"]);
        ScreensManager.Instance.ShowScreen(E_ScreenName.RepairHospital);
        _game.Driver.Until("There's a bed free");
        _game.Stage.Fit(new SKSizeI(1920, 1080));
        _game.Driver.Wait(0.1);
        var (hint, bed) = (Text("There's a bed free"), _game.Stage.Shown.OfType<RepairQueueItemCellView>().First());
        Assert.True(hint.ScreenPosition.Y < bed.ScreenPosition.Y - bed.Height / 3, "It lies on them.");

        Node Text(string text) => _game.Stage.Shown.First(node => node.ReadableText?.Contains(text) == true);
    }

    public void Dispose() => _game.Dispose();

    private int BossesInSight() => _game.Stage.Shown.OfType<BossCard>().Count(card => card.Parent!.Opacity > 0);
}
