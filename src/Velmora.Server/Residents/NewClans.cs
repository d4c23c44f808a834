namespace Velmora.Server.Residents;

/// <summary>Residents join clans that players have founded, one after the other, as long as somebody leads them.</summary>
internal static class NewClans
{
    public const string Join = "residents_join_clan";

    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    /// <summary>A player has founded one.</summary>
    public static void Watch(Turn turn, Happening happening)
    {
        if (happening.Deed is Deed.clan_join_create && happening.Who.Account.Clan is { } id
            && turn.Get<Clan>(id).Members[happening.Who.Id] is E_ClanRole.leader)
        {
            WaitForNext(turn, id, residents: 0);
        }
    }

    public static Json GoOn(Turn turn)
    {
        var clan = turn.Get<Clan>(turn.About);
        var residents = clan.Members.Keys.Count(one => turn.PlayerWith(one).Account.Home is not null);
        var isLed = clan.Officers.Any(one => turn.PlayerWith(one).Account.LastSeen > turn.Now - Day);
        var free = turn.Get<Town>(0).Tenants.Values.Select(turn.PlayerWith)
            .Where(one => one.Account.Clan is null && one.Account.Trophies >= clan.RequiredTrophies).ToList();
        if (isLed && free.Count > 0 && residents < turn.Economy.Town.NewClans[^1].Members)
        {
            var lines = turn.Economy.Town.TalkIn(clan.Language).Say("clan_request", turn.Chance.Next(100), new Luck((ulong)turn.About));
            var friend = turn.PlayerWith(clan.Members.Keys.ElementAt(turn.Chance.Next(clan.Members.Count)));
            var message = lines[0].Replace("{friend}", friend.Account.Name);
            turn.Ask(free[turn.Chance.Next(free.Count)], "clan_join", ("clan", clan.Name), ("message", message));
            residents++;
        }

        WaitForNext(turn, turn.About, residents);
        return new Json();
    }

    /// <summary>Once it is full, somebody looks every day whether one has left.</summary>
    private static void WaitForNext(Turn turn, long id, int residents)
    {
        var steps = turn.Economy.Town.NewClans;
        var before = steps.LastOrDefault(step => step.Members <= residents) ?? new ClanStep(TimeSpan.Zero, 0);
        var next = steps.FirstOrDefault(step => step.Members > residents);
        turn.Wake(Join, next is null ? Day : (next.After - before.After) / (next.Members - before.Members), id);
    }
}

/// <param name="After">How long after its foundation.</param>
/// <param name="Members">How many residents a clan has by then.</param>
public sealed record ClanStep(TimeSpan After, int Members)
{
    internal static ClanStep Read(Row row) => new(row.Time("after"), row.Number("members", least: 1));
}
