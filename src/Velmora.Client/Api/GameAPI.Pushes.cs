namespace Velmora.API;

/// <summary>What the server tells unasked. A push without a line here is ignored.</summary>
public sealed partial class GameAPI
{
    private void RegisterAsyncListeners()
    {
        (string Name, Action<JSONNode> Listener)[] pushes =
        [
            ("exclamation_mark", OnExclamationMarkAsync),
            ("building_icon", OnBuildingIconAsync),
            ("crime_depot_spawned", OnLootDepotSpawnAsync.Raise),
            ("crime_depot_update", OnDepotUpdateDataAsync),
            ("vip_info", OnVIPInfoAsync),
            ("chat_receive", OnChatReceiveCallback),
            ("pvp_cancelled", OnPVPCancelledAsync),
            ("league_position", OnLeaguePositionAsync),
            ("league_rewards_available", OnLeagueRewardsAvailableAsync),
            ("clan_update", OnClanUpdateAsync),
            ("clan_league_rewards_available", ReadClanLeagueReward),
            ("assembly_point_help_received", OnAssemblyPointHelpReceivedAsync),
        ];
        foreach (var (name, listener) in pushes)
        {
            wssManager.RegisterAsyncListener(name, listener);
        }
    }
}
