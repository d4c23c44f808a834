namespace Velmora.Managers;

/// <summary>The shortcuts on both sides of the map.</summary>
public sealed class SideBarsManager : Node
{
    private const double SLIDE_DISTANCE = 250;
    private const double SLIDE_TIME = 0.2;
    private const double SECONDS_TO_COME = 0.4;
    private const double SECONDS_BETWEEN = 0.4;

    /// <summary>So much beside the bars is enough for the shortcuts, and for what is being said.</summary>
    private const double ROOM_FOR_SHORTCUTS = 200, ROOM_FOR_CHAT = 700;

    /// <summary>Where things fly that the player has got: the bag.</summary>
    public readonly FlyingTarget inventoryTarget;

    private readonly Column leftGroup, rightGroup;
    private readonly ChatMainUIPreview chatPreview;

    private Motion? moveOffScreenSequence;

    public SideBarsManager()
    {
        var inventory = new HudShortcut("bag", E_ScreenName.Inventory, E_NotificationZoneType.mainMenu_inventory);
        inventoryTarget = new FlyingTarget(inventory);
        Children =
        [
            leftGroup = new Column
            {
                Left = 20,
                Gap = 40,
                Children =
                [
                    new HudShortcut("list", E_ScreenName.QuestsScreen, E_NotificationZoneType.quests_completed),
                    inventory,
                    new VIPLevelMainUI(),
                    new LeagueShortcut(),
                    new HudShortcut("duel", E_ScreenName.PvpOverview, E_NotificationZoneType.mainMenu_pvp)
                    {
                        Countdown = () => SharedData.ShieldTimeLeft,
                        RunningIcon = "shield",
                    },
                    new OfferShortcut("offer", offers => offers.FirstAllowedOffer),
                    new OfferShortcut("other_offer", offers => offers.SecondAllowedOffer),
                ],
            },
            rightGroup = new Column
            {
                Right = 20,
                Gap = 40,
                Children =
                [
                    new HudShortcut("gear", E_ScreenName.Settings),
                    new HudShortcut("mail", E_ScreenName.Communication, E_NotificationZoneType.communication),
                    new HudShortcut("chat", E_ScreenName.Chat, E_NotificationZoneType.chat_clan_received),
                    new HudShortcut("hat", E_ScreenName.BossCenter, E_NotificationZoneType.boss_center)
                    {
                        Countdown = () => SharedData.nextBossRecruitTimer.AccurateTimeLeft,
                        ReadyKey = "available",
                    },
                    new JobsPhone(),
                    new JobBoxManager(),
                    new SideBarTopRightManager(),
                ],
            },
            chatPreview = new ChatMainUIPreview(),
        ];
    }

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnUserDataReceived, ShowWhatIsKnown);
        WhileAlive(TutorialManager.OnMainTutorialStepChange, ShowWhatIsNew);
        WhileAlive(Stage.MarginChanged, UseCorners);
        UseCorners();
    }

    /// <summary>In a wide window nothing else is in the corners.</summary>
    private void UseCorners()
    {
        var (beside, isChatBeside) = (Stage.Margin.X, Stage.Margin.X > ROOM_FOR_CHAT);
        leftGroup.Top = rightGroup.Top = beside > ROOM_FOR_SHORTCUTS ? 40 : 274;
        (chatPreview.Bottom, chatPreview.Width) = isChatBeside ? (40, Math.Min(beside - 60, 1202)) : (236, 1202);
    }

    protected override void OnStarted() => ShowWhatIsKnown();

    /// <summary>Nobody has to wonder what all these buttons are for: each comes when the player is told.</summary>
    private void ShowWhatIsKnown()
    {
        foreach (var shortcut in leftGroup.Children.Concat(rightGroup.Children).Where(shortcut => shortcut is not OfferShortcut))
        {
            shortcut.IsActive = TutorialManager.HasShown(shortcut.Name);
        }

        chatPreview.IsVisible = TutorialManager.isMainTutorialCompleted;
    }

    private void ShowWhatIsNew()
    {
        var shortcuts = leftGroup.Children.Concat(rightGroup.Children).ToList();
        var known = shortcuts.Where(shortcut => shortcut.IsActive).ToHashSet();
        ShowWhatIsKnown();
        Run(C_Introduce([.. shortcuts.Where(shortcut => shortcut.IsActive && !known.Contains(shortcut))]));
    }

    /// <summary>One after the other, so that each is seen.</summary>
    private static async Routine C_Introduce(Node[] p_shortcuts)
    {
        await Wait.Until(() => ScreensManager.Instance.AreAllScreensClosed);
        foreach (var (i, shortcut) in p_shortcuts.Index())
        {
            shortcut.ScaleFrom(0, SECONDS_TO_COME, Ease.OutBack).Delayed(i * SECONDS_BETWEEN);
        }
    }

    /// <summary>Makes room at the sides, and takes it back.</summary>
    public void SlideOffScreen(bool p_state)
    {
        moveOffScreenSequence ??= Together(
            leftGroup.MoveXTo(leftGroup.X - SLIDE_DISTANCE, SLIDE_TIME),
            rightGroup.MoveXTo(rightGroup.X + SLIDE_DISTANCE, SLIDE_TIME),
            chatPreview.FadeTo(0, SLIDE_TIME)).Prepared();
        chatPreview.IsTouchable = !p_state;
        moveOffScreenSequence.Play(isForward: p_state);
    }
}
