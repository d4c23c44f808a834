using Velmora.Art;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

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
