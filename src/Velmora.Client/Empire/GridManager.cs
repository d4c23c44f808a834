namespace Velmora.Empire;

/// <summary>Where buildings may stand: on the player's own land, and not on each other.</summary>
public sealed class GridManager(IEnumerable<BaseBuilding> p_buildings)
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

    public bool HasSpaceToBuild(int p_cells) => FindSpace(p_cells, default) is not null;

    /// <summary>The free square of so many cells a side whose middle is nearest to a place; nothing if there is none at all.</summary>
    public GridPosition? FindSpace(int p_cells, Point p_place)
    {
        var taken = p_buildings.SelectMany(building => CellsAt(building.GridPosition, building.Cells)).ToHashSet();
        var corners =
            from x in Enumerable.Range(CityPlan.MIN_X, CityPlan.MAX_X - CityPlan.MIN_X - p_cells + 1)
            from y in Enumerable.Range(CityPlan.MIN_Y, CityPlan.MAX_Y - CityPlan.MIN_Y - p_cells + 1)
            select new GridPosition(x, y);
        return corners
            .Where(corner => CellsAt(corner, p_cells).All(cell => SharedData.userAreas.IsOwned(cell.x, cell.y) && !taken.Contains(cell)))
            .OrderBy(corner => (CityGrid.MiddleOf(corner, p_cells) - p_place).Length)
            .Select(corner => (GridPosition?)corner)
            .FirstOrDefault();
    }

    public static IEnumerable<(int x, int y)> CellsAt(GridPosition p_corner, int p_cells) =>
        from x in Enumerable.Range(p_corner.xPos, p_cells)
        from y in Enumerable.Range(p_corner.yPos, p_cells)
        select (x, y);

    private static bool Overlap(GridPosition p_corner, int p_cells, BaseBuilding p_other) =>
        p_corner.xPos < p_other.GridPosition.xPos + p_other.Cells && p_other.GridPosition.xPos < p_corner.xPos + p_cells
        && p_corner.yPos < p_other.GridPosition.yPos + p_other.Cells && p_other.GridPosition.yPos < p_corner.yPos + p_cells;

    private IEnumerable<BaseBuilding> Others(BaseBuilding p_building) =>
        p_buildings.Where(other => other != p_building);
}
