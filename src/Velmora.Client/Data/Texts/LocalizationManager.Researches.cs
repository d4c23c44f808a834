namespace Utility.Localization;

/// <summary>What researches bring, in words.</summary>
public static partial class LocalizationManager
{
    /// <summary>The research that a building has reached and what it does there.</summary>
    public static string GetBuildingResearchDescription(E_EmpireBuildingType p_buildingType)
    {
        var (research, value) = SharedData.researchesDatabase.GetBuildingResearchInfo(p_buildingType);
        var name = GetKeyValue($"research_name_{research}");
        return $"{Marked(name)}<br>{GetKeyValue(BuildingResearchKey(p_buildingType), ("{value}", value))}";
    }

    public static string GetResearchDescription(E_ResearchType p_researchType)
    {
        var effect = ResearchEffect.Of(p_researchType);
        var (baseValue, extra) = (effect?.BaseValue ?? 0, effect?.ExtraWith(p_researchType) ?? 0);
        return p_researchType switch
        {
            <= E_ResearchType.unknown => GetKeyValue("research_desc_unknown"),
            <= E_ResearchType.hemp_master_5 => Percent("hemp_master"),
            <= E_ResearchType.be_concrete_5 => Percent("be_concrete"),
            <= E_ResearchType.steady_steel_5 => Percent("steady_steel"),
            E_ResearchType.land_explorer_1 => GetKeyValue("research_desc_land_explorer_first", ("{value}", CityPlan.LOTS_OF_A_RESEARCH)),
            <= E_ResearchType.land_explorer_30 => GetKeyValue("research_desc_land_explorer", ("{value}", CityPlan.LOTS_OF_A_RESEARCH)),
            >= E_ResearchType.academy and <= E_ResearchType.temple =>
                Building("research_desc_prestige_buildings", $"{p_researchType}"),
            >= E_ResearchType.flowerbed and <= E_ResearchType.golden_goat_statue => GetKeyValue("research_desc_decos"),
            >= E_ResearchType.second_booster and <= E_ResearchType.fourth_booster =>
                GetKeyValue("research_desc_extra_booster"),
            >= E_ResearchType.grenade and <= E_ResearchType.team_revive_kit => GetKeyValue("research_desc_boosters"),
            E_ResearchType.bandages_level_2 => Better("single_heal_boost"),
            E_ResearchType.grenade_level_2 => Better("single_enemy_damaged_new"),
            E_ResearchType.energy_drink_level_2 => Better("single_damage_boost_time"),
            E_ResearchType.flashbang_level_2 => Better("enemy_weak_time"),
            E_ResearchType.he_grenade_level_2 => Better("single_enemy_damaged_new"),
            E_ResearchType.first_aid_kit_level_2 => Better("single_heal_boost"),
            E_ResearchType.homemade_bomb_level_2 => Better("party_enemy_damaged_new"),
            E_ResearchType.team_recovery_drink_level_2 => Better("party_heal_boost"),
            E_ResearchType.c4_bomb_level_2 => Better("party_enemy_damaged_new"),
            E_ResearchType.dynamite_level_2 => Better("party_enemy_damaged_new"),
            E_ResearchType.revive_kit_level_2 => Better("single_revive"),
            E_ResearchType.explosive_belt_level_2 => Better("kamikaze_party_attack_new"),
            E_ResearchType.team_recovery_drink_xl_level_2 => Better("party_heal_boost"),
            >= E_ResearchType.medical_development_1 and <= E_ResearchType.medical_development_6 =>
                Percent("medical_development"),
            >= E_ResearchType.repairing_knowledge_1 and <= E_ResearchType.repairing_knowledge_5 =>
                Percent("repairing_knowledge"),
            E_ResearchType.concrete_factory_permit =>
                Building("research_desc_third_building_permit", nameof(E_EmpireBuildingType.concrete_factory)),
            E_ResearchType.steel_factory_permit =>
                Building("research_desc_third_building_permit", nameof(E_EmpireBuildingType.steel_factory)),
            _ => GetKeyValue($"research_desc_{p_researchType}"),
        };

        string Percent(string p_family) => GetKeyValue($"research_desc_{p_family}", ("{value}", extra));

        string Better(string p_effect) => GetKeyValue(
            $"research_desc_{p_effect}",
            ("{old_value}", Notation.SpacedNumber(baseValue)),
            ("{new_value}", Notation.SpacedNumber(baseValue + extra)),
            ("{time_value}", BoosterEffects.ATTACK_SECONDS),
            ("{arrow}", "<sprite=0>"));

        string Building(string p_key, string p_building) =>
            GetKeyValue(p_key, ("{building_name}", GetKeyValue($"{p_building}_building_name")));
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
