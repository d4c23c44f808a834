using Velmora.Empire;
using Velmora.WSS;

namespace Velmora.API;

/// <summary>
/// What the player does with buildings. Every reply tells how the building is now, a refusal too, so the model takes it
/// over in any case and nothing that was shown too early stays.
/// </summary>
public sealed partial class GameAPI
{
    public WssRequest BuildingProduce(BaseBuilding p_building, int p_minutes) =>
        AskAbout(p_building, "building_produce", ("produce", p_minutes));

    public WssRequest BuildingProduceCancel(BaseBuilding p_building) =>
        AskAbout(p_building, "building_produce_cancel");

    public WssRequest BuildingProduceInstant(BaseBuilding p_building) =>
        AskAbout(p_building, "building_produce_instant", InstantFinish(p_building.ProduceTime));

    /// <summary>The counter rolls when the first icon lands on it.</summary>
    public WssRequest BuildingProduceCollect(BaseBuilding p_building) => Ask(
        "building_produce_collect",
        reply =>
        {
            ApplyTotalsLater(reply);
            p_building.Read(reply);
            if (reply["weed"].Exists)
            {
                BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.city_block)?.SellAgain();
            }
        },
        ("building_id", p_building.buildingId));

    public WssRequest CityBlockSell(BaseBuilding p_cityBlock) => Ask("city_block_sell", reply =>
    {
        ApplyTotals(reply);
        p_cityBlock.Read(reply);
    });

    public WssRequest BuildingUpgrade(BaseBuilding p_building) => AskAbout(p_building, "building_upgrade");

    public WssRequest BuildingUpgradeCancel(BaseBuilding p_building) =>
        AskAbout(p_building, "building_upgrade_cancel", p_building.EndUpgrade);

    public WssRequest BuildingUpgradeConfirm(BaseBuilding p_building) =>
        AskAbout(p_building, "building_upgrade_confirm");

    public WssRequest BuildingUpgradeInstant(BaseBuilding p_building, Action? p_finished = null)
    {
        var timeLeft = p_building.IsUpgrading ? p_building.UpgradeTime : p_building.upgradeTimeRequired;
        return AskAbout(
            p_building, "building_upgrade_instant", p_finished, InstantFinish(timeLeft));
    }

    public WssRequest BuildingMove(BaseBuilding p_building) => AskAbout(
        p_building, "building_move", ("x", p_building.GridPosition.xPos), ("y", p_building.GridPosition.yPos));

    /// <summary>If the server refuses, both stand where they were.</summary>
    public WssRequest BuildingSwap(BaseBuilding p_building, BaseBuilding p_other) => Ask(
        "building_swap",
        reply =>
        {
            if (reply["error"].Exists)
            {
                GetUserBuildingsData();
            }
        },
        ("building_id", p_building.buildingId),
        ("building_swap", p_other.buildingId));

    public WssRequest BuildingRemove(BaseBuilding p_building) => AskAbout(
        p_building, "building_remove", () => BuilderSystem.Instance.RemoveBuilding(p_building));

    private static (string, object?)[] InstantFinish(int p_timeLeft) =>
        [("time_left", p_timeLeft), ("gold_cost", TimeSkip.GoldCost(p_timeLeft))];

    private WssRequest AskAbout(
        BaseBuilding p_building, string p_request, params ReadOnlySpan<(string Key, object? Value)> p_parameters) =>
        AskAbout(p_building, p_request, p_succeeded: null, p_parameters);

    private WssRequest AskAbout(
        BaseBuilding p_building,
        string p_request,
        Action? p_succeeded,
        params ReadOnlySpan<(string Key, object? Value)> p_parameters)
    {
        Log.Info($"[GameAPI] Request > [{p_request}] {p_building.buildingType}");
        return Ask(
            p_request,
            reply =>
            {
                ApplyTotals(reply);
                p_building.Read(reply);
                if (reply["error"].Exists)
                {
                    Log.Info($"[GameAPI] Refused > [{p_request}] {p_building.buildingType}: {reply["error"]}");
                    return;
                }

                p_succeeded?.Invoke();
            },
            [("building_id", p_building.buildingId), .. p_parameters]);
    }
}
