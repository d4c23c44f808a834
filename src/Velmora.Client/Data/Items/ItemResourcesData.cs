namespace Velmora.Data;

/// <summary>Main values and consumables.</summary>
public sealed class ItemResourcesData(E_ItemType p_itemType, int p_amount, int p_rarity)
    : ItemOfType(p_itemType, p_amount, p_rarity);
