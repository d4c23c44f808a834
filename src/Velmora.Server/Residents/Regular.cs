namespace Velmora.Server.Residents;

/// <summary>Somebody whom everybody knows: they lead the residents' clans and never move away.</summary>
/// <param name="Days">How far they have come when the town is founded.</param>
public sealed record Regular(string Name, int Avatar, int Background, string Country, int Days, string Clan, E_ClanRole Role)
{
    internal static Regular Read(Row row) => new(
        row.Text("name"),
        row.Number("avatar", least: 1),
        row.Number("background", least: 1),
        row.Text("country"),
        row.Number("days"),
        row.Text("clan"),
        row.One<E_ClanRole>("role"));
}
