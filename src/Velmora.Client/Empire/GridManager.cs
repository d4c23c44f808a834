namespace Velmora.Empire;

/// <summary>Where buildings may stand: on the player's own land, and not on each other.</summary>
public sealed class GridManager(IReadOnlyDictionary<int, BaseBuilding> p_buildings)
{
    public static bool IsInside(GridPosition p_corner, int p_cells) =>
        p_corner.xPos >= CityPlan.MIN_X && p_corner.xPos + p_cells <= CityPlan.MAX_X
        && p_corner.yPos >= CityPlan.MIN_Y && p_corner.yPos + p_cells <= CityPlan.MAX_Y;

    /// <summary>The nearest corner from which nothing sticks out of the city.</summary>
    public static GridPosition Clamp(GridPosition p_corner, int p_cells) => new(
        Math.Clamp(p_corner.xPos, CityPlan.MIN_X, CityPlan.MAX_X - p_cells),
        Math.Clamp(p_corner.yPos, CityPlan.MIN_Y, CityPlan.MAX_Y - p_cells));

    public bool CanStand(BaseBuilding p_building, GridPosition p_corner) =>
        CellsAt(p_corner, p_building.Cells).All(cell => SharedData.userAreas.IsOwned(cell.x, cell.y))
        && !Others(p_building).Any(other => Overlap(p_corner, p_building.Cells, other));

    /// <summary>The building of the same size that stands exactly there: the two can change places.</summary>
    public BaseBuilding? SwapPartner(BaseBuilding p_building, GridPosition p_corner) => Others(p_building).FirstOrDefault(
        other => other.GridPosition == p_corner && other.Cells == p_building.Cells && other.CanBeMoved);

    private static IEnumerable<(int x, int y)> CellsAt(GridPosition p_corner, int p_cells) =>
        from x in Enumerable.Range(p_corner.xPos, p_cells)
        from y in Enumerable.Range(p_corner.yPos, p_cells)
        select (x, y);

    private static bool Overlap(GridPosition p_corner, int p_cells, BaseBuilding p_other) =>
        p_corner.xPos < p_other.GridPosition.xPos + p_other.Cells && p_other.GridPosition.xPos < p_corner.xPos + p_cells
        && p_corner.yPos < p_other.GridPosition.yPos + p_other.Cells && p_other.GridPosition.yPos < p_corner.yPos + p_cells;

    private IEnumerable<BaseBuilding> Others(BaseBuilding p_building) =>
        p_buildings.Values.Where(other => other != p_building);
}
