using static Velmora.E_ConfrontationResult;

namespace Velmora;

/// <summary>
/// Plays for somebody who isn't there: after a moment it looks once at the two who fight, then brings in a neighbour, throws a
/// booster or waits again.
/// </summary>
/// <param name="p_reaction">How long it takes to react, in seconds.</param>
public sealed class BattleOpponentAI(Battle p_battle, E_BattleFighter p_side, (double Least, double Most) p_reaction, Random p_chance)
{
    /// <summary>Whoever has no more points of defence than these stays and fights.</summary>
    private const float ALMOST_DEAD = 5;

    private readonly SwitchButtons buttons = new(p_battle, p_side);
    private int? untilDecision;
    private int untilBooster = Between(1, 10, p_chance);

    /// <summary>The button it wants to press as soon as that has rested.</summary>
    private bool? waitsForLeft;

    private BattleSide Own => p_battle[p_side];
    private BattleSide Enemy => p_battle.EnemyOf(p_side);

    /// <summary>Against a player of this league.</summary>
    public static (double Least, double Most) ReactionOf(E_LeagueType p_league) => p_league switch
    {
        E_LeagueType.silver => (0.8, 2.5),
        E_LeagueType.gold => (0.7, 2),
        E_LeagueType.platinum => (0.6, 1.8),
        E_LeagueType.diamond => (0.5, 1.5),
        _ => (1, 3),
    };

    /// <summary>In the campaign. Level 0 never does anything: it needs no mind.</summary>
    public static (double Least, double Most) ReactionOf(int p_aiLevel) => p_aiLevel switch
    {
        1 => (0.9, 2.7),
        2 => (0.2, 2),
        3 => (0.6, 1.8),
        4 => (0.5, 1.5),
        _ => (1, 3),
    };

    /// <summary>To be called before every step of the fight.</summary>
    public void Step()
    {
        untilBooster--;
        buttons.PassTime();
        if (!p_battle.IsFighting)
        {
            (untilDecision, waitsForLeft) = (null, null);
            return;
        }

        if (waitsForLeft is { } left)
        {
            Switch(left);
            return;
        }

        untilDecision ??= Between(p_reaction.Least, p_reaction.Most, p_chance);
        untilDecision--;
        if (untilDecision <= 0)
        {
            TryToTakeAction();
            untilDecision = null;
        }
    }

    private static int Between(double p_least, double p_most, Random p_chance) =>
        Battle.StepsIn(p_least + p_chance.NextDouble() * (p_most - p_least));

    private void TryToTakeAction()
    {
        var (best, action) = (0f, default(Action));
        foreach (var booster in MayThrow() ? Own.Boosters.Where(one => !one.used) : [])
        {
            Consider(BoosterScores.Of(booster.Item, Own, Enemy), () => Throw(booster));
        }

        // Whoever has had an energy drink stays in the fight.
        if (Own.Main.AttackPowerVariation <= 1)
        {
            Consider(best < 0.7 ? SwitchScore(p_neighbour: 1) : 0, () => Switch(p_left: true));
            Consider(best < 0.8 ? SwitchScore(p_neighbour: 3) : 0, () => Switch(p_left: false));
        }

        action?.Invoke();

        void Consider(float p_score, Action p_action) => (best, action) = p_score > best ? (p_score, p_action) : (best, action);
    }

    /// <summary>Who has only so many boosters for a fight takes some time before each.</summary>
    private bool MayThrow() => Own.BoostersLeft is null || (Own.BoostersLeft > 0 && untilBooster <= 0);

    private void Throw(TeamOverviewBooster p_booster)
    {
        if (p_battle.Throw(p_side, p_booster))
        {
            untilBooster = Between(1, 10, p_chance);
        }
    }

    private void Switch(bool p_left)
    {
        waitsForLeft = buttons.RestOf(p_left) > 0 ? p_left : null;
        if (waitsForLeft is null && Own.Main.BattleDefence > ALMOST_DEAD)
        {
            buttons.Press(p_left);
        }
    }

    private float SwitchScore(int p_neighbour)
    {
        var neighbour = Own.Units[p_neighbour];
        var result = BattleMechanics.GetResult(neighbour.Color, Enemy.Main.Color);
        return (BattleMechanics.GetResult(Own.Main.Color, Enemy.Main.Color), result) switch
        {
            _ when !neighbour.IsAlive => 0,
            (Loses, Beats) => 0.8f,
            (Loses, E_ConfrontationResult.Equals) => 0.7f,
            (E_ConfrontationResult.Equals, Beats) => 0.7f,
            _ => 0,
        };
    }
}
