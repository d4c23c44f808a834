namespace Velmora.API;

/// <summary>The shop and its till. What was bought is the player's when the server has said so, and not before.</summary>
public sealed partial class GameAPI
{
    /// <summary>The gold of the player's pocket money has come.</summary>
    public static readonly Signal OnIAPPruchaseSuccess = new();

    /// <summary>With what was in it.</summary>
    public static readonly Signal<(E_ShopPackType Pack, IReadOnlyList<SimpleItemData> Content)> OnShopPackBuyed = new();

    public WssRequest ShopGetItemsData() => AskFor("shop_items", SharedData.shopData.UpdateShopData);

    public WssRequest ShopBuyPack(E_ShopPackType p_pack) => Buy("shop_buy_pack", p_pack, reply =>
    {
        ApplyTotals(reply);
        ReadBadges(reply);
        var content = ItemDataParser.ParseJsonList(reply["content"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
        ReadStorage(reply);
        OnShopPackBuyed.Raise((p_pack, content));
        ShopGetItemsData();
    });

    public WssRequest ShopBuyAvatar(E_AvatarType p_type) => Buy("shop_buy_avatar", p_type, reply =>
    {
        ApplyTotals(reply);
        TellShopPurchase(LocalizationManager.GetKeyValue("item_added_new", ("{item}", LocalizationManager.GetKeyValue($"{p_type}"))));
        ShopGetItemsData();
    });

    public WssRequest ShopBuyCash(E_CashPack p_pack) => Buy("shop_buy_cash", p_pack, reply =>
    {
        ApplyTotals(reply, E_ItemType.item_cash);
        MasterCanvasManager.Instance.flyingCash.ShowFlyingResourcesUI(5);
    });

    /// <param name="p_request">For boosters or for other things.</param>
    /// <param name="p_type">What goes into the bag.</param>
    public WssRequest ShopBuyThing(string p_request, E_ItemType p_type) => Buy(p_request, ShopName(p_type), reply =>
    {
        ApplyTotals(reply);
        SharedData.resourcesData.ModifyConsumablesValue(p_type, 1);
        TellShopPurchase(
            LocalizationManager.GetKeyValue("item_added_to_inventory_new", ("{item}", LocalizationManager.GetKeyValue($"{p_type}"))),
            p_type);
    });

    public WssRequest ShopBuyShield(E_ItemType p_type) => Buy("shop_buy_shield", ShopName(p_type), reply =>
    {
        ApplyTotals(reply);
        if (reply["cooldown_left"].Exists)
        {
            SharedData.shieldCooldownValue = reply["cooldown_left"];
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ShieldCooldown);
            return;
        }

        SharedData.shieldTimeBuyed = SharedData.ShieldTimeLeft = reply["shield_left"];
        TellShopPurchase(
            LocalizationManager.GetKeyValue(
                "item_shield_active_message_new", ("{time_left}", Notation.SingleLongDate(SharedData.shieldTimeBuyed))),
            E_ItemType.item_shield_1d);
    });

    private static string ShopName(E_ItemType p_type) => $"{p_type}"["item_".Length..];

    private static void TellShopPurchase(string p_text, E_ItemType p_picture = E_ItemType.item_unknown)
    {
        var picture = p_picture == E_ItemType.item_unknown ? null : GameLocalDatabase.GetItemSprite(p_picture);
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(p_text, picture);
    }

    private WssRequest Buy(string p_request, object p_item, Action<JSONNode> p_bought)
    {
        AudioManager.PlaySound("SpendGold");
        return AskFor(p_request, p_bought, TellPurchaseRefusal, ("item", p_item));
    }
}
