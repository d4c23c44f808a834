namespace Velmora.Managers;

/// <summary>The player's own clan: who is in it, and how it stands.</summary>
public sealed partial class ClansOverviewLeagueScreenManager : BaseScreenManager
{
    private readonly Node hall, overviewScreenObject, leagueScreenObject, clanSettingsObject, screenLoader;
    private readonly TitleRibbon leagueTitle;
    private readonly TabBar tabs;
    private readonly ClanLeagueManager clanLeagueManager;
    private readonly ClanEmblem emblem;
    private readonly TitleRibbon clanNameLabel;
    private readonly Node sign;
    private readonly Label clanDescriptionLabel;
    private readonly ClanFacts facts;
    private readonly ClanMembersScroller clanMembersScroller;

    /// <summary>0 is the house, 1 the league. The screen comes back as it was left.</summary>
    private int cachedCurrentTabIndex;

    private WssRequest? overviewRequest;

    /// <summary>What the player has tapped last: a late answer about the league mustn't take him there.</summary>
    private int wantedTab;

    private static ClanOverviewData Clan => SharedData.clansData.clanOverviewData;

    public static void ShowScreenOverviewTab() => Open(p_tab: 0);

    public static void ShowScreenLeagueTab() => Open(p_tab: 1);

    protected override void OnCreated()
    {
        WhileAlive(ClansDataSO.OnClanOverviewDataSet, SetClanOverviewScreenData);
        WhileAlive(ClansLeagueSO.OnClanLeagueOverviewDataSet, ClanLeagueResponseBehaviour);
        WhileAlive(GameAPI.onClanChatReceiveAsyncReceived, UpdateScreenAsync);
        WhileAlive(GameAPI.onPlayerWasPromoted, AskAnew);
        WhileAlive(GameAPI.onPlayerWasDemoted, AskAnew);
        WhileAlive(GameAPI.onPlayerWasKicked, AskAnew);
        WhileAlive(GameAPI.onPlayerHasLeft, ShowOtherClans);
    }

    protected override void OnShown()
    {
        var tab = cachedCurrentTabIndex;
        ShowTab(0);
        screenLoader.IsActive = Clan.clanName != SharedData.playerData.selfPlayerData.clan.clan;
        hall.IsVisible = overviewScreenObject.IsVisible = !screenLoader.IsActive;
        if (tab != 0)
        {
            ChangeTabScreen(tab);
        }

        overviewRequest = GameManager.API.ClanOverview();
    }

    /// <summary>What is seen stays, and is put right if it has changed.</summary>
    protected override void OnReturned()
    {
        if (cachedCurrentTabIndex == 1)
        {
            GameManager.API.ClanLeagueOverview();
        }

        overviewRequest = GameManager.API.ClanOverview();
    }

    protected override void OnCovered() { }

    private static void Open(int p_tab)
    {
        ScreensManager.Instance.Screen<ClansOverviewLeagueScreenManager>().cachedCurrentTabIndex = p_tab;
        ScreensManager.Instance.ShowScreen(E_ScreenName.ClansOverviewLeague);
    }

    /// <summary>The league's tab only opens when the server has told how it stands, and not before the clan's first league.</summary>
    private void ChangeTabScreen(int p_tab)
    {
        wantedTab = p_tab;
        if (p_tab == 0)
        {
            ShowTab(0);
            return;
        }

        tabs.Chosen = cachedCurrentTabIndex;
        if (SharedData.clansLeagueData.isRewardAvailable)
        {
            GameManager.API.ClanLeagueReward();
        }

        SharedData.chat.SetLastLeagueStartedSeen();
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.clan_new_league);
        GameManager.API.ClanLeagueOverview();
    }

    private void ClanLeagueResponseBehaviour()
    {
        var nextLeague = SharedData.clansLeagueData.nextLeagueTimeLeft.AccurateTimeLeft;
        if (isScreenOpen && nextLeague > 0)
        {
            TooltipManager.Instance.ShowTooltip(
                LocalizationManager.GetMarkedValue("clan_league_next_league"), tabs, p_width: 720, p_timerUpdateValue: nextLeague);
        }
        else if (isScreenOpen && wantedTab == 1)
        {
            ShowTab(1);
            clanLeagueManager.InitClanLeague();
        }
    }

    private void ShowTab(int p_tab)
    {
        var isLeague = p_tab == 1;
        cachedCurrentTabIndex = tabs.Chosen = p_tab;
        (leagueScreenObject.IsActive, leagueTitle.IsActive) = (isLeague, isLeague);
        (overviewScreenObject.IsActive, hall.IsActive) = (!isLeague, !isLeague);
        if (!isLeague)
        {
            clanLeagueManager.Leave();
        }

        MakeRoomForSign();
        tabs.ShowBadge(1, NotificationManager.IsLit(E_NotificationZoneType.clan_new_league) ? "!" : null);
        ShowSettingsButton();
    }

    /// <summary>The more there is to read, the less is left for the members.</summary>
    private void MakeRoomForSign()
    {
        sign.Height = Math.Max(100, (clanDescriptionLabel.WantedHeight(SIGN_WIDTH - 60) ?? 0) + 18);
        var below = SIGN_TOP + sign.Height + 26;
        tabs.Top = leagueScreenObject.IsActive ? LEAGUE_TABS_TOP : below;
        overviewScreenObject.Top = below + TABS_HEIGHT;
    }

    private void ShowSettingsButton() => clanSettingsObject.IsActive =
        cachedCurrentTabIndex == 0 && SharedData.playerData.selfPlayerData.clan.ClanRole <= E_ClanRole.co_leader;

    /// <summary>Somebody has come, gone or changed his rank, or the clan calls itself something else.</summary>
    private void UpdateScreenAsync(ChatMessage p_message)
    {
        if (p_message.IsNotice)
        {
            AskAnew();
        }
    }

    /// <summary>An answer that is still to come knows all that has been told until then.</summary>
    private void AskAnew()
    {
        if (isScreenOpen && overviewRequest is not { IsOver: false })
        {
            OnReturned();
        }
    }

    /// <summary>The player may be here again before the server has let him go.</summary>
    private void ShowOtherClans()
    {
        if (isScreenOpen)
        {
            ScreensManager.Instance.CloseAllScreens();
            ScreensManager.Instance.ShowScreen(E_ScreenName.ClansJoin);
        }
    }

    private void SetClanOverviewScreenData()
    {
        screenLoader.IsActive = false;
        hall.IsVisible = overviewScreenObject.IsVisible = true;
        emblem.Show(Clan.clanEmblemPattern, Clan.clanEmblemSymbol);
        (clanNameLabel.Text, clanDescriptionLabel.Text) = (Clan.clanName, Clan.clanDescription);
        MakeRoomForSign();
        facts.Show(Clan);
        clanMembersScroller.UpdateData(Clan.membersDataList);
        ShowSettingsButton();
    }

    private void SettingsButton() => ScreensManager.Instance.ShowScreen(E_ScreenName.ClanSettings);

    private void ClanLeaveButton()
    {
        var isLeader = SharedData.playerData.selfPlayerData.clan.ClanRole is E_ClanRole.leader;
        SharedData.clansData.cachedLeaveClanDialogMesage = (isLeader, GetPossibleNewClanLeader()) switch
        {
            (true, { } heir) => LocalizationManager.GetKeyValue(
                "clan_leave_msg_pass_leadership", ("{new_leader}", $"<b>{LocalizationManager.Plain(heir)}</b>")),
            (true, null) => LocalizationManager.GetKeyValue("clan_leave_msg_last_member"),
            _ => LocalizationManager.GetKeyValue("clan_leave_msg_general"),
        };
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ClanLeave, LeaveClanConfirm);
    }

    /// <summary>The highest of the others and, among equals, the one with the most trophies, as the server has it, too.</summary>
    private static string? GetPossibleNewClanLeader() =>
        Clan.membersDataList.OrderBy(member => member.clanRole).FirstOrDefault(member => member.username != SharedData.username)?.username;

    private static void LeaveClanConfirm()
    {
        ScreensManager.Instance.CloseAllScreens();
        GameManager.API.ClanLeave();
    }
}
