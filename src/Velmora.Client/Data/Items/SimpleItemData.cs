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
