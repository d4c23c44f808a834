namespace Velmora.Server.Research;

/// <summary>What a player has researched.</summary>
public sealed class Knowledge : IDocument<Knowledge>
{
    public static DocumentKind<Knowledge> Kind { get; } = new("knowledge", StoredForms.Default.Knowledge);

    public HashSet<E_ResearchType> Done { get; set; } = [];

    /// <summary>What research has added to the work of a building, in per cent.</summary>
    public int ExtraFor(E_EmpireBuildingType type) =>
        ResearchEffect.Buildings.TryGetValue(type, out var effect) ? ExtraOf(effect) : 0;

    /// <summary>What research has added to a booster's effect.</summary>
    public int ExtraFor(E_ItemType booster) => ExtraOf(ResearchEffect.Boosters[booster]);

    /// <summary>What needs no research is known from the start.</summary>
    public bool Has(E_ResearchType research) => research is E_ResearchType.unknown || Done.Contains(research);

    private int ExtraOf(ResearchEffect effect) =>
        effect.Extras.Where((_, step) => Done.Contains(effect.First + step)).DefaultIfEmpty().Max();
}
