using Velmora.Empire;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>All that can come by itself comes while the player is in the middle of something.</summary>
public sealed class Interruptions : IDisposable
{
    private readonly OnlineGame _game = new();

    private static ScreensManager Screens => ScreensManager.Instance;

    [Fact]
    public void BackKeyLetsGoOfANewBuilding()
    {
        Begin("places a building");
        _game.Driver.Wait(1);
        _game.Driver.GoBack();
        _game.Driver.Wait(1);
        Assert.True(!BuilderSystem.IsHandFull && Screens.AreAllScreensClosed);
    }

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

    [Fact]
    public void WhoWritesWhileTheServerIsAwayWritesOn()
    {
        Begin("writes");
        _game.Server.Stop();
        _game.Driver.Wait(8);
        Assert.True(PopUp_TryingToReconnect.Instance.IsOpen);
        _game.Server.Start();
        _game.Driver.Wait(8);
        _game.Driver.Type("ere");
        Assert.Equal("Hello there", _game.Stage.Keyboard.Field?.Text);
    }

    public void Dispose() => _game.Dispose();

    /// <returns>What ends it.</returns>
    private Action Begin(string moment)
    {
        switch (moment)
        {
            case "places a building":
                BuilderSystem.Instance.SpawnNewBuilding(E_EmpireBuildingType.simple_house);
                return BuilderSystem.Deselect;
            case "moves a building":
                BuilderSystem.Instance.Select(OnlineGame.Factory);
                _game.Driver.Wait(0.5);
                _game.Stage.Pointer.Down(OnlineGame.Factory.buildingManager.ScreenPosition);
                _game.Stage.Pointer.Move(CameraManager.Current!.ToScreen(CityGrid.MiddleOf(new(2, -6), OnlineGame.Factory.Cells)));
                return _game.Stage.Pointer.Up;
            case "writes":
                Screens.ShowScreen(E_ScreenName.Chat);
                _game.Driver.Wait(1);
                _game.Driver.Tap("ChatInput");
                _game.Driver.Type("Hello th");
                return Screens.CloseAllScreens;
            default:
                SharedData.currentScene = E_GameScenes.PVPBattleArena;
                return () => SharedData.currentScene = E_GameScenes.EmpireMap;
        }
    }
}
