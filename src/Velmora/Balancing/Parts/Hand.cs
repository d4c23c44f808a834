using Velmora.API.PVP;
using Velmora.Data;
using Velmora.Managers;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>How somebody at the screen fights: looks, thinks, presses. Throws boosters when they are worth it.</summary>
/// <param name="thinks">How long before each move, in seconds.</param>
internal sealed class Hand(Battle battle, double thinks, Random chance)
{
    /// <summary>By how much a neighbour has to fare better.</summary>
    private const float WorthSwitching = 0.2f;

    private readonly SwitchButtons _buttons = new(battle, E_BattleFighter.Player);
    private double _thinking = 1;

    /// <summary>To be called before every step of the fight.</summary>
    public void Step()
    {
        _buttons.PassTime();
        if (!battle.IsFighting || (_thinking -= Battle.STEP) > 0)
        {
            return;
        }

        _thinking = thinks * (0.5 + chance.NextDouble());
        if (!Array.Exists(battle.Player.Boosters, booster =>
            !booster.used && IsWorthIt(booster) && battle.Throw(E_BattleFighter.Player, booster)))
        {
            Switch();
        }
    }

    /// <summary>Brings in whoever beats the opponent; rather nobody than the wrong one.</summary>
    private void Switch()
    {
        var now = ValueOf(battle.Player.Main);
        var (left, right) = (ValueOf(1, 0, 4, 3), ValueOf(3, 4, 0, 1));
        (left, right) = (_buttons.RestOf(p_left: true) > 0 ? 0 : left, _buttons.RestOf(p_left: false) > 0 ? 0 : right);
        if (Math.Max(left, right) > now + WorthSwitching)
        {
            _buttons.Press(p_left: left >= right);
        }
    }

    /// <summary>Of the first one in these places who is alive.</summary>
    private float ValueOf(params ReadOnlySpan<int> places)
    {
        foreach (var place in places)
        {
            if (battle.Player.Units[place] is { IsAlive: true } unit)
            {
                return ValueOf(unit);
            }
        }

        return 0;
    }

    /// <summary>What the unit deals for what it takes: above 1 it wins by its colour.</summary>
    private float ValueOf(BossWeaponPairData unit)
    {
        var theirs = battle.Opponent.Main.Color;
        return 1 + BattleMechanics.Effect(BattleMechanics.GetResult(unit.Color, theirs))
            - BattleMechanics.Effect(BattleMechanics.GetResult(theirs, unit.Color));
    }

    private bool IsWorthIt(TeamOverviewBooster booster)
    {
        var (own, enemy) = (battle.Player, battle.Opponent);
        var wounds = own.Units.Where(unit => unit.IsAlive).Sum(unit => 1 - unit.defence_percentage);
        return booster.Item switch
        {
            item_bandages or item_first_aid_kit or item_med_kit =>
                own.Main.defence_percentage < Math.Max(0.15, 0.95 - booster.effect_value / 100),
            item_team_recovery or item_team_recovery_xl => own.Alive < 3 || wounds > 0.4,
            item_grenade or item_grenade_he => enemy.Main.BattleDefence > booster.effect_value * 0.9,
            item_explosive_belt => own.Main.defence_percentage < 0.2,
            item_revive_kit => own.Alive < own.Units.Length,
            item_revive_kit_team => own.Alive < 3,
            item_energy_drink => own.Main.defence_percentage > 0.6,
            item_flashbang => enemy.Main.defence_percentage > 0.6,
            _ => true,
        };
    }
}
