using Velmora.Data;
using Velmora.Server.Battles;
using Velmora.Server.Campaign;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Power;
using Velmora.Server.Pvp;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>The way through the campaign.</summary>
internal sealed partial class Fights
{
    /// <summary>An old stage again.</summary>
    private const double SecondsOfEasyFight = 45;

    private static readonly TimeSpan EnergyReturns = TimeSpan.FromMinutes(10);

    /// <summary>After a lost stage the player gets stronger first, and fights old stages meanwhile.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromHours(8);

    private double _energy = 15;
    private float _tankLeft = 1;
    private DateTime _tankUntil, _lost;

    private bool CanCampaign(Turn turn)
    {
        var (stages, won) = (turn.Economy.Campaign.Stages, turn.Player.Journey.StagesWon);
        return won < stages.Count && turn.PowerOf(turn.Player) >= stages[won].Power
            && (_energy >= stages[won].Energy || IsTankFree(turn, stages[won]));
    }

    /// <summary>While it is damaged, more attacks cost nothing.</summary>
    private bool IsTankFree(Turn turn, Stage stage) => stage.HasTank && _tankUntil > turn.Now;

    private double Campaign(Turn turn, IReadOnlyList<Pair> team)
    {
        var (tables, journey) = (turn.Economy.Campaign, turn.Player.Journey);
        var stage = tables.Stages[journey.StagesWon];
        if (!IsTankFree(turn, stage))
        {
            _energy -= stage.Energy;
            (_tankLeft, _tankUntil) = (1, turn.Now + stage.EscapesIn);
            if (turn.Now < _lost + Patience)
            {
                turn.Give(tables.Stages[Math.Max(0, journey.StagesWon - 1)].Loot);
                turn.Happened(Deed.win_stage);
                return SecondsOfEasyFight;
            }
        }

        var boosters = tables.BoostersIn(stage.Area).Select(item => Booster(item, amount: stage.Boosters));
        var opponents = tables.OpponentsOf(stage, turn.Economy.Bosses, _opponents!);
        BattleSide.LineUp(opponents, _tankLeft);
        var opponent = new BattleSide(opponents, boosters) { BoostersLeft = stage.Boosters };
        var seconds = Fight(turn, team, opponent, battle => MindOf(stage, battle, turn.Chance), out var battle);
        _tankLeft = stage.HasTank ? battle.Opponent.Main.defence_percentage : 1;
        if (battle.Result is E_BattleResult.win)
        {
            Advance(turn, stage);
        }
        else if (!stage.HasTank)
        {
            _lost = turn.Now;
        }

        return seconds;
    }

    private static Action MindOf(Stage stage, Battle battle, Random chance) =>
        stage.HasTank ? new BossTankManager(battle, stage.Area, chance).Step
        : stage.Mind == 0 ? () => { }
        : new BattleOpponentAI(battle, E_BattleFighter.Opponent, BattleOpponentAI.ReactionOf(stage.Mind), chance).Step;

    private void Advance(Turn turn, Stage stage)
    {
        turn.Player.Journey.StagesWon++;
        turn.Give(stage.Loot);
        turn.Give(item_world_recruit_token, stage.Tokens);
        turn.Happened(Deed.win_stage);
        if (stage.HasTank)
        {
            _tankUntil = default;
            Welcome(turn, stage.Bosses[0]);
            turn.Happened(Deed.win_boss_stage);
            Reach($"area {stage.Area}");
        }
    }
}
