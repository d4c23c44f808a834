namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>A jungle under glass, and water where there is none.</summary>
internal static class Oasis
{
    private const double Width = 150;
    private const double Depth = Width * 0.7;
    private const double Rise = 176;

    public static void Build(Site site)
    {
        const double Deck = Site.Floor + 0.4;
        site.Shadow(x: 0.4, y: 0.4, width: 3, depth: 2.6, height: 1.4);
        site.Cylinder(2, 1.75, radius: 1.6, height: 0.4, Hue.SeaMetal).Hoop(0.2, Palette.Cyan, width: 8);
        Point middle = new Spot(2, 1.75, Deck);
        site.Painter.Glow(middle.X, middle.Y - 70, 260, 210, Palette.Green, strength: 0.4);
        site.Painter.Oval(middle.X, middle.Y, Width, Depth, Rgb(0x1f7a5a));
        foreach (var (x, y, size) in new[] { (1.3, 1.2, 0.9), (2.5, 1.1, 1.05), (1.9, 1.8, 1.2), (1.1, 2, 0.7), (2.8, 2, 0.8) })
        {
            Point foot = new Spot(x, y, Deck);
            site.Painter.At(foot.X, foot.Y, scale: 1, degrees: 0, () => site.Palm(0, 0, size));
        }

        site.Painter.At(middle.X, middle.Y, scale: 1, degrees: 0, () => Dome(site.Painter));
        site.Pool(0.5, 3.45, width: 1.3, depth: 0.5);
        site.Pool(3.35, 0.7, width: 0.5, depth: 1.3);
    }

    /// <summary>The middle of its floor is the origin.</summary>
    private static void Dome(Painter painter)
    {
        SKPath dome = new Pen(-Width, 0)
            .CurveTo(-Width, -Rise * 1.25, Width, -Rise * 1.25, Width, 0)
            .ArcTo(Width, Depth, 0, Depth)
            .ArcTo(Width, Depth, -Width, 0)
            .Close();
        painter.Fill(dome, Brush.Diagonal(Palette.White.Opacity(0.5), Palette.Cyan.Opacity(0.16), Rgb(0x2a78d8).Opacity(0.42)));
        painter.Framed(dome, () =>
        {
            for (var rib = -3; rib <= 3; rib++)
            {
                var share = rib * 0.34;
                painter.Stroke(
                    new Pen(0, -Rise * 0.94).BendTo(Width * share * 1.24, -Rise * 0.6, Width * share, Depth * Math.Sqrt(1 - share * share * 0.9)),
                    Palette.White.Opacity(0.55),
                    width: 3);
            }

            foreach (var (height, reach) in new[] { (0.2, 0.97), (0.48, 0.84), (0.74, 0.58) })
            {
                painter.OvalLine(0, -Rise * height, Width * reach, Width * reach * 0.66, Palette.White.Opacity(0.4), width: 2.6);
            }
        });
        painter.Rim(dome, Palette.Cyan, width: 4);
        painter.Oval(-62, -84, 16, 34, Palette.White.Opacity(0.5));
    }
}
