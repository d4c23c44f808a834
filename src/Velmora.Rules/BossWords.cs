namespace Velmora;

/// <summary>Every boss. On the wire the name stands without "boss_".</summary>
public enum E_BossType
{
    boss_unknown, boss_nicholas, boss_bugsy, boss_harry, boss_ferdinand, boss_artie, boss_tyron, boss_richie,
    boss_helper_1, boss_helper_2, boss_helper_3, boss_helper_4, boss_helper_5,
}

/// <summary>Every weapon. On the wire the name stands without "weapon_".</summary>
public enum E_WeaponType
{
    weapon_unknown, weapon_expandable_93d, weapon_tabu_18c, weapon_pluto_1903, weapon_ferret_92, weapon_eagle_m1908,
    weapon_pz_75, weapon_deagle_12, weapon_brutus_m1895, weapon_chapa_60s, weapon_kolt_1911a,
}

/// <summary>Each colour of bosses and weapons beats another.</summary>
public enum E_AttributeColor { none, green, blue, red }

/// <summary>Its value is the number of stars.</summary>
public enum E_RarityType
{
    none, rarity_common, rarity_uncommon, rarity_rare, rarity_epic, rarity_legendary,
}

public enum E_BossTrainingType
{
    unknown, common, uncommon, fast, low_cost, red_uncommon, blue_uncommon, green_uncommon, advanced,
    extra_low_cost, guaranteed_rare, elite, red_rare, blue_rare, green_rare, extra_fast, legendary,
}
