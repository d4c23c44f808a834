namespace Velmora.API;

/// <summary>Depots, and raids on them with others.</summary>
public sealed partial class GameAPI
{
    /// <summary>A depot has turned up on the crimes map.</summary>
    public static readonly Signal<JSONNode> OnLootDepotSpawnAsync = new();

    public WssRequest CrimeLootDepotInfo(BaseCrimesBuildingManager p_depot, Action<JSONNode> p_show) =>
        AskFor("crime_info", p_show, RefreshCrimes, ("location", p_depot.buildingType));

    public WssRequest CrimeLootDepotAttack(Action<JSONNode> p_show) => AskFor("crime_depot_attack", p_show, RefreshCrimes);

    /// <summary>If it is too late, the raid goes on and comes back on the screen.</summary>
    public WssRequest CrimeLootDepotCancel() => AskFor(
        "crime_depot_cancel",
        reply =>
        {
            if (reply["result"] == "cancelled")
            {
                CrimesManager.Instance?.LeaveRaid();
            }
        },
        RefreshCrimes);

    /// <summary>The player has thrown it already. If it comes too late, he still has it.</summary>
    public WssRequest CrimeLootDepotTnT() => AskFor(
        "crime_depot_tnt",
        _ => { },
        _ => SharedData.resourcesData.ModifyConsumablesValue(E_ItemType.item_tnt_depot_bomb, 1));

    public WssRequest CrimeLootDepotChat(E_DepotEmojiType p_emoji) => AskFor("crime_depot_chat", _ => { }, ("emoji", p_emoji));

    /// <summary>
    /// What the loot has made of the player's power is shown once he has seen the loot. Of the bosses' coins only those are his that
    /// have fitted into his safe.
    /// </summary>
    public WssRequest CrimeDepotTimers() => AskFor("crime_depot_timers", reply =>
    {
        SharedData.resourcesData.ModifyDelayedCorvanePower(reply["corvane_power"]);
        SharedData.resourcesData.ModifyBossCoinsLive(reply["boss_coins"]);
    });

    /// <summary>What a raid brings is the player's in any case, wherever he is by then and whatever he sees of it.</summary>
    private void OnDepotUpdateDataAsync(JSONNode p_push)
    {
        if (p_push["action"] == "result")
        {
            ItemDataParser.ParseJsonList(p_push["content"], p_updateLocalData: true);
            CrimesManager.Instance?.DepotAttackFinished(p_push);
            CrimeDepotTimers();
        }

        if (MasterCanvasManager.Current is not null)
        {
            ScreensManager.Instance.Screen<DepotAttackScreenManager>().ScreenUpdatehandle(p_push);
        }
    }
}
