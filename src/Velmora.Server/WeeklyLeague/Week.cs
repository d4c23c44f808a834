namespace Velmora.Server.WeeklyLeague;

/// <summary>The groups of the present week that real players can still join.</summary>
public sealed class Week : IDocument<Week>
{
    public const int Days = 7;

    public static DocumentKind<Week> Kind { get; } = new("week", StoredForms.Default.Week);

    public List<OpenGroup> Open { get; set; } = [];

    /// <summary>Weeks begin at the midnight before Monday, as the town did; or at the nearest one if the server has travelled.</summary>
    /// <param name="last">When the week before has ended. What is left of one after a journey doesn't count as another.</param>
    public static DateTime EndOf(Turn turn, DateTime last = default)
    {
        var town = turn.Get<Town>(0);
        var weeks = Math.Floor(town.DaysUntil(turn.Now) / Days);
        return Enumerable.Range(0, 3).Select(more => town.Founded.AddDays((weeks + more) * Days + 0.5))
            .Select(noon => turn.MomentOf(turn.DayOf(noon))).First(end => end > turn.Now && end > last.AddDays(Days / 2));
    }
}

/// <param name="Usual">What most of the league gain in a week.</param>
/// <param name="Expected">What the one who came first will probably gain.</param>
public sealed record OpenGroup(long Group, E_LeagueType League, DateTime Until, double Usual, double Expected, bool IsOfNewcomers);
