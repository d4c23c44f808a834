namespace Velmora;

/// <summary>
/// Whoever fights for one of the two, in five places from left to right. The one in the middle fights; a boss in a tank stands
/// alone.
/// </summary>
public sealed class BattleSide
{
    private const int MAIN = 2;

    /// <summary>Takes up a fight where it was left. The team's units are those that fight, so it always shows how they are.</summary>
    public BattleSide(IEnumerable<BossWeaponPairData> p_team, IEnumerable<TeamOverviewBooster> p_boosters)
    {
        Units = [.. p_team.OrderBy(unit => unit.slot_id)];
        Boosters = [.. p_boosters];
        if (Units.Length != 1 && Units.Length != 5)
        {
            throw new ArgumentException($"{Units.Length} can't fight: it takes five, or one in a tank.");
        }

        foreach (var unit in Units)
        {
            unit.InitializeLoadedValues();
        }

        NotePlaces();
    }

    /// <summary>From left to right.</summary>
    public BossWeaponPairData[] Units { get; }
    public TeamOverviewBooster[] Boosters { get; }

    /// <summary>
    /// How many boosters the computer may still throw, whichever it likes. Without such a limit each can be thrown as often as its
    /// owner has brought it.
    /// </summary>
    public int? BoostersLeft { get; set; }

    public bool IsTank => Units.Length == 1;
    public BossWeaponPairData Main => Units[IsTank ? 0 : MAIN];

    public int Alive
    {
        get
        {
            var alive = 0;
            foreach (var unit in Units)
            {
                alive += unit.IsAlive ? 1 : 0;
            }

            return alive;
        }
    }

    /// <summary>They change places.</summary>
    public bool IsMoving => StepsToMove > 0;

    internal int StepsToMove { get; set; }

    /// <summary>Begins a fight with a team that is lined up in its own order.</summary>
    public static BattleSide Fresh(IReadOnlyList<BossWeaponPairData> p_team, IEnumerable<TeamOverviewBooster> p_boosters)
    {
        LineUp(p_team);
        return new BattleSide(p_team, p_boosters);
    }

    /// <summary>Prepares a team for a new fight.</summary>
    /// <param name="p_defence">The share of their defence they start with.</param>
    public static void LineUp(IReadOnlyList<BossWeaponPairData> p_team, float p_defence = 1)
    {
        for (var i = 0; i < p_team.Count; i++)
        {
            p_team[i].slot_id = i;
            p_team[i].InitializeBattleValues(p_defence);
        }
    }

    /// <summary>The living stand next to the middle, the dead outside.</summary>
    /// <returns>Whether anybody had to move.</returns>
    internal bool ReorderBosses()
    {
        var hasMoved = !IsTank && (ChangePlacesIfDead(p_outside: 0, p_inside: 1) | ChangePlacesIfDead(p_outside: 4, p_inside: 3));
        NotePlaces();
        return hasMoved;
    }

    /// <summary>The living all move on by one place; whoever falls off one end comes back at the other.</summary>
    /// <param name="p_left">The one on the left gets to fight, so all move right.</param>
    internal void Scroll(bool p_left)
    {
        var places = Enumerable.Range(0, Units.Length).Where(place => Units[place].IsAlive).ToArray();
        var units = places.Select(place => Units[place]).ToArray();
        for (var i = 0; i < places.Length; i++)
        {
            Units[places[(i + (p_left ? 1 : places.Length - 1)) % places.Length]] = units[i];
        }

        NotePlaces();
    }

    /// <summary>Somebody from the side where more are left takes the place of the dead.</summary>
    /// <returns>False if nobody is left.</returns>
    internal bool ReplaceDead(Random p_chance)
    {
        var (left, right) = IsTank ? (0, 0) : (CountAlive(0, 1), CountAlive(3, 4));
        if (left + right == 0)
        {
            return false;
        }

        var step = left > right || (left == right && p_chance.NextDouble() > 0.5) ? -1 : 1;
        (Units[MAIN], Units[MAIN + step], Units[MAIN + 2 * step]) = (Units[MAIN + step], Units[MAIN + 2 * step], Main);
        NotePlaces();
        return true;
    }

    private bool ChangePlacesIfDead(int p_outside, int p_inside)
    {
        if (!Units[p_outside].IsAlive || Units[p_inside].IsAlive)
        {
            return false;
        }

        (Units[p_outside], Units[p_inside]) = (Units[p_inside], Units[p_outside]);
        return true;
    }

    private int CountAlive(int p_one, int p_other) => (Units[p_one].IsAlive ? 1 : 0) + (Units[p_other].IsAlive ? 1 : 0);

    private void NotePlaces()
    {
        for (var i = 0; i < Units.Length; i++)
        {
            Units[i].slot_id = i;
        }
    }
}
