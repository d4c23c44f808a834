namespace Velmora.Server.Research;

/// <summary>What a player has researched.</summary>
public sealed class Knowledge : IDocument<Knowledge>
{
    public static DocumentKind<Knowledge> Kind { get; } = new("knowledge", StoredForms.Default.Knowledge);

    public HashSet<E_ResearchType> Done { get; set; } = [];

    /// <summary>What needs no research is known from the start.</summary>
    public bool Has(E_ResearchType research) => research is E_ResearchType.unknown || Done.Contains(research);
}
