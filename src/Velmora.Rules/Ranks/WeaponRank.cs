using static Velmora.E_AttributeColor;
using static Velmora.E_RarityType;
using static Velmora.E_WeaponType;

namespace Velmora;

/// <summary>How rare a weapon is and which colour it fights for. What is rarer shines more.</summary>
public static class WeaponRank
{
    private static readonly Dictionary<E_WeaponType, Rank<E_WeaponType>> ranks = Rank<E_WeaponType>.ByMember(
        new(rarity_legendary, red,
            weapon_velvet_rope, weapon_housewarming, weapon_katana),
        new(rarity_legendary, green,
            weapon_golden_hour, weapon_minigun, weapon_second_opinion),
        new(rarity_legendary, blue,
            weapon_golden_handshake, weapon_landlord_50),
        new(rarity_epic, red,
            weapon_widow_357, weapon_crowd_pleaser, weapon_flamethrower),
        new(rarity_epic, green,
            weapon_safari_500, weapon_party_popper, weapon_drumgun),
        new(rarity_epic, blue,
            weapon_marshal_44, weapon_quiet_neighbour_9, weapon_sabre, weapon_blunderbuss),
        new(rarity_rare, red,
            weapon_typist_45, weapon_bad_weather_76, weapon_chainsaw),
        new(rarity_rare, green,
            weapon_hornet_9, weapon_long_call_308, weapon_doorman_12, weapon_crossbow, weapon_expandable_93d),
        new(rarity_rare, blue,
            weapon_whisper_9, weapon_confetti_40, weapon_cane_sword, weapon_harpoon_gun, weapon_tabu_18c),
        new(rarity_uncommon, red,
            weapon_deagle_12, weapon_pluto_1903, weapon_pz_75, weapon_twin_uncles, weapon_flare_gun, weapon_fire_axe),
        new(rarity_uncommon, green,
            weapon_pepperbox, weapon_farmhand_30, weapon_sledgehammer, weapon_machete, weapon_nail_gun),
        new(rarity_uncommon, blue,
            weapon_eagle_m1908, weapon_plumber_7, weapon_cleaver),
        new(rarity_common, red,
            weapon_ferret_92, weapon_peashooter_22, weapon_bat, weapon_crowbar, weapon_switchblade),
        new(rarity_common, green,
            weapon_brutus_m1895, weapon_chapa_60s, weapon_sawn_off, weapon_rolling_pin, weapon_golf_club),
        new(rarity_common, blue,
            weapon_kolt_1911a, weapon_snubnose_38, weapon_slingshot, weapon_knuckles, weapon_frying_pan));

    public static Rank<E_WeaponType> Of(E_WeaponType p_weapon) => ranks[p_weapon];
}
