namespace Velmora.API;

/// <summary>The VIP programme. What a purchase or a day changes comes by its own message.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onVipInfoReceived = new();

    /// <param name="p_collected">Gets how many points it were.</param>
    public WssRequest VIPPointsCollect(Action<int> p_collected) =>
        AskFor("vip_points_collect", reply => p_collected(reply["points"]), TellPurchaseRefusal);

    public WssRequest VIPPointsBuy(int p_points, Action p_bought) => AskFor(
        "vip_points_buy",
        reply =>
        {
            ApplyTotals(reply);
            AudioManager.PlaySound("SpendGold");
            p_bought();
        },
        TellPurchaseRefusal,
        ("amount", p_points));

    /// <summary>The free one of today.</summary>
    public WssRequest VIPChestCollect() => AskFor(
        "vip_chest_collect",
        reply =>
        {
            ApplyTotals(reply);
            ShowVipChest(RewardSource.VipFreeChest, reply);
        },
        TellPurchaseRefusal);

    public WssRequest BuyGoldenChest(int p_level) =>
        Till.Current.Buy(VipGoldChest.ProductOf(p_level), reply => ShowVipChest(RewardSource.VipGoldChest, reply));

    private static void ShowVipChest(RewardSource p_source, JSONNode p_reply) =>
        ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(
            p_source, ItemDataParser.ParseJsonList(p_reply["content"], p_updateLocalData: true, p_blockMainResourcesUpdate: true));

    private void OnVIPInfoAsync(JSONNode p_push)
    {
        var hasLeveledUp = SharedData.vipInfo.UpdateVIPInfo(p_push);
        SharedData.playerData.selfPlayerData.vip = SharedData.vipInfo.Level;
        if (hasLeveledUp)
        {
            // They bring more from now on, and there is more energy.
            GetUserBuildingsData();
            CampaignOverview();
        }

        onVipInfoReceived.Raise();
    }
}
