using SkiaSharp;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class CampaignMap : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void WideWindowsBeginWithWhatIsNextUntilAllIsWon()
    {
        _game.Stage.Fit(new SKSizeI(1920, 1080));
        Enter(stagesWon: 45);
        var (zoom, next) = (CameraManager.Current!.Zoom, _game.Driver.Screen.Find("area 5").ScreenPosition);
        Assert.InRange(next.Y, _game.Stage.Height * 0.25, _game.Stage.Height * 0.75);
        _game.Driver.Gone("NEONADA IS YOURS!");

        _game.Driver.Tap("Empire");
        _game.Driver.Wait(2);
        Enter(stagesWon: 100);
        _game.Driver.See("NEONADA IS YOURS!");
        Assert.True(CameraManager.Current!.Zoom < zoom);
    }

    public void Dispose() => _game.Dispose();

    private void Enter(int stagesWon)
    {
        _game.Driver.SetPlayer([$"stages={stagesWon}"]);
        _game.Driver.Tap("Campaign");
        _game.Driver.Wait(2);
    }
}
