namespace Velmora.Data;

/// <summary>Ingredients of the workshop and of the training camp.</summary>
public sealed class ItemProductionMaterialData(E_ItemType p_itemType, int p_amount, int p_rarity)
    : ItemOfType(p_itemType, p_amount, p_rarity);
