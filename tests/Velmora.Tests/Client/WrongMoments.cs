using Velmora.Data;
using Velmora.Empire;
using Velmora.Managers;
using Velmora.Ui;
using static Velmora.E_EmpireBuildingType;
using static Velmora.Tests.OnlineGame;

namespace Velmora.Tests;

/// <summary>What the player does while the game is busy with something else.</summary>
public sealed class WrongMoments : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void WhoTapsTwiceBuysOnce()
    {
        AskForMissingCash("UPGRADE");
        var buy = _game.Stage.Shown.OfType<Button>().Single(button => button.Text == "BUY").ScreenPosition;
        _game.Stage.Pointer.Tap(buy);
        _game.Driver.Wait(0.08);
        _game.Stage.Pointer.Tap(buy);
        _game.Driver.Wait(0.5);
        Assert.Equal((98, 0), (SharedData.resourcesData.Gold, SharedData.resourcesData.Cash));
        Assert.True(Factory.IsUpgrading && ScreensManager.Instance.AreAllScreensClosed);
    }

    [Fact]
    public void WhoTapsTwiceOnUpgradeReadsWhatItCosts()
    {
        BuilderSystem.Instance.Select(Factory);
        _game.Driver.Wait(0.5);
        var upgrade = _game.Driver.Screen.Find("building_menu_upgrade").ScreenPosition;
        _game.Stage.Pointer.Tap(upgrade);
        _game.Driver.Wait(0.12);
        _game.Stage.Pointer.Tap(upgrade);
        _game.Driver.Wait(0.5);
        Assert.Equal(E_ScreenName.EmpireBuildingUpgrade, ScreensManager.Instance.currentScreenName);
        Assert.False(_game.Driver.Screen.CanTap("building_menu_upgrade"));
        _game.Driver.GoBack();
        _game.Driver.Tap("building_menu_upgrade");
    }

    /// <summary>The question who shall build it comes in the place of the one about the cash.</summary>
    [Fact]
    public void WhoTapsTwiceOnBuyPaysForOneThing()
    {
        _game.Driver.SetPlayer(["gold=1000"]);
        GameManager.API.BuildingUpgrade(The(weed_farm));
        _game.Driver.Wait(0.2);
        AskForMissingCash("UPGRADE", gold: 1000);
        var left = 1000 - SharedData.resourceExchange!.GoldPrice;
        var buy = _game.Driver.Screen.Find("BUY").ScreenPosition;
        _game.Stage.Pointer.Tap(buy);
        _game.Driver.Wait(0.1);
        _game.Stage.Pointer.Tap(buy);
        _game.Driver.Wait(0.5);
        Assert.True(ScreensManager.Instance.simpleDialogScreen.Shows(E_simpleDialogType.BuilderNotAvailableUpgrade));
        Assert.Equal((left, 1), (SharedData.resourcesData.Gold, The(weed_farm).BuildingLevel));
    }

    /// <summary>He would also pass over somebody whom he hasn't seen.</summary>
    [Fact]
    public void WhoTapsTwiceForAnotherOpponentPaysOnce()
    {
        _game.Driver.SetPlayer(["boss_harry=5", "boss_zuri=5", "weapon_katana=5", "cash=1000"]);
        foreach (var name in new[] { "duel", "PREPARE AN ATTACK", "BEST TEAM", "FIND AN OPPONENT" })
        {
            _game.Driver.Wait(1);
            _game.Driver.Tap(name);
        }

        _game.Driver.Until("What there is to win");
        _game.Driver.Wait(0.5);
        var left = SharedData.resourcesData.Cash - SharedData.pvpInfo.OpponentInfo.skip_cost;
        var skip = _game.Driver.Screen.Find("pvp_skip").ScreenPosition;
        _game.Stage.Pointer.Tap(skip);
        _game.Driver.Wait(0.15);
        _game.Stage.Pointer.Tap(skip);
        _game.Driver.Wait(0.5);
        Assert.Equal(left, SharedData.resourcesData.Cash);
    }

    [Fact]
    public void NextGuestComesWhileThePlayerLooks()
    {
        ScreensManager.Instance.ShowScreen(E_ScreenName.BossCenter);
        _game.Driver.Until("Only here");
        var guest = SharedData.bossCenterDatabase.BossOfTheMonthTimer;
        guest.SetTimerValue = 2;
        _game.Driver.Wait(4);
        Assert.True(guest.AccurateTimeLeft > 60);
    }

    [Fact]
    public void PurchaseThatComesLateRaisesNoOtherBuilding()
    {
        AskForMissingCash("UPGRADE");
        _game.Server.BeSilent();
        _game.Driver.Tap("BUY");
        _game.Driver.GoBack();
        OpenUpgradeOf(The(simple_house));
        _game.Server.Speak();
        _game.Driver.Wait(0.5);
        Assert.Equal(98, SharedData.resourcesData.Gold);
        Assert.False(The(simple_house).IsUpgrading || Factory.IsUpgrading || ScreensManager.Instance.AreAllScreensClosed);
    }

    [Fact]
    public void WhoHasSpentAllGoldOnCashCanStillUpgrade()
    {
        AskForMissingCash("FINISH NOW", gold: 2);
        _game.Driver.Tap("BUY");
        _game.Driver.Wait(0.5);
        Assert.Equal((0, 1), (SharedData.resourcesData.Gold, Factory.BuildingLevel));
        _game.Driver.Tap("UPGRADE");
        _game.Driver.Wait(0.5);
        Assert.True(Factory.IsUpgrading);
    }

    [Fact]
    public void WhoHasSpentTheGoldElsewhereIsShownWhereThereIsSome()
    {
        AskForMissingCash("UPGRADE");
        _game.Server.SetPlayer(SharedData.userId, ["gold=0"]);
        _game.Driver.Tap("BUY");
        _game.Driver.Wait(0.5);
        Assert.Equal(E_ScreenName.ShopGoldTab, ScreensManager.Instance.currentScreenName);
    }

    [Fact]
    public void BackKeyTakesTheBuildingOutOfTheHand()
    {
        var (map, place) = (CameraManager.Current!, Factory.GridPosition);
        BuilderSystem.Instance.Select(Factory);
        _game.Driver.Wait(0.5);
        map.Zoom = map.MinZoom;
        _game.Stage.Pointer.Down(Factory.buildingManager.ScreenPosition);
        _game.Stage.Pointer.Move(map.ToScreen(CityGrid.MiddleOf(new(2, -6), Factory.Cells)));
        Assert.True(Factory.buildingManager.IsInTheAir);
        _game.Driver.GoBack();
        _game.Stage.Pointer.Move(map.ToScreen(CityGrid.MiddleOf(new(2, -16), Factory.Cells)));
        _game.Stage.Pointer.Up();
        _game.Driver.Wait(0.5);
        Assert.Equal(place, Factory.GridPosition);
        Assert.Equal(CityGrid.MiddleOf(place, Factory.Cells), Factory.buildingManager.Position);
    }

    [Fact]
    public void MenuOnItsWayOutOpensNothing()
    {
        BuilderSystem.Instance.Select(Factory);
        _game.Driver.Wait(0.5);
        var upgrade = _game.Stage.Shown.Single(node => node.Name == "building_menu_upgrade").ScreenPosition;
        BuilderSystem.Deselect();
        _game.Stage.Pointer.Tap(upgrade);
        Assert.True(ScreensManager.Instance.AreAllScreensClosed);
    }

    public void Dispose() => _game.Dispose();

    private void OpenUpgradeOf(BaseBuilding building)
    {
        BuilderSystem.Instance.Select(building);
        _game.Driver.Wait(0.5);
        _game.Driver.Tap("building_menu_upgrade");
        _game.Driver.Wait(0.5);
    }

    private void AskForMissingCash(string button, int gold = 100)
    {
        _game.Driver.SetPlayer(["cash=0", $"gold={gold}", "steel=500", "concrete=500"]);
        OpenUpgradeOf(Factory);
        _game.Driver.Tap(button);
        _game.Driver.Until("BUY");
        _game.Driver.Wait(0.5);
    }
}
