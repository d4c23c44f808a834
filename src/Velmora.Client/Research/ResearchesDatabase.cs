namespace Velmora.Data;

/// <summary>What research has made of a booster or a building: the level reached and the value with it.</summary>
public readonly record struct ResearchInfo(E_ResearchType CurrentResearchType, int ResearchCurrentValue);

/// <summary>
/// What research adds to boosters (their effect) and buildings (percent). The server tells only the sum that is added;
/// the sum tells the level.
/// </summary>
public sealed class ResearchesDatabase
{
    private readonly Dictionary<E_ItemType, Research> items = new()
    {
        [E_ItemType.item_bandages] = new(20, (5, E_ResearchType.bandages_level_2)),
        [E_ItemType.item_first_aid_kit] = new(60, (15, E_ResearchType.first_aid_kit_level_2)),
        [E_ItemType.item_med_kit] = new(100),
        [E_ItemType.item_team_recovery] = new(30, (10, E_ResearchType.team_recovery_drink_level_2)),
        [E_ItemType.item_team_recovery_xl] = new(75, (10, E_ResearchType.team_recovery_drink_xl_level_2)),
        [E_ItemType.item_grenade] = new(800, (400, E_ResearchType.grenade_level_2)),
        [E_ItemType.item_grenade_he] = new(1500, (500, E_ResearchType.he_grenade_level_2)),
        [E_ItemType.item_homemade_bomb] = new(800, (400, E_ResearchType.homemade_bomb_level_2)),
        [E_ItemType.item_c4] = new(1200, (400, E_ResearchType.c4_bomb_level_2)),
        [E_ItemType.item_dynamite] = new(1500, (500, E_ResearchType.dynamite_level_2)),
        [E_ItemType.item_explosive_belt] = new(3200, (800, E_ResearchType.explosive_belt_level_2)),
        [E_ItemType.item_energy_drink] = new(25, (5, E_ResearchType.energy_drink_level_2)),
        [E_ItemType.item_flashbang] = new(25, (5, E_ResearchType.flashbang_level_2)),
        [E_ItemType.item_revive_kit] = new(50, (10, E_ResearchType.revive_kit_level_2)),
        [E_ItemType.item_revive_kit_team] = new(100),
    };

    private readonly Dictionary<E_EmpireBuildingType, Research> buildings = new()
    {
        [E_EmpireBuildingType.weed_farm] = new(0, Levels(E_ResearchType.hemp_master_1, 3, 6, 9, 12, 15)),
        [E_EmpireBuildingType.concrete_factory] = new(0, Levels(E_ResearchType.be_concrete_1, 3, 5, 8, 10, 15)),
        [E_EmpireBuildingType.steel_factory] = new(0, Levels(E_ResearchType.steady_steel_1, 2, 4, 6, 8, 10)),
        [E_EmpireBuildingType.hospital] =
            new(0, Levels(E_ResearchType.medical_development_1, 2, 4, 6, 8, 10, 12)),
        [E_EmpireBuildingType.weapon_repair_shop] =
            new(0, Levels(E_ResearchType.repairing_knowledge_1, 3, 6, 9, 12, 15)),
    };

    public ResearchInfo GetItemResearchInfo(E_ItemType p_itemType) =>
        items.TryGetValue(p_itemType, out var research) ? research.Info : default;

    public ResearchInfo GetBuildingResearchInfo(E_EmpireBuildingType p_buildingType) =>
        buildings.TryGetValue(p_buildingType, out var research) ? research.Info : default;

    public void SetItemResearchInfo(E_ItemType p_itemType, int p_researchExtra) =>
        items.GetValueOrDefault(p_itemType)?.SetExtra(p_researchExtra);

    public void SetBuildingResearchInfo(E_EmpireBuildingType p_buildingType, int p_researchExtra) =>
        buildings.GetValueOrDefault(p_buildingType)?.SetExtra(p_researchExtra);

    /// <summary>Takes the "researches" of the inventory: boosters by their name.</summary>
    public void SetItemsListResearchInfo(JSONNode p_researches)
    {
        foreach (var (name, research) in p_researches.Members)
        {
            SetItemResearchInfo(WireWords.Read<E_ItemType>($"item_{name}"), research["research_extra"]);
        }
    }

    private static (int, E_ResearchType)[] Levels(E_ResearchType p_first, params int[] p_extras) =>
        [.. p_extras.Select((extra, level) => (extra, p_first + level))];

    private sealed class Research(int p_baseValue, params (int Extra, E_ResearchType Type)[] p_levels)
    {
        public ResearchInfo Info { get; private set; } = new(E_ResearchType.unknown, p_baseValue);

        /// <summary>A sum that stands for no level counts only on top of one that does.</summary>
        public void SetExtra(int p_extra)
        {
            var level = Array.Find(p_levels, level => level.Extra == p_extra).Type;
            var reached = level == E_ResearchType.unknown ? Info.CurrentResearchType : level;
            if (p_extra != 0 && reached != E_ResearchType.unknown)
            {
                Info = new(reached, p_baseValue + p_extra);
            }
        }
    }
}
