namespace Velmora.Server.WeeklyLeague;

/// <summary>The groups of the present week, and of those before whose end nobody has drawn up yet.</summary>
public sealed class Week : IDocument<Week>
{
    private const int Days = 7;

    public static DocumentKind<Week> Kind { get; } = new("week", StoredForms.Default.Week);

    public List<long> Groups { get; set; } = [];

    /// <summary>Weeks begin with Monday, as the town did.</summary>
    public static DateTime EndOf(Turn turn, DateTime moment)
    {
        var town = turn.Get<Town>(0);
        return town.Founded.AddDays((Math.Floor(town.DaysUntil(moment) / Days) + 1) * Days);
    }
}
