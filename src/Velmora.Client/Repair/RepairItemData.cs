namespace Velmora.Data;

/// <summary>A boss or a weapon that has lost some of its defence.</summary>
public sealed class RepairItemData
{
    /// <summary>Without "boss_" or "weapon_".</summary>
    public readonly string wireName;

    public readonly Skin.Card card;
    public readonly int maxDefense;

    /// <summary>What it has now. It grows while somebody works on it.</summary>
    public double recoveredDefense;

    /// <param name="p_item">As the server tells it.</param>
    /// <param name="p_isBoss">Or else a weapon.</param>
    public RepairItemData(JSONNode p_item, bool p_isBoss)
    {
        wireName = p_item["name"];
        (maxDefense, recoveredDefense) = (p_item["defence"], p_item["defence_health"]);
        var colour = WireWords.Read<E_AttributeColor>(p_item["color"]);
        var (boss, weapon) = (WireWords.Read<E_BossType>($"boss_{wireName}"), WireWords.Read<E_WeaponType>($"weapon_{wireName}"));
        card = p_isBoss ? CardFaces.Of(boss, colour) with { IsSmall = true } : CardFaces.Of(weapon, colour);
        ItemName = LocalizationManager.GetKeyValue(p_isBoss ? $"{boss}" : $"{weapon}");
    }

    public string ItemName { get; }

    public double MissingDefense => maxDefense - recoveredDefense;
}
