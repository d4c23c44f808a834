namespace Velmora.Art.Isometric.Props;

/// <summary>Lit water.</summary>
public static class Water
{
    private static readonly SKColor Deep = Rgb(0x1c6fd6);
    private static readonly SKColor Bright = Rgb(0x6ff3ff);

    public static void Pool(this Site site, double x, double y, double width, double depth)
    {
        const double Kerb = 0.06;
        site.Floorplate(x - Kerb, y - Kerb, width + 2 * Kerb, depth + 2 * Kerb, Rgb(0xe9e2ff));
        site.Floorplate(x, y, width, depth, Brush.Down(Deep, Rgb(0x5ff0ff)));
        site.Floorplate(x, y, width, 0.05, Rgb(0x1450a8));
        for (var i = 0; i < 3; i++)
        {
            Spot start = (x + width * (0.2 + i * 0.22), y + depth * (0.35 + i * 0.2), Site.Floor);
            site.Line([start, start with { X = start.X + width * 0.18 }], Palette.White.Opacity(0.55), width: 2);
        }

        site.LightPool(
            x + width / 2, y + depth / 2, Math.Max(width, depth) * 0.75, Rgb(0x38d6ff), strength: 0.3, Site.Floor);
    }

    public static void Fountain(this Site site, double x, double y, double radius, Material? material = null)
    {
        var painter = site.Painter;
        var stone = material ?? Hue.PaleStone;
        Point basin = new Spot(x, y, 0.19);
        Point bowl = new Spot(x, y, 0.54);

        site.LightPool(x, y, radius * 2.2, Palette.Cyan, strength: 0.4);
        site.Cylinder(x, y, radius, height: 0.14, stone, floor: 0.05);
        painter.Oval(basin.X, basin.Y, radius * 85, radius * 60, Brush.Down(Deep, Bright));
        site.Cylinder(x, y, radius * 0.16, height: 0.32, stone, floor: 0.14);
        site.Cylinder(x, y, radius * 0.4, height: 0.06, stone, floor: 0.46, topRadius: radius * 0.46);
        painter.Oval(bowl.X, bowl.Y, radius * 36, radius * 25, Bright);
        foreach (var side in new[] { -1, -0.5, 0.5, 1 })
        {
            var jet = new Pen(bowl.X, bowl.Y - 2).BendTo(
                bowl.X + side * radius * 30,
                bowl.Y - radius * 64,
                bowl.X + side * radius * 62,
                basin.Y + (1 - Math.Abs(side)) * radius * 40);
            painter.Stroke(jet, Rgb(0xd8fbff).Opacity(0.8), width: 3);
        }

        painter.Glow(bowl.X, bowl.Y - 10, radius * 60, Palette.Cyan, strength: 0.5);
    }
}
