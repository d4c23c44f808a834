namespace Velmora.API;

/// <summary>What the server tells unasked. A push without a line here is ignored.</summary>
public sealed partial class GameAPI
{
    /// <summary>Raiders and loot have come to a depot on the crimes map.</summary>
    public static readonly Signal<JSONNode> OnLootDepotSpawnAsync = new();
    public static readonly Signal<JSONNode> OnLootDepotUpdateAsync = new();

    public static readonly Signal onVipInfoReceived = new();

    private void RegisterAsyncListeners()
    {
        (string Name, Action<JSONNode> Listener)[] pushes =
        [
            ("exclamation_mark", OnExclamationMarkAsync),
            ("building_icon", OnBuildingIconAsync),
            ("crime_depot_spawned", OnLootDepotSpawnAsync.Raise),
            ("crime_depot_update", OnLootDepotUpdateAsync.Raise),
            ("vip_info", OnVIPInfoAsync),
        ];
        foreach (var (name, listener) in pushes)
        {
            wssManager.RegisterAsyncListener(name, listener);
        }
    }

    private static void OnExclamationMarkAsync(JSONNode p_push) =>
        NotificationManager.EnableExclamationMark(p_push["type"], p_push["location"]);

    private static void OnVIPInfoAsync(JSONNode p_push)
    {
        p_push.Fill(SharedData.vipInfo.vipInfoResponse);
        SharedData.playerData.selfPlayerData.vip = p_push["level"];
        onVipInfoReceived.Raise();
    }

    private static void OnBuildingIconAsync(JSONNode p_push) =>
        NotificationManager.EnableExclamationMark(p_push["type"], "");
}
