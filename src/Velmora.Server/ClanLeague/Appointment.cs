namespace Velmora.Server.ClanLeague;

/// <summary>When a league begins, every week, by the clock of the server.</summary>
public sealed record Appointment(DayOfWeek Day, int Hour, TimeSpan Lasts)
{
    internal static Appointment Read(Row row) => new(row.One<DayOfWeek>("day"), row.Number("hour"), row.Time("lasts"));

    internal DateTime LastBefore(Turn turn) => Around(turn).Last(begin => begin <= turn.Now);

    internal DateTime NextAfter(Turn turn) => Around(turn).First(begin => begin > turn.Now);

    /// <summary>Last week's, this week's and next week's.</summary>
    private IEnumerable<DateTime> Around(Turn turn) => new[] { -7, 0, 7 }
        .Select(days => turn.MomentOf(turn.Today.AddDays(Day - turn.Today.DayOfWeek + days).AddHours(Hour)));
}
