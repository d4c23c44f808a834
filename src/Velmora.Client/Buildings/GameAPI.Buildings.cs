namespace Velmora.API;

/// <summary>
/// What the player does with buildings. Every reply tells how the building is now, a refusal too, so the model takes it
/// over in any case and nothing that was shown too early stays.
/// </summary>
public sealed partial class GameAPI
{
    /// <summary>Then the harvest has reached its counter.</summary>
    private const double FLIGHT_SECONDS = 1.5;

    public void BuildingProduce(BaseBuilding p_building, int p_minutes) =>
        AskAboutBuilding(p_building, "building_produce", ("produce", p_minutes));

    public void BuildingProduceCancel(BaseBuilding p_building) => AskAboutBuilding(p_building, "building_produce_cancel");

    public void BuildingProduceInstant(BaseBuilding p_building) =>
        AskAboutBuilding(p_building, "building_produce_instant", BuildingFinish(p_building.ProduceTime));

    /// <summary>New weed starts the sales again that had stopped without any, but first the player sees what it was.</summary>
    public void BuildingProduceCollect(BaseBuilding p_building) => AskAboutBuilding(p_building, "building_produce_collect", () =>
    {
        if (p_building.buildingType == E_EmpireBuildingType.weed_farm
            && BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.city_block) is { HasStoppedFilling: true } cityBlock)
        {
            cityBlock.buildingManager.After(FLIGHT_SECONDS, cityBlock.OnStockDue.Raise);
        }
    });

    public WssRequest CityBlockSell(BaseBuilding p_cityBlock) => Ask("city_block_sell", reply =>
    {
        ApplyTotals(reply);
        p_cityBlock.Read(reply);
    });

    public void BuildingUpgrade(BaseBuilding p_building) => AskAboutBuilding(p_building, "building_upgrade");

    public void BuildingUpgradeCancel(BaseBuilding p_building) =>
        AskAboutBuilding(p_building, "building_upgrade_cancel", p_building.EndUpgrade);

    public void BuildingUpgradeConfirm(BaseBuilding p_building) => AskAboutBuilding(p_building, "building_upgrade_confirm");

    public void BuildingUpgradeInstant(BaseBuilding p_building, Action? p_finished = null)
    {
        var timeLeft = p_building.IsUpgrading ? p_building.UpgradeTime : p_building.upgradeTimeRequired;
        AskAboutBuilding(p_building, "building_upgrade_instant", p_finished, BuildingFinish(timeLeft));
    }

    public WssRequest BuildingMove(BaseBuilding p_building, GridPosition p_corner) =>
        AskForPlace(p_building, "building_move", ("x", p_corner.xPos), ("y", p_corner.yPos));

    public WssRequest BuildingSwap(BaseBuilding p_building, BaseBuilding p_other) =>
        AskForPlace(p_building, "building_swap", ("building_swap", p_other.buildingId));

    public void BuildingRemove(BaseBuilding p_building) => AskAboutBuilding(p_building, "building_remove", () =>
    {
        BuilderSystem.Instance.RemoveBuilding(p_building);
        p_building.buildingManager.ShowSale();
    });

    /// <summary>Asks the clan to shorten an upgrade.</summary>
    public void AssemblyPointRequest(BaseBuilding p_building) => AskAboutBuilding(
        p_building, "assembly_point_request", () => TellAboutBuilding("help_request_sent_message"));

    private static (string, object?)[] BuildingFinish(int p_timeLeft) =>
        [("time_left", p_timeLeft), ("gold_cost", ResourcesData.FinishCost(p_timeLeft))];

    /// <summary>Nothing waits for the answer: the building stands there already. After a refusal all stand where they were.</summary>
    private WssRequest AskForPlace(
        BaseBuilding p_building, string p_request, params ReadOnlySpan<(string Key, object? Value)> p_parameters) => AskFor(
        p_request,
        p_granted: _ => { },
        refusal =>
        {
            TellBuildingRefusal(p_building, p_request, refusal);
            GetUserBuildingsData();
        },
        [("building_id", p_building.buildingId), .. p_parameters]);

    private void AskAboutBuilding(
        BaseBuilding p_building, string p_request, params ReadOnlySpan<(string Key, object? Value)> p_parameters) =>
        AskAboutBuilding(p_building, p_request, p_succeeded: null, p_parameters);

    /// <summary>Does nothing while the building still waits for the answer to something else.</summary>
    private void AskAboutBuilding(
        BaseBuilding p_building,
        string p_request,
        Action? p_succeeded,
        params ReadOnlySpan<(string Key, object? Value)> p_parameters)
    {
        if (p_building.IsBusy)
        {
            return;
        }

        Log.Info($"[GameAPI] Request > [{p_request}] {p_building.buildingType}");
        p_building.Wish = AskFor(
            p_request,
            reply =>
            {
                ReadBuildingReply(p_building, reply);
                p_succeeded?.Invoke();
            },
            refusal =>
            {
                ReadBuildingReply(p_building, refusal);
                TellBuildingRefusal(p_building, p_request, refusal);

                // A refusal doesn't tell how full the building is.
                p_building.OnStockDue.Raise();
            },
            [("building_id", p_building.buildingId), .. p_parameters]);
    }

    /// <summary>It happens when the client knows less than the server, so all that helps is to look again.</summary>
    private static void TellBuildingRefusal(BaseBuilding p_building, string p_request, JSONNode p_reply)
    {
        Log.Info($"[GameAPI] Refused > [{p_request}] {p_building.buildingType}: {p_reply["error"]}");
        TellAboutBuilding("building_refused");
    }

    private static void TellAboutBuilding(string p_key) =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue(p_key));

    private static void ReadBuildingReply(BaseBuilding p_building, JSONNode p_reply)
    {
        ApplyTotals(p_reply, p_reply["produced"] > 0 ? p_building.ResourceItem : E_ItemType.item_unknown);
        p_building.Read(p_reply);
        if (p_reply["reward"] is { Count: > 0 } books)
        {
            ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(
                RewardSource.Library, ItemDataParser.ParseJsonList(books, p_updateLocalData: true));
        }
    }
}
