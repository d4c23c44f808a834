using Velmora.Art.Buildings;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>The ground of a city, whoever's it is: streets, blocks, and suburbs as far as one can see.</summary>
public sealed class CityMap : CameraManager
{
    /// <summary>Blocks beyond the land of the city, so that it has no end in sight.</summary>
    private const int SUBURBS = 12;

    /// <summary>What the widest window shows beside the land from afar.</summary>
    private const double BESIDE = 5300;

    private const int PERIOD = CityPlan.BLOCK_SIZE + CityPlan.STREET_WIDTH;

    /// <param name="p_lots">The land that isn't the city's own.</param>
    public CityMap(Node p_lots)
    {
        var (top, bottom) = (CityGrid.Place(CityPlan.MIN_X, CityPlan.MIN_Y), CityGrid.Place(CityPlan.MAX_X, CityPlan.MAX_Y));
        var (left, right) = (CityGrid.Place(CityPlan.MIN_X, CityPlan.MAX_Y), CityGrid.Place(CityPlan.MAX_X, CityPlan.MIN_Y));
        Name = nameof(CameraManager);
        (MinZoom, MaxZoom, Zoom) = (0.45, 1.6, 0.9);
        (Min, Max) = ((left.X, bottom.Y), (right.X, top.Y));
        Children =
        [
            new Node { Name = "Streets", Order = double.MinValue, Width = 0, Height = 0, Children = [.. Blocks()] },
            p_lots,
        ];
    }

    private IEnumerable<Node> Blocks()
    {
        const double Reach = PERIOD * Spot.HalfCellWidth;
        var (startX, startY) = (CityPlan.BlockCorners.Min(corner => corner.x), CityPlan.BlockCorners.Min(corner => corner.y));
        var (endX, endY) = (CityPlan.BlockCorners.Max(corner => corner.x), CityPlan.BlockCorners.Max(corner => corner.y));
        for (var x = startX - SUBURBS * PERIOD; x <= endX + SUBURBS * PERIOD; x += PERIOD)
        {
            for (var y = startY - SUBURBS * PERIOD; y <= endY + SUBURBS * PERIOD; y += PERIOD)
            {
                var (place, depth) = (CityGrid.Place(x, y), 2 * PERIOD * Spot.HalfCellHeight);
                if (place.X + Reach < Min.X - BESIDE || place.X - Reach > Max.X + BESIDE
                    || place.Y - depth > Max.Y || place.Y + PERIOD * Spot.HalfCellHeight < Min.Y)
                {
                    continue;
                }

                var isForSale = CityPlan.BlockCorners.Contains((x, y));
                yield return Ground(isForSale ? new CityBlock((x - startX) / PERIOD & 1) : new SuburbLook((x + y) / PERIOD & 1), x, y);
            }
        }
    }

    private static Node Ground(GroundLook p_look, int p_x, int p_y) => new()
    {
        Look = p_look,
        Width = 0,
        Height = 0,
        Position = CityGrid.Place(p_x, p_y),
    };
}
