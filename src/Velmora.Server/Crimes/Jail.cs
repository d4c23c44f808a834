namespace Velmora.Server.Crimes;

/// <summary>Where crimes end that go wrong.</summary>
internal static class Jail
{
    /// <summary>Its alarm: the time is served.</summary>
    public const string Free = "jail_time_ends";

    /// <summary>How long before the end the guard can be talked into it.</summary>
    private static readonly TimeSpan SoftGuard = TimeSpan.FromMinutes(10);

    /// <summary>Whoever comes in meets at least a few of the residents, in changing numbers.</summary>
    private const double ShareOfResidents = 0.04;

    public static Json Enter(Turn turn, TimeSpan time)
    {
        turn.Player.Arrest(time);
        turn.Happened(Deed.jail_caught);
        Talk.React(turn, "jail", turn.Player);
        return new Json { ["result"] = "jail" }.Add(Flights.Describe(turn));
    }

    public static void Arrest(Turn turn, Player player, TimeSpan time)
    {
        var record = player.Record;
        (record.Position, record.Trip, record.Jail) = (turn.CellOf(E_CrimeBuildingType.jail), null, turn.In(time));
        turn.Port.Inmates[player.Id] = turn.Now + time;
        turn.Wake(player, Free, time);
    }

    public static Json LeaveForGold(Turn turn)
    {
        turn.PayToFinish(TimeOf(turn));
        return Leave(turn);
    }

    public static Json LeaveWithToken(Turn turn)
    {
        TimeOf(turn);
        turn.Player.Bag.Use(E_ItemType.item_free_jail_token);
        return Leave(turn);
    }

    /// <summary>For a favour, and only near the end.</summary>
    public static Json LeaveFree(Turn turn)
    {
        Refuse.If(TimeOf(turn).Ends > turn.Now + SoftGuard + Countdown.Slack, "too_early");
        return Leave(turn);
    }

    public static Json OfferFavour(Turn turn) => new() { ["skip_ad"] = 0 };

    /// <summary>The others who are in.</summary>
    public static Json Count(Turn turn)
    {
        var (inmates, town) = (turn.Port.Inmates, turn.Get<Town>(0));
        foreach (var free in inmates.Where(inmate => inmate.Value <= turn.Now).ToList())
        {
            inmates.Remove(free.Key);
        }

        var hour = turn.Now.Ticks / TimeSpan.TicksPerHour;
        var residents = town.Tenants.Keys.Count(flat => town.LuckOf(flat).In(hour).Share < ShareOfResidents);
        return new Json { ["jail_count"] = inmates.Keys.Count(inmate => inmate != turn.Player.Id) + residents };
    }

    public static Json EndTime(Turn turn)
    {
        if (turn.Player.Record.Jail is { IsSet: true } time && time.IsOver(turn.Now))
        {
            turn.ShowBadge(E_NotificationZoneType.jail_free);
            Leave(turn);
        }

        return new Json();
    }

    private static Countdown TimeOf(Turn turn)
    {
        Refuse.Unless(turn.Player.Record.IsInJail(turn.Now), "not_in_jail");
        return turn.Player.Record.Jail;
    }

    private static Json Leave(Turn turn)
    {
        turn.Player.Record.Jail = Countdown.None;
        turn.Port.Inmates.Remove(turn.Player.Id);
        turn.Happened(Deed.jail_left);
        return new Json();
    }
}
