namespace Velmora.Server.Research;

/// <summary>What a player has researched.</summary>
public sealed class Knowledge : IDocument<Knowledge>
{
    public static DocumentKind<Knowledge> Kind { get; } = new("knowledge", StoredForms.Default.Knowledge);

    public HashSet<E_ResearchType> Done { get; set; } = [];

    /// <summary>The packs of research points bought on the last day on which there were any, and when the last one was.</summary>
    public Dictionary<string, int> Packs { get; set; } = [];
    public DateTime LastPack { get; set; }

    /// <summary>What research has added to the work of a building, in per cent.</summary>
    public int ExtraFor(E_EmpireBuildingType type) =>
        ResearchEffect.Buildings.TryGetValue(type, out var effect) ? ExtraOf(effect) : 0;

    /// <summary>What research has added to a booster's effect.</summary>
    public int ExtraFor(E_ItemType booster) => ExtraOf(ResearchEffect.Boosters[booster]);

    /// <summary>What needs no research is known from the start.</summary>
    public bool Has(E_ResearchType research) => research is E_ResearchType.unknown || Done.Contains(research);

    /// <summary>Today's.</summary>
    public int PacksOf(Turn turn, string name) => turn.IsToday(LastPack) ? Packs.GetValueOrDefault(name) : 0;

    public void CountPack(Turn turn, string name)
    {
        Packs = turn.IsToday(LastPack) ? Packs : [];
        LastPack = turn.Now;
        Packs[name] = Packs.GetValueOrDefault(name) + 1;
    }

    /// <summary>What research has made of boosters, by their names on the wire.</summary>
    internal Json BoosterExtras() => Extras(ResearchEffect.Boosters.Keys, WireWords.NameOf, ExtraFor);

    internal Json BuildingExtras() => Extras(ResearchEffect.Buildings.Keys, type => $"{type}", ExtraFor);

    private static Json Extras<T>(IEnumerable<T> types, Func<T, string> nameOf, Func<T, int> extraFor)
    {
        var extras = new Json();
        foreach (var type in types.Where(type => extraFor(type) > 0))
        {
            extras[nameOf(type)] = new Json { ["research_extra"] = extraFor(type) };
        }

        return extras;
    }

    private int ExtraOf(ResearchEffect effect) =>
        effect.Extras.Where((_, step) => Done.Contains(effect.First + step)).DefaultIfEmpty().Max();
}
