namespace Velmora.Art.Buildings;

/// <summary>What a city has only to be looked at.</summary>
internal static class Sights
{
    /// <summary>A marble column for the hat of the first boss.</summary>
    public static void Monument(Site site)
    {
        var felt = Rgb(0x5a3f9a);
        site.Plot(cells: 2, Hue.SquarePaving);
        site.LightPool(1, 1, radius: 1.3, Palette.PaleGold, strength: 0.45);
        Corners(site, 0.35, (x, y) => site.Bush(x, y, size: 0.5, Hue.Leaves), back: true);

        site.Block(x: 0.55, y: 0.55, width: 0.9, depth: 0.9, height: 0.14, Hue.PaleStone);
        var pedestal = site.Block(x: 0.68, y: 0.68, width: 0.64, depth: 0.64, height: 0.3, Hue.Ivory, floor: 0.2);
        pedestal.LeftWall.Rectangle(0.12, 0.08, width: 0.4, height: 0.14, Palette.Gold);
        site.Cylinder(1, 1, radius: 0.2, height: 0.85, Hue.Ivory, pedestal.Top, topRadius: 0.17);
        var capital = site.Block(x: 0.76, y: 0.76, width: 0.48, depth: 0.48, height: 0.08, Hue.Ivory, pedestal.Top + 0.85);
        site.Figure((1, 1, capital.Top), Figures.Fedora, felt, size: 1.1);
        Point band = new Spot(1, 1, capital.Top + 0.45);
        SKPath ribbon = new Pen(band.X - 29, band.Y - 2).BendTo(band.X, band.Y + 10, band.X + 30, band.Y - 4);
        site.Painter.Stroke(ribbon, Palette.Gold, width: 9);
        site.Passer(0.7, 1.72, Hue.Coral, hat: null, Site.Floor);
        site.Passer(0.86, 1.78, Hue.SeaMetal, hat: Hue.BlueTiles, Site.Floor);
        Corners(site, 0.35, (x, y) => site.Bush(x, y, size: 0.5, Hue.Leaves), back: false);
    }

    /// <summary>A white pavilion with a rose roof in a garden.</summary>
    public static void GardenHouse(Site site)
    {
        const double Radius = 0.52;
        site.Plot(cells: 2, Hue.GardenLawn, paved: false);
        site.Shadow(x: 0.5, y: 0.5, width: 1, depth: 1, height: 0.8);
        site.Hedge(0.15, 0.15, width: 1.6, depth: 0.12);
        site.Hedge(0.15, 0.3, width: 0.12, depth: 1.3);

        site.Cylinder(1, 1, Radius + 0.1, height: 0.12, Hue.Ivory);
        site.Cylinder(1, 1, Radius + 0.02, height: 0.01, Hue.WinePaving, floor: 0.18);
        site.LightPool(1, 1, radius: 0.6, Palette.Amber, strength: 0.8, z: 0.2);
        foreach (var degrees in new[] { 225, 180, 270, 135, 315, 90, 0, 45 })
        {
            var (sine, cosine) = Math.SinCos(degrees * Math.PI / 180);
            site.Cylinder(1 + Radius * cosine, 1 + Radius * sine, radius: 0.055, height: 0.78, Hue.Ivory, floor: 0.18);
        }

        site.Cylinder(1, 1, Radius + 0.08, height: 0.08, Hue.Ivory, floor: 0.94);
        site.Cylinder(1, 1, Radius + 0.14, height: 0.03, Hue.RoseTiles, floor: 1, cap: Cap.Cone(0.95));
        Point tip = new Spot(1, 1, 1.99);
        site.Painter.Dot(tip.X, tip.Y, 6, Palette.Gold);

        site.Carpet(x: 0.86, y: 1.62, width: 0.28, length: 0.32, Rgb(0xb8a8d8));
        site.Bush(0.4, 1.72, size: 0.55, Rgb(0xd85a8a));
        site.Bush(0.66, 1.8, size: 0.5, Hue.Leaves);
        site.Bush(1.45, 1.75, size: 0.55, Rgb(0xd85a8a));
        site.Bush(1.75, 1.5, size: 0.6, Hue.Leaves);
        site.Bush(1.75, 1.1, size: 0.5, Rgb(0xffc07a));
    }

    /// <summary>Blue water, a tower to jump from and parasols, though it is night.</summary>
    public static void Pool(Site site)
    {
        site.Plot(cells: 2, Hue.PoolTiles);
        var tower = site.Block(x: 0.2, y: 0.2, width: 0.3, depth: 0.3, height: 0.9, Hue.Ivory);
        tower.LeftWall.Tube(0.04, 0.8, length: 0.22, Palette.Pink);
        site.Pool(x: 0.3, y: 0.62, width: 1.35, depth: 0.72);
        site.Block(x: 0.27, y: 0.28, width: 0.16, depth: 0.6, height: 0.05, Palette.Pink, tower.Top);
        foreach (var rung in new[] { 0.14, 0.3, 0.46, 0.62 })
        {
            tower.RightWall.Line((0.06, rung), (0.24, rung), Palette.Lavender, width: 2.4);
        }

        foreach (var y in new[] { 0.86, 1.1 })
        {
            site.Line([(0.32, y, Site.Floor), (1.63, y, Site.Floor)], Rgb(0xffb0a0).Opacity(0.8), width: 2.4);
        }

        Parasol(site, x: 0.4, y: 1.66, Palette.Pink);
        Lounger(site, x: 0.62, y: 1.6);
        Parasol(site, x: 1.2, y: 1.66, Palette.Gold);
        Lounger(site, x: 1.42, y: 1.6);
        site.Palm(1.75, 0.3, size: 0.62);
    }

    /// <summary>The greatest of all time, in gold.</summary>
    public static void GoldenGoat(Site site)
    {
        site.Plot(cells: 2, Hue.VioletPaving);
        site.Shadow(x: 0.5, y: 0.5, width: 1, depth: 1, height: 0.9);
        site.LightPool(1, 1, radius: 1.5, Palette.Gold, strength: 0.6);
        Corners(site, 0.3, (x, y) => site.Lamp(x, y, height: 0.4, radius: 0.4), back: true);

        site.Block(x: 0.4, y: 0.4, width: 1.2, depth: 1.2, height: 0.12, Material.Gold);
        var plinth = site.Block(x: 0.55, y: 0.55, width: 0.9, depth: 0.9, height: 0.42, Hue.RoyalViolet, floor: 0.18);
        plinth.LeftWall.Letters("GOAT", 0.45, 0.1, size: 0.22, Palette.Gold);
        plinth.RightWall.Tube(0.1, 0.2, length: 0.7, Palette.Gold);
        site.Block(x: 0.5, y: 0.5, width: 1, depth: 1, height: 0.07, Material.Gold, plinth.Top);
        site.Figure((1.05, 1.05, plinth.Top + 0.07), Figures.Goat, Rgb(0xffc23d), size: 1.25);
        Corners(site, 0.3, (x, y) => site.Lamp(x, y, height: 0.4, radius: 0.4), back: false);
    }

    public static void GoldenFountain(Site site)
    {
        site.Plot(cells: 2, Hue.WinePaving);
        site.LightPool(1, 1, radius: 1.6, Palette.Gold, strength: 0.5);
        Corners(site, 0.3, (x, y) => site.Cypress(x, y, size: 0.5), back: true);
        site.Fountain(1, 1, radius: 0.72, Material.Gold);
        Corners(site, 0.3, (x, y) => site.Cypress(x, y, size: 0.5), back: false);
    }

    /// <summary>The same thing on two opposite corners and, in front of them, on the nearest one.</summary>
    private static void Corners(Site site, double inset, Action<double, double> put, bool back)
    {
        var far = 2 - inset;
        if (back)
        {
            put(inset, inset);
            put(far, inset);
            put(inset, far);
        }
        else
        {
            put(far, far);
        }
    }

    private static void Parasol(Site site, double x, double y, SKColor colour)
    {
        site.Line([(x, y, 0.06), (x, y, 0.45)], Palette.Lavender, width: 3);
        site.Cylinder(x, y, radius: 0.22, height: 0.02, colour, floor: 0.4, cap: Cap.Cone(0.36));
    }

    private static void Lounger(Site site, double x, double y) =>
        site.Block(x, y, width: 0.14, depth: 0.3, height: 0.07, Hue.Ivory);
}
