namespace Velmora.Data;

public enum E_CollectionType { Bosses, Weapons }

/// <summary>All bosses or all weapons that there are, with how far the player's own ones are, and what is new among them.</summary>
public abstract class SO_Collection(E_CollectionType p_type)
{
    private readonly string preference = $"collection_new_{p_type}";

    public E_CollectionType Type => p_type;

    public List<ItemCollected> Collection { get; } = [];

    /// <summary>Whom the player looks at.</summary>
    public ItemCollected selectedItem { get; set; } = new();

    public IReadOnlyList<string> NewItems =>
        Game.Device.Preferences.Get(preference).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public void AddNewItem(string p_newItemName)
    {
        if (!NewItems.Contains(p_newItemName))
        {
            Game.Device.Preferences.Set(preference, string.Join(',', [.. NewItems, p_newItemName]));
        }
    }

    public void ClearNewItems() => Game.Device.Preferences.Delete(preference);

    public void UpdateItemsCollection(JSONNode p_reply)
    {
        Collection.Clear();
        foreach (var node in p_reply["collection"])
        {
            var item = new ItemCollected { Type = Type };
            node.Fill(item);
            Collection.Add(item);
        }

        selectedItem = Collection.Find(item => item.name == selectedItem.name) ?? selectedItem;
    }

    /// <summary>The player's own first, the best of them first.</summary>
    public IEnumerable<ItemCollected> Sorted(bool p_byPower) => Collection
        .OrderByDescending(item => item.IsOwned)
        .ThenByDescending(item => p_byPower ? item.Power : item.rarity)
        .ThenBy(item => LocalizationManager.SortingKey(item.Title), StringComparer.Ordinal);
}

public sealed class BossesCollection() : SO_Collection(E_CollectionType.Bosses);

public sealed class WeaponsCollection() : SO_Collection(E_CollectionType.Weapons);
