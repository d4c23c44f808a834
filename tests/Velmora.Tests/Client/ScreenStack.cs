using Velmora.Empire;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class ScreenStack : IDisposable
{
    private readonly Stage _stage = Game.OpenCity(new TestDevice(), p_scale: 0.25);
    private readonly ScreensManager _screens = ScreensManager.Instance;

    public ScreenStack() => Wait(0.1);

    public static TheoryData<E_ScreenType, E_ScreenType> Pairs
    {
        get
        {
            E_ScreenType[] types =
                [E_ScreenType.AboveUI, E_ScreenType.BehindUI, E_ScreenType.FullScreen, E_ScreenType.BehindFull];
            var pairs = new TheoryData<E_ScreenType, E_ScreenType>();
            Array.ForEach(types, lower => Array.ForEach(types, upper => pairs.Add(lower, upper)));
            return pairs;
        }
    }

    [Theory]
    [MemberData(nameof(Pairs))]
    public void TheTopScreenIsInFrontAndTheLowerOneComesBack(E_ScreenType lowerType, E_ScreenType upperType)
    {
        var upper = Register(E_ScreenName.Vip, upperType);
        var lower = Register(E_ScreenName.Ranking, lowerType);

        _screens.ShowScreen(E_ScreenName.Ranking);
        _screens.ShowScreen(E_ScreenName.Vip);
        Wait(1.2);
        Assert.True(IsInFront(upper));
        _screens.CloseCurrentScreen();
        Wait(1.2);
        Assert.True(IsInFront(lower));
        Assert.Equal(lowerType == E_ScreenType.AboveUI, EmpireSceneManager.Instance.map.IsEnabled);
        Assert.Equal(lowerType != E_ScreenType.FullScreen, GameManager.allowBackButtonBehaviour);
        _screens.CloseCurrentScreen();
        Wait(0.5);
        Assert.True(EmpireSceneManager.Instance.map is { IsEnabled: true, CanMove: true });
        Assert.True(GameManager.allowBackButtonBehaviour);
    }

    [Fact]
    public void PanelUnderAFullScreenHidesOnlyWhileItIsCovered()
    {
        var panel = Register(E_ScreenName.Ranking, E_ScreenType.BehindUI);
        var full = Register(E_ScreenName.Vip, E_ScreenType.FullScreen);
        _screens.ShowScreen(E_ScreenName.Ranking);
        _screens.ShowScreen(E_ScreenName.Vip);
        Wait(0.5);
        _screens.ShowSimpleDialog(E_simpleDialogType.ChatBlock);
        Wait(0.6);
        Assert.False(panel.isScreenOpen);
        Assert.True(full.isScreenOpen);

        _screens.CloseQueuedScreens(2);
        _screens.ShowScreen(E_ScreenName.Vip);
        Wait(0.5);
        _screens.CloseCurrentScreen();
        Wait(1);
        Assert.True(panel.isScreenOpen);
    }

    [Fact]
    public void ScreenKnowsWhetherItIsOpenedOrComesBack()
    {
        var lower = Register(E_ScreenName.Ranking, E_ScreenType.BehindUI);
        _screens.screensByName[E_ScreenName.Vip] = _screens.Another(() => new TestScreen(E_ScreenType.BehindUI));
        _screens.ShowScreen(E_ScreenName.Ranking);
        _screens.ShowScreen(E_ScreenName.Vip);
        _screens.CloseCurrentScreen();
        _screens.CloseCurrentScreen();
        _screens.ShowScreen(E_ScreenName.Ranking);
        Assert.Equal("shown covered returned hidden shown", string.Join(' ', lower.Log));
    }

    [Fact]
    public void FullPanelsCoverTheCountersButNotTheMenu()
    {
        var panel = Register(E_ScreenName.Ranking, E_ScreenType.BehindFull);
        _screens.ShowScreen(E_ScreenName.Ranking);
        Wait(0.5);
        Assert.True(_stage.Pointer.NodeAt(PlayerInfoUIManager.Instance.gold.ScreenPosition)!.IsWithin(panel));
        Assert.True(_stage.Pointer.NodeAt(MainMenuManager.Instance.ScreenPosition)!.IsWithin(MainMenuManager.Instance));
    }

    /// <summary>A tap beside it and the back key do what the cross does; whoever closes everything has said no.</summary>
    [Theory]
    [InlineData(E_simpleDialogType.BuilderNotAvailableUpgrade, true)]
    [InlineData(E_simpleDialogType.RequestPushNotificationsPermission, false)]
    public void EveryWayOutOfADialogIsAnAnswer(E_simpleDialogType question, bool canBeLeft)
    {
        Action[] ways =
        [
            () => _stage.Pointer.Tap((600, 300)), _stage.Keyboard.GoBack, _screens.CloseAllScreens,
        ];
        for (var way = 0; way < ways.Length; way++)
        {
            var refusals = 0;
            BuilderSystem.Instance.queuedJob = new("Fountain", 60, () => { });
            _screens.ShowSimpleDialog(question, p_negativeAction: () => refusals++);
            Wait(0.5);
            ways[way]();
            Wait(0.5);
            var isGone = canBeLeft || way == 2;
            Assert.Equal(isGone, _screens.AreAllScreensClosed);
            Assert.Equal(isGone, canBeLeft ? BuilderSystem.Instance.queuedJob is null : refusals == 1);
        }
    }

    [Fact]
    public void WhatNobodyHasAskedForWaitsForTheAnswer()
    {
        var agreed = 0;
        _screens.ShowSimpleDialog(E_simpleDialogType.ChatUnblock, () => agreed++);
        _screens.ShowUnaskedDialog(E_simpleDialogType.ClanKicked);
        _screens.ShowUnaskedDialog(E_simpleDialogType.ClanRequestAccepted);
        Wait(0.5);
        foreach (var expected in new[] { E_simpleDialogType.ChatUnblock, E_simpleDialogType.ClanKicked, E_simpleDialogType.ClanRequestAccepted })
        {
            Assert.True(_screens.simpleDialogScreen.Shows(expected));
            _stage.Keyboard.Press(Key.Enter);
            Wait(0.5);
        }

        Assert.Equal(1, agreed);
        Assert.True(_screens.AreAllScreensClosed);
    }

    [Fact]
    public void SecondOfTwoQuickPressesIsNotForWhatHasJustCome()
    {
        Point beside = (600, 300);
        _screens.ShowScreen(E_ScreenName.CorvanePowerOverview);
        Wait(0.15);
        _stage.Pointer.Tap(beside);
        _stage.Keyboard.Press(Key.Enter);
        Assert.False(_screens.AreAllScreensClosed);
        Wait(0.2);
        _stage.Pointer.Tap(beside);
        Assert.True(_screens.AreAllScreensClosed);
    }

    [Fact]
    public void DialogIsReplacedInPlaceAndAScreenOpenedAgainComesToTheTop()
    {
        var panel = Register(E_ScreenName.ShopGoldTab, E_ScreenType.BehindUI);
        _screens.screensByName[E_ScreenName.ShopBuildingTab] = () => panel;
        _screens.ShowScreen(E_ScreenName.ShopGoldTab);
        _screens.ShowSimpleDialog(E_simpleDialogType.ChatBlock);
        _screens.ShowSimpleDialog(E_simpleDialogType.CancelUpgrade);
        Assert.Equal([panel, _screens.simpleDialogScreen], _screens.queuedScreensList);

        _screens.ShowScreen(E_ScreenName.ShopBuildingTab);
        Assert.Equal([_screens.simpleDialogScreen, panel], _screens.queuedScreensList);
        _screens.ShowScreen(E_ScreenName.ShopGoldTab);
        Wait(0.5);
        Assert.Equal(2, _screens.queuedScreensList.Count);
        Assert.True(IsInFront(panel));
    }

    [Fact]
    public void TapBesideAPanelClosesItUnlessItMustBeAnswered()
    {
        Point beside = (600, 300);
        _screens.ShowScreen(E_ScreenName.CorvanePowerOverview);
        Wait(0.4);
        _stage.Pointer.Tap(beside);
        Assert.True(_screens.AreAllScreensClosed);

        _screens.ShowSimpleDialog(E_simpleDialogType.AskForReviewStarsRate);
        Wait(0.4);
        _stage.Pointer.Tap(beside);
        Assert.False(_screens.AreAllScreensClosed);
    }

    [Fact]
    public void SecondOfTwoQuickTapsClosesNothingElse()
    {
        Point beside = (600, 300);
        _screens.ShowScreen(E_ScreenName.CorvanePowerOverview);
        _screens.ShowSimpleDialog(E_simpleDialogType.ChatBlock);
        Wait(0.4);
        _stage.Pointer.Tap(beside);
        Wait(0.2);
        _stage.Pointer.Tap(beside);
        Assert.Equal(E_ScreenName.CorvanePowerOverview, _screens.currentScreenName);
        Wait(0.2);
        _stage.Pointer.Tap(beside);
        Assert.True(_screens.AreAllScreensClosed);
    }

    /// <summary>Something may have been begun on a whole screen.</summary>
    [Theory]
    [InlineData(E_ScreenType.AboveUI, E_ScreenName.None)]
    [InlineData(E_ScreenType.BehindUI, E_ScreenName.ClansCreate)]
    [InlineData(E_ScreenType.FullScreen, E_ScreenName.ClansCreate)]
    public void WhoLacksGoldComesBackFromTheShopToAWholeScreen(E_ScreenType type, E_ScreenName expected)
    {
        Register(E_ScreenName.ShopGoldTab, E_ScreenType.BehindUI);
        Register(E_ScreenName.ClansCreate, type);
        SharedData.resourcesData.ModifyGoldLive(5);
        _screens.ShowScreen(E_ScreenName.ClansCreate);
        Assert.True(SharedData.resourcesData.CanPayGold(5));
        Assert.False(SharedData.resourcesData.CanPayGold(6));
        Assert.Equal(E_ScreenName.ShopGoldTab, _screens.currentScreenName);
        _screens.CloseCurrentScreen();
        Assert.Equal(expected, _screens.currentScreenName);
    }

    [Fact]
    public void ClosingHalfwayRunsBackFromThere()
    {
        var dialog = _screens.simpleDialogScreen;
        _screens.ShowSimpleDialog(E_simpleDialogType.CancelUpgrade);
        Wait(0.2);
        _screens.CloseCurrentScreen();
        Wait(0.05);
        Assert.True(dialog.IsVisible);
        Wait(0.1);
        Assert.False(dialog.IsVisible);
    }

    [Fact]
    public void PopUpsOfTheGameOpeningWaitForEachOther()
    {
        Register(E_ScreenName.News, E_ScreenType.AboveUI);
        Register(E_ScreenName.ClanRecruitPopUp, E_ScreenType.AboveUI);
        _screens.gameOpenPopUps.AddRange([() => C_Open(E_ScreenName.News), C_NothingDue, () => C_Open(E_ScreenName.ClanRecruitPopUp)]);
        _screens.ShowSimpleDialog(E_simpleDialogType.ChatBlock);
        _screens.ShowGameOpenQueuedScreens();
        _screens.ShowGameOpenQueuedScreens();
        foreach (var expected in new[] { E_ScreenName.SimpleDialog, E_ScreenName.News, E_ScreenName.ClanRecruitPopUp })
        {
            Wait(1);
            Assert.Equal(expected, Assert.Single(_screens.queuedScreensList).cachedScreenName);
            _screens.CloseCurrentScreen();

            // Nobody is called away from a fight.
            SharedData.currentScene = E_GameScenes.PVPBattleArena;
            Wait(1);
            Assert.True(_screens.AreAllScreensClosed);
            SharedData.currentScene = E_GameScenes.EmpireMap;
        }

        Wait(1);
        Assert.True(_screens.AreAllScreensClosed);
    }

    public void Dispose()
    {
        _screens.CloseAllScreens();
        _stage.Close();
    }

    private static async Routine C_NothingDue() => await Engine.Wait.Frame;

    private async Routine C_Open(E_ScreenName name)
    {
        await Engine.Wait.Seconds(0.5);
        _screens.ShowScreen(name);
    }

    private TestScreen Register(E_ScreenName name, E_ScreenType type)
    {
        var screen = MasterCanvasManager.Instance.Add(new TestScreen(type));
        _screens.screensByName[name] = () => screen;
        return screen;
    }

    private bool IsInFront(TestScreen screen) =>
        _stage.Pointer.NodeAt(screen.ScreenPosition) is { } front && front.IsWithin(screen);

    private void Wait(double seconds) => _stage.Play(seconds);

    private sealed class TestScreen : BaseScreenManager
    {
        public TestScreen(E_ScreenType type)
            : base(type, E_ScreenAnimationType.SlideFromLeft) =>
            screenRectangle = new Node { StopsTouches = true };

        public List<string> Log { get; } = [];

        protected override void OnShown() => Log.Add("shown");

        protected override void OnHidden() => Log.Add("hidden");

        protected override void OnCovered() => Log.Add("covered");

        protected override void OnReturned() => Log.Add("returned");
    }
}
