using Velmora.Art;
using Velmora.Art.Buildings;
using Velmora.Art.Drawing;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>The cells of the map: x runs to the lower right, y to the lower left.</summary>
public static class CityGrid
{
    public static Engine.Point Place(double x, double y) =>
        ((x - y) * Spot.HalfCellWidth, -(x + y) * Spot.HalfCellHeight);
}

/// <summary>A building on its square of cells.</summary>
public sealed record BuildingLook(Building Building) : Look
{
    public override SKSize? Size => new SKSize(
        (float)(Building.Cells * 2 * Spot.HalfCellWidth), (float)(Building.Cells * 2 * Spot.HalfCellHeight));

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.Top);
        Building.Draw(canvas);
        canvas.Restore();
    }

    public override SKRect Reach(SKRect area)
    {
        var bounds = Building.Bounds;
        bounds.Offset(area.MidX, area.Top);
        return bounds;
    }
}

/// <summary>Six by six cells of paving with a road on two sides.</summary>
public sealed record CityBlock : Look
{
    public const int Cells = 7;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var painter = new Painter(canvas);
        for (var x = 0; x < Cells; x++)
        {
            for (var y = 0; y < Cells; y++)
            {
                Velmora.Art.Drawing.Point corner = new Spot(x, y);
                var tile = Tile(x, y);
                painter.At(
                    area.Left + corner.X, area.Top + corner.Y, scale: 1, degrees: 0, () => tile(new Site(painter)));
            }
        }
    }

    public override SKRect Reach(SKRect area)
    {
        var (width, height) = ((float)(Cells * Spot.HalfCellWidth), (float)(Cells * 2 * Spot.HalfCellHeight));
        return new SKRect(area.Left - width, area.Top, area.Left + width, area.Top + height);
    }

    private static Action<Site> Tile(int x, int y) => (x, y) switch
    {
        (0, 0) => Tiles.Crossing,
        (0, _) => Tiles.RoadAlongY,
        (_, 0) => Tiles.RoadAlongX,
        _ => Tiles.Paving,
    };
}
