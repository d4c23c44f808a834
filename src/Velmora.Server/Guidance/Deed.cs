namespace Velmora.Server.Guidance;

/// <summary>
/// What players do that somebody counts. Feature by feature, what a remark names is the kind to tell with it, such as
/// <c>turn.Happened(Deed.crime, "jewelry")</c>.
/// </summary>
public enum Deed
{
    // The city. What is collected (cash, weed, concrete, steel) counts by its amount, an upgrade by the building.
    empire_collect, collect, building_upgrade, area_buy, builder_hire,

    // Clans and others
    assembly_request, assembly_help, clan_join_create, invite_friend, player_profile, change_avatar,
    change_username, secure_account,

    // Crimes, by their place, and looted depots, by what is in them (cash, gold, military, item, boss)
    fly_helicopter, crime, jail_caught, jail_left, job_complete, job_earn_cash, job_box, depot,

    // Fights against players. Won duels by how many in a row they are, defeated bosses by stars and colour ("3 red").
    pvp_attack, pvp_duel, pvp_auto_battle, pvp_chest, pvp_use_booster, defeat_boss,

    /// <summary>Once for each sort brought home (cash, weed, concrete, steel).</summary>
    pvp_loot,

    // The campaign: won fights, defeated bosses, and those that had a tank
    win_stage, defeat_bosses, win_boss_stage, campaign_booster,

    // Leagues. The position (1, 5, 10) is the best that the player is within; a league is won by its first.
    league_position, win_league_weekly, win_league_clan,

    // Bosses, by their stars, and weapons
    boss_recruit, boss_up, weapon_up, train_bosses, hospital_recover, weapon_repair_recover,

    research_complete, workshop_produce, collect_book,

    // The casino. Chips count by their number.
    spin_wheel_of_fortune, spin_slot_machine, golden_machine_spin, play_higher_lower, win_higher_lower,
    jackpot_higher_lower, casino_shop_buy, casino_claim_chips,

    vip_points_collect, starter_deal, complete_quest,
}
