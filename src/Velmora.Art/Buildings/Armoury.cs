namespace Velmora.Art.Buildings;

/// <summary>Where weapons lie, and where they are mended.</summary>
internal static class Armoury
{
    private static readonly SKColor Iron = Rgb(0x6a70b4);

    /// <summary>An olive bunker with giant cartridges on its roof, behind sandbags. Two more come with each rank.</summary>
    public static void Storage(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.WorksPaving);
        site.Shadow(x: 0.2, y: 0.25, width: 1.5, depth: 1.2, height: 1.2);

        var bunker = site.Block(x: 0.2, y: 0.25, width: 1.5, depth: 1.15, height: 0.72, Hue.Olive);
        bunker.LeftWall
            .Gate(0.5, width: 0.56, height: 0.5, Rgb(0x8f9a5a), slats: 4)
            .Rectangle(0.1, 0.4, width: 0.28, height: 0.08, Palette.Amber)
            .Rectangle(1.2, 0.4, width: 0.2, height: 0.08, Palette.Amber)
            .Tube(0.06, 0.63, length: 1.38, Palette.Red);
        bunker.RightWall
            .Rectangle(0.2, 0.4, width: 0.3, height: 0.08, Palette.Amber)
            .Rectangle(0.66, 0.4, width: 0.3, height: 0.08, Palette.Amber)
            .Tube(0.06, 0.63, length: 1.03, Palette.Red);
        bunker.Parapet();
        for (var cartridge = 0; cartridge < 2 * (rank + 1); cartridge++)
        {
            var (column, row) = Math.DivRem(cartridge, 2);
            var (x, y, height) = (0.5 + column * 0.45, 0.55 + row * 0.45, 0.4 + 0.12 * rank);
            site.Cylinder(x, y, radius: 0.16, height: 0.06, Material.Gold, bunker.Deck);
            site.Cylinder(x, y, radius: 0.14, height, Material.Gold, bunker.Deck + 0.06);
            site.Cylinder(x, y, radius: 0.12, height: 0.04, Hue.Rust, bunker.Deck + 0.06 + height, cap: Cap.Dome(0.26));
        }

        Sandbags(site, x: 0.22, y: 1.66);
        Sandbags(site, x: 1.2, y: 1.66);
    }

    /// <summary>A forge under an anvil as big as a car. It grows by a storey, then by a second chimney.</summary>
    public static void RepairShop(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.WorkshopPaving);
        site.Shadow(x: 0.2, y: 0.25, width: 1.5, depth: 1.1, height: 1.1);
        site.LightPool(0.8, 1.6, radius: 1, Rgb(0xff6a2a), strength: 0.6);
        var storey = rank > 0 ? 0.5 : 0;
        foreach (var x in rank > 1 ? new[] { 1.02, 1.5 } : [1.5])
        {
            site.Cylinder(x, 0.3, radius: 0.15, height: 1.5 + storey, Hue.Chimney, topRadius: 0.11)
                .Hoop(1.36 + storey, Palette.Amber, width: 5);
            site.Smoke((x, 0.3, 1.6 + storey), size: 0.6, Rgb(0xffb58a));
        }

        var forge = site.Block(x: 0.2, y: 0.4, width: 1.5, depth: 1, height: 0.66 + storey, Hue.ForgeOrange);
        forge.LeftWall
            .Rectangle(0.14, 0, width: 0.62, height: 0.48, Palette.Ink.Opacity(0.7))
            .Rectangle(0.18, 0, width: 0.54, height: 0.44, top: Rgb(0xfff6c9), bottom: Rgb(0xff5a2a))
            .Window(0.94, 0.18, width: 0.38, height: 0.26)
            .Tube(0.06, 0.58, length: 1.38, Palette.Cyan);
        forge.RightWall
            .Window(0.14, 0.18, width: 0.3, height: 0.26)
            .Window(0.56, 0.18, width: 0.3, height: 0.26, WindowLight.Dark)
            .Tube(0.06, 0.58, length: 0.88, Palette.Cyan);
        if (rank > 0)
        {
            forge.LeftWall.Windows(columns: 4, rows: 1, WindowLights.Busy, margin: 0.08, above: 0.64);
            forge.RightWall.Windows(columns: 3, rows: 1, WindowLights.Evening, margin: 0.08, above: 0.64);
        }

        forge.Parapet();

        site.Figure((0.95, 0.95, forge.Deck), Figures.Anvil, Iron.Lighter(0.2), size: 1);
        Point spark = new Spot(0.95, 0.93, forge.Deck + 1.2);
        site.Painter.Glow(spark.X, spark.Y, 30, Palette.Amber, strength: 0.9);
        site.Painter.Fill(Shape.Star(spark.X, spark.Y - 2, radius: 15, waist: 0.25, points: 6), Palette.PaleGold);

        site.Crates(1.3, 1.58, Hue.Olive, size: 0.18);
        site.Girders(0.3, 1.62, length: 0.6, girders: 2, layers: 1, Rgb(0x8fa6ee));
    }

    private static void Sandbags(Site site, double x, double y)
    {
        for (var layer = 0; layer < 2; layer++)
        {
            for (var bag = 0; bag < 3 - layer; bag++)
            {
                Point middle = new Spot(x + 0.1 + bag * 0.19 + layer * 0.09, y, 0.12 + layer * 0.12);
                site.Painter.Oval(middle.X + 1.5, middle.Y + 1.5, 12, 8.5, Rgb(0x5a4660));
                site.Painter.Oval(middle.X, middle.Y, 11, 7.5, Rgb(0xc8a080));
            }
        }
    }
}
