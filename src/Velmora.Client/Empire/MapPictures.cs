using Velmora.Art;
using Velmora.Art.Buildings;
using Velmora.Art.Drawing;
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

/// <summary>A block of land with the streets on its far sides.</summary>
public sealed record CityBlock() : GroundLook(CityPlan.BLOCK_SIZE, CityPlan.BLOCK_SIZE, Margin: CityPlan.STREET_WIDTH)
{
    protected override void Paint(Site site) => CityGround.Block(site, CityPlan.BLOCK_SIZE, CityPlan.STREET_WIDTH);
}

/// <summary>A block beyond the land that can be bought. Few kinds do, since each is kept as an image of its own.</summary>
public sealed record SuburbLook(int Kind) : GroundLook(CityPlan.BLOCK_SIZE, CityPlan.BLOCK_SIZE, Margin: CityPlan.STREET_WIDTH)
{
    protected override void Paint(Site site) =>
        CityGround.Suburb(site, CityPlan.BLOCK_SIZE, CityPlan.STREET_WIDTH, Kind);
}

/// <summary>Land that the player doesn't own yet, and who lives there.</summary>
public sealed record LotLook(int Width, int Height, int Kind) : GroundLook(Width, Height, Margin: 1)
{
    protected override void Paint(Site site) => CityGround.Lot(site, Width, Height, Kind);
}

/// <summary>Where a building would stand: green if it may, red if not.</summary>
public sealed record FootprintLook(int Cells, bool IsFree) : GroundLook(Cells, Cells, Margin: 1)
{
    protected override void Paint(Site site)
    {
        var colour = IsFree ? Art.Colours.Palette.Green : Art.Colours.Palette.Red;
        site.Floorplate(0, 0, Cells, Cells, colour.WithAlpha(90), z: 0);
        for (var line = 0; line <= Cells; line++)
        {
            site.Line([(line, 0, 0), (line, Cells, 0)], colour.WithAlpha(200), width: 2);
            site.Line([(0, line, 0), (Cells, line, 0)], colour.WithAlpha(200), width: 2);
        }
    }
}

/// <summary>A line of light round the ground of a building: it is the one that the player has chosen.</summary>
public sealed record SpotlightLook(int Cells) : GroundLook(Cells, Cells, Margin: 1)
{
    private const double Rim = 0.1;

    protected override void Paint(Site site) =>
        site.Floorplate(-Rim, -Rim, Cells + 2 * Rim, Cells + 2 * Rim, Art.Colours.Palette.PaleGold, z: 0);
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

/// <summary>Arrows on the ground that point away from a building on all four sides: it can be moved.</summary>
public sealed record MovingArrowsLook(int Cells) : GroundLook(Cells, Cells, Margin: 1)
{
    private const double Length = 0.34;
    private const double HalfWidth = 0.4;

    protected override void Paint(Site site)
    {
        var middle = Cells / 2.0;
        foreach (var (side, outwards) in new[] { (-0.2, -1), (Cells + 0.2, 1) })
        {
            var tip = side + outwards * Length;
            Arrow(site, [(side, middle - HalfWidth, 0), (tip, middle, 0), (side, middle + HalfWidth, 0)]);
            Arrow(site, [(middle - HalfWidth, side, 0), (middle, tip, 0), (middle + HalfWidth, side, 0)]);
        }
    }

    private static void Arrow(Site p_site, ReadOnlySpan<Spot> p_points)
    {
        p_site.Line(p_points, Art.Colours.Palette.Ink.WithAlpha(150), width: 15);
        p_site.Line(p_points, Art.Colours.Palette.Gold, width: 8);
    }
}

/// <summary>Something low on a rectangle of cells. Its node has no size; its place is the back corner.</summary>
public abstract record GroundLook(int Columns, int Rows, int Margin) : Look
{
    public sealed override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.Top);
        Paint(new Site(new Painter(canvas)));
        canvas.Restore();
    }

    public sealed override SKRect Reach(SKRect area)
    {
        var (left, right) = (-(Rows + Margin) * Spot.HalfCellWidth, (Columns + Margin) * Spot.HalfCellWidth);
        var (top, bottom) = (-2 * (Margin + 0.5) * Spot.HalfCellHeight - Rise * Spot.HalfCellWidth, (Columns + Rows + 1) * Spot.HalfCellHeight);
        return new SKRect(
            area.MidX + (float)left, area.Top + (float)top, area.MidX + (float)right, area.Top + (float)bottom);
    }

    /// <summary>How high it stands over the ground.</summary>
    protected virtual double Rise => 0;

    protected abstract void Paint(Site site);
}
