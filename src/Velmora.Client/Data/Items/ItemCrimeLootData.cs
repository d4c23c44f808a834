namespace Velmora.Data;

/// <summary>What crimes bring in: watches, jewels, drinks, cars.</summary>
public sealed class ItemCrimeLootData(E_ItemType p_itemType, int p_amount, int p_rarity)
    : ItemOfType(p_itemType, p_amount, p_rarity);
