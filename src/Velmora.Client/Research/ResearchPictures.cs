using Velmora.Art;
using static Velmora.E_ResearchType;

namespace Velmora.Data;

/// <summary>What a research looks like: what it brings, or what it makes better.</summary>
public static class ResearchPictures
{
    private static readonly Dictionary<E_ResearchType, string> icons = new()
    {
        [second_booster] = "bag",
        [third_booster] = "bag",
        [fourth_booster] = "bag",
        [car_robbery_skills] = "feria_fino_45",
        [gold_machine_boost] = "machine",
        [concrete_factory_permit] = "building_permit",
        [steel_factory_permit] = "building_permit",
        [unknown] = "lock",
    };

    public static Look Of(E_ResearchType p_research) =>
        icons.TryGetValue(p_research, out var icon) ? Pictures.Icon(icon)
        : FamilyIcon(p_research) is { } family ? Pictures.Icon(family)
        : BoosterOf(p_research) is { } booster ? GameLocalDatabase.GetItemSprite(booster)
        : Catalogue.Buildings.Any(building => building.Kind == $"{p_research}")
            ? new BuildingPortrait(Catalogue.FindBuilding($"{p_research}"))
        : Pictures.Icon("lock");

    private static string? FamilyIcon(E_ResearchType p_research) => p_research switch
    {
        >= hemp_master_1 and <= hemp_master_5 => "weed",
        >= be_concrete_1 and <= be_concrete_5 => "concrete",
        >= steady_steel_1 and <= steady_steel_5 => "steel",
        >= land_explorer_1 and <= land_explorer_30 => "empire",
        >= medical_development_1 and <= medical_development_6 => "heart",
        >= repairing_knowledge_1 and <= repairing_knowledge_5 => "gear",
        _ => null,
    };

    private static E_ItemType? BoosterOf(E_ResearchType p_research) => ResearchEffect.Boosters
        .Where(booster => booster.Key.Research == p_research || booster.Value == ResearchEffect.Of(p_research))
        .Select(booster => (E_ItemType?)booster.Key)
        .FirstOrDefault();
}
