using static Velmora.E_ClanLeagueGoalType;

namespace Velmora;

/// <summary>Where one works on the goals of the clan league. The shortcut leads there, and no day has too many of one place.</summary>
public enum E_ClanGoalPlace
{
    none, pvp, crimes_map, empire, boss_center, jobs, boss_collection, weapon_collection, friends, workshop,
    hospital, weapon_repair, weekly_league, research, campaign, casino, training_camp, quests, library,
}

public static class ClanGoals
{
    public static E_ClanGoalPlace PlaceOf(E_ClanLeagueGoalType p_goal) => p_goal switch
    {
        pvp_duel_any or pvp_duel_3 or pvp_duel_5
            or pvp_duel_7 or pvp_chest
            or defeat_boss_any or defeat_boss_3
            or defeat_boss_4 or defeat_boss_5
            or defeat_boss_red or defeat_boss_blue
            or defeat_boss_green or pvp_use_booster
            or pvp_loot_cash or pvp_loot_weed
            or pvp_loot_steel or pvp_loot_concrete => E_ClanGoalPlace.pvp,
        crime_any or crime_liquor_shop
            or crime_jewelry or crime_car_dealer
            or crime_electronic_shop or crime_pawn_shop
            or depot_any or depot_cash
            or depot_gold or depot_military
            or depot_item or depot_boss
            or jail_caught or fly_helicopter => E_ClanGoalPlace.crimes_map,
        assembly_help or golden_machine_spin
            or empire_collect or building_upgrade => E_ClanGoalPlace.empire,
        boss_recruit_any or boss_recruit_3
            or boss_recruit_4 or boss_recruit_5 => E_ClanGoalPlace.boss_center,
        job_complete or job_box or job_earn_cash => E_ClanGoalPlace.jobs,
        boss_up => E_ClanGoalPlace.boss_collection,
        weapon_up => E_ClanGoalPlace.weapon_collection,
        invite_friend => E_ClanGoalPlace.friends,
        workshop_produce => E_ClanGoalPlace.workshop,
        hospital_recover => E_ClanGoalPlace.hospital,
        weapon_repair_recover => E_ClanGoalPlace.weapon_repair,
        league_position_10 or league_position_5
            or league_position_1 => E_ClanGoalPlace.weekly_league,
        research_complete => E_ClanGoalPlace.research,
        defeat_bosses or win_boss_stage
            or campaign_booster => E_ClanGoalPlace.campaign,
        spin_wheel_of_fortune or spin_slot_machine
            or win_higher_lower or casino_shop_buy => E_ClanGoalPlace.casino,
        train_bosses => E_ClanGoalPlace.training_camp,
        complete_quest => E_ClanGoalPlace.quests,
        collect_book => E_ClanGoalPlace.library,
        _ => E_ClanGoalPlace.none,
    };
}
