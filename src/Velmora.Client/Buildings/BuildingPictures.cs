using Velmora.Art;

namespace Velmora.Managers;

/// <summary>Which picture a building has: it grows with its level, and homes come in several colours.</summary>
internal static class BuildingPictures
{
    /// <summary>As it stands on the map, or the site where it is being built.</summary>
    public static Building Of(BaseBuilding p_building) =>
        p_building.Status == E_BuildingStatus.UnderConstruction
            ? (Building)Catalogue.Find($"construction_site_{Footprints.SizeOf(p_building.buildingType)}")
            : Find(p_building, p_building.IsProducing ? WhileWorking(p_building.buildingType) : "", p_building.BuildingLevel);

    public static Building Finished(BaseBuilding p_building, int p_level) => Find(p_building, "", p_level);

    /// <summary>What it looks like at work, if that differs.</summary>
    private static string WhileWorking(E_EmpireBuildingType p_type) =>
        p_type == E_EmpireBuildingType.weed_farm ? "_sown" : "";

    private static Building Find(BaseBuilding p_building, string p_state, int p_level) => Catalogue.FindBuilding(
        $"{p_building.buildingType}{p_state}", Math.Max(1, p_level), Math.Max(0, p_building.buildingId));
}
