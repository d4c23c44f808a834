namespace Velmora.Server.Shop;

internal static class ShopFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("currency_exchange", Exchange.Buy, Gold, Cash, Concrete, Steel, ResearchPoints),
            new("shop_buy_building", BuildingShop.Buy, Cash, Gold),
        ],
    };
}
