namespace Velmora.Server.Residents;

/// <summary>
/// Somebody who plays without being there. Nothing runs for residents: how far they are and when they look in follows from
/// who they are and what time it is.
/// </summary>
public sealed class Resident
{
    private readonly TownPlan _plan;
    private readonly Flat _flat;
    private readonly double _now;
    private readonly Lazy<double> _progress;

    internal Resident(TownPlan plan, Home home, Luck luck, double now)
    {
        (_plan, _flat, Home, Luck) = (plan, plan.Flats[home.Flat], home, luck.In(100 + home.Tenant));
        (Born, Leaves) = StayOf(_flat, home.Tenant, luck);
        Country = _flat.Regular is { } regular ? plan.Countries[regular.Country] : Luck.In(3).Of(plan.ByHundred);

        // Who has moved away plays no longer.
        _now = Math.Min(now, Leaves);
        _progress = new Lazy<double>(() => (_flat.Regular?.Days ?? 0)
            + Pace * Math.Max(0, Effort(_now) - Effort(Born)));
    }

    public Home Home { get; }

    /// <summary>Whatever else a feature wants to know of a resident can follow from this: it never changes.</summary>
    public Luck Luck { get; }
    public Country Country { get; }
    public Habit Habit => _flat.Habit;
    public Regular? Regular => _flat.Regular;

    /// <summary>How fast they get on, compared to an eager player.</summary>
    public double Pace => Habit.Pace * Luck.In(4).Between(0.5, 1.5);

    /// <summary>Since when they play, in days since the town was founded.</summary>
    public double Born { get; }
    public double Leaves { get; }

    /// <summary>In days of an eager player.</summary>
    public double Progress => _progress.Value;

    public bool IsOnline => _now < Leaves && LastMoment == _now;

    /// <summary>When they were in the game last.</summary>
    public double LastMoment => Math.Min(_now, LastVisit + Habit.Minutes / 1440.0);

    /// <summary>When it began. Some only come at the weekend.</summary>
    private double LastVisit => Enumerable.Range(0, 8)
        .Select(i => (int)Math.Floor(_now) + 1 - i)
        .Select(day => Habit.VisitsOn(day, Country.Clock, Luck).Where(visit => visit <= _now).DefaultIfEmpty(Born).Max())
        .FirstOrDefault(visit => visit > Born, Born);

    /// <summary>How much of what a clan's goals ask for somebody does: a few don't care at all.</summary>
    public double Loyalty => Luck.In(5).Between(0, 1.2);

    /// <summary>When they look in, in days since the town was founded.</summary>
    public IEnumerable<double> VisitsBetween(double from, double to) =>
        Enumerable.Range((int)Math.Floor(from) - 1, (int)Math.Ceiling(to - from) + 3)
            .SelectMany(day => Habit.VisitsOn(day, Country.Clock, Luck))
            .Where(visit => visit >= from && visit < to && visit < Leaves);

    public int this[Milestone what] => Career.At(_plan.Careers, Progress, what);

    /// <summary>What the next days usually bring. Leagues choose rivals by it.</summary>
    public int Expect(Milestone what, int days) => Career.At(_plan.Careers, Progress + (days * Pace), what) - this[what];

    /// <summary>The home of whoever lives in a flat now.</summary>
    internal static Home HomeAt(Flat flat, Luck luck, double now)
    {
        var (stay, offset) = RhythmOf(flat, luck);
        return new Home(flat.Name, double.IsInfinity(stay) ? 0 : (int)Math.Floor((now + offset) / stay));
    }

    private static (double Born, double Leaves) StayOf(Flat flat, int tenant, Luck luck)
    {
        var (stay, offset) = RhythmOf(flat, luck);
        return double.IsInfinity(stay) ? (0, stay) : (tenant * stay - offset, (tenant + 1) * stay - offset);
    }

    /// <summary>How long people stay in a flat, and for how long the first one has been there when the town is founded.</summary>
    private static (double Stay, double Offset) RhythmOf(Flat flat, Luck luck)
    {
        var stay = flat.Habit.Stays * luck.In(1).Between(0.6, 1.4);
        return (stay, stay * luck.In(2).Share);
    }

    private double Effort(double now) => Habit.EffortUntil(now, Country.Clock, Luck);
}
