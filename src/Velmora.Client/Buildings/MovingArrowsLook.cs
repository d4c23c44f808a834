using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>Arrows on the ground that point away from a building on all four sides: it can be moved.</summary>
public sealed record MovingArrowsLook(int Cells) : GroundLook(Cells, Cells, Margin: 1)
{
    private const double LENGTH = 0.34;
    private const double HALF_WIDTH = 0.4;

    protected override void Paint(Site p_site)
    {
        var middle = Cells / 2.0;
        foreach (var (side, outwards) in new[] { (-0.2, -1), (Cells + 0.2, 1) })
        {
            var tip = side + outwards * LENGTH;
            Arrow(p_site, [(side, middle - HALF_WIDTH, 0), (tip, middle, 0), (side, middle + HALF_WIDTH, 0)]);
            Arrow(p_site, [(middle - HALF_WIDTH, side, 0), (middle, tip, 0), (middle + HALF_WIDTH, side, 0)]);
        }
    }

    private static void Arrow(Site p_site, ReadOnlySpan<Spot> p_points)
    {
        p_site.Line(p_points, Art.Colours.Palette.Ink.WithAlpha(150), width: 15);
        p_site.Line(p_points, Art.Colours.Palette.Gold, width: 8);
    }
}
