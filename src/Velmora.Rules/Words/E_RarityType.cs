namespace Velmora;

/// <summary>Its value is the number of stars.</summary>
public enum E_RarityType
{
    none, rarity_common, rarity_uncommon, rarity_rare, rarity_epic, rarity_legendary,
}
