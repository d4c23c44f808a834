using Velmora.Server.Battles;
using Velmora.Server.Empire;
using Velmora.Server.Power;
using Velmora.Server.Pvp;
using Velmora.Server.Turns;
using static Velmora.E_EmpireBuildingType;
using static Velmora.Server.Players.Total;

namespace Velmora.Balancing;

/// <summary>How far one player was after each day.</summary>
internal sealed class Diary
{
    /// <summary>What is noted every evening.</summary>
    public static readonly (string Name, Func<Turn, Life, double> Value)[] Columns =
    [
        ("HQ", (turn, _) => turn.Player.City.HighestLevel(headquarter)),
        ("lab", (turn, _) => turn.Player.City.HighestLevel(research_lab)),
        ("researches", (turn, _) => turn.Player.Knowledge.Done.Count),
        ("lots", (turn, _) => turn.Player.City.Lots.Count - CityPlan.START_LOTS),
        ("VIP", (turn, _) => turn.Player.Account.VipLevel),
        ("respect", (turn, _) => turn.RespectFor(turn.Player)),
        ("power", (turn, _) => turn.PowerOf(turn.Player)),
        ("strength", (turn, _) => Parts.Fights.StrengthOf(turn, turn.BestTeam(health: 0))),
        ("bosses", (turn, _) => turn.Player.Gang.Bosses.Count),
        ("weapons", (turn, _) => turn.Player.Gang.Weapons.Count),
        ("trophies", (turn, _) => turn.Player.Account.Trophies),
        ("stages", (turn, _) => turn.Player.Journey.StagesWon),
        ("wins", (turn, _) => turn.Player.Deeds["pvp_attack"]),
        ("won %", (_, life) => 100.0 * life.Fights.Won / Math.Max(1, life.Fights.Fought)),
        ("crimes", (turn, _) => turn.Player.Deeds["crime"]),
        ("jobs", (turn, _) => turn.Player.Deeds["job_complete"]),
        ("depots", (turn, _) => turn.Player.Deeds["depot"]),
        ("quests", (turn, _) => turn.Player.Deeds["complete_quest"]),
        ("cash", (turn, _) => turn.Player.Purse[Cash]),
        ("gold", (turn, _) => turn.Player.Purse[Gold]),
    ];

    private static readonly int[] HeadquarterLevels = [10, 15, 20];
    private static readonly int[] VipLevels = [4, 7];

    private readonly Dictionary<string, double> _reached = [];
    private int _collected;

    /// <summary>On which day something was reached.</summary>
    public IReadOnlyDictionary<string, double> Reached => _reached;

    /// <summary>By day, in the order of the columns.</summary>
    public List<double[]> Days { get; } = [];

    /// <summary>What the city brought on each day and the level that its headquarters had, for the table hour.</summary>
    public List<(int Headquarter, double CashAnHour)> Income { get; } = [];

    /// <summary>What kept the player from raising the headquarters, and from researching, by day.</summary>
    public List<(string Headquarter, string Research)> Waits { get; } = [];

    public void EndDay(Life life) => life.Do(turn => Note(turn, life));

    private static string MostOf(IEnumerable<string> waits) =>
        waits.CountBy(wait => wait).OrderByDescending(wait => wait.Value).FirstOrDefault().Key ?? "-";

    private void Note(Turn turn, Life life)
    {
        Days.Add([.. Columns.Select(column => column.Value(turn, life))]);
        Waits.Add((MostOf(life.City.Waits), MostOf(life.Studies.Waits)));
        life.City.Waits.Clear();
        life.Studies.Waits.Clear();

        var (player, collected) = (turn.Player, turn.Player.Deeds["collect_cash"]);
        Income.Add((player.City.HighestLevel(headquarter), (collected - _collected) / 24.0));
        _collected = collected;

        Reach("research 1", player.Knowledge.Done.Count > 0);
        Reach("casino", player.City.HighestLevel(casino) > 0);
        Array.ForEach(HeadquarterLevels, level => Reach($"HQ {level}", player.City.HighestLevel(headquarter) >= level));
        Array.ForEach(VipLevels, level => Reach($"VIP {level}", player.Account.VipLevel >= level));
        foreach (var (goal, day) in life.Fights.Reached)
        {
            _reached.TryAdd(goal, day);
        }
    }

    private void Reach(string goal, bool isReached)
    {
        if (isReached)
        {
            _reached.TryAdd(goal, Days.Count);
        }
    }
}
