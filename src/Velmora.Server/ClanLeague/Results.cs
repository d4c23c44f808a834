namespace Velmora.Server.ClanLeague;

/// <summary>What a league brings when it is over.</summary>
internal static class Results
{
    private const int MostPraised = 3;

    public static void Settle(Turn turn, Contest contest)
    {
        var score = new Score(turn, contest);
        foreach (var (place, (team, points)) in score.Order().Index())
        {
            var (clan, standing) = (turn.Get<Clan>(team.Clan), StandingOf(turn, team, points));
            var prize = turn.Economy.ClanLeague.Divisions[standing.Division].Prizes[place];
            clan.Medals = Math.Max(0, standing.Medals + prize.Medals);
            contest.Results.Add(standing with { Medals = clan.Medals, Won = clan.Medals - standing.Medals });
            Tell(turn, contest, team.Clan, place, BestOf(turn, score.PointsOf(team)));
        }
    }

    /// <summary>A clan while the league runs.</summary>
    public static ContestResult StandingOf(Turn turn, ContestTeam team, int points)
    {
        var clan = turn.Get<Clan>(team.Clan);
        return new(team.Clan, clan.Name, clan.Pattern, clan.Symbol, clan.Medals, Won: 0, points, ClanDivisions.Of(clan.Medals));
    }

    /// <summary>The oldest prize that waits for the player.</summary>
    public static Json Claim(Turn turn)
    {
        var prizes = turn.Player.Account.ClanPrizes;
        Refuse.If(prizes.Count == 0, "no_reward");
        var (number, own) = prizes[0];
        prizes.RemoveAt(0);
        var contest = turn.Get<Contest>(number);
        var place = contest.Results.FindIndex(result => result.Clan == own);
        var result = contest.Results[place];
        var chest = turn.Economy.ClanLeague.Divisions[result.Division].Prizes[place].Chest;
        var gifts = GiftsOf(turn, chest);
        turn.Give(gifts);
        return new Json
        {
            ["position"] = place + 1,
            ["clan"] = result.Name,
            ["emblem_pattern"] = result.Pattern,
            ["emblem_symbol"] = result.Symbol,
            ["new_medals"] = result.Medals,
            ["reward"] = new Json { ["chest"] = chest, ["medals"] = result.Won, ["items"] = Describe(turn, gifts) },
            ["content"] = chest is E_LeagueChestTier.none ? [] : turn.Open(turn.Economy.Pvp.WeeklyChests[$"{chest}"]),
            ["rankings"] = [.. contest.Results.Select((one, i) => Describe(turn, one, i))],
            ["clan_league_rewards_available"] = prizes.Count > 0 ? 1 : 0,
        }.Add(turn.DescribeArmoury());
    }

    /// <summary>A clan in the table of its league.</summary>
    /// <param name="turn">The turn.</param>
    /// <param name="clan">How it stands, or stood in the end.</param>
    /// <param name="place">From 0 on.</param>
    public static Json Describe(Turn turn, ContestResult clan, int place) => new()
    {
        ["clan"] = clan.Name,
        ["emblem_pattern"] = clan.Pattern,
        ["emblem_symbol"] = clan.Symbol,
        ["medals"] = clan.Medals,
        ["score"] = clan.Score,
        ["rewards"] = Describe(turn, turn.Economy.ClanLeague.Divisions[clan.Division].Prizes[place]),
    };

    public static Json Describe(Turn turn, Prize prize) => new()
    {
        ["chest"] = prize.Chest,
        ["medals"] = prize.Medals,
        ["items"] = Describe(turn, GiftsOf(turn, prize.Chest)),
    };

    private static IReadOnlyList<Portion> GiftsOf(Turn turn, E_LeagueChestTier chest) =>
        turn.Economy.ClanLeague.Gifts.GetValueOrDefault(chest) ?? [];

    private static Json Describe(Turn turn, IReadOnlyList<Portion> gifts) =>
        Json.Of(gifts.ToDictionary(gift => $"{gift.Item}"["item_".Length..], gift => turn.Worth(gift.Amount)));

    private static List<BestPlayer> BestOf(Turn turn, Dictionary<long, int> points) =>
    [
        .. points.Where(member => member.Value > 0).OrderByDescending(member => member.Value).Take(MostPraised)
            .Select(member => new BestPlayer(turn.PlayerWith(member.Key).Account.Name, member.Value)),
    ];

    private static void Tell(Turn turn, Contest contest, long id, int place, List<BestPlayer> best)
    {
        var clan = turn.Get<Clan>(id);
        var members = clan.Members.Keys.Select(turn.PlayerWith).ToLookup(member => member.Account.Home is null);
        var (players, residents, efforts) = (members[true].ToList(), members[false].ToList(), turn.Get<Efforts>(id));
        var winners = players.FindAll(HasPlayed);
        foreach (var player in winners)
        {
            if (residents.Count > 0)
            {
                turn.Remember(player, turn.Chance.Draw(residents), FriendRule.ClanLeagueFinished);
            }

            player.Account.ClanPrizes.Add(new ClanPrize(efforts.Contest, id));
            if (place == 0)
            {
                turn.Happened(Deed.win_league_clan, who: player);
            }
        }

        if (players.Count > 0)
        {
            var push = new Json { ["clan_league_rewards_available"] = 1 };
            turn.Push(winners.Select(player => player.Id), "clan_league_rewards_available", push);
            var notice = new Notice
            {
                Words = { ["clan_name"] = clan.Name }, Numbers = { ["clan_position"] = place + 1 }, Best = best,
            };
            Chat.Announce(
                turn, id, "clan_league_finished", turn.PlayerWith(Ranks.InOrder(turn, clan).First()), clan.Members.Keys, notice: notice);
            if (place == 0 || place == contest.Teams.Count - 1)
            {
                Talk.React(turn, place == 0 ? "clan_league_won" : "clan_league_lost", players[0]);
            }
        }

        // Nobody joins the leaders in the last minute for their prize alone.
        bool HasPlayed(Player player) => clan.Joined.GetValueOrDefault(player.Id) <= contest.Begins
            || efforts.Times.Values.Any(times => times.ContainsKey(player.Id));
    }
}
