namespace Velmora.Server.WeeklyLeague;

/// <summary>Finds everybody rivals who are close enough to beat.</summary>
internal static class Groups
{
    /// <summary>The slowest and the fastest, compared to what is expected of the player.</summary>
    private const double Slowest = 0.3;
    private const double Fastest = 1.75;

    /// <summary>Of what the player gained last week; the rest is what the league usually does.</summary>
    private const double WeightOfLastWeek = 0.7;

    /// <summary>So long real players still come into one group, as far as they are alike.</summary>
    private static readonly TimeSpan TimeToJoin = TimeSpan.FromHours(12);
    private const double MostApart = 2;

    extension(Turn turn)
    {
        /// <summary>The player's group of this week. It is formed when somebody first looks in.</summary>
        public WeeklyGroup OwnGroup()
        {
            var contender = turn.Player.Contender;
            if (contender.Group is { } last)
            {
                if (turn.Get<WeeklyGroup>(last).Ends > turn.Now)
                {
                    return turn.Get<WeeklyGroup>(last);
                }

                Finals.Settle(turn, last);
            }

            (contender.Group, contender.Place) = (Find(turn, turn.Player), 0);
            return turn.Get<WeeklyGroup>(contender.Group.Value);
        }
    }

    /// <summary>
    /// What newcomers do counts from now on, and so it does for their rivals. Whoever has been in a league before competes with
    /// what others have done since Monday: else it would pay to come on Sunday.
    /// </summary>
    private static long Find(Turn turn, Player player)
    {
        var (contender, league, week) = (player.Contender, turn.Economy.Pvp.LeagueAt(player.Account.Trophies).Type, turn.Get<Week>(0));
        week.Open.RemoveAll(open => open.Until <= turn.Now);
        var isNewcomer = contender.Power is null;
        var own = new WeeklyPlace(player.Id, contender.Power ?? turn.PowerOf(player));
        var ends = Week.EndOf(turn, contender.Group is { } last ? turn.Get<WeeklyGroup>(last).Ends : default);
        var similar = week.Open.FindAll(open => open.League == league && open.IsOfNewcomers == isNewcomer
            && turn.Get<WeeklyGroup>(open.Group).Ends == ends);
        if (similar.Find(open => Distance(open.Expected, ExpectedOf(contender, open.Usual)) <= Math.Log(MostApart)) is { } found)
        {
            Join(turn, found, own);
            return found.Group;
        }

        var id = turn.NewId();
        var peers = PeersOf(turn, player, league, since: isNewcomer ? turn.Now : ends.AddDays(-Week.Days), ends);
        var usual = peers.ConvertAll(peer => peer.Expected).Order().ElementAtOrDefault(peers.Count / 2);
        var (group, expected, until) = (turn.Get<WeeklyGroup>(id), ExpectedOf(contender, usual), turn.Now + TimeToJoin);
        (group.League, group.Ends, group.Rivals) = (league, ends, [.. Choose(peers, expected), own]);
        week.Open.Add(new OpenGroup(id, league, until < ends ? until : ends, usual, expected, isNewcomer));
        turn.Wake(Finals.End, ends - turn.Now, about: id);
        return id;
    }

    private static double ExpectedOf(Contender contender, double usual) => contender.GainedLastWeek is > 0 and var before
        ? Math.Pow(before, WeightOfLastWeek) * Math.Pow(usual, 1 - WeightOfLastWeek)
        : usual;

    /// <summary>A resident makes room: the one who would have done about as much.</summary>
    private static void Join(Turn turn, OpenGroup open, WeeklyPlace own)
    {
        var group = turn.Get<WeeklyGroup>(open.Group);
        var residents = group.Rivals.FindAll(rival => turn.PlayerWith(rival.Player).Account.Home is not null);
        if (group.Rivals.Count >= WeeklyGroup.Places)
        {
            group.Rivals.Remove(residents.MinBy(rival => Distance(Expect(rival), open.Expected))!);
        }

        group.Rivals.Add(own);
        if (group.Rivals.Count >= WeeklyGroup.Places && residents.Count <= 1)
        {
            turn.Get<Week>(0).Open.Remove(open);
        }

        double Expect(WeeklyPlace rival) => turn.ResidentOf(turn.PlayerWith(rival.Player))?.Expect(Milestone.power, Week.Days) ?? 0;
    }

    private static List<Peer> PeersOf(Turn turn, Player player, E_LeagueType league, DateTime since, DateTime ends)
    {
        var town = turn.Get<Town>(0);
        var all = (
            from id in town.Tenants.Values
            let account = turn.PlayerWith(id).Account
            let resident = turn.ResidentOf(turn.PlayerWith(id))
            where id != player.Id && resident is not null && resident.Leaves > town.DaysUntil(ends)
            select new Peer(id, account.Trophies, resident)).ToList();
        var same = all.FindAll(one => turn.Economy.Pvp.LeagueAt(one.Trophies).Type == league);
        var peers = same.Count >= WeeklyGroup.Places
            ? same
            : all.OrderBy(one => Math.Abs(one.Trophies - player.Account.Trophies)).Take(WeeklyGroup.Places * 2);
        return [.. peers.Select(one => one with { Start = turn.ResidentAt(one.Resident.Home, since)[Milestone.power] })];
    }

    /// <summary>Some slow, some fast, most in between; nobody is bent to fit.</summary>
    private static IEnumerable<WeeklyPlace> Choose(List<Peer> peers, double expected)
    {
        const int Steps = WeeklyGroup.Places - 2;
        var free = peers.ToList();
        for (var i = Steps; i >= 0 && free.Count > 0; i--)
        {
            var wanted = expected * Slowest * Math.Pow(Fastest / Slowest, (double)i / Steps);
            var rival = free.MinBy(one => Distance(one.Expected, wanted))!;
            free.Remove(rival);
            yield return new WeeklyPlace(rival.Id, rival.Start);
        }
    }

    private static double Distance(double gained, double expected) => Math.Abs(Math.Log((1 + gained) / (1 + expected)));

    private sealed record Peer(long Id, int Trophies, Resident Resident)
    {
        public int Start { get; init; }

        /// <summary>In a week.</summary>
        public double Expected { get; } = Resident.Expect(Milestone.power, Week.Days);
    }
}
