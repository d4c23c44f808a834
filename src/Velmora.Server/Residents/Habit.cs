namespace Velmora.Server.Residents;

/// <summary>When somebody plays, and how much comes of it. Times are days since the town was founded, on a Monday.</summary>
/// <param name="People">How many live like this at a time.</param>
/// <param name="Pace">How fast most get on, compared to an eager player.</param>
/// <param name="Stays">In days.</param>
/// <param name="Hours">At which they look in, by their own clocks.</param>
/// <param name="Minutes">How long a visit lasts.</param>
/// <param name="FirstDay">Of their week. Some only play at the weekend.</param>
public sealed record Habit(string Name, int People, double Pace, double Stays, int[] Hours, int Minutes, int FirstDay)
{
    /// <summary>What one week may bring more or less than another, in days.</summary>
    private const double Whims = 2.4;
    private const int Week = 7;
    private const int Saturday = 5;

    internal static Habit Read(Row row) => new(
        row.Text("habit"),
        row.Number("people"),
        row.Number("pace", least: 1) / 100.0,
        row.Time("stays") is var stays && stays > TimeSpan.Zero ? stays.TotalDays : double.PositiveInfinity,
        [.. row.Text("visits").Split(',').Select(int.Parse)],
        row.Number("minutes", least: 1),
        row.Text("days") is "weekend" ? Saturday : 0);

    /// <summary>When the visits of a day begin.</summary>
    public IEnumerable<double> VisitsOn(int day, double clock, Luck who) => (day % Week + Week) % Week < FirstDay
        ? []
        : Hours.Select((hour, i) => day + (hour - clock + who.In(day).In(i).Between(-0.8, 0.8)) / 24);

    /// <summary>
    /// How long somebody has played in effect. Weeks differ, and so does when in the week most is done: some begin with
    /// zeal, others find it on Sunday.
    /// </summary>
    public double EffortUntil(double now, double clock, Luck who)
    {
        var week = (int)Math.Floor(now / Week);
        var done = Enumerable.Range(week * Week, Week).SelectMany(day => VisitsOn(day, clock, who)).Count(visit => visit < now);
        var share = Math.Min((double)done / ((Week - FirstDay) * Hours.Length), 1);
        var (from, to) = (AtMonday(week), AtMonday(week + 1));
        return from + (to - from) * Math.Pow(share, who.In(-1).Between(0.6, 1.9));

        double AtMonday(int number) => number * Week + Whims * who.In(number * 1000L + Week).Between(-1, 1);
    }
}
