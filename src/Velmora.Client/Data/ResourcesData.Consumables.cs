namespace Velmora.Data;

/// <summary>The things that the player uses up: tickets, boosters, packs, books, contracts, materials.</summary>
public sealed partial class ResourcesData
{
    /// <summary>New turns to fight, not just other ones.</summary>
    public static readonly Signal OnNewPvPTicketAdded = new();

    public static readonly Signal OnBooksModifyCheck = new();

    private static readonly Dictionary<E_ItemType, E_ResourceType> mainItems = new()
    {
        [E_ItemType.item_cash] = E_ResourceType.Cash,
        [E_ItemType.item_gold] = E_ResourceType.Gold,
        [E_ItemType.item_weed] = E_ResourceType.Weed,
        [E_ItemType.item_concrete] = E_ResourceType.Concrete,
        [E_ItemType.item_steel] = E_ResourceType.Steel,
        [E_ItemType.item_research_points] = E_ResourceType.ResearchPoints,
        [E_ItemType.item_casino_chips] = E_ResourceType.CasinoChips,
        [E_ItemType.item_boss_coins] = E_ResourceType.BossCoins,
    };

    private static readonly Dictionary<E_ItemType, Signal> consumableEvents =
        Enum.GetValues<E_ItemType>().Where(type => type.IsConsumable).ToDictionary(type => type, _ => new Signal());

    private readonly Dictionary<E_ItemType, int> consumables = [];

    /// <summary>Raised when the player gets or uses some of a consumable.</summary>
    public static Signal OnItemModify(E_ItemType p_itemType) => consumableEvents[p_itemType];

    /// <summary>How many the player has of a consumable, or -1 for what is none.</summary>
    public int GetItemAmount(E_ItemType p_itemType) =>
        p_itemType.IsConsumable ? consumables.GetValueOrDefault(p_itemType) : -1;

    /// <summary>
    /// Adds something that was won or takes something that was used. Block main values where the same reply also has
    /// their new totals.
    /// </summary>
    public void ModifyConsumablesValue(E_ItemType p_itemType, int p_value, bool p_blockMainResourcesUpdate = false)
    {
        var previous = 0;
        if (mainItems.TryGetValue(p_itemType, out var resource))
        {
            if (!p_blockMainResourcesUpdate)
            {
                // As on the server, which doesn't tell the total of a purse that was full before.
                Set(resource, (int)Math.Min(int.MaxValue, (long)mainValues[resource] + p_value), mainEvents[resource]);
            }
        }
        else if (p_itemType.IsConsumable)
        {
            previous = GetItemAmount(p_itemType);
            consumables[p_itemType] = previous + p_value;
            AnnounceConsumable(p_itemType, p_value);
        }

        if (p_value > 0 && previous == 0 && !IsOnTopBar(p_itemType))
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.inventory_resources), "");
        }
    }

    /// <summary>Takes over what the server counted. Nobody is told.</summary>
    public void SetConsumablesValue(E_ItemType p_itemType, int p_value)
    {
        if (p_itemType.IsConsumable)
        {
            consumables[p_itemType] = p_value;
        }
    }

    public void ResetConsumablesValues() => consumables.Clear();

    public List<ItemResourcesData> GetHospitalItemList() => Owned(type => type.IsHospitalPack);

    public List<ItemResourcesData> GetWeaponRepairShopItemList() => Owned(type => type.IsWeaponPack);

    public List<ItemResourcesData> GetBuilderContractsList() => Owned(type => type.IsBuilderContract);

    private static bool IsOnTopBar(E_ItemType p_itemType) =>
        p_itemType is E_ItemType.item_cash or E_ItemType.item_weed or E_ItemType.item_concrete or E_ItemType.item_steel;

    private static void AnnounceConsumable(E_ItemType p_itemType, int p_value)
    {
        OnItemModify(p_itemType).Raise();
        if (p_itemType.IsBook)
        {
            OnBooksModifyCheck.Raise();
        }

        if (p_itemType == E_ItemType.item_pvp_ticket && p_value > 0)
        {
            OnNewPvPTicketAdded.Raise();
        }
    }

    private List<ItemResourcesData> Owned(Func<E_ItemType, bool> p_isOfGroup) =>
    [
        .. consumables.Where(item => item.Value > 0 && p_isOfGroup(item.Key)).OrderBy(item => item.Key)
            .Select(item => new ItemResourcesData(item.Key, item.Value, 0)),
    ];
}
