namespace Velmora.Data;

/// <summary>What every VIP level gives and what is in its chests, by the server's own tables.</summary>
public sealed class VIPData
{
    private readonly Dictionary<int, List<BenefitData>> benefitsPerLevel = [];
    private readonly Dictionary<int, List<ItemData>> freeChestContentPerLevel = [];
    private readonly Dictionary<int, List<ItemData>> goldenChestContentPerLevel = [];

    public int LastLevel => benefitsPerLevel.Keys.DefaultIfEmpty(0).Max();

    public void Read(JSONNode p_levels)
    {
        foreach (var record in p_levels)
        {
            int level = record["level"];
            benefitsPerLevel[level] =
            [
                .. Enum.GetValues<E_BenefitType>().Where(benefit => record[$"{benefit}"].Exists).Select(benefit =>
                    new BenefitData(benefit, record[$"{benefit}"], IsNew: record[$"{benefit}"] > Before(benefit, level))),
            ];
            freeChestContentPerLevel[level] = ReadChest(record["free_chest"]);
            goldenChestContentPerLevel[level] = ReadChest(record["golden_chest"]);
        }
    }

    /// <summary>All that one has at a level, first what it brings.</summary>
    public List<BenefitData> GetBenefits(int p_level) =>
    [
        .. VipFeatures.Levels.Where(feature => feature.Value <= p_level)
            .Select(feature => new BenefitData(feature.Key, Value: 0, feature.Value == p_level))
            .Concat(benefitsPerLevel.GetValueOrDefault(p_level, []))
            .OrderBy(benefit => !benefit.IsNew),
    ];

    public List<ItemData> GetFreeChestContent(int p_level) => freeChestContentPerLevel.GetValueOrDefault(p_level, []);

    public List<ItemData> GetGoldenChestContent(int p_level) => goldenChestContentPerLevel.GetValueOrDefault(p_level, []);

    private int Before(E_BenefitType p_benefit, int p_level) =>
        benefitsPerLevel.GetValueOrDefault(p_level - 1)?.Find(benefit => benefit.Type == p_benefit)?.Value ?? 0;

    private static List<ItemData> ReadChest(JSONNode p_chest) =>
        [.. p_chest.Members.Select(item => new ItemData(WireWords.Read<E_ItemType>($"item_{item.Name}"), p_rarity: 0, item.Value))];
}
