using Velmora.Driving;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class HudTests : IDisposable
{
    private readonly Stage _stage = Game.OpenCity(new TestDevice(), scale: 0.25);
    private readonly Driver _player;

    public HudTests() => _player = new Driver(_stage);

    private static MainMenuManager Menu => MainMenuManager.Instance;

    private static MasterCanvasManager Canvas => MasterCanvasManager.Instance;

    [Fact]
    public void MenuFollowsMapsAndScreens()
    {
        GameSceneManager.scenes[E_GameScenes.CrimesMap] = () => new TestMap();
        ScreensManager.Instance.screensByName[E_ScreenName.ShopBuildingTab] = ScreensManager.Instance.Screen<TestShop>;
        Assert.Equal(E_MainMenuButtonType.empire, Menu.ActiveButton);

        _player.Tap("shop");
        _player.Wait(0.1);
        Assert.Equal(E_MainMenuButtonType.shop, Menu.ActiveButton);
        ScreensManager.Instance.ShowScreen(E_ScreenName.Inventory);
        Assert.Equal(E_MainMenuButtonType.none, Menu.ActiveButton);
        ScreensManager.Instance.CloseCurrentScreen();
        Assert.Equal(E_MainMenuButtonType.shop, Menu.ActiveButton);

        Menu.OnCrimesSelected();
        Menu.OnShopSelected();
        _player.Wait(1.2);
        Assert.Equal(E_GameScenes.CrimesMap, SharedData.currentScene);
        Assert.Equal(E_MainMenuButtonType.crimes, Menu.ActiveButton);
        Assert.True(ScreensManager.Instance.AreAllScreensClosed);
        Assert.IsType<CameraManager>(CameraManager.Current);
        Assert.Equal("crimes", CameraManager.Current.Name);

        Menu.OnEmpireSelected();
        _player.Wait(1.2);
        Assert.Equal(E_MainMenuButtonType.empire, Menu.ActiveButton);
        GameSceneManager.scenes.Remove(E_GameScenes.CrimesMap);
    }

    [Fact]
    public void CounterRollsWhenTheFirstCoinLands()
    {
        SharedData.resourcesData.ModifyGoldLive(84);
        _player.Wait(2);
        SharedData.resourcesData.ModifyGoldRoll(5_000);
        Canvas.flyingGold.ShowFlyingResourcesUI(37);
        _player.Wait(0.6);
        Assert.Equal(5, Canvas.flyingGold.Children.Count);
        _player.See("84");
        _player.Until("5 000", 3);
        Assert.Empty(Canvas.flyingGold.Children);
    }

    [Fact]
    public void TooltipRunsDownAndItsButtonActsOnce()
    {
        var (paid, price) = (0, 9);
        TooltipManager.Instance.ShowTooltip(
            "Opens in {time_left}",
            p_button: new TooltipButtonData("Now", () => paid += price) { goldPrice = () => price },
            p_timerUpdateValue: 3);
        _player.See("Opens in 3s");
        price = 8;
        _player.Until("Opens in 2s", 1.1);
        _player.Tap("8");
        _player.Wait(0.3);
        _player.Gone("Opens in");
        Assert.Equal(8, paid);

        TooltipManager.Instance.ShowTooltip("Over in {time_left}", p_timerUpdateValue: 2);
        _player.Wait(1.05);
        _player.See("Over in 1s");
        _player.Wait(1.2);
        _player.Gone("Over in");
    }

    [Fact]
    public void TooltipsListChoicesAndThings()
    {
        var chosen = "";
        TooltipManager.Instance.ShowMultiButtonTooltip([new("Greet", () => chosen = "greet"), new("Block", () => chosen = "block")]);
        _player.Tap("Block");
        _player.Wait(0.2);
        Assert.Equal("block", chosen);
        _player.Gone("Greet");

        TooltipManager.Instance.ShowMultiItemsTooltip([new(E_ItemType.item_cash, 1, 5_000), new(E_ItemType.item_gold, 2, 25)]);
        _player.See("5 000");
        _player.See("25");
    }

    [Fact]
    public void FloatingTextIsReplacedAndGoes()
    {
        Canvas.floatingTextOne.ShowFloatingText("First");
        _player.Wait(1.5);
        Canvas.floatingTextOne.ShowFloatingText("Second");
        _player.Gone("First");
        _player.Wait(1.5);
        _player.See("Second");
        _player.Wait(0.6);
        _player.Gone("Second");
    }

    [Theory]
    [InlineData("gear")]
    [InlineData("list")]
    [InlineData("clans")]
    [InlineData("item_cash")]
    public void TooltipStaysOnTheScreen(string anchor)
    {
        TooltipManager.Instance.ShowTooltip(string.Join(' ', Enumerable.Repeat("long", 80)), _player.Screen.Find(anchor));
        var balloon = TooltipManager.Instance.Children.OfType<TooltipBalloon>().Single();
        Assert.InRange(balloon.Left, 39, 1242);
        Assert.InRange(balloon.Right, 39, 1242);
        Assert.InRange(balloon.Top, 0, 2208);
        Assert.InRange(balloon.Bottom, 0, 2208);
    }

    [Fact]
    public void SaleComesAndGoesByTheClock()
    {
        Assert.False(SharedData.IsSaleActive);
        SharedData.saleStartTimeSeconds.SetTimerValue = 0;
        SharedData.saleEndTimeSeconds.SetTimerValue = 3_600;
        _player.Wait(1.1);
        Assert.Contains(_stage.Shown, node => node is HudShortcut { Name: "gold" });
        SharedData.saleEndTimeSeconds.SetTimerValue = 0;
        _player.Wait(1.1);
        Assert.DoesNotContain(_stage.Shown, node => node is HudShortcut { Name: "gold" });
    }

    [Fact]
    public void ResearchPointsShowOnceThereIsALab()
    {
        Assert.Throws<StepFailed>(() => _player.Screen.Find("item_research_points"));
        API.GameAPI.OnUserBuildingsDataReceived.Raise(
            JSONNode.Parse("""{"buildings": [{"id": 7, "type": "research_lab", "level": 1, "x": 0, "y": 0}]}"""));
        _player.Wait(0.1);
        _player.Tap("item_research_points");
        _player.Until("lab", 1);
    }

    [Fact]
    public void ShortcutTellsHowLongToWaitAndThenThatItIsReady()
    {
        ScreensManager.Instance.screensByName[E_ScreenName.GoldenMachine] = ScreensManager.Instance.Screen<TestShop>;
        SharedData.goldMachineCountdownTimer.SetTimerValue = 90;
        _player.Until("1m", 1.1);
        SharedData.goldMachineCountdownTimer.SetTimerValue = 0;
        _player.Until("SPIN", 1.1);
    }

    [Fact]
    public void SidesMakeRoomAndComeBack()
    {
        var sides = Canvas.Children.OfType<SideBarsManager>().Single();
        var (left, right) = (_player.Screen.Find("bag").ScreenPosition, _player.Screen.Find("gear").ScreenPosition);
        sides.SlideOffScreen(true);
        _player.Wait(0.3);
        Assert.Throws<StepFailed>(() => _player.Screen.Find("bag"));
        Assert.Throws<StepFailed>(() => _player.Screen.Find("gear"));
        sides.SlideOffScreen(false);
        _player.Wait(0.3);
        Assert.Equal(left, _player.Screen.Find("bag").ScreenPosition);
        Assert.Equal(right, _player.Screen.Find("gear").ScreenPosition);
    }

    [Fact]
    public void BlockedCanvasTakesNoTouchUntilItIsReleased()
    {
        var bag = _player.Screen.Find("bag").ScreenPosition;
        Canvas.BlockInteraction(true);
        Canvas.BlockInteraction(true);
        _stage.Pointer.Tap(bag);
        Assert.True(ScreensManager.Instance.AreAllScreensClosed);
        Assert.False(GameManager.allowBackButtonBehaviour);
        Canvas.BlockInteraction(false);
        _stage.Pointer.Tap(bag);
        Assert.False(ScreensManager.Instance.AreAllScreensClosed);
        Assert.True(GameManager.allowBackButtonBehaviour);

        Canvas.BlockInteraction(true);
        Assert.False(_stage.Pointer.NodeAt((600, 1000))?.IsWithin(CameraManager.Current!) ?? false);
        Assert.Throws<StepFailed>(() => _player.Screen.Find("Close"));
        Canvas.BlockInteraction(false);
    }

    [Fact]
    public void MapGoesOnAfterASwipeButNotAfterARest()
    {
        var map = CameraManager.Current!;
        _player.Drag("CameraManager", 200, 0);
        var released = map.Centre;
        _player.Wait(1.5);
        Assert.True(map.Centre.X < released.X - 50);

        _stage.Pointer.Down((600, 1000));
        _stage.Pointer.Move((700, 1000));
        _player.Wait(0.5);
        _stage.Pointer.Up();
        released = map.Centre;
        _player.Wait(0.5);
        Assert.Equal(released, map.Centre);
    }

    [Fact]
    public void WheelZoomsSmoothlyRoundThePointer()
    {
        var map = CameraManager.Current!;
        map.Zoom = 1;
        Point pointer = (900, 700);
        var place = map.FromScreen(pointer);
        _stage.Pointer.Wheel(pointer, (0, 3));
        _player.Wait(0.05);
        Assert.InRange(map.Zoom, 1.01, 1.5);
        _player.Wait(0.5);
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
        _player.Wait(1.2);
        Assert.Equal((300, -500), (Math.Round(map.Centre.X), Math.Round(map.Centre.Y)));
        Assert.True(map.CanMove);

        map.PanAndZoomCameraToPosition((0, -700), 1.5, p_lockAfterZoom: true, p_zoomDuration: 0.4);
        _player.Wait(0.5);
        Assert.Equal(1.5, map.Zoom, precision: 3);
        Assert.False(map.CanMove);
        map.UnFocusAndEnable(1, 0.4);
        _player.Wait(0.5);
        Assert.True(map.CanMove);

        map.SetCameraPositionAndZoom((99_999, 0), 1, p_lockAfterZoom: false);
        var near = map.Centre.X;
        map.Zoom = 0.7;
        Assert.Equal(near + _stage.Width / 2, map.Centre.X + _stage.Width / 2 / 0.7, precision: 3);
    }

    public void Dispose()
    {
        _player.Dispose();
        _stage.Close();
    }

    private sealed class TestShop : BaseScreenManager
    {
        public TestShop()
            : base(E_ScreenType.BehindUI) => screenRectangle = new Node();
    }

    private sealed class TestMap : Scene
    {
        public TestMap() => Children = [new CameraManager { Name = "crimes", Min = (-999, -999), Max = (999, 999) }];
    }
}
