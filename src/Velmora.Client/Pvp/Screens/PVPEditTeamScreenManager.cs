using static Velmora.E_PVPTeamElement;

namespace Velmora.Managers;

/// <summary>Where the player chooses who fights, for the next attack or at home. Only saving changes anything.</summary>
public sealed partial class PVPEditTeamScreenManager : BaseScreenManager
{
    /// <summary>The team for the next attack is another one.</summary>
    public static readonly Signal onTeamHasBeenUpdated = new();

    private readonly PVPBossWeaponPairItemManager[] pairElements;
    private readonly PVPBoosterSlotManager[] boosterSlots;
    private readonly Node pairsPanel, boostersPanel, loadingDataBlocker;
    private readonly TabBar threeButtonsTabs, twoButtonsTabs;
    private readonly PVPEditTeamScroller scroller;
    private readonly TitleRibbon title;
    private readonly Label currentCorvanePowerSubtitleText;

    private TeamDraft draft = new([], [], 0);
    private bool waitingForTeamInventoryResponse;
    private int currentCorvanePower;
    private Motion? rolling;

    private static BattleDataManager Data => SharedData.battleData;
    private static bool IsDefensive => Data.editTeamMode is E_EditTeamMode.Defensive;

    /// <summary>Asks first if something would be lost.</summary>
    public override void Leave()
    {
        if (draft.HasChanged)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPTeamNotReady);
        }
        else
        {
            base.Leave();
        }
    }

    protected override void OnCreated() => WhileAlive(GameAPI.onPVPTeamInventoryRecevied, OnTeamInventoryReceived);

    protected override void OnShown()
    {
        title.Key = IsDefensive ? "set_defensive_team_upper" : "team_overview_edit_team";
        (threeButtonsTabs.IsActive, twoButtonsTabs.IsActive) = (!IsDefensive, IsDefensive);
        draft = new TeamDraft([], [], 0);
        if (IsDefensive)
        {
            (waitingForTeamInventoryResponse, loadingDataBlocker.IsActive) = (true, true);
            GameManager.API.PVPTeamInventory();
        }
        else
        {
            OpenScreenInitialActions();
        }
    }

    private void OnTeamInventoryReceived()
    {
        if (waitingForTeamInventoryResponse && isScreenOpen)
        {
            OpenScreenInitialActions();
        }

        waitingForTeamInventoryResponse = false;
    }

    private void OpenScreenInitialActions()
    {
        loadingDataBlocker.IsActive = false;
        draft = new TeamDraft(IsDefensive ? DefensiveTeam() : Data.team, IsDefensive ? [] : Data.boosters, Data.BoosterSlots);
        SelectTab(Data.teamElement);
    }

    private static List<BossWeaponPairData> DefensiveTeam()
    {
        var team = SharedData.pvpInfo.defensiveTeam;
        return
        [
            .. team.bosses.Zip(team.weapons, (boss, weapon) => new BossWeaponPairData(
                Data.BossesInventory.FirstOrDefault(one => one.name == boss),
                Data.WeaponsInventory.FirstOrDefault(one => one.name == weapon))),
        ];
    }

    private void SelectTab(E_PVPTeamElement p_tab)
    {
        Data.teamElement = p_tab;
        (pairsPanel.IsActive, boostersPanel.IsActive) = (p_tab is not Boosters, p_tab is Boosters);
        threeButtonsTabs.Chosen = twoButtonsTabs.Chosen = (int)p_tab;
        switch (p_tab)
        {
            case Boosters:
                scroller.Display(Data.BoostersInventory.Count, (i, card) => Fill(card, Data.BoostersInventory[i]));
                break;
            case var element:
                var all = element is Bosses ? Data.BossesInventory : Data.WeaponsInventory;
                scroller.Display(all.Count, (i, card) => Fill(card, all[i], element));
                break;
        }

        DisplayActualTeam();
    }

    private void Fill(PVPEditTeamItemCollectionCard p_card, TeamOverviewItem p_item, E_PVPTeamElement p_element)
    {
        // The wounded defend as well.
        var needsRepair = p_item.needs_recover && !IsDefensive;
        p_card.SetData(
            p_item, p_element, draft.Has(p_element, p_item.name), needsRepair, () => SelectPvpTeamItem(p_item, p_element, needsRepair));
    }

    private void Fill(PVPEditTeamItemCollectionCard p_card, TeamOverviewBooster p_booster)
    {
        var isInTeam = draft.Has(Boosters, p_booster.name);
        var taken = isInTeam ? p_booster.GetSelectedAmount(Data.battleType) : 0;
        p_card.SetData(p_booster, p_booster.amount - taken, isInTeam, () => Change(() =>
        {
            if (!draft.Remove(Boosters, p_booster.name))
            {
                draft.Add(p_booster);
            }
        }));
    }

    /// <summary>Puts somebody in, or takes them out again.</summary>
    private void SelectPvpTeamItem(TeamOverviewItem p_item, E_PVPTeamElement p_element, bool p_needsRepair)
    {
        if (!p_needsRepair)
        {
            Change(() =>
            {
                if (!draft.Remove(p_element, p_item.name))
                {
                    draft.Add(p_element, p_item);
                }
            });
            return;
        }

        var (building, damaged, notBuilt) = p_element is Bosses
            ? (E_EmpireBuildingType.hospital, E_simpleDialogType.DamagedBoss, E_simpleDialogType.HospitalNotBuilt)
            : (E_EmpireBuildingType.weapon_repair_shop, E_simpleDialogType.DamagedWeapon, E_simpleDialogType.WeaponRepairShopNotBuilt);
        ScreensManager.Instance.ShowSimpleDialog(BuilderSystem.Instance.DoesBuildingExist(building) ? damaged : notBuilt);
    }

    /// <summary>A tap on a place above the list: whoever is there goes; if it is empty, the list shows who could come.</summary>
    private void TouchPlace(int p_place, E_PVPTeamElement p_element)
    {
        var name = p_element switch
        {
            Bosses => draft.Pairs[p_place].Boss?.name,
            Weapons => draft.Pairs[p_place].Weapon?.name,
            _ => draft.Boosters[p_place]?.name,
        };
        if (name is not null)
        {
            Change(() => draft.Remove(p_element, name));
        }
        else if (Data.teamElement != p_element)
        {
            SelectTab(p_element);
        }
    }

    private void Change(Action p_change)
    {
        p_change();
        scroller.Refresh();
        DisplayActualTeam();
    }

    private void DisplayActualTeam()
    {
        foreach (var (pair, element) in draft.Pairs.Zip(pairElements))
        {
            element.SetBossWeaponPairData(pair);
        }

        foreach (var (i, slot) in boosterSlots.Index())
        {
            slot.SetBoosterData(draft.Boosters.ElementAtOrDefault(i), p_isLocked: i >= draft.Boosters.Count);
        }

        RollingSubtitleCorvanePower(draft.CorvanePower);
    }

    private void RollingSubtitleCorvanePower(int p_power)
    {
        rolling?.Stop();
        rolling = Animate(currentCorvanePower, p_power, 0.5, value =>
        {
            currentCorvanePower = (int)Math.Round(value);
            currentCorvanePowerSubtitleText.Text = LocalizationManager.GetKeyValue(
                "pvp_edit_team_actual_corvane_team_power_new",
                ("{corvane_power}", $"<color=#93E3F9>{Notation.SpacedNumber(currentCorvanePower)}</color>"));
        });
    }

    private void SaveTeamButton()
    {
        var team = draft.Team;
        if (!IsDefensive)
        {
            (Data.team, Data.boosters) = (team, [.. draft.Boosters.OfType<TeamOverviewBooster>()]);
            base.Leave();
            onTeamHasBeenUpdated.Raise();
        }
        else if (team.Count == PAIRS && team.TrueForAll(pair => pair.IsPairComplete))
        {
            SharedData.pvpInfo.defensiveTeam = new DefensiveTeam
            {
                bosses = [.. team.Select(pair => pair.Boss!.name)],
                weapons = [.. team.Select(pair => pair.Weapon!.name)],
            };
            GameManager.API.PVPDefensiveTeam(SharedData.pvpInfo.defensiveTeam);
            base.Leave();
        }
        else
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPIncompleteDefensiveTeam);
        }
    }
}
