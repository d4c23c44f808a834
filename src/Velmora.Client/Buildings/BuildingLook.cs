using Velmora.Art;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>A building on its square of cells.</summary>
public sealed record BuildingLook(Building Building) : Look
{
    public override SKSize? Size => new SKSize(
        (float)(Building.Cells * 2 * Spot.HalfCellWidth), (float)(Building.Cells * 2 * Spot.HalfCellHeight));

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        p_canvas.Save();
        p_canvas.Translate(p_area.MidX, p_area.Top);
        Building.Draw(p_canvas);
        p_canvas.Restore();
    }

    public override SKRect Reach(SKRect p_area)
    {
        var bounds = Building.Bounds;
        bounds.Offset(p_area.MidX, p_area.Top);
        return bounds;
    }
}
