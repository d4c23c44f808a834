namespace Velmora;

/// <summary>What a quest asks for. On the wire a number may follow, as in "collect_cash_5".</summary>
public enum E_QuestKey
{
    none, area_buy, assembly_point, assembly_request, booster_boss, booster_produce, boss_mansion, boss_recruit,
    boss_recruit_legendary, boss_training, boss_training_camp, boss_upgrade, build_academy, build_bushes,
    build_church, build_city_pool, build_flowerbed, build_fountain, build_garden_house, build_monument,
    build_palm_tree, build_pine_tree, build_private_lyceum, build_red_maple_tree, build_simple_house,
    build_storehouse_cash, build_storehouse_concrete, build_storehouse_steel, build_storehouse_weed, build_temple,
    build_university, builder_hire, campaign_boss, campaign_killer, car_dealer_level, casino, casino_claim_chips,
    change_avatar, change_username, city_block, clan_join_create, collect_book, collect_cash, collect_concrete,
    collect_steel, collect_weed, concrete_factory, crime_master, depot_boss, depot_cash, depot_gold, depot_item,
    depot_loot, depot_military, electronic_shop_level, finish_tutorial, gain_respect, golden_fountain,
    golden_goat_statue, golden_machine, headquarter, helicopter_fly, helpful, hospital, hospital_recover,
    jackpot_higher_lower, jail, jewelry_level, jobs_complete, las_vegas, library, liquor_shop_level,
    pawn_shop_level, play_higher_lower, player_profile, pvp_attack, pvp_auto_battle, pvp_chest, pvp_killer,
    research_lab, research_master, secure_account, simple_house, simple_villa, slot_machine, starter_deal,
    steel_factory, vip_level, vip_points_collect, weapon_collect, weapon_repair, weapon_repair_shop, weapon_storage,
    weapon_upgrade, weed_farm, wheel_of_fortune, win_league_clan, win_league_weekly, workshop,
}
