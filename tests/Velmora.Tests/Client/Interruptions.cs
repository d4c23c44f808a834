using Velmora.Empire;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>All that can come by itself comes while the player is in the middle of something.</summary>
public sealed class Interruptions : IDisposable
{
    private readonly OnlineGame _game = new();

    /// <summary>Not even the map moves away from where he looks.</summary>
    [Fact]
    public void CutLineLeavesThePortWhereThePlayerLooks()
    {
        _game.Driver.Tap("Crimes");
        _game.Driver.Wait(3);
        var map = CameraManager.Current!;
        _game.Driver.Drag("jewelry", -300, 200);
        _game.Driver.Wait(2);
        var before = map.Centre;
        _game.Server.Drop();
        _game.Driver.Wait(5);
        Assert.Equal(before, map.Centre);
    }

    public void Dispose() => _game.Dispose();
}
