namespace Velmora.Server.WeeklyLeague;

/// <summary>The groups of the present week that real players can still join.</summary>
public sealed class Week : IDocument<Week>
{
    public const int Days = 7;

    public static DocumentKind<Week> Kind { get; } = new("week", StoredForms.Default.Week);

    public List<OpenGroup> Open { get; set; } = [];

    /// <summary>Weeks begin with Monday, as the town did.</summary>
    /// <param name="last">When the one before has ended. What is left of it after a journey doesn't count as another.</param>
    public static DateTime EndOf(Turn turn, DateTime last = default)
    {
        var next = turn.Get<Town>(0).LastDay(turn, Days).AddDays(Days);
        return turn.MomentOf(turn.MomentOf(next) > last.AddDays(Days / 2) ? next : next.AddDays(Days));
    }
}

/// <param name="Usual">What most of the league gain in a week.</param>
/// <param name="Expected">What the one who came first will probably gain.</param>
public sealed record OpenGroup(long Group, E_LeagueType League, DateTime Until, double Usual, double Expected, bool IsOfNewcomers);
