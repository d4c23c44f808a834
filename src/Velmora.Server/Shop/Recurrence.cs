namespace Velmora.Server.Shop;

/// <summary>When something is there that comes to each player on certain days and goes again.</summary>
/// <param name="Day">Of the player, on which it comes.</param>
/// <param name="Again">After how long it comes again, if it does.</param>
public sealed record Recurrence(int Day, TimeSpan Lasts, TimeSpan Again)
{
    /// <summary>So long before it begins the client hears of it, in case the player stays until then.</summary>
    private static readonly TimeSpan Ahead = TimeSpan.FromDays(1);

    /// <summary>Nobody plays for longer.</summary>
    private static readonly TimeSpan Life = TimeSpan.FromDays(3650);

    /// <summary>When it comes, counted from the player's first day.</summary>
    private IEnumerable<TimeSpan> Starts =>
        Enumerable.Range(0, Again > TimeSpan.Zero ? (int)(Life / Again) + 1 : 1).Select(time => TimeSpan.FromDays(Day - 1) + time * Again);

    /// <summary>The time when it is there, now or next; or the last one, if it doesn't come again.</summary>
    public (DateTime Start, DateTime End) Next(Turn turn, DateTime now)
    {
        var (start, local) = (turn.DayOf(turn.Player.Account.Arrived).AddDays(Day - 1), turn.LocalTimeOf(now));
        while (Again > TimeSpan.Zero && start + Lasts <= local)
        {
            start += Again;
        }

        return (turn.MomentOf(start), turn.MomentOf(start + Lasts));
    }

    public bool IsNear(Turn turn) => Next(turn, turn.Now) is var (start, end) && start < turn.Now + Ahead && end > turn.Now;

    public bool IsOn(Turn turn, DateTime now) => Next(turn, now) is var (start, end) && start <= now && end > now;

    /// <summary>Whether one of them ever comes while the other is there.</summary>
    internal bool Meets(Recurrence other) => Starts.Any(other.IsOn) || other.Starts.Any(IsOn);

    internal static Recurrence Read(Row row) => new(row.Number("day", least: 1), row.Time("lasts"), row.Time("again"));

    private bool IsOn(TimeSpan age)
    {
        var since = age - TimeSpan.FromDays(Day - 1);
        return since >= TimeSpan.Zero && (Again > TimeSpan.Zero ? since.Ticks % Again.Ticks : since.Ticks) < Lasts.Ticks;
    }
}
