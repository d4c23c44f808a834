namespace Velmora.Server.ClanLeague;

/// <summary>What players see of the league of their clan, and how what they do counts for it.</summary>
internal static class Standings
{
    public static void Watch(Turn turn, Happening happening)
    {
        if (happening.Who.Account.Clan is not { } id || Running(turn, id) is not { } contest)
        {
            return;
        }

        var (score, team, who) = (new Score(turn, contest), contest.Teams.Find(team => team.Clan == id)!, happening.Who.Id);
        foreach (var goal in contest.Goals.Where(goal => happening.Names.Contains($"{goal.Type}") && IsOpen(turn, contest, goal)))
        {
            var efforts = turn.Get<Efforts>(id);
            var left = Math.Min(
                score.KindOf(goal).User - efforts[goal.Type, who],
                goal.Limit - score.TimesOf(team, goal).Values.Sum());
            if (left > 0)
            {
                efforts.Add(goal.Type, who, Math.Min(left, happening.Times));
            }
        }
    }

    /// <summary>At the log-in. A league that the player hasn't looked at yet lights a badge.</summary>
    public static Json Greet(Turn turn)
    {
        if (turn.Player.Account.Clan is { } id && Running(turn, id) is not null && !turn.Get<Efforts>(id).Seen.Contains(turn.Player.Id))
        {
            var badge = new Json { ["type"] = nameof(E_NotificationZoneType.clan_new_league), ["location"] = "" };
            turn.Push([turn.Player.Id], "exclamation_mark", badge);
        }

        return Describe(turn);
    }

    public static Json Show(Turn turn)
    {
        var (id, clan) = turn.OwnClan();
        if (Running(turn, id) is not { } contest)
        {
            // Who has played before knows that this is a pause.
            return clan.Contest is null
                ? new Json { ["next_league"] = turn.NextLeague - turn.Now }
                : new Json { ["cooldown"] = turn.NextLeague - turn.Now }.Add(Describe(turn));
        }

        turn.Get<Efforts>(id).Seen.Add(turn.Player.Id);
        var score = new Score(turn, contest);
        var own = contest.Teams.Find(team => team.Clan == id)!;
        return new Json
        {
            ["time_left"] = contest.Ends - turn.Now,
            ["goals"] = new Json
            {
                ["1-2"] = DescribeList(turn, contest, score, own, ContestList.FirstTwoDays),
                ["1"] = DescribeList(turn, contest, score, own, ContestList.First),
                ["2"] = DescribeList(turn, contest, score, own, ContestList.Second),
                ["3"] = DescribeList(turn, contest, score, own, ContestList.Third),
            },
            ["clans"] =
            [
                .. score.Order().Select((one, place) => Results.Describe(turn, Results.StandingOf(turn, one.Team, one.Points), place)),
            ],
            ["league_rewards"] =
            [
                .. turn.Economy.ClanLeague.Divisions.Values.Select(division => new Json
                {
                    ["league"] = division.Type,
                    ["medals"] = ClanDivisions.BaseMedalsOf(division.Type),
                    ["rewards"] = [.. division.Prizes.Select(prize => Results.Describe(turn, prize))],
                }),
            ],
            ["rankings_member"] = Rank(turn, clan, score.PointsOf(own)),
        };
    }

    public static Json ShowGoal(Turn turn)
    {
        var (id, clan) = turn.OwnClan();
        var type = turn.One<E_ClanLeagueGoalType>("goal");
        var contest = Running(turn, id) ?? throw new Refusal("no_league");
        var goal = contest.Goals.Find(goal => goal.Type == type) ?? throw new Refusal("unknown_goal");
        var score = new Score(turn, contest);
        var times = score.TimesOf(contest.Teams.Find(team => team.Clan == id)!, goal);
        var points = times.ToDictionary(one => one.Key, one => one.Value * score.KindOf(goal).Points);
        return new Json { ["rankings"] = Rank(turn, clan, points) };
    }

    private static Json Describe(Turn turn) => new()
    {
        ["clan_league_rewards_available"] = turn.Player.Account.ClanPrizes.Count > 0 ? 1 : 0,
    };

    /// <summary>The contest in which the clan plays now.</summary>
    private static Contest? Running(Turn turn, long clan) =>
        turn.Get<Clan>(clan).Contest is { } id && turn.Get<Contest>(id) is var contest && contest.Ends > turn.Now && !contest.IsSettled
            ? contest
            : null;

    private static bool IsOpen(Turn turn, Contest contest, ContestGoal goal) =>
        contest.TimeOf(goal.List) is var (from, to) && from <= turn.Now && turn.Now < to;

    private static Json DescribeList(Turn turn, Contest contest, Score score, ContestTeam own, ContestList list)
    {
        var (from, to) = contest.TimeOf(list);
        return new Json
        {
            ["goals"] = [.. contest.Goals.Where(goal => goal.List == list).Select(goal => DescribeGoal(turn, score, own, goal))],
            ["starts_in"] = Left(from),
            ["time_left"] = Left(to),
        };

        TimeSpan Left(DateTime moment) => moment > turn.Now ? moment - turn.Now : TimeSpan.Zero;
    }

    private static Json DescribeGoal(Turn turn, Score score, ContestTeam own, ContestGoal goal)
    {
        var (kind, times) = (score.KindOf(goal), score.TimesOf(own, goal));
        var (mine, all) = (times.GetValueOrDefault(turn.Player.Id), times.Values.Sum());
        return new Json
        {
            ["goal"] = goal.Type,
            ["user_count"] = mine,
            ["user_limit"] = kind.User,
            ["user_score"] = mine * kind.Points,
            ["clan_count"] = all,
            ["clan_limit"] = goal.Limit,
            ["clan_score"] = all * kind.Points,
            ["points"] = kind.Points,
        };
    }

    /// <summary>All members, and those who have left but did something before. They have no role.</summary>
    private static Value Rank(Turn turn, Clan clan, Dictionary<long, int> points) =>
    [
        .. clan.Members.Keys.Union(points.Keys)
            .OrderByDescending(member => points.GetValueOrDefault(member))
            .ThenByDescending(member => turn.PlayerWith(member).Account.Trophies)
            .Select(member =>
            {
                var row = ClanGuide.DescribeMember(turn.PlayerWith(member));
                row["score"] = points.GetValueOrDefault(member);
                if (clan.Members.TryGetValue(member, out var role))
                {
                    row["role"] = Membership.WireNameOf(role);
                }

                return row;
            }),
    ];
}
