namespace Velmora.Data;

public enum E_CollectionType { Bosses, Weapons }

/// <summary>What the player's collection of bosses or of weapons shows as new.</summary>
public sealed class SO_Collection(E_CollectionType p_type)
{
    private readonly string preference = $"collection_new_{p_type}";

    public IReadOnlyList<string> NewItems =>
        Game.Device.Preferences.Get(preference).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public void AddNewItem(string p_newItemName)
    {
        if (!NewItems.Contains(p_newItemName))
        {
            Game.Device.Preferences.Set(preference, string.Join(',', [.. NewItems, p_newItemName]));
        }
    }
}
