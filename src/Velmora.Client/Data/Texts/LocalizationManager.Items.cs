namespace Utility.Localization;

/// <summary>Builder contracts have another description where they are offered.</summary>
public enum E_DescriptionType { simple, variantOne }

/// <summary>What items do, in words. Research changes the numbers.</summary>
public static partial class LocalizationManager
{
    /// <param name="p_highlightMainValue">Whether the number that matters stands out.</param>
    public static string GetItemDescription(
        E_ItemType p_itemType,
        E_DescriptionType p_descriptionType = E_DescriptionType.simple,
        bool p_highlightMainValue = false)
    {
        var isCurrency = p_itemType is E_ItemType.item_cash or E_ItemType.item_weed or E_ItemType.item_concrete
            or E_ItemType.item_steel or E_ItemType.item_research_points;
        var isHighlighted = p_highlightMainValue || isCurrency;
        var effect = SharedData.researchesDatabase.GetItemResearchInfo(p_itemType).ResearchCurrentValue;
        return DescriptionKey(p_itemType, p_descriptionType) is not { } key ? "" : GetKeyValue(
            key,
            ("{value}", Notation.SpacedNumber(p_itemType.RepairedPoints is > 0 and var points ? points : effect)),
            ("{seconds}", BoosterEffects.ATTACK_SECONDS),
            ("{bosses_amount}", 1),
            ("{hire_time}", Notation.HoursLongDate(p_itemType.ContractHours)),
            ("{open_color_tag}", isHighlighted ? VALUE_COLOUR : ""),
            ("{close_color_tag}", isHighlighted ? COLOUR_END : ""));
    }

    private static string? DescriptionKey(E_ItemType p_itemType, E_DescriptionType p_descriptionType) => p_itemType switch
    {
        E_ItemType.item_unknown => "item_desc_unknown",
        _ when p_itemType.IsCrimeLoot => "item_description_crimes_item",
        E_ItemType.item_gold => null,
        E_ItemType.item_cash => "cash_tooltip",
        E_ItemType.item_weed => "hemp_tooltip",
        E_ItemType.item_concrete => "concrete_tooltip",
        E_ItemType.item_steel => "steel_tooltip",
        E_ItemType.item_research_points => "research_points_tooltip",
        E_ItemType.item_bandages or E_ItemType.item_first_aid_kit or E_ItemType.item_med_kit =>
            "item_description_active_boss_regains_hp",
        E_ItemType.item_team_recovery or E_ItemType.item_team_recovery_xl => "item_description_team_regain_hp",
        E_ItemType.item_grenade or E_ItemType.item_grenade_he => "item_description_enemy_boss_gets_damage_new",
        E_ItemType.item_homemade_bomb or E_ItemType.item_c4 or E_ItemType.item_dynamite =>
            "item_description_all_enemy_bosses_get_damage_new",
        E_ItemType.item_explosive_belt => "item_description_sacrifice_damage_all_enemies_new",
        E_ItemType.item_energy_drink => "item_description_active_boss_gets_temporal_attack",
        E_ItemType.item_flashbang => "item_description_active_enemy_reduce_attack_temp",
        E_ItemType.item_revive_kit => "item_description_revive_bosses",
        E_ItemType.item_revive_kit_team => "item_description_revive_all_bosses",
        _ when p_itemType.IsShield => $"{p_itemType}",
        _ when p_itemType.IsHospitalPack => "item_description_hospital_pack",
        _ when p_itemType.IsWeaponPack => "item_description_weapon_pack",
        _ when p_itemType.IsProductionMaterial => "item_description_production_materials",
        _ when p_itemType.IsBook => "item_description_book",
        _ when p_itemType.IsBuilderContract =>
            p_descriptionType == E_DescriptionType.variantOne
                ? "item_description_builder_contract_variant"
                : "item_description_builder_contract",
        E_ItemType.item_casino_chips => "item_description_casino_chip",
        _ when p_itemType.IsTrainingMaterial => "item_description_training_camp_material",
        _ => $"item_description_{$"{p_itemType}"["item_".Length..]}",
    };
}
