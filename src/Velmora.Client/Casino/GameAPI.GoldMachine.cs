namespace Velmora.API;

/// <summary>The machine that gives gold every few hours.</summary>
public sealed partial class GameAPI
{
    public WssRequest GoldMachinePrepare() => AskFor("golden_machine_prepare", reply =>
    {
        var machine = SharedData.goldMachineData;
        machine.bonusChestCounter = reply["golden_machine_chest"];
        machine.researchExtraOnGoldMachinePrepare = reply["research_extra"] == 1;
        machine.canSkipAd = reply["skip_ad"] == 1;
    });

    /// <summary>The counter hears of the gold when it has flown there.</summary>
    public WssRequest GoldMachineSpin()
    {
        SharedData.goldMachineData.GoldMachinePrizeValue = null;
        return AskFor("golden_machine_spin", reply =>
        {
            SharedData.resourcesData.ModifyGoldRoll(reply["gold"]);
            SharedData.goldMachineCountdownTimer.SetTimerValue = reply["golden_machine_timer"];
            SharedData.goldMachineData.GoldMachinePrizeValue = reply["prize"];
            SharedData.goldMachineData.bonusChestCounter = reply["golden_machine_chest"];
        });
    }

    public WssRequest GoldenMachineBonusChestCollect() => AskFor("golden_machine_chest_collect", reply =>
    {
        SharedData.goldMachineData.bonusChestCounter = 0;
        ApplyTotals(reply);
        var content = ItemDataParser.ParseJsonList(reply["content"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
        ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(RewardSource.GoldenMachineChest, content);
    });
}
