using Velmora.Art.Buildings;
using Velmora.Art.Drawing;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>Something low on a rectangle of cells. Its node has no size; its place is the back corner.</summary>
public abstract record GroundLook(int Columns, int Rows, int Margin) : Look
{
    public sealed override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        p_canvas.Save();
        p_canvas.Translate(p_area.MidX, p_area.Top);
        Paint(new Site(new Painter(p_canvas)));
        p_canvas.Restore();
    }

    public sealed override SKRect Reach(SKRect p_area)
    {
        var (left, right) = (-(Rows + Margin) * Spot.HalfCellWidth, (Columns + Margin) * Spot.HalfCellWidth);
        var top = -2 * (Margin + 0.5) * Spot.HalfCellHeight - Rise * Spot.HalfCellWidth;
        var bottom = (Columns + Rows + 1) * Spot.HalfCellHeight;
        return new SKRect(
            p_area.MidX + (float)left, p_area.Top + (float)top, p_area.MidX + (float)right, p_area.Top + (float)bottom);
    }

    /// <summary>How high it stands over the ground.</summary>
    protected virtual double Rise => 0;

    protected abstract void Paint(Site p_site);
}

/// <summary>A block of land with the streets on its far sides.</summary>
public sealed record CityBlock(int Kind) : GroundLook(CityPlan.BLOCK_SIZE, CityPlan.BLOCK_SIZE, Margin: CityPlan.STREET_WIDTH)
{
    protected override void Paint(Site p_site) => CityGround.Block(p_site, CityPlan.BLOCK_SIZE, CityPlan.STREET_WIDTH, Kind);
}

/// <summary>A block beyond the land that can be bought. Few kinds do, since each is kept as an image of its own.</summary>
public sealed record SuburbLook(int Kind) : GroundLook(CityPlan.BLOCK_SIZE, CityPlan.BLOCK_SIZE, Margin: CityPlan.STREET_WIDTH)
{
    protected override void Paint(Site p_site) =>
        CityGround.Suburb(p_site, CityPlan.BLOCK_SIZE, CityPlan.STREET_WIDTH, Kind);
}

/// <summary>Land that the player doesn't own yet, and who lives there.</summary>
public sealed record LotLook(int Width, int Height, int Kind) : GroundLook(Width, Height, Margin: 1)
{
    protected override void Paint(Site p_site) => CityGround.Lot(p_site, Width, Height, Kind);
}
