namespace Velmora;

/// <summary>What counts in the clan league.</summary>
public enum E_ClanLeagueGoalType
{
    none, pvp_duel_any, pvp_duel_3, pvp_duel_5, pvp_duel_7, crime_any, crime_liquor_shop, crime_jewelry,
    crime_car_dealer, crime_electronic_shop, crime_pawn_shop, assembly_help, boss_recruit_any, boss_recruit_3,
    boss_recruit_4, boss_recruit_5, job_complete, pvp_chest, job_box, depot_any, depot_cash, depot_gold,
    depot_military, depot_item, depot_boss, defeat_boss_any, defeat_boss_3, defeat_boss_4, defeat_boss_5,
    defeat_boss_red, defeat_boss_blue, defeat_boss_green, boss_up, weapon_up, pvp_use_booster, invite_friend,
    workshop_produce, hospital_recover, weapon_repair_recover, golden_machine_spin, league_position_10,
    league_position_5, league_position_1, pvp_loot_cash, pvp_loot_weed, pvp_loot_steel, pvp_loot_concrete,
    job_earn_cash, empire_collect, jail_caught, research_complete, building_upgrade, defeat_bosses,
    spin_wheel_of_fortune, spin_slot_machine, win_boss_stage, train_bosses, campaign_booster, win_higher_lower,
    complete_quest, collect_book, fly_helicopter, casino_shop_buy,
}
