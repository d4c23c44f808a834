namespace Velmora.API;

public sealed partial class GameAPI
{
    public WssRequest PvpBoxCollect() => AskFor(
        "pvp_chest_collect",
        reply =>
        {
            SharedData.pvpBoxInfo.Update(reply);
            var content = ItemDataParser.ParseJsonList(reply["content"], p_updateLocalData: true);
            ReadStorage(reply);
            SharedData.resourcesData.ModifyDelayedCorvanePower(reply["corvane_power"]);
            ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(RewardSource.PvpBox, content);
        },
        p_refused: _ => ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.WeaponStorageNotEnoughCapacity));

    /// <summary>Gold ends the rest.</summary>
    public WssRequest PvpBoxInstant() => AskFor(
        "pvp_chest_instant",
        reply =>
        {
            ApplyTotals(reply);
            SharedData.pvpBoxInfo.Update(reply);
            SharedData.boxSkipTimer.SetTimerValue = reply["box_skip_timer"];
        },
        ("time_left", SharedData.pvpBoxInfo.pvp_chest_next.AccurateTimeLeft),
        ("gold_cost", ChestRestTooltip.PriceFor(SharedData.pvpBoxInfo.pvp_chest_next)));
}
