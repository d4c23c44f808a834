namespace Velmora.Managers;

/// <summary>Whom the player can choose from, and how that is done.</summary>
public sealed partial class BattleDataManager
{
    private const int MOST_BOOSTERS = 4;

    /// <summary>Of the tutorial: with its first fight. The second one shows what boosters are for.</summary>
    private const int LAST_STEP_WITHOUT_BOOSTERS = 26;

    public E_EditTeamMode editTeamMode;

    /// <summary>What the editor shows first.</summary>
    public E_PVPTeamElement teamElement;

    private API_PVPTeamInventoryResponse inventory = new();

    public IReadOnlyList<TeamOverviewItem> BossesInventory => inventory.bosses;
    public IReadOnlyList<TeamOverviewItem> WeaponsInventory => inventory.weapons;
    public IReadOnlyList<TeamOverviewBooster> BoostersInventory => inventory.boosters;

    /// <summary>How many kinds of boosters can be taken along.</summary>
    public int BoosterSlots => inventory.booster_slots;

    private bool HasFitTeam =>
        inventory.bosses.Count(boss => !boss.needs_recover) >= WHOLE_TEAM
        && inventory.weapons.Count(weapon => !weapon.needs_recover) >= WHOLE_TEAM;

    /// <summary>The rarest first, and by name among equals.</summary>
    public void SetInventory(API_PVPTeamInventoryResponse p_inventory)
    {
        inventory = p_inventory;
        inventory.bosses = Sorted(inventory.bosses);
        inventory.weapons = Sorted(inventory.weapons);
        inventory.boosters =
            [.. inventory.boosters.OrderByDescending(booster => booster.rarity).ThenBy(booster => booster.name, StringComparer.InvariantCulture)];

        static List<TeamOverviewItem> Sorted(List<TeamOverviewItem> p_items) =>
        [
            .. p_items.OrderByDescending(item => item.level > 0)
                .ThenByDescending(item => item.rarity)
                .ThenBy(item => item.name, StringComparer.InvariantCulture),
        ];
    }

    /// <summary>Has the server choose the best team.</summary>
    /// <returns>Nothing if too few are fit, which the player is told.</returns>
    public WssRequest? PVPTeamAutoSelect()
    {
        if (HasFitTeam)
        {
            return IsDuel ? GameManager.API.PVPTeamAutoselect() : GameManager.API.CampaignTeamAutoselect();
        }

        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPCannotPerformAutoSelect);
        return null;
    }

    public void UpdateAutoselectedTeam(API_PVPTeamAutoselect p_team)
    {
        team = [.. p_team.bosses.Zip(p_team.weapons, (boss, weapon) => new BossWeaponPairData(boss, weapon)).Take(WHOLE_TEAM)];
        var most = TutorialManager.mainTutorialCurrentStep is >= 0 and <= LAST_STEP_WITHOUT_BOOSTERS ? 0 : MOST_BOOSTERS;
        boosters = [.. p_team.boosters.Where(booster => booster.name.Length > 0).Take(most)];
    }
}
