namespace Velmora.Art.Buildings;

/// <summary>Where one learns what the street doesn't teach. The higher the school, the higher its tower.</summary>
internal static class Schools
{
    private static readonly SKColor Trim = Rgb(0xf0dcd0);

    /// <summary>A strict red schoolhouse with a bell.</summary>
    public static void Lyceum(Site site)
    {
        site.Plot(cells: 2, Hue.Lawn);
        site.Shadow(x: 0.25, y: 0.25, width: 1.4, depth: 1.1, height: 1);

        var house = site.Block(x: 0.25, y: 0.25, width: 1.45, depth: 1.05, height: 0.72, Hue.SchoolRed);
        house.RightWall.Windows(columns: 3, rows: 1, WindowLights.Busy, margin: 0.18);
        house.RidgeRoof(height: 0.42, Hue.NightSlate, overhang: 0.07);
        var tower = site.Block(x: 0.65, y: 1.1, width: 0.55, depth: 0.42, height: 1.35, Hue.SchoolRed);
        house.LeftWall
            .Window(0.08, 0.2, width: 0.24, height: 0.3)
            .Window(1.08, 0.2, width: 0.24, height: 0.3);
        tower.LeftWall
            .Door(0.14, width: 0.27, height: 0.42)
            .Rectangle(0, 0.64, width: 0.55, height: 0.05, Trim);
        Clock(site, tower.LeftWall, x: 0.275, y: 0.88, radius: 11);
        var belfry = site.Block(x: 0.62, y: 1.07, width: 0.61, depth: 0.48, height: 0.07, Trim, tower.Top);
        var bell = site.Block(x: 0.7, y: 1.14, width: 0.45, depth: 0.34, height: 0.28, Rgb(0x3a2a6a), belfry.Top);
        Point middle = bell.LeftWall.At(0.22, 0.12);
        site.Painter.Dot(middle.X, middle.Y, 8, Palette.Gold);
        bell.PyramidRoof(height: 0.42, Hue.Copper, overhang: 0.08);

        site.Carpet(x: 0.8, y: 1.54, width: 0.26, length: 0.4, Rgb(0x8c80c8));
        site.Hedge(0.2, 1.7, width: 0.5, depth: 0.12);
        site.Hedge(1.2, 1.7, width: 0.6, depth: 0.12);
    }

    /// <summary>A round hall of science under a blue dome, between two wings.</summary>
    public static void Academy(Site site)
    {
        site.Plot(cells: 3, Hue.VioletPaving);
        site.Shadow(x: 0.3, y: 0.3, width: 2.3, depth: 1.7, height: 1.2);
        site.LightPool(1.5, 2.3, radius: 1.6, Palette.Cyan, strength: 0.35);

        var wings = site.Block(x: 0.25, y: 0.45, width: 2.4, depth: 1.2, height: 0.82, Hue.Ivory);
        wings.LeftWall
            .Windows(columns: 7, rows: 1, WindowLights.Busy, margin: 0.2)
            .Tube(0.05, 0.74, length: 2.3, Palette.Cyan);
        wings.RightWall
            .Windows(columns: 3, rows: 1, WindowLights.Busy, margin: 0.2)
            .Tube(0.05, 0.74, length: 1.1, Palette.Cyan);
        wings.Parapet();

        site.Cylinder(1.45, 1.45, radius: 0.8, height: 0.12, Hue.Ivory);
        site.Cylinder(1.45, 1.45, radius: 0.62, height: 1.05, Hue.Ivory.Darker(0.15), floor: 0.18);
        Door(site.Painter, new Spot(1.45 + 0.44, 1.45 + 0.44, 0.18));
        for (var column = 0; column <= 6; column++)
        {
            var angle = Math.PI * (0.98 - column * 0.243);
            var (x, y) = (1.45 + 0.7 * Math.Cos(angle), 1.45 + 0.7 * Math.Sin(angle));
            site.Cylinder(x, y, radius: 0.06, height: 0.95, Hue.Ivory, floor: 0.18);
        }

        site.Cylinder(1.45, 1.45, radius: 0.8, height: 0.1, Hue.Ivory, floor: 1.13);
        site.Cylinder(1.45, 1.45, radius: 0.62, height: 0.14, Hue.Azure, floor: 1.23, cap: Cap.Dome(0.62));
        site.Cylinder(1.45, 1.45, radius: 0.1, height: 0.16, Material.Gold, floor: 2.2, cap: Cap.Cone(0.22));
        site.Lamp(0.6, 2.65, height: 0.55, radius: 0.6);
        site.Lamp(2.6, 2.65, height: 0.55, radius: 0.6);
        site.Cypress(0.25, 2.5, size: 0.55);
        site.Cypress(2.75, 2.2, size: 0.55);
    }

    /// <summary>Brick halls round a lawn, under a clock tower with a green spire.</summary>
    public static void University(Site site)
    {
        site.Plot(cells: 3, Hue.Lawn);
        site.Shadow(x: 0.25, y: 0.25, width: 2.4, depth: 1.2, height: 1.3);

        var hall = site.Block(x: 0.25, y: 0.3, width: 2.4, depth: 0.95, height: 1.05, Hue.Plum);
        hall.LeftWall.Windows(columns: 7, rows: 2, WindowLights.Evening, margin: 0.14, rowGap: 0.16);
        hall.RightWall.Windows(columns: 3, rows: 2, WindowLights.Busy, margin: 0.14, rowGap: 0.16);
        hall.RidgeRoof(height: 0.45, Hue.Copper, overhang: 0.06);

        var wing = site.Block(x: 0.25, y: 1.25, width: 0.8, depth: 1.3, height: 0.8, Hue.Plum);
        wing.RightWall.Windows(columns: 4, rows: 1, WindowLights.Evening, margin: 0.2);
        wing.LeftWall.Windows(columns: 2, rows: 1, WindowLights.Busy, margin: 0.2);
        wing.TempleRoof(height: 0.4, Hue.Copper, overhang: 0.06);

        var tower = site.Block(x: 1.35, y: 1, width: 0.7, depth: 0.7, height: 2.25, Hue.Plum.Lighter(0.1));
        tower.LeftWall
            .Door(0.18, width: 0.34, height: 0.5)
            .Window(0.22, 0.8, width: 0.26, height: 0.4)
            .Rectangle(0, 1.45, width: 0.7, height: 0.06, Trim);
        tower.RightWall
            .Window(0.22, 0.8, width: 0.26, height: 0.4)
            .Rectangle(0, 1.45, width: 0.7, height: 0.06, Trim.Darker(0.35));
        Clock(site, tower.LeftWall, x: 0.35, y: 1.85, radius: 17);
        Clock(site, tower.RightWall, x: 0.35, y: 1.85, radius: 17);
        site.Block(x: 1.3, y: 0.95, width: 0.8, depth: 0.8, height: 0.08, Trim, tower.Top)
            .PyramidRoof(height: 0.95, Hue.Copper, overhang: 0);

        site.Carpet(x: 1.56, y: 1.7, width: 0.3, length: 1.2, Rgb(0x8c80c8));
        site.Tree(2.5, 1.75, size: 0.6);
        site.Tree(2.6, 2.55, size: 0.65);
        site.Tree(1.35, 2.65, size: 0.5);
        site.Passer(1.66, 2.3, Hue.Jade, hat: Hue.Indigo, Site.Floor);
        site.Passer(1.78, 2.42, Hue.SchoolRed, hat: Hue.Indigo, Site.Floor);
        site.Lamp(2.05, 2.4, height: 0.5, radius: 0.6);
    }

    private static void Clock(Site site, Wall wall, double x, double y, double radius)
    {
        var middle = wall.At(x, y);
        site.Painter.Glow(middle.X, middle.Y, radius * 2.2, Palette.Lamp, strength: 0.5);
        site.Painter.Oval(middle.X, middle.Y, radius * 0.86, radius, Palette.PaleGold);
        site.Painter.OvalLine(middle.X, middle.Y, radius * 0.86, radius, Palette.DarkGold, width: 2.4);
        site.Painter.Line(
            [middle - (0, radius * 0.65), middle, middle + (radius * 0.45, radius * 0.2)], Palette.Ink, width: 2.4);
    }

    private static void Door(Painter painter, Point step)
    {
        painter.Glow(step.X, step.Y, 46, Palette.Lamp, strength: 0.6);
        painter.Rectangle(step.X - 17, step.Y - 45, 34, 45, Brush.Down(Palette.PaleGold, Palette.Amber), radius: 12);
        painter.Line([step - (0, 44), step], Hue.DarkIron, width: 2.4);
    }
}
