using SkiaSharp;
using Velmora.Data;
using Velmora.Empire;
using Velmora.Managers;
using Velmora.Ui;
using static Velmora.E_EmpireBuildingType;
using static Velmora.Tests.OnlineGame;

namespace Velmora.Tests;

/// <summary>What the player sees of the city when the server or the finger has other plans.</summary>
public sealed class CityTests : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void RefusedUpgradeLeavesTheFactoryAlone()
    {
        _game.Server.SetPlayer(SharedData.userId, ["cash=0"]);
        GameManager.API.BuildingUpgrade(Factory);
        _game.Driver.Until("That didn't work");
        Assert.Equal(0, SharedData.resourcesData.Cash);
        Assert.False(Factory.IsUpgrading || Factory.IsBusy);
        Assert.False(OnServer(city => city.Buildings.Exists(building => building.Upgrade.IsSet)));
    }

    [Fact]
    public void MovesToFreeLandButNotWhereTheServerHasSomethingElse()
    {
        Move(Factory, new(2, -16));
        Assert.Equal((2, -16), PlaceOnServer(Factory));
        Assert.False(Factory.buildingManager.IsInTheAir);

        OnServer(city => city.Add(fountain, level: 1, x: -6, y: -6));
        Move(Factory, new(-6, -6));
        Assert.Equal(new GridPosition(2, -16), Factory.GridPosition);
        Assert.Equal(CityGrid.MiddleOf(Factory.GridPosition, Factory.Cells), Factory.buildingManager.Position);
    }

    [Fact]
    public void EachMoveReachesAServerThatWasAway()
    {
        _game.Server.Stop();
        Move(Factory, new(2, -16));
        Move(Factory, new(2, -6));
        _game.Server.Start();
        _game.Driver.Wait(8);
        Assert.Equal((2, -6), PlaceOnServer(Factory));
        Assert.Equal(CityGrid.MiddleOf(new(2, -6), Factory.Cells), Factory.buildingManager.Position);
    }

    /// <summary>After a cut line, for one, the server says where everything stands; perhaps it hasn't heard of the last move yet.</summary>
    [Fact]
    public void StaysWhereItWasMovedWhateverWasSaidBefore()
    {
        _game.Server.BeSilent();
        GameManager.API.GetUserBuildingsData();
        Move(Factory, new(2, -16));
        _game.Server.Speak();
        _game.Driver.Wait(1);
        Assert.Equal((2, -16), PlaceOnServer(Factory));
        Assert.Equal(new GridPosition(2, -16), Factory.GridPosition);
    }

    [Fact]
    public void ChangesPlacesWithOneOfItsSizeOnly()
    {
        var (farm, place) = (The(weed_farm), Factory.GridPosition);
        Move(Factory, farm.GridPosition);
        _game.Driver.Wait(0.5);
        Assert.Equal(((place.xPos, place.yPos), place), (PlaceOnServer(farm), farm.GridPosition));
        Assert.Equal(CityGrid.MiddleOf(place, farm.Cells), farm.buildingManager.Position);

        place = Factory.GridPosition;
        Move(Factory, The(headquarter).GridPosition);
        Assert.True(Factory.buildingManager.IsInTheAir);
        BuilderSystem.Deselect();
        Assert.Equal((place, false), (Factory.GridPosition, Factory.buildingManager.IsInTheAir));
        Assert.Equal(CityGrid.MiddleOf(place, Factory.Cells), Factory.buildingManager.Position);
    }

    [Fact]
    public void ClanCanHelpWithWhatIsBeingBuiltAlreadyAsSoonAsItHasAPlaceToMeet()
    {
        _game.Driver.SetPlayer(["headquarter=8", "cash=900000", "concrete=90000", "steel=90000", "weed_farm=8", "concrete_factory=8", "steel_factory=8", "city_block=8"]);
        GameManager.API.BuildingUpgrade(The(headquarter));
        _game.Server.Do(turn => turn.PlayerWith(long.Parse(SharedData.userId)).City.Add(assembly_point, level: 0, x: 2, y: -16).Upgrade = turn.In(TimeSpan.Zero));
        GameManager.API.GetUserBuildingsData();
        _game.Driver.Wait(0.2);
        Assert.False(The(headquarter).CanRequestHelp);
        GameManager.API.BuildingUpgradeConfirm(The(assembly_point));
        _game.Driver.Wait(0.2);
        Assert.True(The(headquarter).CanRequestHelp);
    }

    [Fact]
    public void StaysInTheHandWhileItsUpgradeEnds()
    {
        GameManager.API.BuildingUpgrade(Factory);
        _game.Driver.Wait(0.1);
        BuilderSystem.Instance.Select(Factory);
        _game.Driver.Wait(1);
        var finger = Factory.buildingManager.ScreenPosition;
        _game.Stage.Pointer.Down(finger);
        _game.Stage.Pointer.Move(finger + (0, 300));
        _game.Driver.Wait(15);
        Assert.True(Factory.HasFinishedUpgrading && Factory.buildingManager.IsInTheAir && Factory.buildingManager.IsSelected);

        _game.Stage.Pointer.Move(finger);
        _game.Stage.Pointer.Up();
        Assert.False(Factory.buildingManager.IsInTheAir || Factory.buildingManager.IsSelected);
    }

    [Fact]
    public void TwoQuickTapsPayOnce()
    {
        GameManager.API.BuildingUpgrade(Factory);
        _game.Driver.Wait(0.1);
        BuilderSystem.Instance.Select(Factory);
        var (gold, price) = (SharedData.resourcesData.Gold, Factory.UpgradeGoldCost);
        BuilderSystem.SelectedBuildingInstantUpgrade();
        BuilderSystem.SelectedBuildingInstantUpgrade();
        _game.Driver.Wait(0.5);
        Assert.Equal((2, gold - price), (Factory.BuildingLevel, SharedData.resourcesData.Gold));
    }

    [Fact]
    public void NewBuildingIsASiteUntilThePlayerHasSeenIt()
    {
        OnServer(city => city.Buildings.Find(building => building.Type == steel_factory)!.Level = 0);
        GameManager.API.GetUserBuildingsData();
        _game.Driver.Wait(0.2);
        Factory.Read(JSONNode.Parse("""{"upgrade_time_left": 5}"""));
        _game.Driver.Tap("steel_factory");
        _game.Driver.Wait(0.3);
        _game.Driver.See("Under construction");
        _game.Driver.Gone("Info");
        Assert.Equal(E_BuildingStatus.UnderConstruction, Factory.Status);

        Factory.Read(JSONNode.Parse("""{"upgrade_time_left": -1, "level": 1}"""));
        _game.Driver.Wait(0.3);
        _game.Driver.See("Info");
    }

    [Fact]
    public void ClanIsAskedForHelpOnceAndOnlyIfThereIsOne()
    {
        OnServer(city => city.Add(assembly_point, level: 1, x: 3, y: -12));
        GameManager.API.GetUserBuildingsData();
        _game.Driver.Wait(0.1);
        Factory.Read(JSONNode.Parse("""{"upgrade_time_left": 500, "can_request_help": 1}"""));
        TapBubbleOf(Factory);
        _game.Driver.Until("clan");
        Assert.True(Factory.CanRequestHelp);
        ScreensManager.Instance.CloseAllScreens();

        SharedData.playerData.selfPlayerData.clan.clan = "Night Owls";
        TapBubbleOf(Factory);

        // The server knows of no clan that could help.
        _game.Driver.Until("That didn't work");
        Assert.False(Factory.CanRequestHelp);
        SharedData.playerData.selfPlayerData.clan.clan = "";
    }

    [Fact]
    public void WhatIsReadyWhileThePlayerIsAwayIsToldByTheMenu()
    {
        SharedData.currentScene = E_GameScenes.CrimesMap;
        Factory.Read(JSONNode.Parse("""{"produce_time_left": 2}"""));
        _game.Driver.Wait(3);
        Assert.True(NotificationManager.IsLit(E_NotificationZoneType.mainMenu_empire));
        SharedData.currentScene = E_GameScenes.EmpireMap;
        GameSceneManager.onGameSceneChanged.Raise(E_GameScenes.CrimesMap);
        Assert.False(NotificationManager.IsLit(E_NotificationZoneType.mainMenu_empire));
    }

    [Fact]
    public void TwoFingersZoomTheMapAndLiftNothing()
    {
        BuilderSystem.Instance.Select(Factory);
        _game.Driver.Wait(0.5);
        var (map, finger) = (CameraManager.Current!, Factory.buildingManager.ScreenPosition);
        var zoom = map.Zoom;
        _game.Stage.Pointer.Down(finger);
        _game.Stage.Pointer.Pinch(finger, 1.2);
        _game.Stage.Pointer.Move(finger + (0, 200));
        Assert.False(Factory.buildingManager.IsInTheAir);
        _game.Stage.Pointer.Up();
        Assert.Equal(zoom * 1.2, map.Zoom, precision: 3);
    }

    /// <summary>It is what newcomers see first, and many of them in daylight.</summary>
    [Fact]
    public void NightIsBrightEnoughToSeeTheCity()
    {
        _game.Driver.Wait(2);
        using var screen = new SKBitmap(_game.Stage.Pixels.Width, _game.Stage.Pixels.Height);
        _game.Stage.Draw(screen.PeekPixels(), everything: true);
        var lightness = screen.Pixels.Average(pixel =>
        {
            pixel.ToHsl(out _, out _, out var share);
            return share / 100;
        });
        Assert.InRange(lightness, 0.37, 0.45);
    }

    public void Dispose() => _game.Dispose();

    private T OnServer<T>(Func<Server.Empire.City, T> act) =>
        _game.Server.Read(SharedData.userId, player => act(player.City));

    private (int X, int Y) PlaceOnServer(BaseBuilding building) =>
        OnServer(city => (city[building.buildingId].X, city[building.buildingId].Y));

    private void TapBubbleOf(BaseBuilding building)
    {
        _game.Driver.Wait(0.5);
        _game.Stage.Pointer.Tap(
            _game.Stage.Shown.OfType<BubbleButton>().Single(bubble => bubble.IsWithin(building.buildingManager)).ScreenPosition);
    }

    /// <summary>Selects it and drags it there, as far as a finger can reach.</summary>
    private void Move(BaseBuilding building, GridPosition corner)
    {
        var map = CameraManager.Current!;
        BuilderSystem.Instance.Select(building);
        _game.Driver.Wait(0.5);
        map.Zoom = map.MinZoom;
        var way = map.ToScreen(CityGrid.MiddleOf(corner, building.Cells)) - building.buildingManager.ScreenPosition;
        _game.Driver.Drag($"{building.buildingType}", way.X, way.Y);
        _game.Driver.Wait(0.2);
    }
}
