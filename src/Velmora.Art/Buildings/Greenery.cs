namespace Velmora.Art.Buildings;

/// <summary>Plants on a cell of their own.</summary>
internal static class Greenery
{
    private static readonly SKColor[] Blossoms = [Palette.Pink, Palette.PaleGold, Palette.Purple, Rgb(0xff7a5f)];

    // the clumps of leaves that make a broad crown: x, y, radius
    private static readonly (double X, double Y, double Radius)[] Crown =
    [
        (-30, -4, 18), (30, -2, 18), (-17, -26, 20), (18, -25, 20), (0, -43, 18), (-13, 9, 18), (15, 10, 18), (0, -10, 24),
    ];

    public static void PalmTree(Site site)
    {
        Bed(site, Hue.Lawn);
        site.LightPool(0.5, 0.5, radius: 0.42, Palette.Amber, strength: 0.5, Site.Floor);
        Tufts(site);
        site.Palm(0.5, 0.52, size: 1.05);
    }

    public static void PineTree(Site site)
    {
        Bed(site, Hue.Lawn);
        Tufts(site);
        site.Fir(0.5, 0.5, size: 1);
    }

    public static void RedMapleTree(Site site)
    {
        var (leaves, painter) = (Rgb(0xe04a3c), site.Painter);
        Bed(site, Hue.Lawn);
        foreach (var (x, y) in new[] { (0.25, 0.55), (0.62, 0.8), (0.8, 0.45), (0.4, 0.82), (0.3, 0.3), (0.72, 0.66) })
        {
            site.Floorplate(x, y, width: 0.07, depth: 0.05, Rgb(0xff7a4a));
        }

        Point foot = new Spot(0.5, 0.5, Site.Floor);
        painter.Oval(foot.X + 14, foot.Y + 2, 36, 17, Palette.Ink.Opacity(0.4));
        painter.Line([foot, foot - (1, 40)], Hue.Trunk, width: 10);
        painter.Line([foot - (0, 26), foot - (20, 52)], Hue.Trunk, width: 6);
        painter.Line([foot - (0, 26), foot + (20, -52)], Hue.Trunk, width: 6);
        var middle = foot - (0, 66);
        foreach (var (shade, share, shift) in new[]
        {
            (leaves.Mix(Palette.Cyan, 0.55), 1.0, 2.0), (leaves.Darker(0.45), 1, 0), (leaves.Darker(0.12), 0.86, -5),
        })
        {
            foreach (var (x, y, radius) in Crown)
            {
                painter.Oval(middle.X + x + shift, middle.Y + y + shift * 0.8, radius * share, radius * share * 0.92, shade);
            }
        }

        // single leaves that catch the light, fewer towards the shadow
        for (var leaf = 0; leaf < 25; leaf++)
        {
            var place = middle.Around(6 + leaf * 1.2, 6 + leaf * 1.1, leaf * 2.4) - (5, 14);
            var isLit = place.X + place.Y < middle.X + middle.Y - 10;
            painter.Oval(place.X, place.Y, 4.6, 3, isLit ? leaves.Lighter(0.2) : leaves.Darker(0.28));
        }
    }

    public static void Bushes(Site site)
    {
        Bed(site, Hue.Lawn);
        foreach (var (x, y, size, leaves, blossoms) in new[]
        {
            (0.34, 0.34, 0.9, Hue.Leaves, Palette.Pink), (0.72, 0.36, 0.74, Rgb(0x3aa06a), Palette.PaleGold),
            (0.34, 0.72, 0.74, Rgb(0x3aa06a), Palette.PaleGold), (0.7, 0.7, 0.95, Hue.Leaves, Palette.Pink),
        })
        {
            site.Bush(x, y, size, leaves);
            Point foot = new Spot(x, y, Site.Floor);
            foreach (var (right, up) in new[] { (-15, 10), (-5, 21), (-3, 8), (8, 16), (13, 6), (-12, 19) })
            {
                site.Painter.Dot(foot.X + right * size, foot.Y - up * size, 3.4 * size, right > 5 ? blossoms.Darker(0.25) : blossoms);
            }
        }
    }

    /// <summary>Rows of blossoms round a lamp no higher than they are.</summary>
    public static void Flowerbed(Site site)
    {
        site.Plot(cells: 1, Hue.SquarePaving, paved: false);
        site.Block(x: 0.14, y: 0.14, width: 0.72, depth: 0.72, height: 0.09, Hue.PaleStone, footShade: 0.2);
        site.Floorplate(0.19, 0.19, width: 0.62, depth: 0.62, Hue.Lawn.Darker(0.25), z: 0.15);
        site.LightPool(0.5, 0.5, radius: 0.6, Palette.Pink, strength: 0.4, z: 0.15);
        for (var i = 0; i < 16; i++)
        {
            var (row, column) = Math.DivRem(i, 4);
            Point blossom = new Spot(0.27 + column * 0.153, 0.27 + row * 0.153, 0.25);
            var colour = Blossoms[(row + column) % Blossoms.Length];
            site.Painter.Oval(blossom.X, blossom.Y + 6, 8, 7, Hue.Leaves);
            site.Painter.Dot(blossom.X, blossom.Y, 6.4, colour);
            site.Painter.Dot(blossom.X - 1.5, blossom.Y - 1.5, 2.6, colour.Lighter(0.7));
        }
    }

    private static void Tufts(Site site)
    {
        foreach (var (x, y) in new[] { (0.28, 0.4), (0.34, 0.74), (0.74, 0.34), (0.68, 0.76), (0.5, 0.84) })
        {
            Point foot = new Spot(x, y, Site.Floor);
            foreach (var lean in new[] { -5, 0, 5 })
            {
                site.Painter.Line([foot, foot + (lean, -9)], Hue.LeafGreen.Darker(0.1), width: 3);
            }
        }
    }

    private static void Bed(Site site, SKColor soil)
    {
        site.Plot(cells: 1, Hue.SquarePaving, paved: false);
        site.Floorplate(0.16, 0.16, width: 0.68, depth: 0.68, soil);
        site.Line([(0.16, 0.16, 0.06), (0.84, 0.16, 0.06)], Palette.Ink.Opacity(0.35), width: 3);
    }
}
