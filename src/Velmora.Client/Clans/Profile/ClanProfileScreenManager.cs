namespace Velmora.Managers;

/// <summary>What everybody may know of a clan, and the way into it.</summary>
public sealed partial class ClanProfileScreenManager : BaseScreenManager
{
    private const double SPACE_FOR_BUTTON = 150;

    private readonly TitleRibbon clanNameLabel;
    private readonly ClanEmblem emblem;
    private readonly Label clanDescriptionLabel;
    private readonly ClanFacts facts;
    private readonly ClanMembersScroller clanMembersScroller;
    private readonly Button joinButton;
    private readonly Node loader, content;

    private static ClanProfileData Clan => SharedData.clansData.clanProfileViewData;

    /// <summary>The player is in, or his request is on its way.</summary>
    public static void ClanJoined(JSONNode p_reply)
    {
        if (p_reply["clan"] == "")
        {
            Tell("clan_request_sent");
            return;
        }

        SharedData.clansData.clanJoinedName = p_reply["clan"];
        SharedData.playerData.SetOwnClan(p_reply["clan"], p_reply["clan_role"]);
        ScreensManager.Instance.CloseAllScreens();
        ScreensManager.Instance.ShowScreen(E_ScreenName.ClansOverviewLeague, p_playOpenSound: false);
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ClanJoined);
    }

    protected override void OnCreated() => WhileAlive(ClansDataSO.OnClanProfileDataSet, SetScreenData);

    protected override void OnShown()
    {
        clanNameLabel.Text = "";
        (loader.IsActive, content.IsActive, clanMembersScroller.IsActive, joinButton.IsActive) = (true, false, false, false);
        GameManager.API.ClanProfile(SharedData.clansData.cachedProfileClanName);
    }

    private static void Tell(string p_key) =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue(p_key));

    private void SetScreenData()
    {
        if (!isScreenOpen)
        {
            return;
        }

        (loader.IsActive, content.IsActive, clanMembersScroller.IsActive) = (false, true, true);
        emblem.Show(Clan.clanEmblemPattern, Clan.clanEmblemSymbol);
        (clanNameLabel.Text, clanDescriptionLabel.Text) = (Clan.clanName, Clan.clanDescription);
        facts.Show(Clan);
        clanMembersScroller.UpdateData(Clan.membersDataList);
        UpdateJoinButtonBehaviour();
    }

    private void UpdateJoinButtonBehaviour()
    {
        joinButton.IsActive = !SharedData.IsPlayerOnClan;
        clanMembersScroller.Bottom = joinButton.IsActive ? SPACE_FOR_BUTTON : 24;
        joinButton.Text = LocalizationManager.GetKeyValue(Clan.clanType is E_ClanType.open ? "join_upper" : "join_request_upper");
        joinButton.Opacity = WhyNot() is null ? 1 : 0.6;
    }

    /// <summary>What keeps the player out. Its text says so.</summary>
    private static string? WhyNot() =>
        Clan.joinBlocked == 1 ? "clan_join_reject_general_msg"
        : Clan.membersDataList.Count >= Clan.membersMax ? "clan_join_reject_full_msg"
        : SharedData.playerData.selfPlayerData.trophies < Clan.requiredTrophies ? "clan_join_reject_trophies_msg"
        : null;

    private WssRequest? JoinButton()
    {
        if (WhyNot() is { } reason)
        {
            Tell(reason);
            return null;
        }

        if (Clan.clanType is E_ClanType.open)
        {
            return GameManager.API.ClanJoin(Clan.clanName);
        }

        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ClanJoinRequest, SendJoinRequest);
        return null;
    }

    /// <summary>Without a word nothing is sent. Then both the dialog and the clan have done their work.</summary>
    private static void SendJoinRequest()
    {
        var words = ScreensManager.Instance.simpleDialogScreen.InputText.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var message = string.Join(' ', words);
        if (message.Length > 0)
        {
            ScreensManager.Instance.CloseQueuedScreens(2);
            GameManager.API.ClanJoin(Clan.clanName, message);
        }
    }
}
