namespace Velmora.Server.Pvp;

/// <summary>Fights against other players with so many trophies.</summary>
/// <param name="Trophies">From how many on it holds.</param>
/// <param name="Strength">Of its players' units: attack and defence with weapon, on average.</param>
/// <param name="Win">The trophies for a victory.</param>
/// <param name="Loss">What a defeat costs.</param>
/// <param name="Loot">For a victory.</param>
/// <param name="SkipCash">What another opponent costs.</param>
/// <param name="Boosters">How many opponents carry.</param>
public sealed record League(
    E_LeagueType Type,
    int Trophies,
    int Strength,
    int Win,
    int Loss,
    IReadOnlyList<Portion> Loot,
    int SkipCash,
    int Boosters)
{
    private static readonly Total[] Looted = [Cash, Weed, Steel, Concrete];

    internal static League Read(Row row) => new(
        row.One<E_LeagueType>("league"),
        row.Number("trophies"),
        row.Number("strength", least: 1),
        row.Number("win", least: 1),
        row.Number("loss"),
        [.. Looted.Select(what => new Portion(Enum.Parse<E_ItemType>($"item_{what.WireName}"), row.Amount(what.WireName, what)))],
        row.Number("skip_cash"),
        row.Number("boosters"));
}
