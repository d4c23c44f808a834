using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>
/// Whether a fight can have been won as somebody says. It grants the player all the luck in the world, so it never doubts an
/// honest result.
/// </summary>
public static class BattleResultCheck
{
    private const float BEST_HIT = 1.25f;
    private const float WORST_HIT = 0.75f;

    /// <summary>Every other second can be critical and counts three times.</summary>
    private const float MOST_CRITICAL = 2;

    /// <param name="p_player">As the fight began, like the opponent.</param>
    /// <param name="p_seconds">How long the fight took, by the server's clock.</param>
    public static bool CanBeWon(BattleSide p_player, BattleSide p_opponent, int p_duration, double p_seconds)
    {
        var thrown = p_player.Boosters.SelectMany(one => Enumerable.Repeat(one, one.onBattleAmount)).ToLookup(one => one.Item);
        var (drink, flash) = (1 + Most(item_energy_drink) / 100, 1 - Most(item_flashbang) / 100);
        var explosives = Sum(item_homemade_bomb, item_c4, item_dynamite, item_explosive_belt);
        var single = Sum(item_grenade, item_grenade_he);
        var strongest = p_player.Units.Max(unit => unit.original_attack_power) * drink * BEST_HIT * MOST_CRITICAL / p_duration;
        var (fastest, hurt) = (-single / strongest, 0f);
        foreach (var unit in p_opponent.Units)
        {
            var time = Math.Max(unit.BattleDefence - explosives, 0) / strongest;
            fastest += time;
            hurt += time * unit.original_attack_power * flash * WORST_HIT / p_duration;
        }

        var heals = Healed(item_bandages, item_first_aid_kit, item_med_kit, item_revive_kit)
            + p_player.Units.Length * Healed(item_team_recovery, item_team_recovery_xl, item_revive_kit_team);
        var health = p_player.Units.Sum(unit => unit.BattleDefence) + p_player.Units.Max(unit => unit.TotalBattleDefence) * heals / 100;
        var spared = single / strongest * p_opponent.Units.Max(unit => unit.original_attack_power) / p_duration;
        return p_seconds >= fastest && health >= hurt - spared;

        float Sum(params ReadOnlySpan<E_ItemType> p_items) => Total(p_items, one => one.effect_value);

        float Healed(params ReadOnlySpan<E_ItemType> p_items) => Total(p_items, BoosterEffects.HealingOf);

        float Total(ReadOnlySpan<E_ItemType> p_items, Func<TeamOverviewBooster, float> p_value)
        {
            var sum = 0f;
            foreach (var item in p_items)
            {
                sum += thrown[item].Sum(p_value);
            }

            return sum;
        }

        float Most(E_ItemType p_item) => thrown[p_item].Select(one => one.effect_value).DefaultIfEmpty().Max();
    }
}
