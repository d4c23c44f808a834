using Velmora.Managers;

namespace Velmora.Tests;

public sealed class MapMoves : IDisposable
{
    private readonly OfflineGame _game = new();

    [Fact]
    public void MapGoesOnAfterASwipeButNotAfterARest()
    {
        var map = CameraManager.Current!;
        _game.Driver.Drag("CameraManager", 200, 0);
        var released = map.Centre;
        _game.Driver.Wait(1.5);
        Assert.True(map.Centre.X < released.X - 50);

        _game.Stage.Pointer.Down((600, 1000));
        _game.Stage.Pointer.Move((700, 1000));
        _game.Driver.Wait(0.5);
        _game.Stage.Pointer.Up();
        released = map.Centre;
        _game.Driver.Wait(0.5);
        Assert.Equal(released, map.Centre);
    }

    [Fact]
    public void WheelZoomsSmoothlyRoundThePointer()
    {
        var map = CameraManager.Current!;
        map.Zoom = 1;
        Point pointer = (900, 700);
        var place = map.FromScreen(pointer);
        _game.Stage.Pointer.Wheel(pointer, (0, 3));
        _game.Driver.Wait(0.05);
        Assert.InRange(map.Zoom, 1.01, 1.5);
        _game.Driver.Wait(0.5);
        Assert.Equal(Math.Pow(1.15, 3), map.Zoom, precision: 2);
        Assert.True((map.FromScreen(pointer) - place).Length < 1);
    }

    [Fact]
    public void CameraGoesToAPlaceAndStaysWithinTheCity()
    {
        var map = CameraManager.Current!;
        map.PanCameraToPosition((300, -500));
        map.PanCameraToPosition((0, 0));
        Assert.False(map.CanMove);
        _game.Driver.Wait(1.2);
        Assert.Equal((300, -500), (Math.Round(map.Centre.X), Math.Round(map.Centre.Y)));
        Assert.True(map.CanMove);

        map.PanAndZoomCameraToPosition((0, -700), 1.5, p_lockAfterZoom: true, p_zoomDuration: 0.4);
        _game.Driver.Wait(0.5);
        Assert.Equal(1.5, map.Zoom, precision: 3);
        Assert.False(map.CanMove);
        map.UnFocusAndEnable(1, 0.4);
        _game.Driver.Wait(0.5);
        Assert.True(map.CanMove);

        map.SetCameraPositionAndZoom((99_999, 0), 1, p_lockAfterZoom: false);
        var near = map.Centre.X;
        map.Zoom = 0.7;
        Assert.Equal(near + _game.Stage.Width / 2, map.Centre.X + _game.Stage.Width / 2 / 0.7, precision: 3);
    }

    public void Dispose() => _game.Dispose();
}
