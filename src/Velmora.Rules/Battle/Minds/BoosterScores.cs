using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>How much the computer would like to throw a booster now, from 0 to 1.</summary>
internal static class BoosterScores
{
    public static float Of(E_ItemType p_item, BattleSide p_own, BattleSide p_enemy)
    {
        var (health, target) = (p_own.Main.defence_percentage, p_enemy.Main.defence_percentage);
        var (own, enemy) = (p_own.Alive, p_enemy.Alive);
        return p_item switch
        {
            item_bandages => AtMost(health, (0.8f, 0.25f), (0.6f, 0.2f), (0.4f, 0.15f), (0.2f, 0.1f)),
            item_first_aid_kit => AtMost(health, (0.8f, 0.2f), (0.6f, 0.25f), (0.4f, 0.2f), (0.2f, 0.15f)),
            item_med_kit => AtMost(health, (0.8f, 0.1f), (0.6f, 0.2f), (0.4f, 0.25f), (0.2f, 0.35f)),
            item_team_recovery => AtMost(HealthOfAll(p_own), (0.9f, 0.1f), (0.7f, 0.35f), (0.5f, 0.25f), (0.3f, 0.2f)),
            item_team_recovery_xl => AtMost(HealthOfAll(p_own), (0.9f, 0.1f), (0.7f, 0.25f), (0.5f, 0.3f), (0.3f, 0.35f)),
            item_grenade => AtMost(target, (0.8f, 0.1f), (0.6f, 0.15f), (0.4f, 0.25f), (0.2f, 0.3f)),
            item_grenade_he => AtMost(target, (0.8f, 0.125f), (0.6f, 0.225f), (0.4f, 0.25f), (0.25f, 0.3f)),
            item_homemade_bomb => AtLeast(enemy, (2, 0.05f), (3, 0.1f), (4, 0.15f), (5, 0.2f)),
            item_c4 => AtLeast(enemy, (2, 0.08f), (3, 0.12f), (4, 0.25f), (5, 0.35f)),
            item_dynamite => AtLeast(enemy, (2, 0.1f), (3, 0.15f), (4, 0.3f), (5, 0.35f)),
            item_explosive_belt => AtMost(health, (0.7f, 0.02f), (0.5f, 0.05f), (0.2f, 0.1f))
                + AtLeast(own, (2, 0.025f), (3, 0.05f), (4, 0.075f), (5, 0.1f))
                + AtLeast(enemy, (2, 0.08f), (3, 0.1f), (4, 0.13f), (5, 0.17f)),
            item_energy_drink => AtLeast(health, (0.8f, 0.3f), (0.7f, 0.25f), (0.6f, 0.15f), (0.4f, 0.1f)),
            item_flashbang => AtLeast(target, (0.8f, 0.3f), (0.7f, 0.25f), (0.6f, 0.15f), (0.4f, 0.1f)),
            item_revive_kit => AtMost(own, (4, 0.15f), (3, 0.25f), (2, 0.25f), (1, 0.25f)),
            item_revive_kit_team => AtMost(own, (4, 0.125f), (3, 0.225f), (2, 0.3f), (1, 0.35f)),
            _ => 0,
        };
    }

    /// <summary>The sum of all scores whose limit is kept.</summary>
    public static float AtLeast(float p_value, params ReadOnlySpan<(float Limit, float Score)> p_scores)
    {
        var sum = 0f;
        foreach (var (limit, score) in p_scores)
        {
            sum += p_value >= limit ? score : 0;
        }

        return sum;
    }

    private static float AtMost(float p_value, params ReadOnlySpan<(float Limit, float Score)> p_scores)
    {
        var sum = 0f;
        foreach (var (limit, score) in p_scores)
        {
            sum += p_value <= limit ? score : 0;
        }

        return sum;
    }

    private static float HealthOfAll(BattleSide p_side) => p_side.Units.Average(unit => unit.defence_percentage);
}
