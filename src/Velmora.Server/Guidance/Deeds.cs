namespace Velmora.Server.Guidance;

/// <summary>How often a player has done what, from the first day on.</summary>
public sealed class Deeds : IDocument<Deeds>
{
    public static DocumentKind<Deeds> Kind { get; } = new("deeds", StoredForms.Default.Deeds);

    public Dictionary<string, int> Times { get; set; } = [];

    /// <param name="name">Of a quest or a clan's goal. See <see cref="Happening.Names"/>.</param>
    public int this[string name] => Times.GetValueOrDefault(name);

    internal static void Count(Turn turn, Happening happening)
    {
        var times = happening.Who.Deeds.Times;
        foreach (var name in happening.Names)
        {
            // After some years of collecting cash it goes on from below 0. Quests count the difference, and that stays right.
            times[name] = unchecked(times.GetValueOrDefault(name) + happening.Times);
        }
    }
}
