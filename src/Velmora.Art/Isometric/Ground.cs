namespace Velmora.Art.Isometric;

/// <summary>What lies under a building: its plot, its shadow, light on the wet ground.</summary>
public static class Ground
{
    /// <summary>The plot of a building: a thin slab with a lit kerb, paved or, for a lawn, plain.</summary>
    public static void Plot(this Site site, double cells, SKColor colour, bool paved = true, double margin = 0.06)
    {
        var end = cells - margin;
        var kerb = new Material(
            Left: colour.Mix(Palette.Pink, 0.12),
            Right: colour.Darker(0.5),
            Top: colour,
            LeftRim: colour.Lighter(0.5).Opacity(0.55),
            RightRim: colour.Mix(Palette.Cyan, 0.5).Opacity(0.5));

        site.Face(
            [(margin + 0.05, end + 0.07, 0), (end + 0.09, end + 0.07, 0), (end + 0.09, margin, 0), (margin, margin, 0)],
            Palette.Ink.Opacity(0.45));
        var slab = new Block(site, kerb)
        {
            X = margin,
            Y = margin,
            Width = end - margin,
            Depth = end - margin,
            Height = Site.Floor,
            Floor = 0,
        };

        // Dark behind the building, which stands out against it, and lit by its windows in front.
        slab.Draw(top: Brush.Down(colour.Darker(0.2), colour.Lighter(0.04), colour.Lighter(0.14).Mix(Palette.Amber, 0.16)));

        for (var i = 0.5; paved && i < cells - 0.2; i += 0.5)
        {
            site.PavingLine((i, margin, Site.Floor), (i, end, Site.Floor));
            site.PavingLine((margin, i, Site.Floor), (end, i, Site.Floor));
        }
    }

    public static void PavingLine(this Site site, Spot start, Spot end) =>
        site.Line([start, end], Rgb(0xc9bfff).Opacity(0.06), width: 1.5);

    /// <summary>The shadow of a volume, short and to the right.</summary>
    public static void Shadow(this Site site, double x, double y, double width, double depth, double height)
    {
        const double Strength = 0.2;
        var length = Math.Min(0.42 * height, 0.6);
        foreach (var blur in new[] { 0, 0.07 })
        {
            var (left, right) = (x - blur, x + width + blur);
            var (back, front) = (y - blur, y + depth + blur);
            site.Face(
                [
                    (left, front, 0),
                    (right, front, 0),
                    (right + length, front - length, 0),
                    (right + length, back - length, 0),
                    (left + length, back - length, 0),
                    (left, back, 0),
                ],
                Palette.Ink.Opacity(Strength));
        }
    }

    /// <summary>The light that a lamp or a sign throws on the ground.</summary>
    public static void LightPool(
        this Site site, double x, double y, double radius, SKColor colour, double strength = 0.5, double z = 0)
    {
        Point middle = new Spot(x, y, z);
        site.Painter.Glow(
            middle.X, middle.Y, radius * Spot.CircleWidth, radius * Spot.CircleHeight, colour, strength);
    }
}
