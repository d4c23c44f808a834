namespace Velmora.Server.Tables;

/// <summary>When something begins that comes back every week, by the clock of the server.</summary>
public sealed record Appointment(string League, DayOfWeek Day, int Hour, TimeSpan Lasts)
{
    private static readonly TimeSpan Week = TimeSpan.FromDays(7);

    internal static Appointment Read(Row row) => new(
        row.Text("league"), row.One<DayOfWeek>("day"), row.Number("hour"), row.Time("lasts"));

    /// <summary>Its last beginning.</summary>
    internal DateTime LastBefore(DateTime now, TimeZoneInfo zone)
    {
        var offset = zone.GetUtcOffset(now);
        var local = now + offset;
        var begin = local.Date.AddDays(Day - local.DayOfWeek).AddHours(Hour);
        return (begin > local ? begin - Week : begin) - offset;
    }

    internal DateTime NextAfter(DateTime now, TimeZoneInfo zone) => LastBefore(now, zone) + Week;
}
