namespace Velmora.API;

/// <summary>Trips, crimes and jail. Whoever is refused sees something that has changed meanwhile, so the map is asked for anew.</summary>
public sealed partial class GameAPI
{
    public WssRequest GetCrimesMapInfo() => Ask("user_crimes", reply => CrimesManager.Instance?.InitCrimesManager(reply));

    public WssRequest CrimeBuildingInfo(BaseCrimesBuildingManager p_building) => AskFor(
        "crime_info",
        reply => ScreensManager.Instance.Screen<CrimesBuildingInfoScreenManager>().SetInfoScreen(p_building, reply),
        RefreshCrimes,
        ("location", p_building.buildingType));

    public WssRequest BuildingLootPerLevel(E_CrimeBuildingType p_place) => AskFor(
        "crime_loot",
        reply => SharedData.lootPerLevelDatabase.UpdateLootPerLevelDataList(p_place, reply),
        ("location", p_place));

    public WssRequest CrimePrepare(BaseCrimesBuildingManager p_building) => AskFor(
        "crime_prepare",
        reply => CrimesManager.Instance?.CrimeStarted(p_building, reply),
        RefreshCrimes,
        ("location", p_building.buildingType));

    /// <param name="p_timeLeft">As the player saw it when he paid.</param>
    /// <param name="p_goldCost">Some flights are free.</param>
    public WssRequest CrimeTravelInstant(int p_timeLeft, int p_goldCost) => AskFor(
        "crime_travel_instant",
        reply =>
        {
            ApplyTotals(reply);
            CrimesManager.Instance?.FinishTravel();
        },
        RefreshCrimes,
        ("time_left", p_timeLeft),
        ("gold_cost", p_goldCost));

    public WssRequest CrimeTravelPass() => AskFor(
        "crime_travel_pass",
        _ =>
        {
            SharedData.resourcesData.ModifyConsumablesValue(E_ItemType.item_instant_fly_pass, -1);
            CrimesManager.Instance?.FinishTravel();
        },
        RefreshCrimes);

    /// <param name="p_cell">Where the helicopter was when the player changed his mind.</param>
    public WssRequest CrimeTravelCancel(GridPosition p_cell) => AskFor(
        "crime_travel_cancel",
        _ => CrimesManager.Instance?.CrimeTravelCancel(),
        RefreshCrimes,
        ("position", $"{p_cell.xPos},{p_cell.yPos}"));

    public WssRequest CrimePerform() => AskFor(
        "crime_perform",
        reply =>
        {
            CrimesManager.Instance?.CrimeResultBehaviour(reply);
            ReadBadges(reply);
        },
        RefreshCrimes);

    public WssRequest CrimeRecoverInstant(BaseCrimesBuildingManager p_building, int p_timeLeft) => AskFor(
        "crime_recover_instant",
        reply =>
        {
            AudioManager.PlaySound("SpendGold");
            ApplyTotals(reply);
            p_building.RecoveryTime = 0;
        },
        RefreshCrimes,
        ("location", p_building.buildingType),
        ("time_left", p_timeLeft),
        ("gold_cost", ResourcesData.FinishCost(p_timeLeft)));

    public WssRequest CrimeRecoverPass(BaseCrimesBuildingManager p_building) => AskFor(
        "crime_recover_pass",
        _ =>
        {
            SharedData.resourcesData.ModifyConsumablesValue(E_ItemType.item_recovery_token, -1);
            p_building.RecoveryTime = 0;
        },
        RefreshCrimes,
        ("location", p_building.buildingType));

    public WssRequest JailLeaveInstant(int p_timeLeft) => AskFor(
        "jail_leave_instant",
        reply =>
        {
            AudioManager.PlaySound("SpendGold");
            ApplyTotals(reply);
            CrimesManager.Instance?.LeaveJail();
        },
        RefreshCrimes,
        ("time_left", p_timeLeft),
        ("gold_cost", ResourcesData.FinishCost(p_timeLeft)));

    public WssRequest JailLeavePass() => AskFor(
        "jail_leave_pass",
        _ =>
        {
            SharedData.resourcesData.ModifyConsumablesValue(E_ItemType.item_free_jail_token, -1);
            CrimesManager.Instance?.LeaveJail();
        },
        RefreshCrimes);

    public WssRequest JailLeaveFree() => AskFor("jail_leave_free", _ => CrimesManager.Instance?.LeaveJail(), RefreshCrimes);

    public WssRequest JailCount(Action<int> p_show) => AskFor("jail_count", reply => p_show(reply["jail_count"]));

    /// <summary>Whether the player may get out for watching something.</summary>
    public WssRequest BreakfreeWatchAdStatus(Action<bool> p_offer) => AskFor("jail_leave_prepare", reply => p_offer(reply["skip_ad"] == 0));

    private void ReadCrimes(JSONNode p_userData)
    {
        SharedData.depotUnlockingBehaviour = p_userData["depot_unlocking"];
        SharedData.helicopterTimer.SetTimerValue = p_userData["travel_time_left"];
    }

    private void RefreshCrimes(JSONNode p_refusal)
    {
        ApplyTotals(p_refusal);
        GetCrimesMapInfo();
    }
}
