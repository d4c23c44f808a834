using static Velmora.E_EmpireBuildingType;

namespace Velmora;

/// <summary>How much land a building takes, and what the player may do with it.</summary>
public static class Footprints
{
    /// <summary>In cells, along both sides.</summary>
    public static int SizeOf(E_EmpireBuildingType p_type) => p_type switch
    {
        headquarter => 4,
        weed_farm or concrete_factory or steel_factory or city_block or simple_villa => 3,
        boss_mansion or hospital or research_lab or boss_training_camp or casino => 3,
        temple or academy or university => 3,
        flowerbed or bushes or pine_tree or red_maple_tree or palm_tree => 1,
        _ => 2,
    };

    /// <param name="p_corner">The one with the lowest coordinates.</param>
    public static IEnumerable<(int x, int y)> CellsOf(E_EmpireBuildingType p_type, (int x, int y) p_corner) =>
        from x in Enumerable.Range(p_corner.x, SizeOf(p_type))
        from y in Enumerable.Range(p_corner.y, SizeOf(p_type))
        select (x, y);

    /// <summary>The headquarter is the city's heart and stays where it is.</summary>
    public static bool CanBeMoved(E_EmpireBuildingType p_type) => p_type is not headquarter;

    /// <summary>A city can do without its homes and ornaments, but not without what its business needs.</summary>
    public static bool CanBeRemoved(E_EmpireBuildingType p_type) =>
        p_type is simple_house or simple_villa || p_type.IsDecoration;
}
