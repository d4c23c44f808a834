namespace Velmora.Data;

/// <summary>What one piece takes of a material.</summary>
public sealed record BenchMaterial(E_ItemType itemType, int requiredAmount)
{
    public int AvailableAmount => SharedData.resourcesData.GetItemAmount(itemType);

    public bool IsMet => AvailableAmount >= requiredAmount;
}

/// <summary>Something that a building can make, piece after piece, and what each one takes.</summary>
/// <param name="p_recipe">As the server describes it.</param>
/// <param name="p_time">How it calls the time.</param>
/// <param name="p_materials">How it calls the materials.</param>
public abstract class BenchRecipe(JSONNode p_recipe, string p_time, string p_materials)
{
    /// <summary>On the wire.</summary>
    public readonly string name = p_recipe["item"];

    public readonly int seconds = p_recipe[p_time];
    public readonly int cash = p_recipe["cash"];
    public readonly int bossCoins = p_recipe["boss_coins"];

    public readonly IReadOnlyList<BenchMaterial> materials =
    [
        .. p_recipe[p_materials].Select(material =>
            new BenchMaterial(WireWords.Read<E_ItemType>($"item_{material["item"]}"), material["required"])),
    ];

    /// <summary>In the player's language.</summary>
    public abstract string Title { get; }

    public abstract string Description { get; }

    public abstract Look Picture { get; }

    /// <summary>Of its frame.</summary>
    public virtual Tone Tone => Tone.Violet;

    /// <summary>How many the player has; nothing if nobody counts them.</summary>
    public virtual string Owned => "";

    /// <summary>Until all are met, it is locked.</summary>
    public abstract IReadOnlyList<(string Text, bool IsMet)> Requirements { get; }

    public bool IsUnlocked => Requirements.All(need => need.IsMet);

    /// <summary>How many pieces can be paid now. What costs nothing sets no limit.</summary>
    public int PayablePieces => materials
        .Select(material => (Owned: material.AvailableAmount, Required: material.requiredAmount))
        .Append((Owned: SharedData.resourcesData.Cash, Required: cash))
        .Append((Owned: SharedData.resourcesData.BossCoins, Required: bossCoins))
        .Where(part => part.Required > 0)
        .Min(part => (int?)(part.Owned / part.Required)) ?? int.MaxValue;
}
