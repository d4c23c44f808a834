namespace Velmora.Server.WeeklyLeague;

/// <summary>How a week ends, and what it brings.</summary>
internal static class Finals
{
    public const string End = "weekly_league_end";

    extension(Turn turn)
    {
        /// <summary>How a group stands, the first first.</summary>
        public List<Standing> StandingsOf(WeeklyGroup group) => group.Final.Count > 0
            ? group.Final
            : [.. group.Rivals.Select(rival => new Standing(rival.Player, GainOf(turn, group, rival))).OrderByDescending(one => one.Score)];
    }

    public static Json Ring(Turn turn)
    {
        Settle(turn, turn.About);
        return new Json();
    }

    /// <summary>
    /// When a group's week is over, or as soon as somebody looks if nobody could then. Its players find what they have won whenever
    /// they look in.
    /// </summary>
    public static void Settle(Turn turn, long id)
    {
        var group = turn.Get<WeeklyGroup>(id);
        if (group.Final.Count > 0 || group.Ends > turn.Now)
        {
            return;
        }

        group.Final = turn.StandingsOf(group);
        foreach (var (index, (rival, score)) in group.Final.Index())
        {
            if (turn.PlayerWith(rival) is { Account.Home: null } player)
            {
                var contender = player.Contender;
                (contender.Power, contender.GainedLastWeek) = (turn.PowerOf(player), score);
                contender.Prizes.Add(id);
                Tell(turn, player, place: index + 1);
            }
        }
    }

    /// <summary>The oldest prize that waits for the player.</summary>
    public static Json Claim(Turn turn)
    {
        var prizes = turn.Player.Contender.Prizes;
        Refuse.If(prizes.Count == 0, "no_reward");
        var (group, place) = (turn.Get<WeeklyGroup>(prizes[0]), PlaceIn(turn, prizes[0]));
        prizes.RemoveAt(0);
        var (chest, points) = PrizeOf(turn, group.League, place);
        turn.Player.Purse.Earn(ResearchPoints, points);
        return new Json
        {
            ["position"] = place,
            ["reward"] = Describe(turn, group.League, place),
            ["content"] = chest is null ? [] : turn.Open(turn.Economy.Pvp.WeeklyChests[chest]),
            ["league_reward_available"] = Waiting(turn),
            ["rankings_league_type"] = group.League,
            ["rankings"] = Rows.Describe(turn, group),
        }.Add(turn.DescribeArmoury());
    }

    /// <summary>The place that the oldest prize is for; 0 if there is none.</summary>
    public static int Waiting(Turn turn) => turn.Player.Contender.Prizes is [var oldest, ..] ? PlaceIn(turn, oldest) : 0;

    public static Json Describe(Turn turn, E_LeagueType league, int place)
    {
        var (chest, points) = PrizeOf(turn, league, place);
        return new Json { ["chest"] = chest ?? "", ["research_points"] = points };
    }

    private static (string? Chest, int ResearchPoints) PrizeOf(Turn turn, E_LeagueType league, int place) =>
        turn.Economy.Pvp.WeeklyPrizes.FirstOrDefault(prize => place <= prize.UpTo)?.ByLeague[league] ?? (null, 0);

    private static int PlaceIn(Turn turn, long group) =>
        turn.Get<WeeklyGroup>(group).Final.FindIndex(one => one.Player == turn.Player.Id) + 1;

    /// <summary>Of residents as things stood at the end, however late somebody looks.</summary>
    private static int GainOf(Turn turn, WeeklyGroup group, WeeklyPlace rival)
    {
        var player = turn.PlayerWith(rival.Player);
        var power = turn.Look<Account>(player.Id).Home is { } home
            ? turn.ResidentAt(home, group.Ends < turn.Now ? group.Ends : turn.Now)[Milestone.power]
            : turn.PowerOf(player);
        return Math.Max(0, power - rival.Start);
    }

    private static void Tell(Turn turn, Player player, int place)
    {
        turn.Push([player.Id], "league_rewards_available", new Json { ["league_rewards_available"] = place });
        turn.Happened(Deed.league_position, Positions.LevelsOf(place), who: player);
        if (place == 1)
        {
            turn.Happened(Deed.win_league_weekly, who: player);
        }
    }
}
