namespace Velmora.API.Collection;

/// <summary>A boss or a weapon, whether the player has it or not.</summary>
public sealed class ItemCollected
{
    /// <summary>On the wire, without "boss_" or "weapon_".</summary>
    public string name = "";
    public int rarity;
    public E_AttributeColor color;

    /// <summary>0 for what the player doesn't have yet.</summary>
    public int level;

    /// <summary>More of the same, to be merged.</summary>
    public int duplicates;
    public int attack;
    public int defence;

    /// <summary>What fights have left of the defence.</summary>
    public int defence_health;

    /// <summary>What this level takes in all; 0 at the last one.</summary>
    public int level_up_exp;

    /// <summary>What it still takes.</summary>
    public int level_up_required;

    /// <summary>Where a boss comes from who can't be met everywhere.</summary>
    public string found = "";

    public E_CollectionType Type { get; set; }

    public bool IsOwned => level > 0;

    public bool IsAtLastLevel => level_up_exp < 1;

    /// <summary>There is one more of it, and it can still learn.</summary>
    public bool CanMerge => IsOwned && duplicates > 0 && !IsAtLastLevel;

    public int Power => attack + defence;

    /// <summary>Where the player can get one, as keys call it.</summary>
    public string Source => Type is E_CollectionType.Weapons ? "weapon" : $"boss_{found}";

    public double NormalizedExperienceProgress => IsAtLastLevel ? 1 : 1 - (double)level_up_required / level_up_exp;

    public string Key => $"{(Type is E_CollectionType.Bosses ? "boss" : "weapon")}_{name}";

    /// <summary>In the player's language.</summary>
    public string Title => LocalizationManager.GetKeyValue(Key);

    public Skin.Card Face => Type is E_CollectionType.Bosses
        ? CardFaces.Of(WireWords.Read<E_BossType>(Key), color)
        : CardFaces.Of(WireWords.Read<E_WeaponType>(Key), color);

    public ItemCollected Copy() => (ItemCollected)MemberwiseClone();
}

/// <summary>What merging would make of one, or has made of it.</summary>
public sealed class API_UpgradeCollectionItemResponse
{
    public bool confirmed;
    public int cost;
    public int level;
    public int level_up_exp;
    public int level_up_required;
    public int attack;
    public int defence;
    public int defence_health;

    public void ApplyTo(ItemCollected p_item) =>
        (p_item.level, p_item.level_up_exp, p_item.level_up_required, p_item.attack, p_item.defence, p_item.defence_health) =
        (level, level_up_exp, level_up_required, attack, defence, defence_health);
}
