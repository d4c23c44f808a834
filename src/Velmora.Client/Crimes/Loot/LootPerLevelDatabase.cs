namespace Velmora.Data;

/// <summary>What each place yields, level by level, as far as the player has asked.</summary>
public sealed class LootPerLevelDatabase
{
    private readonly Dictionary<E_CrimeBuildingType, IReadOnlyList<LootPerLevelCellViewData>> places = [];

    public IReadOnlyList<LootPerLevelCellViewData> this[E_CrimeBuildingType p_place] => places.GetValueOrDefault(p_place, []);

    public void UpdateLootPerLevelDataList(E_CrimeBuildingType p_place, JSONNode p_apiResponse)
    {
        var (items, levels) = (new Dictionary<E_ItemType, LootPerLevelCellViewData>(), p_apiResponse["levels"]);
        foreach (var (level, entry) in levels.Index())
        {
            foreach (var loot in entry["loot"])
            {
                var type = WireWords.Read<E_ItemType>($"item_{loot["name"]}");
                if (!items.TryGetValue(type, out var item))
                {
                    items[type] = item = new(type, loot["rarity"], itemUnlockLevel: level + 1, new double[levels.Count]);
                }

                item.itemChanceList[level] = loot["chance"];
            }
        }

        places[p_place] = [.. items.Values.OrderBy(item => item.itemUnlockLevel).ThenBy(item => item.itemType)];
    }
}

/// <param name="itemType">Something that can be found there.</param>
/// <param name="itemRarity">In stars.</param>
/// <param name="itemUnlockLevel">From which level on.</param>
/// <param name="itemChanceList">In per cent, from level 1 on.</param>
public sealed record LootPerLevelCellViewData(E_ItemType itemType, int itemRarity, int itemUnlockLevel, double[] itemChanceList);
