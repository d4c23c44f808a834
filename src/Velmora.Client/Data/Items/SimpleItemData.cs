namespace Velmora.Data;

/// <summary>One kind of thing and how many: an entry of a list of rewards, contents or ingredients.</summary>
public class SimpleItemData
{
    public string itemName = "";
    public string itemDescription = "";
    public int itemAmount;

    /// <summary>From 1 to 5 stars; 0 shows none.</summary>
    public int itemRarity;

    public int itemGoldCost;
    public string extraInfo = "";
}

/// <summary>A thing of the inventory.</summary>
public abstract class ItemOfType : SimpleItemData
{
    protected ItemOfType(E_ItemType p_itemType, int p_amount, int p_rarity)
    {
        itemType = p_itemType;
        itemName = LocalizationManager.GetKeyValue($"{p_itemType}");
        itemDescription = LocalizationManager.GetItemDescription(p_itemType);
        (itemAmount, itemRarity) = (p_amount, p_rarity);
    }

    public readonly E_ItemType itemType;
}

/// <summary>Main values and consumables.</summary>
public sealed class ItemResourcesData(E_ItemType p_itemType, int p_amount, int p_rarity)
    : ItemOfType(p_itemType, p_amount, p_rarity);

/// <summary>What crimes bring in: watches, jewels, drinks, cars.</summary>
public sealed class ItemCrimeLootData(E_ItemType p_itemType, int p_amount, int p_rarity)
    : ItemOfType(p_itemType, p_amount, p_rarity);

/// <summary>Ingredients of the workshop and of the training camp.</summary>
public sealed class ItemProductionMaterialData(E_ItemType p_itemType, int p_amount, int p_rarity)
    : ItemOfType(p_itemType, p_amount, p_rarity);

public sealed class ItemBossData : SimpleItemData
{
    public E_BossType bossType;
    public E_AttributeColor attributeType;
    public int bossMaxAttack;
    public int bossMaxDefense;
    public bool isNewBoss;
}

public sealed class ItemWeaponData : SimpleItemData
{
    public E_WeaponType weaponType;
    public E_AttributeColor attributeType;
    public int weaponMaxAttack;
    public int weaponMaxDefense;
    public bool isNewWeapon;
}
