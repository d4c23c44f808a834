namespace Velmora.Art.Buildings;

/// <summary>Guarded yards that nobody raids alone. The loot lies in the open, under a red lamp.</summary>
internal static class Depots
{
    public static void Cash(Site site)
    {
        Yard(site, Palette.Green);
        foreach (var (x, y, layer) in new[]
        {
            (0.4, 0.4, 0), (0.9, 0.4, 0), (1.4, 0.4, 0), (0.4, 0.78, 0), (0.9, 0.78, 0), (1.4, 0.78, 0),
            (0.65, 0.45, 1), (1.15, 0.45, 1), (0.65, 0.8, 1), (1.15, 0.8, 1), (0.9, 0.6, 2),
        })
        {
            site.NoteBundle(x - 0.05, y, Site.Floor + layer * 0.17);
        }

        var van = site.Block(x: 0.4, y: 1.32, width: 1, depth: 0.4, height: 0.42, Hue.SafeGreen, floor: 0.1);
        van.LeftWall
            .Rectangle(0, 0.1, width: 1, height: 0.07, Palette.Gold)
            .Rectangle(0.72, 0.22, width: 0.2, height: 0.13, Rgb(0x8fb4ff));
        van.RightWall.Rectangle(0.05, 0.2, width: 0.3, height: 0.15, Rgb(0x8fb4ff));
        site.Bulbs(2, (1.42, 1.76, 0.18), (1.42, 1.28, 0.18), Palette.Lamp, radius: 3.6);
        Front(site);
    }

    public static void Gold(Site site)
    {
        Yard(site, Palette.Gold);
        for (var layer = 0; layer < 4; layer++)
        {
            var side = 4 - layer;
            for (var bar = 0; bar < side * side; bar++)
            {
                var (row, column) = Math.DivRem(bar, side);
                site.Block(
                    x: 0.42 + column * 0.3 + layer * 0.15,
                    y: 0.42 + row * 0.3 + layer * 0.15,
                    width: 0.27,
                    depth: 0.25,
                    height: 0.15,
                    Material.Gold,
                    Site.Floor + layer * 0.15,
                    footShade: 0.2);
            }
        }

        Point shine = new Spot(1, 1, 0.75);
        site.Painter.Glow(shine.X, shine.Y, 60, Palette.PaleGold, strength: 0.5);
        site.Painter.Fill(Shape.Star(shine.X - 8, shine.Y, radius: 18, waist: 0.14, points: 4), Palette.White);
        Front(site);
    }

    public static void Military(Site site)
    {
        Yard(site, Palette.Red);
        var tent = site.Block(x: 0.3, y: 0.35, width: 0.85, depth: 0.95, height: 0.34, Hue.Olive);
        tent.LeftWall.Rectangle(0.28, 0, width: 0.28, height: 0.34, Palette.Lamp, Palette.Amber);
        tent.TempleRoof(height: 0.44, Hue.Olive, overhang: 0.05);
        site.Block(x: 1.22, y: 0.4, width: 0.56, depth: 0.95, height: 0.14, Hue.Zinc);
        Missile(site, x: 1.5, y: 0.62);
        Missile(site, x: 1.5, y: 1.12);
        site.Crates(0.4, 1.5, Hue.Olive, size: 0.2);
        site.Crates(1.15, 1.45, Hue.Olive, size: 0.2);
        Front(site);
    }

    public static void Boss(Site site)
    {
        Yard(site, Palette.Purple);
        var bunker = site.Block(x: 0.3, y: 0.3, width: 1.3, depth: 0.95, height: 0.72, Rgb(0x6a3fb0));
        bunker.LeftWall
            .Door(0.48, width: 0.34, height: 0.5, light: Rgb(0xff7ac0))
            .Window(0.12, 0.2, width: 0.24, height: 0.3, WindowLight.Pink)
            .Window(0.94, 0.2, width: 0.24, height: 0.3, WindowLight.Pink)
            .Tube(0.04, 0.62, length: 1.22, Palette.Gold);
        bunker.RightWall.Tube(0.04, 0.62, length: 0.87, Palette.Gold);
        bunker.Parapet();
        site.NeonSign((0.95, 0.8, 1.3), Emblem.Crown, Palette.Gold, size: 0.85, width: 6);
        site.Carpet(x: 0.8, y: 1.26, width: 0.3, length: 0.62, Rgb(0xd8264f));
        site.Car(1.15, 1.45, Rgb(0x3a2f8a), Heading.UpperLeft);
        Front(site);
    }

    public static void Items(Site site)
    {
        Yard(site, Palette.Cyan);
        Mystery(site, x: 0.35, y: 0.35, size: 0.62, Site.Floor, Hue.CabinBlue);
        Mystery(site, x: 1.05, y: 0.35, size: 0.62, Site.Floor, Hue.ForgeOrange);
        Mystery(site, x: 0.35, y: 1.05, size: 0.62, Site.Floor, Hue.Magenta);
        Mystery(site, x: 0.62, y: 0.55, size: 0.6, Site.Floor + 0.62, Hue.Turquoise);
        Mystery(site, x: 1.2, y: 1.2, size: 0.42, Site.Floor, Hue.SignalYellow);
        Front(site);
    }

    private static void Missile(Site site, double x, double y)
    {
        const double Radius = 0.13;
        Point foot = new Spot(x, y, 0.2);
        site.Painter.Polygon([foot + (-8, -30), foot + (-26, 4), foot + (-8, 2)], Rgb(0xff8a4a));
        site.Painter.Polygon([foot + (8, -30), foot + (26, 4), foot + (8, 2)], Rgb(0x8a3a5a));

        site.Cylinder(x, y, Radius, height: 0.8, Rgb(0x98a86a), floor: 0.2).Hoop(0.62, Palette.Gold, width: 4);
        site.Cylinder(x, y, Radius, height: 0.12, Rgb(0xe4e2ff), floor: 1, topRadius: 0.1, cap: Cap.Cone(0.34));
        site.Painter.Polygon([foot + (-3, -34), foot + (3, -34), foot + (4, 10), foot + (-4, 10)], Rgb(0xff8a4a));
    }

    private static void Mystery(Site site, double x, double y, double size, double floor, SKColor colour)
    {
        var crate = site.Block(x, y, size, size, size, colour, floor);
        foreach (var wall in new[] { crate.LeftWall, crate.RightWall })
        {
            wall
                .Rectangle(0, 0, size, height: 0.05, colour.Darker(0.45))
                .Rectangle(0, size - 0.05, size, height: 0.05, colour.Lighter(0.3))
                .Letters("?", size / 2, size * 0.24, size * 0.55, Palette.PaleGold);
        }
    }

    private static void Yard(Site site, SKColor light)
    {
        site.Plot(cells: 2, Hue.WarehousePaving);
        site.Shadow(x: 0.3, y: 0.3, width: 1.3, depth: 1.2, height: 0.8);
        site.LightPool(1, 1.2, radius: 1.4, light, strength: 0.45);
        site.Fence(0.12, 0.12, length: 1.75, Palette.Lavender, height: 0.4);
    }

    private static void Front(Site site)
    {
        site.Fence(0.12, 1.88, length: 0.5, Palette.Lavender, height: 0.34);
        site.Fence(1.37, 1.88, length: 0.5, Palette.Lavender, height: 0.34);
        site.Mast((1.86, 1.86, 0), height: 0.75, Palette.Red);
    }
}
