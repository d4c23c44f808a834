namespace Velmora.Server.ClanLeague;

/// <summary>
/// Begins each league in its time and ends it. If the server rested then, it does so as soon as it is back; leagues that were missed
/// altogether aren't played.
/// </summary>
internal static class Seasons
{
    public const string Change = "clan_league_change";

    private const int TeamsInContest = 5;
    private const int GoalsInList = 6;
    private const int GoalsOfOnePlace = 2;

    /// <summary>Two goals of a list are small, so that every clan finishes some, and two are big.</summary>
    private static readonly double[] Sizes = [0.4, 0.4, 1, 1, 1.6, 1.6];

    extension(Turn turn)
    {
        /// <summary>When the next league begins.</summary>
        public DateTime NextLeague => turn.Economy.ClanLeague.Calendar.Min(one => one.NextAfter(turn));
    }

    public static Json GoOn(Turn turn)
    {
        var season = turn.Get<Season>(0);
        if (season.Ends <= turn.Now)
        {
            season.Contests.ForEach(contest => Results.Settle(turn, turn.Get<Contest>(contest)));
            season.Contests.Clear();
        }

        var (begins, lasts) = turn.Economy.ClanLeague.Calendar.Select(one => (one.LastBefore(turn), one.Lasts)).Max();

        // If the server has travelled, the hour at which the last one began comes once more, or the next one came before its end.
        var isAnother = begins - season.Begins > lasts / 2;
        if (season.Ends <= turn.Now && isAnother && turn.Now < begins + lasts)
        {
            (season.Begins, season.Ends) = (begins, begins + lasts);
            season.Contests = [.. Groups(turn).Select(clans => Begin(turn, season, clans))];
        }

        var next = season.Ends > turn.Now ? season.Ends : turn.NextLeague;
        turn.Wake(Change, next - turn.Now);
        return new Json();
    }

    /// <summary>Clans with players choose first, and meet those with the most similar medals.</summary>
    private static IEnumerable<List<long>> Groups(Turn turn)
    {
        var free = (
            from id in turn.Top(Clan.ByMedals, int.MaxValue)
            let clan = turn.Get<Clan>(id)
            where clan.Members.Count > 0
            let hasPlayers = clan.Members.Keys.Any(member => turn.PlayerWith(member).Account.Home is null)
            select (Id: id, clan.Medals, HasPlayers: hasPlayers)).ToList();
        for (var groups = (free.Count + TeamsInContest - 1) / TeamsInContest; groups > 0; groups--)
        {
            var first = free.Find(one => one.HasPlayers) is { Id: > 0 } real ? real : free[0];
            var group = free.OrderBy(one => one.Id != first.Id).ThenBy(one => Math.Abs(one.Medals - first.Medals))
                .Take((free.Count + groups - 1) / groups).ToList();
            free.RemoveAll(group.Contains);
            yield return group.ConvertAll(one => one.Id);
        }
    }

    private static long Begin(Turn turn, Season season, List<long> clans)
    {
        var id = turn.NewId();
        var contest = turn.Get<Contest>(id);
        var middle = clans.Select(turn.Get<Clan>).OrderBy(clan => clan.Medals).ElementAt(clans.Count / 2);
        (contest.Begins, contest.Ends) = (season.Begins, season.Ends);
        var luck = turn.Get<Town>(0).LuckOf("clan_league").In(season.Begins.Ticks);
        contest.Goals = [.. Choose(turn.Economy.ClanLeague, ClanDivisions.Of(middle.Medals), luck)];
        foreach (var one in clans)
        {
            var clan = turn.Get<Clan>(one);
            var members = clan.Members.Keys.ToLookup(member => turn.PlayerWith(member).Account.Home is null);
            contest.Teams.Add(new ContestTeam(one, [.. members[false]], members[true].Count()));
            clan.Contest = id;
            var efforts = turn.Get<Efforts>(one);
            (efforts.Contest, efforts.Times, efforts.Seen) = (id, [], []);
            if (members[true].Any())
            {
                Chat.Announce(turn, one, "clan_league_started", turn.PlayerWith(Ranks.InOrder(turn, clan).First()), clan.Members.Keys);
                Talk.React(turn, "clan_league_starts", turn.PlayerWith(members[true].First()));
                foreach (var member in members[true])
                {
                    turn.Tell(turn.PlayerWith(member), E_InboxMessageType.clan_league_started);
                }
            }
        }

        return id;
    }

    private static IEnumerable<ContestGoal> Choose(LeagueTables tables, E_ClanLeagueType division, Luck luck)
    {
        var goals = tables.Goals.Values.Where(goal => goal.From <= ClanDivisions.MetalOf(division))
            .OrderBy(goal => luck.In((int)goal.Type).Share).ToList();
        foreach (var list in Enum.GetValues<ContestList>())
        {
            var chosen = goals.Where(goal => goal.Days == (list is ContestList.FirstTwoDays ? 2 : 1))
                .GroupBy(goal => ClanGoals.PlaceOf(goal.Type)).SelectMany(place => place.Take(GoalsOfOnePlace))
                .OrderBy(goals.IndexOf).Take(GoalsInList).ToList();
            goals.RemoveAll(chosen.Contains);
            foreach (var (i, goal) in chosen.Index())
            {
                yield return new ContestGoal(goal.Type, list, (int)Math.Ceiling(goal.User * tables.Divisions[division].Hands * Sizes[i]));
            }
        }
    }
}
