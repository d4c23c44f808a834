using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>A cell of the map: x runs to the lower right, y to the lower left.</summary>
public readonly record struct GridPosition(int xPos, int yPos);

/// <summary>Cells and places on the map.</summary>
public static class CityGrid
{
    public static Point Place(double p_x, double p_y) =>
        ((p_x - p_y) * Spot.HalfCellWidth, -(p_x + p_y) * Spot.HalfCellHeight);

    /// <summary>The middle of a square of cells.</summary>
    public static Point MiddleOf(GridPosition p_corner, int p_cells) =>
        Place(p_corner.xPos + p_cells / 2.0, p_corner.yPos + p_cells / 2.0);

    /// <summary>The corner of the square of cells whose middle is nearest to a place.</summary>
    public static GridPosition CornerAt(Point p_middle, int p_cells)
    {
        var (across, down) = (p_middle.X / Spot.HalfCellWidth, -p_middle.Y / Spot.HalfCellHeight);
        var half = p_cells / 2.0;
        return new((int)Math.Round((down + across) / 2 - half), (int)Math.Round((down - across) / 2 - half));
    }
}
