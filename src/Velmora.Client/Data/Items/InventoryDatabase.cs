namespace Velmora.Data;

/// <summary>One kind of thing in the player's bag.</summary>
public sealed class ItemData(E_ItemType p_itemType, int p_rarity, int p_amount)
{
    public readonly E_ItemType itemType = p_itemType;
    public readonly int itemRarity = p_rarity;
    public readonly int itemAmount = p_amount;

    public string ItemName => LocalizationManager.GetKeyValue($"{itemType}");

    public Look ItemSprite => GameLocalDatabase.GetItemSprite(itemType);
}

/// <summary>The player's bag as the server last sent it, in two halves: what crimes brought in, and the rest.</summary>
public sealed class InventoryDatabase
{
    public static readonly Signal OnInventoryUpdated = new();

    public IReadOnlyList<ItemData> crimesItemsList = [];
    public IReadOnlyList<ItemData> resourcesItemsList = [];

    /// <summary>The server counts everything that the player has, so what it doesn't list is used up.</summary>
    public void UpdateInventoryData(JSONNode p_apiResponse)
    {
        crimesItemsList = Parse(p_apiResponse["crime_loot"]);
        resourcesItemsList =
        [
            .. Parse(p_apiResponse["resources"]),
            .. Parse(p_apiResponse["production_materials"]),
            .. Parse(p_apiResponse["training_materials"]),
        ];

        var resources = SharedData.resourcesData;
        resources.ResetConsumablesValues();
        foreach (var item in resourcesItemsList)
        {
            resources.SetConsumablesValue(item.itemType, item.itemAmount);
        }

        OnInventoryUpdated.Raise();
    }

    private static List<ItemData> Parse(JSONNode p_items) =>
    [
        .. p_items.Select(item =>
            new ItemData(WireWords.Read<E_ItemType>($"item_{item["item"]}"), item["rarity"], item["amount"])),
    ];
}
