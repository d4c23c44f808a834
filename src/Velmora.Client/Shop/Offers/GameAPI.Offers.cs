namespace Velmora.API;

public sealed partial class GameAPI
{
    /// <param name="p_offer">From which something is bought.</param>
    /// <param name="p_index">What: the pack, the chosen thing or the day.</param>
    public static WssRequest BuySpecialOffer(SpecialOfferData p_offer, int p_index) => Till.Current.Buy(
        $"offer{p_offer.offerID}_{p_index}",
        reply =>
        {
            AudioManager.PlaySound("SpendGold");
            var content = ItemDataParser.ParseJsonList(reply["content"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
            SharedData.specialOffers.SetSpecialOffersData(reply["offers"]);
            ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(
                RewardSource.Offer(LocalizationManager.GetKeyValue(p_offer.offerTitle)), content);
        });
}
