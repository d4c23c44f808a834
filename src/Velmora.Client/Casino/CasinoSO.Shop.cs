using static Utility.Localization.LocalizationManager;

namespace Velmora.Data;

/// <param name="rarity">In stars.</param>
public sealed record CasinoShopWeaponData(E_WeaponType weaponType, E_AttributeColor weaponColor, int rarity, int stock, int chipsCost);

/// <param name="amount">Of gold or cash; other things are sold one by one.</param>
/// <param name="stock">Of gold and cash there is as much as somebody wants.</param>
public sealed record CasinoShopItemData(E_ItemType itemType, int amount, int stock, int chipsCost)
{
    public bool IsBundle => amount > 0;

    public bool IsSoldOut => !IsBundle && stock < 1;

    /// <summary>What the server calls it.</summary>
    public string WireName => $"{itemType}"["item_".Length..] + (IsBundle ? $"_{amount}" : "");
}

/// <summary>What chips buy.</summary>
public sealed partial class CasinoSO
{
    private const int FREE_CHIPS = 10;

    public static readonly Signal OnCasinoShopResponse = new();

    public CasinoShopWeaponData? shopWeaponData { get; private set; }

    /// <summary>Things first, then gold, then cash.</summary>
    public IReadOnlyList<CasinoShopItemData> shopItemList { get; private set; } = [];

    /// <summary>Says what the player has got.</summary>
    public static void UpdateShopBoughtIten(JSONNode p_content)
    {
        var text = ItemDataParser.ParseJsonList(p_content, p_updateLocalData: true, p_blockMainResourcesUpdate: true).FirstOrDefault() switch
        {
            ItemWeaponData weapon => GetKeyValue(
                "weapon_added_to_storage", ("{weapon}", Marked(GetKeyValue($"{weapon.weaponType}")))),
            ItemResourcesData { itemType: E_ItemType.item_cash or E_ItemType.item_gold } sum => GetKeyValue(
                "resources_amount_claimed",
                ("{amount}", Notation.SpacedNumber(sum.itemAmount)),
                ("{resource}", Marked(GetKeyValue($"{sum.itemType}")))),
            ItemResourcesData item => GetKeyValue(
                "item_added_to_inventory_new",
                ("{item}", Marked($"x{Notation.SpacedNumber(item.itemAmount)} {GetKeyValue($"{item.itemType}")}"))),
            _ => "",
        };
        if (text.Length > 0)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(text);
        }
    }

    public void SetCasinoShopData(JSONNode p_reply)
    {
        var weapon = p_reply["weapon"];
        shopWeaponData = new CasinoShopWeaponData(
            WireWords.Read<E_WeaponType>($"weapon_{weapon["name"]}"),
            WireWords.Read<E_AttributeColor>(weapon["color"]),
            weapon["rarity"],
            weapon["stock"],
            weapon["casino_chips"]);
        shopItemList =
        [
            .. p_reply["items"].Select(item => new CasinoShopItemData(
                WireWords.Read<E_ItemType>($"item_{item["name"]}"), amount: 0, item["stock"], item["casino_chips"])),
            .. p_reply["gold"].Select(gold => new CasinoShopItemData(E_ItemType.item_gold, gold["gold"], stock: -1, gold["casino_chips"])),
            .. p_reply["cash"].Select(cash => new CasinoShopItemData(E_ItemType.item_cash, cash["cash"], stock: -1, cash["casino_chips"])),
        ];
        if (p_reply["shop_refresh_in"].Exists)
        {
            casinoShopRefreshTimer.SetTimerValue = p_reply["shop_refresh_in"];
        }

        OnCasinoShopResponse.Raise();
    }

    public void CollectShopFreeChips(int p_timeLeft)
    {
        casinoShopFreeChipsTimer.SetTimerValue = p_timeLeft;
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(GetKeyValue(
            "resources_amount_claimed",
            ("{amount}", FREE_CHIPS),
            ("{resource}", Marked(GetKeyValue("free_casino_chips")))));
    }
}
