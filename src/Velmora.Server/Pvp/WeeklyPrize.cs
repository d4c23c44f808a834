namespace Velmora.Server.Pvp;

/// <summary>What the best of a group take home on Sunday.</summary>
/// <param name="UpTo">The last place that gets it.</param>
/// <param name="ByLeague">A chest, or a number of research points.</param>
public sealed record WeeklyPrize(int UpTo, IReadOnlyDictionary<E_LeagueType, (string? Chest, int ResearchPoints)> ByLeague)
{
    internal static WeeklyPrize Read(Row row, IReadOnlyDictionary<string, WeaponChest> chests)
    {
        var leagues = Enum.GetValues<E_LeagueType>().Skip(1);
        return new WeeklyPrize(
            row.Number("up_to", least: 1),
            leagues.ToDictionary(league => league, league => chests.ContainsKey(row.Text($"{league}"))
                ? (row.Text($"{league}"), 0)
                : ((string?)null, row.Number($"{league}", least: 1))));
    }
}
