namespace Velmora.Server.Inventory;

/// <summary>The items that a player owns.</summary>
public sealed class Bag : IDocument<Bag>
{
    public static DocumentKind<Bag> Kind { get; } = new("bag", StoredForms.Default.Bag);

    public Dictionary<E_ItemType, int> Items { get; set; } = [];

    public void Add(E_ItemType item, int amount)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(amount);
        Items[item] = (int)Math.Min(int.MaxValue, (long)Items.GetValueOrDefault(item) + amount);
    }

    /// <summary>Refuses if there are fewer.</summary>
    public void Use(E_ItemType item, int amount = 1)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(amount);
        var owned = Items.GetValueOrDefault(item);
        Refuse.If(owned < amount, "none_left");
        Items[item] = owned - amount;
    }
}
