using static Velmora.E_EmpireBuildingType;
using static Velmora.E_ItemType;
using static Velmora.E_ResearchType;

namespace Velmora;

/// <summary>What research makes of a booster's effect, or of a building's work in per cent.</summary>
/// <param name="BaseValue">What it is without any.</param>
/// <param name="First">The first research; the others have the next members.</param>
/// <param name="Extras">What is added in all once each of them is done.</param>
public sealed record ResearchEffect(int BaseValue, E_ResearchType First = unknown, params int[] Extras)
{
    /// <summary>Explosives count in points of defence, all others in per cent.</summary>
    public static readonly IReadOnlyDictionary<E_ItemType, ResearchEffect> Boosters = new Dictionary<E_ItemType, ResearchEffect>
    {
        [item_bandages] = new(20, bandages_level_2, 5),
        [item_first_aid_kit] = new(60, first_aid_kit_level_2, 15),
        [item_med_kit] = new(100),
        [item_team_recovery] = new(30, team_recovery_drink_level_2, 10),
        [item_team_recovery_xl] = new(75, team_recovery_drink_xl_level_2, 10),
        [item_grenade] = new(800, grenade_level_2, 400),
        [item_grenade_he] = new(1_500, he_grenade_level_2, 500),
        [item_homemade_bomb] = new(800, homemade_bomb_level_2, 400),
        [item_c4] = new(1_200, c4_bomb_level_2, 400),
        [item_dynamite] = new(1_500, dynamite_level_2, 500),
        [item_explosive_belt] = new(3_200, explosive_belt_level_2, 800),
        [item_energy_drink] = new(25, energy_drink_level_2, 5),
        [item_flashbang] = new(25, flashbang_level_2, 5),
        [item_revive_kit] = new(50, revive_kit_level_2, 10),
        [item_revive_kit_team] = new(100),
    };

    public static readonly IReadOnlyDictionary<E_EmpireBuildingType, ResearchEffect> Buildings =
        new Dictionary<E_EmpireBuildingType, ResearchEffect>
        {
            [weed_farm] = new(0, hemp_master_1, 3, 6, 9, 12, 15),
            [concrete_factory] = new(0, be_concrete_1, 3, 5, 8, 10, 15),
            [steel_factory] = new(0, steady_steel_1, 2, 4, 6, 8, 10),
            [hospital] = new(0, medical_development_1, 2, 4, 6, 8, 10, 12),
            [weapon_repair_shop] = new(0, repairing_knowledge_1, 3, 6, 9, 12, 15),
        };

    /// <summary>A building's work with so many per cent more.</summary>
    public static int Raise(int p_value, int p_percent) => (int)Math.Round(p_value * (100 + p_percent) / 100.0);

    /// <summary>The effect that a research belongs to, if it makes something better.</summary>
    public static ResearchEffect? Of(E_ResearchType p_research) => Boosters.Values.Concat(Buildings.Values)
        .FirstOrDefault(effect => p_research >= effect.First && p_research < effect.First + effect.Extras.Length);

    /// <summary>What has been added once a research of this effect is done.</summary>
    public int ExtraWith(E_ResearchType p_research) => Extras[p_research - First];

    /// <summary>The research that has just this sum; unknown if there is none.</summary>
    public E_ResearchType ReachedBy(int p_extra) => Array.IndexOf(Extras, p_extra) is >= 0 and var level ? First + level : unknown;
}
