using static Velmora.E_ConfrontationResult;

namespace Velmora;

/// <summary>Auto-battle: switches for the player, about three looks a second, and leaves the boosters alone.</summary>
public sealed class BattlePlayerAI(Battle p_battle, SwitchButtons p_buttons)
{
    private const double LOOK = 0.32;
    private const double ENOUGH = 0.6;

    /// <summary>Where the next one comes from, by the left button and by the right one: the first who lives.</summary>
    private static readonly int[][] neighbours = [[1, 4, 3], [3, 0, 1]];
    private static readonly int[][] nextButOne = [[0, 4, 3], [4, 0, 1]];

    private int untilLook = Battle.StepsIn(LOOK);

    /// <summary>To be called before every step of the fight.</summary>
    public void Step()
    {
        if (!p_battle.IsOpen)
        {
            untilLook = Battle.StepsIn(LOOK);
        }
        else if (--untilLook == 0)
        {
            untilLook = Battle.StepsIn(LOOK);
            Decide();
        }
    }

    private void Decide()
    {
        var main = BattleMechanics.GetResult(p_battle.Player.Main.Color, p_battle.Opponent.Main.Color);
        var (left, right) = (Score(main, 0), Score(main, 1));
        if (left == 0 && right == 0 && main == Loses)
        {
            (left, right) = (FarScore(0), FarScore(1));
        }

        left += Readiness(p_left: true, p_isBetter: left > right);
        right += Readiness(p_left: false, p_isBetter: right > left);
        if (Math.Max(left, right) > ENOUGH)
        {
            p_buttons.Press(p_left: left >= right);
        }
    }

    private float Score(E_ConfrontationResult p_main, int p_way) => (p_main, Against(neighbours[p_way])) switch
    {
        (Beats, _) => 0,
        (_, Beats) => 1,
        (_, E_ConfrontationResult.Equals) when Against(nextButOne[p_way]) == Beats => 0.75f,
        (Loses, E_ConfrontationResult.Equals) => 0.7f,
        _ => 0,
    };

    private float FarScore(int p_way) => Against(nextButOne[p_way]) switch
    {
        Beats => 0.65f,
        E_ConfrontationResult.Equals => 0.6f,
        _ => 0,
    };

    private float Readiness(bool p_left, bool p_isBetter) => p_buttons.RestOf(p_left) switch
    {
        0 => 0.35f,
        < 5 / 3.0 when p_isBetter => 0.3f,
        < 2.5 when p_isBetter => 0.1f,
        _ => 0,
    };

    /// <summary>How the first one alive in these places would fare.</summary>
    private E_ConfrontationResult? Against(int[] p_places)
    {
        foreach (var place in p_places)
        {
            if (p_battle.Player.Units[place] is { IsAlive: true } unit)
            {
                return BattleMechanics.GetResult(unit.Color, p_battle.Opponent.Main.Color);
            }
        }

        return null;
    }
}
