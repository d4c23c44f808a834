namespace Velmora.Data;

/// <summary>What every VIP level gives and what is in its chests, by the server's own tables.</summary>
public sealed class VIPData
{
    private readonly Dictionary<int, Dictionary<E_BenefitType, int>> benefitsPerLevel = [];
    private readonly Dictionary<int, List<ItemData>> freeChestContentPerLevel = [];
    private readonly Dictionary<int, List<ItemData>> goldenChestContentPerLevel = [];

    public int LastLevel => benefitsPerLevel.Keys.DefaultIfEmpty(0).Max();

    public void Read(JSONNode p_levels)
    {
        foreach (var record in p_levels)
        {
            int level = record["level"];
            benefitsPerLevel[level] = Enum.GetValues<E_BenefitType>().Where(benefit => record[$"{benefit}"].Exists)
                .ToDictionary(benefit => benefit, benefit => (int)record[$"{benefit}"]);
            freeChestContentPerLevel[level] = ReadChest(record["free_chest"]);
            goldenChestContentPerLevel[level] = ReadChest(record["golden_chest"]);
        }
    }

    /// <summary>All that one has at a level, first what is new.</summary>
    /// <param name="p_level">At which one has it.</param>
    /// <param name="p_before">The level that one had before.</param>
    public List<BenefitData> GetBenefits(int p_level, int p_before)
    {
        var old = benefitsPerLevel.GetValueOrDefault(p_before, []);
        return
        [
            .. VipFeatures.Levels.Where(feature => feature.Value <= p_level)
                .Select(feature => new BenefitData(feature.Key, Value: 0, Before: 0, IsNew: feature.Value > p_before))
                .Concat(benefitsPerLevel.GetValueOrDefault(p_level, []).Select(benefit => Compare(benefit, old.GetValueOrDefault(benefit.Key))))
                .OrderBy(benefit => !benefit.IsNew),
        ];
    }

    public List<ItemData> GetFreeChestContent(int p_level) => freeChestContentPerLevel.GetValueOrDefault(p_level, []);

    public List<ItemData> GetGoldenChestContent(int p_level) => goldenChestContentPerLevel.GetValueOrDefault(p_level, []);

    private static BenefitData Compare(KeyValuePair<E_BenefitType, int> p_benefit, int p_before) =>
        new(p_benefit.Key, p_benefit.Value, p_before, IsNew: p_benefit.Value > p_before);

    private static List<ItemData> ReadChest(JSONNode p_chest) =>
        [.. p_chest.Members.Select(item => new ItemData(WireWords.Read<E_ItemType>($"item_{item.Name}"), p_rarity: 0, item.Value))];
}
