namespace Velmora.Server.Shop;

internal static class ShopFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("currency_exchange", Exchange.Buy, Gold, Cash, Concrete, Steel, ResearchPoints),
            new("shop_items", Shelves.List) { CanBeAskedAgain = true },
            new("shop_buy_building", BuildingShop.Buy, Cash, Gold),
            new("shop_buy_pack", ShopPacks.Buy, Gold, Cash, ResearchPoints, CasinoChips, CorvanePower),
            new("shop_buy_cash", Shelves.BuyCash, Cash, Gold),
            new("shop_buy_booster", Shelves.BuyBooster, Gold),
            new("shop_buy_misc", Shelves.BuyThing, Gold),
            new("shop_buy_shield", Shelves.BuyShield, Gold),
            new("shop_buy_avatar", Shelves.BuyAvatar, Gold),
            new("till_overview", Till.List) { CanBeAskedAgain = true },
            new("till_buy", Till.Buy, Gold, Cash, ResearchPoints, CasinoChips),
            new("vip_points_collect", Vip.CollectPoints),
            new("vip_points_buy", Vip.BuyPoints, Gold),
            new("vip_chest_collect", Vip.CollectChest, Cash, Gold),
        ],
        UserData = turn => new Json
        {
            ["shield_left"] = Math.Max(0, turn.Player.Customer.Shield.SecondsLeft(turn.Now)),
            ["vip_levels"] = Vip.Describe(turn),
            ["offers"] = SpecialOffers.List(turn),
        }.Add(GoldSale.Describe(turn)),
    };
}
