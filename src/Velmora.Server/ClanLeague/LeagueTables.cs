namespace Velmora.Server.ClanLeague;

/// <summary>What the tables say about the league of the clans.</summary>
public sealed class LeagueTables
{
    internal LeagueTables(TableFolder tables)
    {
        Calendar = tables.ReadList("clan_leagues", Appointment.Read);
        Divisions = tables.Read("clan_divisions", Division.Read, division => division.Type);
        Goals = tables.Read("clan_goals", GoalKind.Read, goal => goal.Type);
        Gifts = tables.Read("clan_rewards", row => (Chest: Prize.ReadChest(row, "chest"), Items: row.Portions("items")), gift => gift.Chest)
            .ToDictionary(gift => gift.Key, gift => gift.Value.Items);
    }

    public IReadOnlyList<Appointment> Calendar { get; }
    public IReadOnlyDictionary<E_ClanLeagueType, Division> Divisions { get; }
    public IReadOnlyDictionary<E_ClanLeagueGoalType, GoalKind> Goals { get; }

    /// <summary>What each member gets beside a chest.</summary>
    public IReadOnlyDictionary<E_LeagueChestTier, IReadOnlyList<Portion>> Gifts { get; }
}

/// <param name="Hands">For so many members its goals are made.</param>
/// <param name="Prizes">By place, the first one first.</param>
public sealed record Division(E_ClanLeagueType Type, int Hands, IReadOnlyList<Prize> Prizes)
{
    private static readonly string[] Places = ["first", "second", "third", "fourth", "fifth"];

    internal static Division Read(Row row) => new(
        row.One<E_ClanLeagueType>("division"),
        row.Number("hands", least: 1),
        [
            .. Places.Select((place, i) => new Prize(
                row.Number(place, least: int.MinValue),
                i + 1 < Places.Length ? Prize.ReadChest(row, $"chest_{i + 1}") : E_LeagueChestTier.none)),
        ]);
}

/// <param name="Medals">What the clan wins, or loses below 0.</param>
/// <param name="Chest">For each member.</param>
public sealed record Prize(int Medals, E_LeagueChestTier Chest)
{
    /// <summary>Their names have a capital, as on the wire.</summary>
    internal static E_LeagueChestTier ReadChest(Row row, string column)
    {
        var name = row.Text(column);
        var chest = WireWords.Read<E_LeagueChestTier>(name);
        TableProblem.If(chest is E_LeagueChestTier.none && name is not "-", $"there is no chest {name}");
        return chest;
    }
}

/// <param name="Days">2 if there is time for it on the first two days, 1 for a single one.</param>
/// <param name="User">How often it counts for one member.</param>
/// <param name="Usual">How much of that an eager player does anyway, in per cent.</param>
/// <param name="Points">For each time.</param>
/// <param name="From">The first league that gets it.</param>
public sealed record GoalKind(E_ClanLeagueGoalType Type, int Days, int User, int Usual, int Points, E_LeagueType From)
{
    internal static GoalKind Read(Row row) => new(
        row.One<E_ClanLeagueGoalType>("goal"),
        row.Number("days", least: 1),
        row.Number("user", least: 1),
        row.Number("usual"),
        row.Number("points", least: 1),
        row.One<E_LeagueType>("from"));
}
