using Velmora.Art;
using Velmora.Art.Buildings;
using Velmora.Art.Isometric;
using Velmora.Art.Isometric.Props;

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

/// <summary>The crane behind a building that grows: so high over the ground, in cells.</summary>
public sealed record CraneLook(int Cells, double Height) : GroundLook(Cells, Cells, Margin: 1)
{
    protected override double Rise => Height + 1;

    protected override void Paint(Site site) => site.TowerCrane(0.3, 0.3, Height);
}

/// <summary>The scaffold in front of a building that grows.</summary>
public sealed record ScaffoldLook(int Cells) : GroundLook(Cells, Cells, Margin: 1)
{
    private const double Height = 1.25;

    protected override double Rise => Height;

    protected override void Paint(Site site) => ConstructionSite.Scaffold(site, Cells - 0.3, front: Cells - 0.3, Height);
}
