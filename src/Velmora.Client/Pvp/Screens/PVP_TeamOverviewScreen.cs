namespace Velmora.Managers;

/// <summary>The last look at the team before a fight, against players and in the campaign.</summary>
public sealed partial class PVP_TeamOverviewScreen : BaseScreenManager
{
    private readonly PVPBossWeaponPairItemManager[] bossWeaponPairs;
    private readonly PVPBoosterSlotManager[] boosterSlots;
    private readonly Label corvaneTeamPower;
    private readonly Node flexibleContainer, loadingIcon;
    private readonly CampaignAttackPanel campaignAttackContainer;
    private readonly Button autoSelectButton, searchOpponentButton;

    private bool waitingForPVPOpponentResponse, waitingForAutoSelectResponse;
    private WssRequest? asked;

    private static BattleDataManager Data => SharedData.battleData;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onPVPTeamInventoryRecevied, EnableButtons);
        WhileAlive(GameAPI.onPVPTeamAutoselectReceived, DisplayAutoSelectedTeam);
        WhileAlive(GameAPI.onPVPOpponentReceived, PVPOpponentResponded);
        WhileAlive(PVPEditTeamScreenManager.onTeamHasBeenUpdated, UpdateTeamInfo);
    }

    protected override void OnShown()
    {
        (flexibleContainer.IsActive, loadingIcon.IsActive) = (false, true);
        (searchOpponentButton.IsActive, campaignAttackContainer.IsActive) = (Data.IsDuel, !Data.IsDuel);
        GameManager.API.PVPTeamInventory();
        UpdateTeamInfo();
    }

    /// <summary>Nobody goes on before he has the team that he has asked for, or gets another one for the fight that is beginning.</summary>
    protected override void OnFrame() =>
        flexibleContainer.IsTouchable = asked is not { IsOver: false } && !Data.IsAttacking;

    private static void OpenEditor(E_PVPTeamElement p_element)
    {
        (Data.teamElement, Data.editTeamMode) = (p_element, E_EditTeamMode.Regular);
        ScreensManager.Instance.ShowScreen(E_ScreenName.PVPEditTeam);
    }

    private void EnableButtons()
    {
        if (isScreenOpen)
        {
            (flexibleContainer.IsActive, loadingIcon.IsActive) = (true, false);
            UpdateTeamInfo();
        }
    }

    private void UpdateTeamInfo()
    {
        foreach (var (i, pair) in bossWeaponPairs.Index())
        {
            pair.SetBossWeaponPairData(Data.team.ElementAtOrDefault(i));
        }

        foreach (var (i, slot) in boosterSlots.Index())
        {
            slot.SetBoosterData(i < Data.BoosterSlots ? Data.boosters.ElementAtOrDefault(i) : null, p_isLocked: i >= Data.BoosterSlots);
        }

        // Nobody is led to an opponent without a team.
        searchOpponentButton.Name = Data.team.Count > 0 ? "team_overview_search_opponent" : "";
        corvaneTeamPower.Text = Notation.SpacedNumber(Data.TeamCorvanePower);
    }

    private WssRequest? AutoSelect()
    {
        var request = Data.PVPTeamAutoSelect();
        waitingForAutoSelectResponse = request is not null;
        return asked = request;
    }

    private void DisplayAutoSelectedTeam()
    {
        if (isScreenOpen && waitingForAutoSelectResponse)
        {
            UpdateTeamInfo();
            if (Data.team.Count == 0)
            {
                ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPCannotPerformAutoSelect);
            }
        }

        waitingForAutoSelectResponse = false;
    }

    private WssRequest? SearchOpponent()
    {
        var request = SO_PVPInfo.PVPOpponent();
        waitingForPVPOpponentResponse = request is not null;
        return asked = request;
    }

    private void PVPOpponentResponded()
    {
        if (isScreenOpen && waitingForPVPOpponentResponse)
        {
            if (SharedData.pvpInfo.OpponentError.Length > 0)
            {
                ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPNoNewOpponentAvailable);
            }
            else
            {
                ScreensManager.Instance.ShowScreen(E_ScreenName.PVPSearchOpponent);
            }
        }

        waitingForPVPOpponentResponse = false;
    }
}
