namespace Velmora.Data;

/// <summary>What every VIP level gives and what is in its chests, by the server's own tables.</summary>
public sealed class VIPData
{
    private const int FIRST_LEVEL_WITH_STOREHOUSES = 4;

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
                .. Enum.GetValues<E_BenefitType>().Where(benefit => record[$"{benefit}"].Exists)
                    .Select(benefit => new BenefitData(benefit, record[$"{benefit}"], IsNew: true)),
            ];
            freeChestContentPerLevel[level] = ReadChest(record["free_chest"]);
            goldenChestContentPerLevel[level] = ReadChest(record["golden_chest"]);
        }
    }

    /// <summary>All that one has at a level, first what it brings.</summary>
    public List<BenefitData> GetBenefits(int p_level)
    {
        List<BenefitData> benefits =
        [
            .. VipFeatures.Levels.Where(feature => feature.Value <= p_level)
                .Select(feature => new BenefitData(feature.Key, Value: 0, feature.Value == p_level)),
            .. benefitsPerLevel.GetValueOrDefault(p_level, []),
        ];
        if (p_level >= FIRST_LEVEL_WITH_STOREHOUSES)
        {
            benefits.Add(new BenefitData(E_BenefitType.storehouses_can_be_upgraded, p_level, IsNew: true));
        }

        return [.. benefits.OrderBy(benefit => !benefit.IsNew)];
    }

    public List<ItemData> GetFreeChestContent(int p_level) => freeChestContentPerLevel.GetValueOrDefault(p_level, []);

    public List<ItemData> GetGoldenChestContent(int p_level) => goldenChestContentPerLevel.GetValueOrDefault(p_level, []);

    private static List<ItemData> ReadChest(JSONNode p_chest) =>
        [.. p_chest.Members.Select(item => new ItemData(WireWords.Read<E_ItemType>($"item_{item.Name}"), p_rarity: 0, item.Value))];
}
