using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>What boosters do to whom. Explosives take points of defence, everything else counts in per cent.</summary>
public static class BoosterEffects
{
    /// <summary>How long more or less attack lasts.</summary>
    public const int ATTACK_SECONDS = 10;

    private const float LAST_BREATH = 0.05f;

    /// <summary>How long a booster flies to one's own people, to the enemy, and how long it then takes to work.</summary>
    private const double THROWING_SELF_BOOSTER_DURATION = 0.5, THROWING_ENEMY_BOOSTER_DURATION = 1, WORKING = 1;

    public static bool CanBeThrown(E_ItemType p_item, BattleSide p_own, BattleSide p_enemy) =>
        !IsLost(p_own) && p_item switch
        {
            item_explosive_belt => !p_own.IsTank && p_own.Alive > 1,
            item_energy_drink => !p_own.Main.Has(item_energy_drink),
            item_flashbang => p_own.IsTank || !p_enemy.Main.Has(item_flashbang),
            item_revive_kit or item_revive_kit_team => !p_own.IsTank && p_own.Alive < p_own.Units.Length,
            _ => true,
        };

    /// <summary>What it heals, in per cent of the full defence: some heal fully, whatever else is said of them.</summary>
    public static float HealingOf(TeamOverviewBooster p_booster) =>
        p_booster.Item is item_med_kit or item_revive_kit_team ? 100 : p_booster.effect_value;

    /// <returns>How long it takes to fly and to work, and whom it hit.</returns>
    public static (double Seconds, List<BattleEvent.Change> Hit) Apply(
        TeamOverviewBooster p_booster, BattleSide p_own, BattleSide p_enemy, Random p_chance)
    {
        var value = p_booster.effect_value;
        var hit = new List<BattleEvent.Change>();
        switch (p_booster.Item)
        {
            case item_bandages or item_first_aid_kit or item_med_kit:
                Heal(p_own.Main);
                return (THROWING_SELF_BOOSTER_DURATION + WORKING, hit);
            case item_team_recovery or item_team_recovery_xl:
                Heal(Living(p_own));
                return (THROWING_SELF_BOOSTER_DURATION + WORKING, hit);
            case item_revive_kit:
                var dead = Dead(p_own);
                Heal(dead[p_chance.Next(dead.Length)]);
                return (THROWING_SELF_BOOSTER_DURATION + WORKING, hit);
            case item_revive_kit_team:
                Heal(Dead(p_own));
                return (THROWING_SELF_BOOSTER_DURATION + WORKING, hit);
            case item_grenade or item_grenade_he:
                Hurt(p_enemy.Main);
                return (THROWING_ENEMY_BOOSTER_DURATION + WORKING, hit);
            case item_homemade_bomb or item_c4 or item_dynamite:
                Hurt(Living(p_enemy));
                return (THROWING_ENEMY_BOOSTER_DURATION + WORKING, hit);
            case item_explosive_belt:
                Note(p_own.Main);
                p_own.Main.InstantKill();
                Hurt(Living(p_enemy));
                return (2 * THROWING_SELF_BOOSTER_DURATION + WORKING, hit);
            case item_energy_drink:
                ChangeAttack(p_own.Main, value, THROWING_SELF_BOOSTER_DURATION);
                return (THROWING_SELF_BOOSTER_DURATION, hit);
            case item_flashbang:
                ChangeAttack(p_enemy.Main, -value, THROWING_ENEMY_BOOSTER_DURATION);
                return (THROWING_ENEMY_BOOSTER_DURATION, hit);
            default:
                throw new ArgumentException($"{p_booster.Item} is no booster");
        }

        void Heal(params ReadOnlySpan<BossWeaponPairData> p_units)
        {
            foreach (var unit in p_units)
            {
                Note(unit);
                unit.ChangeShare(HealingOf(p_booster) / 100);
            }
        }

        void Hurt(params ReadOnlySpan<BossWeaponPairData> p_units)
        {
            foreach (var unit in p_units)
            {
                Note(unit);
                unit.InflictDamage(value);
            }
        }

        void ChangeAttack(BossWeaponPairData p_unit, float p_percentage, double p_delay)
        {
            Note(p_unit);
            p_unit.SetActiveBooster(p_booster.Item, p_percentage / 100, ATTACK_SECONDS, Battle.StepsIn(p_delay));
        }

        void Note(BossWeaponPairData p_unit) => hit.Add(new BattleEvent.Change(p_unit, p_unit.BattleDefence));
    }

    /// <summary>Nothing helps the last one who is almost dead. A tank fights to the end.</summary>
    private static bool IsLost(BattleSide p_side) => p_side.IsTank
        ? p_side.Alive == 0
        : p_side.Main.defence_percentage <= LAST_BREATH && p_side.Alive == (p_side.Main.IsAlive ? 1 : 0);

    private static BossWeaponPairData[] Living(BattleSide p_side) => [.. p_side.Units.Where(unit => unit.IsAlive)];

    private static BossWeaponPairData[] Dead(BattleSide p_side) => [.. p_side.Units.Where(unit => !unit.IsAlive)];
}
