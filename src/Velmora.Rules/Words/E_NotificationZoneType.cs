namespace Velmora;

/// <summary>Where a badge can say that something is new, by the name that the server sends.</summary>
public enum E_NotificationZoneType
{
    None, mainMenu_pvp, mainMenu_shop, pvp_turns, pvp_logs, communication, shop_spotlight, shop_buildings,
    boss_center, hospital, weapon_repair_shop, jobs_center, crime_ready, crime_unlocked, mainMenu_crimes,
    mainMenu_inventory, inventory_crimeItems, inventory_resources, jail_free, depot_spawned, mainMenu_empire,
    mainMenu_rankings, mainMenu_clans, chat_clan_received, clan_new_league, vip, campaign_energy_full,
    quests_completed,
}
