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

    /// <summary>Otherwise spare ones are good for nothing.</summary>
    public bool CanAnybodyGrow => Collection.Exists(item => item is { IsOwned: true, IsAtLastLevel: false });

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

        selectedItem = Find(selectedItem.name) ?? selectedItem;
    }

    /// <summary>What merging has made of one, and what it has used up. The list may have come anew meanwhile.</summary>
    public void ApplyUpgrade(string p_name, API_UpgradeCollectionItemResponse p_result, IEnumerable<string> p_duplicates)
    {
        if (Find(p_name) is { } item)
        {
            p_result.ApplyTo(item);
        }

        foreach (var duplicate in p_duplicates.Select(Find).OfType<ItemCollected>())
        {
            duplicate.duplicates = Math.Max(0, duplicate.duplicates - 1);
        }
    }

    private ItemCollected? Find(string p_name) => Collection.Find(item => item.name == p_name);
}

public sealed class BossesCollection() : SO_Collection(E_CollectionType.Bosses);

public sealed class WeaponsCollection() : SO_Collection(E_CollectionType.Weapons);
