namespace Velmora.Managers;

/// <summary>A team while the player puts it together. Whoever is taken out leaves a gap for the next.</summary>
public sealed class TeamDraft(
    IReadOnlyList<BossWeaponPairData> p_team, IReadOnlyList<TeamOverviewBooster> p_boosters, int p_boosterSlots)
{
    private const int PAIRS = 5;

    private readonly TeamOverviewItem?[] bosses = Places(PAIRS, p_team.Select(pair => pair.Boss));
    private readonly TeamOverviewItem?[] weapons = Places(PAIRS, p_team.Select(pair => pair.Weapon));
    private readonly TeamOverviewBooster?[] boosters = Places(p_boosterSlots, p_boosters);

    /// <summary>Something was put in or taken out, even if it is as before now.</summary>
    public bool HasChanged { get; private set; }

    public IReadOnlyList<TeamOverviewBooster?> Boosters => boosters;

    /// <summary>All five places, whoever is in them.</summary>
    public IReadOnlyList<BossWeaponPairData> Pairs => [.. bosses.Zip(weapons, (boss, weapon) => new BossWeaponPairData(boss, weapon))];

    /// <summary>Without the empty places.</summary>
    public List<BossWeaponPairData> Team => [.. Pairs.Where(pair => pair.Boss is not null || pair.Weapon is not null)];

    public int CorvanePower => Pairs.Sum(pair => pair.CorvanePower);

    public bool Has(E_PVPTeamElement p_element, string p_name) => NamesOf(p_element).Contains(p_name);

    /// <summary>Puts somebody into the first free place, if there is one.</summary>
    public void Add(E_PVPTeamElement p_element, TeamOverviewItem p_item)
    {
        if (!Has(p_element, p_item.name))
        {
            PutFirst(p_element is E_PVPTeamElement.Bosses ? bosses : weapons, p_item);
        }
    }

    public void Add(TeamOverviewBooster p_booster)
    {
        if (!Has(E_PVPTeamElement.Boosters, p_booster.name))
        {
            PutFirst(boosters, p_booster);
        }
    }

    /// <returns>False if there was nobody.</returns>
    public bool Remove(E_PVPTeamElement p_element, string? p_name)
    {
        var place = p_name is null ? -1 : Array.IndexOf([.. NamesOf(p_element)], p_name);
        if (place < 0)
        {
            return false;
        }

        HasChanged = true;
        Array.Clear(p_element switch
        {
            E_PVPTeamElement.Bosses => bosses,
            E_PVPTeamElement.Weapons => weapons,
            _ => (Array)boosters,
        }, place, 1);
        return true;
    }

    private static T?[] Places<T>(int p_count, IEnumerable<T?> p_taken)
        where T : class =>
        [.. p_taken.Concat(Enumerable.Repeat<T?>(null, p_count)).Take(p_count)];

    private IEnumerable<string?> NamesOf(E_PVPTeamElement p_element) => p_element switch
    {
        E_PVPTeamElement.Bosses => bosses.Select(boss => boss?.name),
        E_PVPTeamElement.Weapons => weapons.Select(weapon => weapon?.name),
        _ => boosters.Select(booster => booster?.name),
    };

    private void PutFirst<T>(T?[] p_places, T p_one)
        where T : class
    {
        if (Array.IndexOf(p_places, null) is >= 0 and var free)
        {
            (p_places[free], HasChanged) = (p_one, true);
        }
    }
}
