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
            ("{value}", Notation.SpacedNumber(RepairValue(p_itemType) ?? effect)),
            ("{seconds}", 10),
            ("{bosses_amount}", 1),
            ("{hire_time}", HireTime(p_itemType)),
            ("{open_color_tag}", isHighlighted ? VALUE_COLOUR : ""),
            ("{close_color_tag}", isHighlighted ? COLOUR_END : ""));
    }

    private static string? DescriptionKey(E_ItemType p_itemType, E_DescriptionType p_descriptionType) => p_itemType switch
    {
        E_ItemType.item_unknown => "item_desc_unknown",
        <= E_ItemType.item_lamblini_venetio => "item_description_crimes_item",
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
        >= E_ItemType.item_shield_3h and <= E_ItemType.item_shield_7d => $"{p_itemType}",
        >= E_ItemType.item_hospital_pack_s and <= E_ItemType.item_hospital_pack_xl => "item_description_hospital_pack",
        >= E_ItemType.item_weapon_pack_s and <= E_ItemType.item_weapon_pack_xl => "item_description_weapon_pack",
        >= E_ItemType.item_aluminium_plate and <= E_ItemType.item_wire => "item_description_production_materials",
        >= E_ItemType.item_book_uncommon and <= E_ItemType.item_book_legendary => "item_description_book",
        >= E_ItemType.item_builder_contract_12h and <= E_ItemType.item_builder_contract_7d =>
            p_descriptionType == E_DescriptionType.variantOne
                ? "item_description_builder_contract_variant"
                : "item_description_builder_contract",
        E_ItemType.item_casino_chips => "item_description_casino_chip",
        >= E_ItemType.item_meat and <= E_ItemType.item_target => "item_description_training_camp_material",
        _ => $"item_description_{$"{p_itemType}"["item_".Length..]}",
    };

    private static int? RepairValue(E_ItemType p_itemType) => p_itemType switch
    {
        E_ItemType.item_hospital_pack_s => 1_000,
        E_ItemType.item_hospital_pack_m => 2_500,
        E_ItemType.item_hospital_pack_l => 10_000,
        E_ItemType.item_hospital_pack_xl => 25_000,
        E_ItemType.item_weapon_pack_s => 300,
        E_ItemType.item_weapon_pack_m => 1_000,
        E_ItemType.item_weapon_pack_l => 3_500,
        E_ItemType.item_weapon_pack_xl => 10_000,
        _ => null,
    };

    private static string HireTime(E_ItemType p_itemType) => p_itemType switch
    {
        E_ItemType.item_builder_contract_12h => Notation.HoursLongDate(12),
        E_ItemType.item_builder_contract_2d => Notation.HoursLongDate(2 * 24),
        E_ItemType.item_builder_contract_7d => Notation.HoursLongDate(7 * 24),
        _ => "",
    };
}
