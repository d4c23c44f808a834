namespace Velmora.Managers;

/// <summary>The player's own clan: who is in it, and how it stands.</summary>
public sealed partial class ClansOverviewLeagueScreenManager : BaseScreenManager
{
    private readonly Node place, hall, overviewScreenObject, clanSettingsObject, screenLoader;
    private readonly ClanEmblem emblem;
    private readonly TitleRibbon clanNameLabel;
    private readonly Label clanDescriptionLabel;
    private readonly ClanFacts facts;
    private readonly ClanMembersScroller clanMembersScroller;
    private readonly Button chatButton;

    private static ClanOverviewData Clan => SharedData.clansData.clanOverviewData;

    /// <summary>Somebody has come, gone or changed his rank.</summary>
    public void UpdateScreenAsync()
    {
        if (isScreenOpen)
        {
            GameManager.API.ClanOverview();
        }
    }

    protected override void OnCreated() => WhileAlive(ClansDataSO.OnClanOverviewDataSet, SetClanOverviewScreenData);

    protected override void OnShown()
    {
        (screenLoader.IsActive, hall.IsActive, overviewScreenObject.IsActive, clanSettingsObject.IsActive) = (true, false, false, false);
        chatButton.IsLocked = !ScreensManager.Instance.HasScreen(E_ScreenName.Chat);
        GameManager.API.ClanOverview();
    }

    private void SetClanOverviewScreenData()
    {
        (screenLoader.IsActive, hall.IsActive, overviewScreenObject.IsActive) = (false, true, true);
        emblem.Show(Clan.clanEmblemPattern, Clan.clanEmblemSymbol);
        (clanNameLabel.Text, clanDescriptionLabel.Text) = (Clan.clanName, Clan.clanDescription);
        facts.Show(Clan);
        clanMembersScroller.UpdateData(Clan.membersDataList);
        clanSettingsObject.IsActive = SharedData.playerData.selfPlayerData.clan.ClanRole <= E_ClanRole.co_leader;
    }

    private void SettingsButton() => ScreensManager.Instance.ShowScreen(E_ScreenName.ClanSettings);

    private void ChatBox() => ScreensManager.Instance.ShowScreen(E_ScreenName.Chat);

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

    /// <summary>The first of the others, as the server has it, too.</summary>
    private static string? GetPossibleNewClanLeader() =>
        Clan.membersDataList.FirstOrDefault(member => member.username != SharedData.username)?.username;

    private static void LeaveClanConfirm()
    {
        ScreensManager.Instance.CloseAllScreens();
        GameManager.API.ClanLeave();
    }
}
