namespace Velmora.Managers;

/// <summary>Where attacks on other players begin: the player's league, turns and tickets, and the ways to all that belongs to it.</summary>
public sealed partial class PVPOverviewScreen : BaseScreenManager
{
    private const int LEAST_FIGHTERS = 5;

    private readonly Node loadingDataBlocker, content;
    private readonly PVPOverviewShowreelManager showreelManager;
    private readonly UsernameAndClanDisplayer playerNames;
    private readonly Badge pvpLogsExclamationMark;
    private readonly Label trophysNumberText, currentTurnsAmountText, turnsTimerText, pvpTicketamountText;

    private WssRequest? overview;

    private static SO_PVPInfo Info => SharedData.pvpInfo;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onPVPOverviewRecevied, InitPvpScreen);
        WhileAlive(BattleDataManager.onEnergyReachedZero, CheckTurnsStatus);
        WhileAlive(GameManager.OnTimersUpdate, CheckTurnsStatus);
        WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, _ => CheckLogs());
    }

    protected override void OnShown()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.pvp_turns);
        (loadingDataBlocker.IsActive, content.IsVisible) = (true, false);
        overview = GameManager.API.PVPOverview();
    }

    private void InitPvpScreen()
    {
        if (!isScreenOpen || overview is null)
        {
            return;
        }

        (overview, loadingDataBlocker.IsActive, content.IsVisible) = (null, false, true);
        ShowLeague();
        playerNames.DisplayUsernameAndClan(SharedData.username, SharedData.playerData.selfPlayerData.clan.clan);
        trophysNumberText.Text = Notation.SpacedNumber(Info.Trophies);
        pvpTicketamountText.Text = $"x{Notation.SpacedNumber(SharedData.resourcesData.GetItemAmount(E_ItemType.item_pvp_ticket))}";
        CheckTurnsStatus();
        CheckLogs();
    }

    private void CheckLogs() => pvpLogsExclamationMark.Text = NotificationManager.IsLit(E_NotificationZoneType.pvp_logs) ? "!" : "";

    /// <summary>If the last fight has led to another league, the player sees that once.</summary>
    private void ShowLeague()
    {
        if (!Info.leagueHasChanged)
        {
            showreelManager.SetInitialState(Info.League);
            return;
        }

        showreelManager.SetInitialState(Info.previousLeagueType);
        if (Info.hasBeenPromoted)
        {
            showreelManager.TriggerPromoteAnimation(Info.newLeagueType);
            AudioManager.PlaySound("PvpPromote");
        }
        else
        {
            showreelManager.TriggerRelegateAnimation(Info.newLeagueType);
            AudioManager.PlaySound("PvpRelegate");
        }

        Info.ClearLeagueStatusData();
    }

    private void CheckTurnsStatus()
    {
        if (isScreenOpen && content.IsVisible)
        {
            var data = SharedData.battleData;
            currentTurnsAmountText.Text = $"{data.pvpTurns}/{BattleDataManager.MAX_TURNS_AVAILABLE}";
            turnsTimerText.Text = data.nextTurnTimer.AccurateTimeLeft is > 0 and var left ? Notation.ShortDate(left) : "";
            turnsTimerText.IsActive = turnsTimerText.Text.Length > 0;
        }
    }

    private static void PrepareYourTeamButton()
    {
        if (!SharedData.battleData.AsksAboutLeftFight(PrepareYourTeam))
        {
            PrepareYourTeam();
        }
    }

    private static void PrepareYourTeam()
    {
        SharedData.battleData.PrepareForDuel();
        ScreensManager.Instance.ShowScreen(E_ScreenName.PVPTeamOverview);
    }

    private static void OpenDefensiveTeam()
    {
        if (Info.BossCount < LEAST_FIGHTERS || Info.WeaponsCount < LEAST_FIGHTERS)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPNotEnoughBossesAndWeapons);
            return;
        }

        var data = SharedData.battleData;
        (data.editTeamMode, data.teamElement) = (E_EditTeamMode.Defensive, E_PVPTeamElement.Bosses);
        ScreensManager.Instance.ShowScreen(E_ScreenName.PVPEditTeam);
    }

    private static void ShowPlayerProfile()
    {
        SharedData.playerData.currentProfileRequested = "";
        ScreensManager.Instance.ShowScreen(E_ScreenName.PlayerProfile);
    }

    private static void Explain(Node p_anchor, string p_key) =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue(p_key), p_anchor, p_width: 560);
}
