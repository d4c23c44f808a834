namespace Velmora;

/// <summary>Every weapon. On the wire the name stands without "weapon_".</summary>
public enum E_WeaponType
{
    weapon_unknown, weapon_expandable_93d, weapon_tabu_18c, weapon_pluto_1903, weapon_ferret_92, weapon_eagle_m1908,
    weapon_pz_75, weapon_deagle_12, weapon_brutus_m1895, weapon_chapa_60s, weapon_kolt_1911a, weapon_bat,
    weapon_knuckles, weapon_crowbar, weapon_rolling_pin, weapon_sledgehammer, weapon_golf_club, weapon_frying_pan,
    weapon_switchblade, weapon_cleaver, weapon_machete, weapon_fire_axe, weapon_sabre, weapon_katana,
    weapon_cane_sword, weapon_whisper_9, weapon_peashooter_22, weapon_golden_handshake, weapon_snubnose_38,
    weapon_widow_357, weapon_marshal_44, weapon_pepperbox, weapon_drumgun, weapon_typist_45, weapon_hornet_9,
    weapon_plumber_7, weapon_quiet_neighbour_9, weapon_sawn_off, weapon_twin_uncles, weapon_doorman_12,
    weapon_crowd_pleaser, weapon_blunderbuss, weapon_velvet_rope, weapon_farmhand_30, weapon_long_call_308,
    weapon_bad_weather_76, weapon_second_opinion, weapon_safari_500, weapon_landlord_50, weapon_golden_hour,
    weapon_flare_gun, weapon_confetti_40, weapon_party_popper, weapon_housewarming, weapon_slingshot, weapon_crossbow,
    weapon_harpoon_gun, weapon_nail_gun, weapon_flamethrower, weapon_chainsaw, weapon_minigun,
}
