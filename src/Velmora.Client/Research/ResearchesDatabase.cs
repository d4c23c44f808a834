namespace Velmora.Data;

/// <summary>What research has made of a booster or a building: the level reached and the value with it.</summary>
public readonly record struct ResearchInfo(E_ResearchType CurrentResearchType, int ResearchCurrentValue);

/// <summary>
/// What research adds to boosters (their effect) and buildings (percent). The server tells only the sum that is added;
/// the sum tells the level.
/// </summary>
public sealed class ResearchesDatabase
{
    private readonly Dictionary<E_ItemType, ResearchInfo> items = [];
    private readonly Dictionary<E_EmpireBuildingType, ResearchInfo> buildings = [];

    public ResearchInfo GetItemResearchInfo(E_ItemType p_itemType) =>
        items.GetValueOrDefault(p_itemType, new(E_ResearchType.unknown, ResearchEffect.Boosters.GetValueOrDefault(p_itemType)?.BaseValue ?? 0));

    public ResearchInfo GetBuildingResearchInfo(E_EmpireBuildingType p_buildingType) =>
        buildings.GetValueOrDefault(p_buildingType);

    public void SetItemResearchInfo(E_ItemType p_itemType, int p_researchExtra) =>
        Set(items, ResearchEffect.Boosters, p_itemType, p_researchExtra);

    public void SetBuildingResearchInfo(E_EmpireBuildingType p_buildingType, int p_researchExtra) =>
        Set(buildings, ResearchEffect.Buildings, p_buildingType, p_researchExtra);

    /// <summary>Takes the "researches" of the inventory: boosters by their name.</summary>
    public void SetItemsListResearchInfo(JSONNode p_researches)
    {
        foreach (var (name, research) in p_researches.Members)
        {
            SetItemResearchInfo(WireWords.Read<E_ItemType>($"item_{name}"), research["research_extra"]);
        }
    }

    /// <summary>A sum that stands for no level counts only on top of one that does.</summary>
    private static void Set<T>(
        Dictionary<T, ResearchInfo> p_reached, IReadOnlyDictionary<T, ResearchEffect> p_effects, T p_type, int p_extra)
        where T : struct, Enum
    {
        if (p_extra == 0 || !p_effects.TryGetValue(p_type, out var effect))
        {
            return;
        }

        var level = effect.ReachedBy(p_extra);
        level = level == E_ResearchType.unknown ? p_reached.GetValueOrDefault(p_type).CurrentResearchType : level;
        if (level != E_ResearchType.unknown)
        {
            p_reached[p_type] = new(level, effect.BaseValue + p_extra);
        }
    }
}
