namespace Velmora.Data;

/// <summary>A thing of the inventory.</summary>
public abstract class ItemOfType : SimpleItemData
{
    public readonly E_ItemType itemType;

    protected ItemOfType(E_ItemType p_itemType, int p_amount, int p_rarity)
    {
        itemType = p_itemType;
        itemName = LocalizationManager.GetKeyValue($"{p_itemType}");
        itemDescription = LocalizationManager.GetItemDescription(p_itemType);
        (itemAmount, itemRarity) = (p_amount, p_rarity);
    }
}
