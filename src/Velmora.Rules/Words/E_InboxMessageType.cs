namespace Velmora;

/// <summary>What the server writes to a player.</summary>
public enum E_InboxMessageType
{
    unknown, successful_order_gold, successful_order_pack, all_bosses_healed, all_weapons_repaired, depot_spawned,
    friend_recruited, friend_power_reward, clan_league_started, clan_promoted, clan_demoted, clan_kicked, clan_accepted,
    clan_denied, assembly_point_help_received, vip_unlocked_avatar,
}
