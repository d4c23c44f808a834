namespace Velmora.Server.Shop;

/// <summary>When something is there that comes to each player on certain days and goes again.</summary>
/// <param name="Day">Of the player, on which it comes.</param>
/// <param name="Again">After how long it comes again, if it does.</param>
public sealed record Recurrence(int Day, TimeSpan Lasts, TimeSpan Again)
{
    /// <summary>So long before it begins the client hears of it, in case the player stays until then.</summary>
    private static readonly TimeSpan Ahead = TimeSpan.FromDays(1);

    /// <summary>The time when it is there, now or next; or the last one, if it doesn't come again.</summary>
    public (DateTime Start, DateTime End) Next(Player player, DateTime now)
    {
        var start = player.Account.Arrived.Date.AddDays(Day - 1);
        while (Again > TimeSpan.Zero && start + Lasts <= now)
        {
            start += Again;
        }

        return (start, start + Lasts);
    }

    public bool IsNear(Turn turn) => Next(turn.Player, turn.Now) is var (start, end) && start < turn.Now + Ahead && end > turn.Now;

    public bool IsOn(Player player, DateTime now) => Next(player, now) is var (start, end) && start <= now && now < end;

    internal static Recurrence Read(Row row) => new(row.Number("day", least: 1), row.Time("lasts"), row.Time("again"));
}
