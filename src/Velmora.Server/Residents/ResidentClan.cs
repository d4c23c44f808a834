namespace Velmora.Server.Residents;

/// <param name="Members">How many residents are in it. There is always room for players.</param>
/// <param name="Welcomes">The habits of those who join.</param>
public sealed record ResidentClan(
    string Name,
    int Pattern,
    int Symbol,
    E_ClanType Type,
    int Trophies,
    string Language,
    int Members,
    int Medals,
    string[] Welcomes)
{
    internal static ResidentClan Read(Row row) => new(
        row.Text("clan"),
        row.Number("pattern", least: 1),
        row.Number("symbol", least: 1),
        row.One<E_ClanType>("type"),
        row.Number("trophies"),
        row.Text("language"),
        row.Number("members", least: 1),
        row.Number("medals"),
        row.Text("welcomes").Split(','));
}
