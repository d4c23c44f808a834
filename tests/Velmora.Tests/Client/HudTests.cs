using Utility.Localization;
using Velmora.Driving;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class HudTests : IDisposable
{
    /// <summary>The seconds after which what flies to its counter has all but arrived.</summary>
    private const double AlmostThere = 1.06;

    private readonly OfflineGame _game = new();

    private static MainMenuManager Menu => MainMenuManager.Instance;

    private static MasterCanvasManager Canvas => MasterCanvasManager.Instance;

    [Fact]
    public void MenuFollowsMapsAndScreens()
    {
        var crimesMap = GameSceneManager.scenes[E_GameScenes.CrimesMap];
        GameSceneManager.scenes[E_GameScenes.CrimesMap] = () => new TestMap();
        ScreensManager.Instance.screensByName[E_ScreenName.ShopBuildingTab] = ScreensManager.Instance.Screen<TestShop>;
        Assert.Equal(E_MainMenuButtonType.empire, Menu.ActiveButton);

        _game.Driver.Tap("shop");
        _game.Driver.Wait(0.1);
        Assert.Equal(E_MainMenuButtonType.shop, Menu.ActiveButton);
        ScreensManager.Instance.ShowScreen(E_ScreenName.Inventory);
        Assert.Equal(E_MainMenuButtonType.none, Menu.ActiveButton);
        ScreensManager.Instance.CloseCurrentScreen();
        Assert.Equal(E_MainMenuButtonType.shop, Menu.ActiveButton);

        Menu.OnCrimesSelected();
        Menu.OnShopSelected();
        _game.Driver.Wait(1.2);
        Assert.Equal(E_GameScenes.CrimesMap, SharedData.currentScene);
        Assert.Equal(E_MainMenuButtonType.crimes, Menu.ActiveButton);
        Assert.True(ScreensManager.Instance.AreAllScreensClosed);
        Assert.IsType<CameraManager>(CameraManager.Current);
        Assert.Equal("crimes", CameraManager.Current.Name);

        Menu.OnEmpireSelected();
        _game.Driver.Wait(1.2);
        Assert.Equal(E_MainMenuButtonType.empire, Menu.ActiveButton);
        GameSceneManager.scenes[E_GameScenes.CrimesMap] = crimesMap;
    }

    [Fact]
    public void NoOfferNoRing()
    {
        API.GameAPI.OnUserDataReceived.Raise();
        Assert.DoesNotContain(_game.Stage.Shown, node => node is OfferShortcut);
    }

    [Fact]
    public void CounterRollsWhenTheFirstCoinLands()
    {
        SharedData.resourcesData.ModifyGoldLive(84);
        _game.Driver.Wait(2);
        SharedData.resourcesData.ModifyGoldRoll(5_000);
        Canvas.flyingGold.ShowFlyingResourcesUI(37);
        _game.Driver.Wait(0.6);
        Assert.Equal(5, Canvas.flyingGold.Children.Count);
        _game.Driver.See("84");
        _game.Driver.Until("5 000", 3);
        Assert.Empty(Canvas.flyingGold.Children);
    }

    [Fact]
    public void CounterWaitsForTheWheelToStop()
    {
        var gold = PlayerInfoUIManager.Instance.gold;
        gold.IsHeld = true;
        SharedData.resourcesData.ModifyGoldLive(4_321);
        _game.Driver.Wait(2);
        _game.Driver.Gone("4 321");
        gold.IsHeld = false;
        _game.Driver.Until("4 321", 2);
    }

    [Fact]
    public void FloatingTextIsReplacedAndGoes()
    {
        Canvas.floatingTextOne.ShowFloatingText("First");
        _game.Driver.Wait(1.5);
        Canvas.floatingTextOne.ShowFloatingText("Second");
        _game.Driver.Gone("First");
        _game.Driver.Wait(1.5);
        _game.Driver.See("Second");
        _game.Driver.Wait(0.6);
        _game.Driver.Gone("Second");

        // A new screen isn't covered by what was said on the last one, only by what is said with it.
        Canvas.floatingTextOne.ShowFloatingText("Past");
        _game.Driver.Wait(0.3);
        Canvas.floatingTextTwo.ShowFloatingText("Present");
        ScreensManager.Instance.ShowScreen(E_ScreenName.Inventory);
        _game.Driver.Wait(0.3);
        _game.Driver.Gone("Past");
        _game.Driver.See("Present");
        ScreensManager.Instance.CloseCurrentScreen();

        Canvas.floatingTextOne.ShowFloatingText("Answer");
        Canvas.floatingTextTwo.ShowFloatingText("News");
        _game.Driver.Wait(0.5);
        Assert.InRange((PlaceOf("Answer") - PlaceOf("News")).Length, 250, 500);

        Point PlaceOf(string text) => _game.Stage.Shown.Single(node => node.ReadableText == text).ScreenPosition;
    }

    [Fact]
    public void LevelIsSaidInTheLanguageOfTheMoment()
    {
        API.GameAPI.OnUserBuildingsDataReceived.Raise(
            JSONNode.Parse("""{"buildings": [{"id": 7, "type": "headquarter", "level": 7, "x": 0, "y": 0}]}"""));
        _game.Driver.Until("LV 7");
        var english = LocalizationManager.CurrentLanguageData;
        LocalizationManager.CurrentLanguageData = new Dictionary<string, string> { ["player_level"] = "POZ. {level}" };
        _game.Driver.Until("POZ. 7");
        LocalizationManager.CurrentLanguageData = english;
    }

    [Fact]
    public void SaleComesAndGoesByTheClock()
    {
        Assert.False(SharedData.IsSaleActive);
        SharedData.saleStartTimeSeconds.SetTimerValue = 0;
        SharedData.saleEndTimeSeconds.SetTimerValue = 3_600;
        _game.Driver.Wait(1.1);
        Assert.Contains(_game.Stage.Shown, node => node is HudShortcut { Name: "gold" });
        SharedData.saleEndTimeSeconds.SetTimerValue = 0;
        _game.Driver.Wait(1.1);
        Assert.DoesNotContain(_game.Stage.Shown, node => node is HudShortcut { Name: "gold" });
    }

    [Fact]
    public void ResearchPointsShowOnceThereIsALab()
    {
        Assert.Throws<StepFailed>(() => _game.Driver.Screen.Find("item_research_points"));
        Canvas.flyingResearchPoints.ShowFlyingResourcesUI(1);
        _game.Driver.Wait(AlmostThere);
        var missed = Assert.Single(Canvas.flyingResearchPoints.Children).ScreenPosition - _game.Driver.Screen.Find("bag").ScreenPosition;
        Assert.InRange(missed.Length, 0, 60);
        API.GameAPI.OnUserBuildingsDataReceived.Raise(
            JSONNode.Parse("""{"buildings": [{"id": 7, "type": "research_lab", "level": 1, "x": 0, "y": 0}]}"""));
        _game.Driver.Wait(0.1);
        _game.Driver.Tap("item_research_points");
        _game.Driver.Until("lab", 1);

        // The next player in this game may have none.
        API.GameAPI.OnUserBuildingsDataReceived.Raise(JSONNode.Parse("""{"buildings": []}"""));
        _game.Driver.Wait(0.1);
        Assert.Throws<StepFailed>(() => _game.Driver.Screen.Find("item_research_points"));
    }

    [Fact]
    public void ShortcutTellsHowLongToWaitAndThenThatItIsReady()
    {
        ScreensManager.Instance.screensByName[E_ScreenName.GoldenMachine] = ScreensManager.Instance.Screen<TestShop>;
        SharedData.goldMachineCountdownTimer.SetTimerValue = 90;
        _game.Driver.Until("1m", 1.1);
        var machine = _game.Stage.Shown.OfType<HudShortcut>().Single(shortcut => shortcut.Name == "machine");
        Assert.Contains(machine.Children, part => part.Opacity < 1);
        SharedData.goldMachineCountdownTimer.SetTimerValue = 0;
        _game.Driver.Until("SPIN", 1.1);
        Assert.DoesNotContain(machine.Children, part => part.Opacity < 1);
    }

    [Fact]
    public void ShieldIsSeenAsLongAsItProtects()
    {
        var duel = _game.Stage.Shown.OfType<HudShortcut>().Single(shortcut => shortcut.Name == "duel");
        var shown = duel.Children.Count(part => part.IsActive);
        SharedData.ShieldTimeLeft = 90;
        _game.Driver.Until("1m", 1.1);
        Assert.Equal(shown + 2, duel.Children.Count(part => part.IsActive));
        SharedData.ShieldTimeLeft = 0;
        _game.Driver.Wait(1.1);
        Assert.Equal(shown, duel.Children.Count(part => part.IsActive));
    }

    [Fact]
    public void NewcomersSeeWhereTheyCanGo()
    {
        var shop = _game.Stage.Shown.OfType<MainMenuButton>().Single(button => button.type == E_MainMenuButtonType.shop);
        foreach (var step in new[] { 5, 6 })
        {
            SharedData.tutorialProgress[E_TutorialType.main] = step;
            TutorialManager.OnMainTutorialStepChange.Raise();
            Assert.Equal(step == 5, shop.Children.Any(part => part.Opacity < 1));
        }
    }

    [Fact]
    public void BadgeFollowsWhatItWatches()
    {
        var shortcut = new HudShortcut("hat", E_ScreenName.Inventory, E_NotificationZoneType.boss_center);
        Canvas.Add(shortcut);
        foreach (var seconds in new[] { 0, 500, 0 })
        {
            SharedData.nextBossRecruitTimer.SetTimerValue = seconds;
            WSS.WSSConnectionManager.OnMessageApplied.Raise("boss_recruit");
            Assert.Equal(seconds == 0, shortcut.Badge == "!");
        }
    }

    [Fact]
    public void SidesMakeRoomAndComeBack()
    {
        var sides = Canvas.Children.OfType<SideBarsManager>().Single();
        var (left, right) = (_game.Driver.Screen.Find("bag").ScreenPosition, _game.Driver.Screen.Find("gear").ScreenPosition);
        sides.SlideOffScreen(true);
        _game.Driver.Wait(0.3);
        Assert.Throws<StepFailed>(() => _game.Driver.Screen.Find("bag"));
        Assert.Throws<StepFailed>(() => _game.Driver.Screen.Find("gear"));
        Canvas.dynamicFlyingItems.ShowFlyingItemsUI(E_ItemType.item_tape, 1);
        _game.Driver.Wait(AlmostThere);
        Assert.InRange(Assert.Single(Canvas.dynamicFlyingItems.Children).ScreenPosition.X, -1, 60);
        sides.SlideOffScreen(false);
        _game.Driver.Wait(0.3);
        Assert.Equal(left, _game.Driver.Screen.Find("bag").ScreenPosition);
        Assert.Equal(right, _game.Driver.Screen.Find("gear").ScreenPosition);
    }

    [Fact]
    public void BlockedCanvasTakesNoTouchUntilItIsReleased()
    {
        var bag = _game.Driver.Screen.Find("bag").ScreenPosition;
        Canvas.BlockInteraction(true);
        Canvas.BlockInteraction(true);
        _game.Stage.Pointer.Tap(bag);
        Assert.True(ScreensManager.Instance.AreAllScreensClosed);
        Assert.False(GameManager.allowBackButtonBehaviour);
        Canvas.BlockInteraction(false);
        _game.Driver.Wait(0.5);
        _game.Stage.Pointer.Tap(bag);
        Assert.False(ScreensManager.Instance.AreAllScreensClosed);
        Assert.True(GameManager.allowBackButtonBehaviour);

        Canvas.BlockInteraction(true);
        Assert.False(_game.Stage.Pointer.NodeAt((600, 1000))?.IsWithin(CameraManager.Current!) ?? false);
        Assert.Throws<StepFailed>(() => _game.Driver.Screen.Find("Close"));
        Canvas.BlockInteraction(false);
    }

    public void Dispose() => _game.Dispose();

    private sealed class TestShop : BaseScreenManager
    {
        public TestShop()
            : base(E_ScreenType.BehindUI) => screenRectangle = new Node();
    }

    private sealed class TestMap : BaseSceneManager
    {
        public TestMap() => Children = [rootMapObject = new CameraManager { Name = "crimes", Min = (-999, -999), Max = (999, 999) }];
    }
}
