namespace Velmora.Server.ClanLeague;

/// <summary>How a league stands at the moment of a turn.</summary>
internal sealed class Score(Turn turn, Contest contest)
{
    /// <summary>Goals make people do a little more of something than usual.</summary>
    private const double Ambition = 1.2;

    /// <summary>Of an eager player, in a day.</summary>
    private const double MinutesOfZeal = 80;

    private readonly DateTime _now = turn.Now < contest.Ends ? turn.Now : contest.Ends;
    private readonly Dictionary<(ContestTeam, ContestGoal), Dictionary<long, int>> _times = [];
    private readonly Dictionary<(long Resident, ContestList List), (double Zeal, double Done)> _visits = [];

    /// <summary>The best first. A clan that has broken up is out of it.</summary>
    public IReadOnlyList<(ContestTeam Team, int Points)> Order() =>
    [
        .. contest.Teams.Where(team => turn.Get<Clan>(team.Clan).Members.Count > 0)
            .Select(team => (Team: team, Points: PointsOf(team).Values.Sum()))
            .OrderByDescending(one => one.Points),
    ];

    /// <summary>By member.</summary>
    public Dictionary<long, int> PointsOf(ContestTeam team)
    {
        var points = new Dictionary<long, int>();
        foreach (var goal in contest.Goals)
        {
            foreach (var (member, times) in TimesOf(team, goal))
            {
                points[member] = points.GetValueOrDefault(member) + times * KindOf(goal).Points;
            }
        }

        return points;
    }

    /// <summary>How often each member has done it, as far as it counts. Residents only have what players leave.</summary>
    public IReadOnlyDictionary<long, int> TimesOf(ContestTeam team, ContestGoal goal)
    {
        if (!_times.TryGetValue((team, goal), out var times))
        {
            _times[(team, goal)] = times = Count(team, goal);
        }

        return times;
    }

    public GoalKind KindOf(ContestGoal goal) => turn.Economy.ClanLeague.Goals[goal.Type];

    public Efforts EffortsOf(ContestTeam team) =>
        turn.Get<Efforts>(team.Clan) is var efforts && turn.Get<Clan>(team.Clan).Contest == efforts.Contest ? efforts : new Efforts();

    private Dictionary<long, int> Count(ContestTeam team, ContestGoal goal)
    {
        var times = EffortsOf(team).Times.GetValueOrDefault(goal.Type) is { } real ? new Dictionary<long, int>(real) : [];
        var left = goal.Limit - times.Values.Sum();
        var example = ExampleIn(team, goal.List);
        foreach (var resident in team.Residents)
        {
            var done = Math.Min(left, TimesOf(turn.PlayerWith(resident), goal, example));
            if (done > 0)
            {
                times[resident] = done;
                left -= done;
            }
        }

        return times;
    }

    /// <summary>Residents follow the example of players: they do up to a third more than usual, or less.</summary>
    private double ExampleIn(ContestTeam team, ContestList list)
    {
        if (team.Players == 0)
        {
            return 1;
        }

        var (efforts, goals) = (EffortsOf(team), contest.Goals.FindAll(goal => goal.List == list));
        var done = goals.Sum(goal => (efforts.Times.GetValueOrDefault(goal.Type)?.Values.Sum() ?? 0) * KindOf(goal).Points);
        var possible = team.Players * goals.Sum(goal => KindOf(goal).User * KindOf(goal).Points);
        return turn.Economy.ClanRules[ClanRule.Example] / 100.0 * (1 + Math.Min(1, (double)done / possible));
    }

    private int TimesOf(Player player, ContestGoal goal, double example)
    {
        if (turn.ResidentOf(player) is not { } resident)
        {
            return 0;
        }

        var (zeal, done) = VisitsOf(player, resident, goal.List);
        var (kind, luck) = (KindOf(goal), resident.Luck.In(contest.Begins.Ticks).In((int)goal.Type));
        var times = kind.User * kind.Usual / 100.0 * Ambition * zeal * resident.Loyalty * example * luck.Between(0.3, 1.7);
        return (int)(Math.Min(kind.User, Math.Floor(times + luck.In(1).Share)) * done);
    }

    /// <summary>How much somebody plays while a list counts, compared to an eager player, and the share of it that is done.</summary>
    private (double Zeal, double Done) VisitsOf(Player player, Resident resident, ContestList list)
    {
        if (!_visits.TryGetValue((player.Id, list), out var visits))
        {
            var town = turn.Get<Town>(0);
            var (from, to) = contest.TimeOf(list);
            var all = resident.VisitsBetween(town.DaysUntil(from), town.DaysUntil(to)).ToList();
            var past = all.Count(visit => visit < town.DaysUntil(_now));
            var minutes = all.Count * resident.Habit.Minutes / (to - from).TotalDays;
            visits = _visits[(player.Id, list)] = (Math.Pow(minutes / MinutesOfZeal, 0.7), all.Count == 0 ? 0 : (double)past / all.Count);
        }

        return visits;
    }
}
