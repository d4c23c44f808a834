namespace Velmora.API;

/// <summary>Finding a clan, founding, joining and leaving it.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onPlayerHasLeft = new();

    /// <param name="p_search">A part of the name; nothing for those that suit the player.</param>
    public WssRequest ClanList(string? p_search = null) =>
        AskFor("clan_list", reply => SharedData.clansData.SetClansListData(reply), ("search", p_search));

    public WssRequest ClanProfile(string p_clan) => AskFor(
        "clan_profile",
        reply => SharedData.clansData.SetClansProfileData(reply),
        _ =>
        {
            TellAboutClan("clan_gone");
            if (ScreensManager.Instance.CurrentScreen is ClanProfileScreenManager)
            {
                ScreensManager.Instance.CloseCurrentScreen();
            }
        },
        ("clan", p_clan));

    public WssRequest ClanOverview() => AskFor("clan_overview", reply => SharedData.clansData.SetClanOverviewData(reply));

    /// <param name="p_message">What the player says about himself to a clan that chooses.</param>
    public WssRequest ClanJoin(string p_clan, string p_message = "") => AskFor(
        "clan_join",
        reply =>
        {
            EventsManager.JoinClanFirstTime();
            RemoveClanNotifications();
            ClanProfileScreenManager.ClanJoined(reply);
        },
        refusal => TellAboutClan((string)refusal["error"] switch
        {
            "clan_is_full" => "clan_join_reject_full_msg",
            "not_enough_trophies" => "clan_join_reject_trophies_msg",
            _ => "clan_join_reject_general_msg",
        }),
        ("clan", p_clan),
        ("message", p_message.Length > 0 ? p_message : null));

    public WssRequest ClanLeave() => AskFor(
        "clan_leave",
        _ =>
        {
            RemoveClanNotifications();
            SharedData.chat.PlayerLeftClan();
            SharedData.playerData.SetOwnClan("", "");
            onPlayerHasLeft.Raise();
        },
        _ => TellAboutClan("clan_leave_refused"));

    public WssRequest ClanCreate(ClanSettingsData p_clan) => Ask(
        "clan_create",
        reply => ScreensManager.Instance.Screen<ClansJoinCreateScreenManager>().CreateClanResponseBehaviour(reply),
        ParametersOfClan(p_clan));

    public WssRequest ClanSettingsGet() =>
        AskFor("clan_settings_get", reply => SharedData.clansData.SetClanSettingsData(reply), _ => TellAboutClan("clan_not_allowed"));

    public WssRequest ClanSettingsUpdate(ClanSettingsData p_clan) => Ask(
        "clan_settings_update",
        reply => ScreensManager.Instance.Screen<ClanSettingsScreenManager>().SettingsUpdateResponseBehaviour(reply),
        [.. ParametersOfClan(p_clan), ("featured", p_clan.featuredMessage)]);

    /// <summary>Asks for a clan that would like to have the player, and shows it if there is one.</summary>
    public WssRequest ClanRecruitPopup() => AskFor("clan_recruit", reply =>
    {
        ScreensManager.Instance.Screen<ClanRecruitPopUpScreenManager>().SetScreenData(reply);
        ScreensManager.Instance.ShowUnaskedScreen(E_ScreenName.ClanRecruitPopUp, p_isStillDue: () => !SharedData.IsPlayerOnClan);
    });

    private static (string, object?)[] ParametersOfClan(ClanSettingsData p_clan) =>
    [
        ("clan", p_clan.name), ("description", p_clan.description), ("emblem_pattern", p_clan.pattern),
        ("emblem_symbol", p_clan.symbol), ("clan_type", p_clan.clanType), ("req_trophies", p_clan.requiredTrophies),
        ("language", p_clan.languageISOCode),
    ];

    /// <summary>Whoever was thrown out while the game was closed can't look any more at what called him there.</summary>
    private static void ReadClan(JSONNode p_userData)
    {
        if (p_userData["clan"] == "")
        {
            RemoveClanNotifications();
        }
    }

    private static void RemoveClanNotifications()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.clan_new_league);
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.chat_clan_received);
    }

    private static void TellAboutClan(string p_key) =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue(p_key));

    /// <summary>
    /// The player was accepted or thrown out, or is something else in his clan now. Whoever fights or visits somebody is told afterwards.
    /// </summary>
    private void OnClanUpdateAsync(JSONNode p_push)
    {
        var isHome = SharedData.currentScene is E_GameScenes.EmpireMap or E_GameScenes.CrimesMap;
        var own = SharedData.playerData.selfPlayerData.clan;
        var (clan, role) = (p_push["clan"], p_push["clan_role"]);
        var isOut = clan.Exists && role.Exists && clan == "" && role == "";
        var isIn = clan != "" && role != "" && own.clan.Length == 0;
        SharedData.playerData.SetOwnClan(clan.Exists ? clan : own.clan, role.Exists ? role : own.role);
        if (isOut || isIn)
        {
            RemoveClanNotifications();
        }

        var isInClanChat = SharedData.chat.SelectedTab is ChatTab.Clan;
        if (isOut)
        {
            SharedData.chat.PlayerLeftClan();
            ClanRecruitPopUpScreenManager.RememberClosing();
        }

        if (MasterCanvasManager.Current is not null && (isOut || isIn))
        {
            if (isHome && ScreensManager.Instance.queuedScreensList.Exists(screen => $"{screen.cachedScreenName}".Contains("Clan")))
            {
                ScreensManager.Instance.CloseAllScreens();
            }

            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.communication), "");

            // Whoever talks to them hears at once why nobody answers any more.
            ScreensManager.Instance.ShowUnaskedDialog(
                isOut ? E_simpleDialogType.ClanKicked : E_simpleDialogType.ClanRequestAccepted,
                p_about: isInClanChat ? ScreensManager.Instance.Screen<ChatScreenManager>() : null);
        }
    }
}
