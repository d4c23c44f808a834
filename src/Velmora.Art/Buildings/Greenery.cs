namespace Velmora.Art.Buildings;

/// <summary>Plants on a cell of their own.</summary>
internal static class Greenery
{
    private static readonly SKColor[] Blossoms = [Palette.Pink, Palette.PaleGold, Palette.Purple, Rgb(0xff7a5f)];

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
        var leaves = Rgb(0xe04a3c);
        Bed(site, Hue.Lawn);
        foreach (var (x, y) in new[] { (0.25, 0.55), (0.62, 0.8), (0.8, 0.45), (0.4, 0.82), (0.3, 0.3), (0.72, 0.66) })
        {
            site.Floorplate(x, y, width: 0.07, depth: 0.05, leaves.Lighter(0.2));
        }

        site.Maple(0.5, 0.5, leaves);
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
