namespace Utility.Localization;

/// <summary>What researches bring, in words. Their numbers are fixed here.</summary>
public static partial class LocalizationManager
{
    /// <summary>The research that a building has reached and what it does there.</summary>
    public static string GetBuildingResearchDescription(E_EmpireBuildingType p_buildingType)
    {
        var (research, value) = SharedData.researchesDatabase.GetBuildingResearchInfo(p_buildingType);
        var name = GetKeyValue($"research_name_{research}");
        return $"{VALUE_COLOUR}{name}{COLOUR_END}<br>{GetKeyValue(BuildingResearchKey(p_buildingType), ("{value}", value))}";
    }

    public static string GetResearchDescription(E_ResearchType p_researchType)
    {
        return p_researchType switch
        {
            <= E_ResearchType.unknown => GetKeyValue("research_desc_unknown"),
            <= E_ResearchType.hemp_master_5 => Percent("hemp_master", E_ResearchType.hemp_master_1, 3, 6, 9, 12, 15),
            <= E_ResearchType.be_concrete_5 => Percent("be_concrete", E_ResearchType.be_concrete_1, 3, 5, 8, 10, 15),
            <= E_ResearchType.steady_steel_5 => Percent("steady_steel", E_ResearchType.steady_steel_1, 2, 4, 6, 8, 10),
            E_ResearchType.land_explorer_1 => GetKeyValue("research_desc_land_explorer_first", ("{value}", 3)),
            <= E_ResearchType.land_explorer_30 => GetKeyValue("research_desc_land_explorer", ("{value}", 3)),
            >= E_ResearchType.academy and <= E_ResearchType.temple =>
                Building("research_desc_prestige_buildings", $"{p_researchType}"),
            >= E_ResearchType.flowerbed and <= E_ResearchType.golden_goat_statue => GetKeyValue("research_desc_decos"),
            >= E_ResearchType.second_booster and <= E_ResearchType.fourth_booster =>
                GetKeyValue("research_desc_extra_booster"),
            >= E_ResearchType.grenade and <= E_ResearchType.team_revive_kit => GetKeyValue("research_desc_boosters"),
            E_ResearchType.bandages_level_2 => Better("single_heal_boost", 20, 25),
            E_ResearchType.grenade_level_2 => Better("single_enemy_damaged_new", 800, 1_200),
            E_ResearchType.energy_drink_level_2 => Better("single_damage_boost_time", 25, 30),
            E_ResearchType.flashbang_level_2 => Better("enemy_weak_time", 25, 30),
            E_ResearchType.he_grenade_level_2 => Better("single_enemy_damaged_new", 1_500, 2_000),
            E_ResearchType.first_aid_kit_level_2 => Better("single_heal_boost", 60, 75),
            E_ResearchType.homemade_bomb_level_2 => Better("party_enemy_damaged_new", 800, 1_200),
            E_ResearchType.team_recovery_drink_level_2 => Better("party_heal_boost", 30, 40),
            E_ResearchType.c4_bomb_level_2 => Better("party_enemy_damaged_new", 1_200, 1_600),
            E_ResearchType.dynamite_level_2 => Better("party_enemy_damaged_new", 1_500, 2_000),
            E_ResearchType.revive_kit_level_2 => Better("single_revive", 50, 60),
            E_ResearchType.explosive_belt_level_2 => Better("kamikaze_party_attack_new", 3_200, 4_000),
            E_ResearchType.team_recovery_drink_xl_level_2 => Better("party_heal_boost", 75, 85),
            >= E_ResearchType.medical_development_1 and <= E_ResearchType.medical_development_6 =>
                Percent("medical_development", E_ResearchType.medical_development_1, 2, 4, 6, 8, 10, 12),
            >= E_ResearchType.repairing_knowledge_1 and <= E_ResearchType.repairing_knowledge_5 =>
                Percent("repairing_knowledge", E_ResearchType.repairing_knowledge_1, 3, 6, 9, 12, 15),
            E_ResearchType.concrete_factory_permit =>
                Building("research_desc_third_building_permit", nameof(E_EmpireBuildingType.concrete_factory)),
            E_ResearchType.steel_factory_permit =>
                Building("research_desc_third_building_permit", nameof(E_EmpireBuildingType.steel_factory)),
            _ => GetKeyValue($"research_desc_{p_researchType}"),
        };

        string Percent(string p_family, E_ResearchType p_first, params int[] p_values) =>
            GetKeyValue($"research_desc_{p_family}", ("{value}", p_values[p_researchType - p_first]));

        string Better(string p_effect, int p_old, int p_new) => GetKeyValue(
            $"research_desc_{p_effect}",
            ("{old_value}", Notation.SpacedNumber(p_old)),
            ("{new_value}", Notation.SpacedNumber(p_new)),
            ("{time_value}", 10),
            ("{arrow}", "<sprite=0>"));

        string Building(string p_key, string p_building) =>
            GetKeyValue(p_key, ("{building_name}", GetKeyValue($"{p_building}_building_name_capital")));
    }

    private static string BuildingResearchKey(E_EmpireBuildingType p_buildingType) => p_buildingType switch
    {
        E_EmpireBuildingType.weed_farm => "research_desc_hemp_master",
        E_EmpireBuildingType.concrete_factory => "research_desc_be_concrete",
        E_EmpireBuildingType.steel_factory => "research_desc_steady_steel",
        E_EmpireBuildingType.hospital => "research_desc_medical_development",
        E_EmpireBuildingType.weapon_repair_shop => "research_desc_repairing_knowledge",
        _ => "research_desc_unknown",
    };
}
