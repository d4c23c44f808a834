namespace Velmora.Server.Residents;

/// <summary>A simulated player.</summary>
/// <param name="Pause">About how long between two looks at the game.</param>
/// <param name="Clan">The one it leads, or a dash.</param>
public sealed record Resident(string Name, int Avatar, TimeSpan Pause, string Clan)
{
    internal static Resident Read(Row row) =>
        new(row.Text("name"), row.Number("avatar", least: 1), row.Time("pause"), row.Text("clan"));
}
