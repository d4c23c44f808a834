using Velmora.Art.Isometric;

namespace Velmora.Empire;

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
