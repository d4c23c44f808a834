using Velmora.Data;
using Velmora.Server.Battles;
using Velmora.Server.Campaign;
using Velmora.Server.Power;
using Velmora.Server.Pvp;
using Velmora.Server.Turns;

namespace Velmora.Balancing.Parts;

/// <summary>The way through the campaign.</summary>
internal sealed partial class Fights
{
    /// <summary>An old stage again.</summary>
    private const double SecondsOfEasyFight = 45;

    /// <summary>After a lost stage the player gets stronger first, and fights old stages meanwhile.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromHours(8);

    private DateTime _lost;

    private static bool CanCampaign(Turn turn)
    {
        var (stages, journey) = (turn.Economy.Campaign.Stages, turn.Player.Journey);
        return journey.StagesWon < stages.Count && turn.PowerOf(turn.Player) >= stages[journey.StagesWon].Power
            && (journey.EnergyLeft(turn.MostEnergy, turn.Now) >= stages[journey.StagesWon].Energy
                || IsTankFree(turn, stages[journey.StagesWon]));
    }

    /// <summary>While it is damaged, more attacks cost nothing.</summary>
    private static bool IsTankFree(Turn turn, Stage stage) =>
        stage.HasTank && turn.Player.Journey.TankIn(stage.Area, turn.Now) is not null;

    private double Campaign(Turn turn, IReadOnlyList<Pair> team)
    {
        var (tables, journey) = (turn.Economy.Campaign, turn.Player.Journey);
        var stage = tables.Stages[journey.StagesWon];
        if (turn.Now < _lost + Patience && !IsTankFree(turn, stage))
        {
            var old = tables.Stages[Math.Max(0, journey.StagesWon - 1)];
            StageFight.PayEnergy(turn, old);
            StageFight.Win(turn, old, team);
            return SecondsOfEasyFight;
        }

        var tank = StageFight.PayEnergy(turn, stage);
        var boosters = tables.BoostersIn(stage.Area).Select(item => Booster(item, amount: stage.Boosters));
        var opponents = tables.OpponentsOf(stage, turn.Economy.Bosses, _opponents!);
        BattleSide.LineUp(opponents, tank?.Left ?? 1);
        var opponent = new BattleSide(opponents, boosters) { BoostersLeft = tank?.Boosters ?? stage.Boosters };
        var seconds = Fight(turn, team, opponent, battle => MindOf(stage, battle, turn.Chance), out var battle);
        if (battle.Result is E_BattleResult.win)
        {
            StageFight.Win(turn, stage, team);
            Reach($"area {journey.Areas}");
        }
        else if (tank is not null)
        {
            journey.Tanks[stage.Area] = tank with { Left = opponent.Main.defence_percentage, Boosters = opponent.BoostersLeft ?? 0 };
        }
        else
        {
            _lost = turn.Now;
        }

        return seconds;
    }

    private static Action MindOf(Stage stage, Battle battle, Random chance) =>
        stage.HasTank ? new BossTankManager(battle, stage.Area, chance).Step
        : stage.Mind == 0 ? () => { }
        : new BattleOpponentAI(battle, E_BattleFighter.Opponent, BattleOpponentAI.ReactionOf(stage.Mind), chance).Step;
}
