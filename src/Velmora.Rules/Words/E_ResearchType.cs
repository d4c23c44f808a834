namespace Velmora;

/// <summary>What can be researched, by its name on the wire.</summary>
public enum E_ResearchType
{
    unknown, hemp_master_1, hemp_master_2, hemp_master_3, hemp_master_4, hemp_master_5, be_concrete_1,
    be_concrete_2, be_concrete_3, be_concrete_4, be_concrete_5, steady_steel_1, steady_steel_2, steady_steel_3,
    steady_steel_4, steady_steel_5, land_explorer_1, land_explorer_2, land_explorer_3, land_explorer_4,
    land_explorer_5, land_explorer_6, land_explorer_7, land_explorer_8, land_explorer_9, land_explorer_10,
    land_explorer_11, land_explorer_12, land_explorer_13, land_explorer_14, land_explorer_15, land_explorer_16,
    land_explorer_17, land_explorer_18, land_explorer_19, land_explorer_20, land_explorer_21, land_explorer_22,
    land_explorer_23, land_explorer_24, land_explorer_25, land_explorer_26, land_explorer_27, land_explorer_28,
    land_explorer_29, land_explorer_30, workshop, library, academy, church, university, private_lyceum, temple,
    flowerbed, bushes, monument, fountain, city_pool, garden_house, palm_tree, pine_tree, red_maple_tree,
    golden_fountain, golden_goat_statue, second_booster, third_booster, fourth_booster, grenade, energy_drink,
    flashbang, he_grenade, first_aid_kit, homemade_bomb, team_recovery_drink, c4_bomb, med_kit, dynamite,
    revive_kit, explosive_belt, team_recovery_drink_xl, team_revive_kit, bandages_level_2, grenade_level_2,
    energy_drink_level_2, flashbang_level_2, he_grenade_level_2, first_aid_kit_level_2, homemade_bomb_level_2,
    team_recovery_drink_level_2, c4_bomb_level_2, dynamite_level_2, revive_kit_level_2, explosive_belt_level_2,
    team_recovery_drink_xl_level_2, medical_development_1, medical_development_2, medical_development_3,
    medical_development_4, medical_development_5, medical_development_6, repairing_knowledge_1,
    repairing_knowledge_2, repairing_knowledge_3, repairing_knowledge_4, repairing_knowledge_5,
    concrete_factory_permit, car_robbery_skills, steel_factory_permit, gold_machine_boost, assembly_point,
    storehouse_cash, storehouse_weed, storehouse_concrete, storehouse_steel,
}
