namespace Velmora.Server.WeeklyLeague;

/// <summary>Finds everybody rivals who are close enough to beat.</summary>
internal static class Groups
{
    private const int Places = 30;
    private const int Days = 7;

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
            if (contender.Group is { } id && turn.Get<WeeklyGroup>(id) is var group && group.Ends > turn.Now)
            {
                return group;
            }

            Finals.DrawUp(turn);
            contender.Group = Find(turn, turn.Player);
            return turn.Get<WeeklyGroup>(contender.Group.Value);
        }
    }

    private static long Find(Turn turn, Player player)
    {
        var (week, league) = (turn.Get<Week>(0), turn.Economy.Pvp.LeagueAt(player.Account.Trophies).Type);
        var peers = PeersOf(turn, league, player.Account.Trophies);
        var usual = peers.ConvertAll(peer => peer.Expected).Order().ElementAtOrDefault(peers.Count / 2);
        var expected = player.Contender.GainedLastWeek is > 0 and var before
            ? Math.Pow(before, WeightOfLastWeek) * Math.Pow(usual, 1 - WeightOfLastWeek)
            : usual;
        var own = new WeeklyPlace(player.Id, turn.PowerOf(player));
        foreach (var id in week.Groups)
        {
            var open = turn.Get<WeeklyGroup>(id);
            if (open.League == league && open.Ends > turn.Now && turn.Now < open.Formed + TimeToJoin && TryJoin(turn, open, own, expected))
            {
                return id;
            }
        }

        var group = turn.NewId();
        var formed = turn.Get<WeeklyGroup>(group);
        (formed.League, formed.Formed, formed.Ends) = (league, turn.Now, Week.EndOf(turn, turn.Now));
        formed.Rivals = [own, .. Choose(peers, expected)];
        week.Groups.Add(group);
        turn.Wake(Finals.End, formed.Ends - turn.Now);
        return group;
    }

    /// <summary>A resident makes room: the one who would have done about as much.</summary>
    private static bool TryJoin(Turn turn, WeeklyGroup group, WeeklyPlace own, double expected)
    {
        var residents = group.Rivals.FindAll(rival => turn.PlayerWith(rival.Player).Account.Home is not null);
        var others = group.Rivals.Except(residents).Select(rival => turn.PlayerWith(rival.Player).Contender.GainedLastWeek).ToList();
        if (residents.Count == 0 || others.Exists(gained => gained > 0 && Distance(gained, expected) > Math.Log(MostApart)))
        {
            return false;
        }

        var like = residents.MinBy(rival => Distance(turn.ResidentOf(turn.PlayerWith(rival.Player))!.Expect(Milestone.power, Days), expected))!;
        group.Rivals[group.Rivals.IndexOf(like)] = own;
        return true;
    }

    private static List<(WeeklyPlace WeeklyPlace, double Expected)> PeersOf(Turn turn, E_LeagueType league, int trophies)
    {
        var ends = turn.Get<Town>(0).DaysUntil(Week.EndOf(turn, turn.Now));
        var all = (
            from id in turn.Get<Town>(0).Tenants.Values
            let player = turn.PlayerWith(id)
            let resident = turn.ResidentOf(player)
            where id != turn.Player.Id && resident is not null && resident.Leaves > ends
            select (WeeklyPlace: new WeeklyPlace(id, resident[Milestone.power]), Expected: (double)resident.Expect(Milestone.power, Days), player.Account.Trophies))
            .ToList();
        var same = all.FindAll(one => turn.Economy.Pvp.LeagueAt(one.Trophies).Type == league);
        return [.. (same.Count >= Places ? same : all.OrderBy(one => Math.Abs(one.Trophies - trophies)).Take(Places * 2))
            .Select(one => (one.WeeklyPlace, one.Expected))];
    }

    /// <summary>Some slow, some fast, most in between; nobody is bent to fit.</summary>
    private static IEnumerable<WeeklyPlace> Choose(List<(WeeklyPlace WeeklyPlace, double Expected)> peers, double expected)
    {
        var free = peers.ToList();
        for (var i = Places - 2; i >= 0 && free.Count > 0; i--)
        {
            var wanted = expected * Slowest * Math.Pow(Fastest / Slowest, i / (Places - 2.0));
            var rival = free.MinBy(one => Distance(one.Expected, wanted));
            free.Remove(rival);
            yield return rival.WeeklyPlace;
        }
    }

    private static double Distance(double gained, double expected) => Math.Abs(Math.Log((1 + gained) / (1 + expected)));
}
