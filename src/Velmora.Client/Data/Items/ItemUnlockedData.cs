namespace Velmora.Data;

/// <summary>Something won that no bag can hold: a place that opens, or a team that is well again.</summary>
public sealed class ItemUnlockedData : SimpleItemData
{
    /// <param name="p_icon">The name of its picture.</param>
    /// <param name="p_name">In the player's language.</param>
    public ItemUnlockedData(string p_icon, string p_name) => (Icon, itemName, itemRarity) = (p_icon, p_name, 5);

    public string Icon { get; }
}
