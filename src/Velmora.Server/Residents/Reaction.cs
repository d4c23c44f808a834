namespace Velmora.Server.Residents;

/// <summary>When residents have something to say.</summary>
/// <param name="Part">Of the talk book.</param>
/// <param name="Place">The room: global, clan, or the same in which somebody has spoken.</param>
/// <param name="Chance">In per cent.</param>
/// <param name="Most">How often in a day for one player; 0 for any number.</param>
public sealed record Reaction(string Part, string Place, int Chance, int Most)
{
    internal static Reaction Read(Row row) =>
        new(row.Text("part"), row.Text("where"), row.Number("chance"), row.Number("most"));
}

/// <summary>What residents do by themselves, and how soon they turn up when a player needs company.</summary>
/// <param name="First">Until the first one comes.</param>
/// <param name="Next">Until each other one does.</param>
/// <param name="Pause">On an evening with ten residents in the game.</param>
public sealed record Rhythm(string Occasion, TimeSpan First, TimeSpan Next, TimeSpan Pause)
{
    internal static Rhythm Read(Row row) =>
        new(row.Text("event"), row.Time("first"), row.Time("next"), row.Time("pause"));
}
