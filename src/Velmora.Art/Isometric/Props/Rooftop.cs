namespace Velmora.Art.Isometric.Props;

/// <summary>What stands on flat roofs.</summary>
public static class Rooftop
{
    public static void AirConditioner(this Site site, double x, double y, double floor, double size = 0.3)
    {
        var box = site.Block(x, y, size, size, size * 0.6, Hue.Zinc, floor, footShade: 0.2);
        Point fan = new Spot(x + size / 2, y + size / 2, box.Top);
        site.Painter.Oval(fan.X, fan.Y, size * 36, size * 26, box.Material.Right.Darker(0.5));
        site.Painter.Oval(fan.X, fan.Y, size * 10, size * 7, box.Material.Top);
    }

    /// <summary>An aerial with a warning light.</summary>
    public static void Mast(this Site site, Spot foot, double height, SKColor light)
    {
        var steel = Rgb(0x8d86cf);
        var top = foot.Up(height);
        var arm = foot.Towards(top, 0.7);
        Point lamp = top;
        site.Line([foot, top], steel, width: 3);
        site.Line([(arm.X - 0.06, arm.Y + 0.06, arm.Z), (arm.X + 0.06, arm.Y - 0.06, arm.Z)], steel, width: 2);
        site.Painter.Glow(lamp.X, lamp.Y, 22, light, strength: 0.8);
        site.Painter.Dot(lamp.X, lamp.Y, 4, light.Lighter(0.5));
    }

    public static void Helipad(this Site site, Spot middle, double radius)
    {
        Point centre = middle;
        var (width, height) = (radius * Spot.CircleWidth, radius * Spot.CircleHeight);
        site.Painter.Oval(centre.X, centre.Y, width, height, Rgb(0x3a3390));
        site.Painter.OvalLine(centre.X, centre.Y, width, height, Rgb(0xffd98a), width: 4);
        site.Painter.Oval(centre.X, centre.Y, width * 0.8, height * 0.8, Rgb(0x4b43ac));

        // the letter H, lying on the roof
        var (x, y, z) = middle;
        var stroke = radius * 0.38;
        var paint = Rgb(0xfff3c9);
        site.Line([(x - stroke, y + stroke * 0.55, z), (x + stroke * 0.1, y - stroke * 0.55, z)], paint, width: 6.5);
        site.Line([(x, y + stroke * 1.1, z), (x + stroke * 1.1, y, z)], paint, width: 6.5);
        site.Line([(x - stroke * 0.45, y, z), (x + stroke * 0.55, y + stroke * 0.55, z)], paint, width: 6.5);
    }

    /// <summary>Smoke or steam that drifts to the upper right.</summary>
    public static void Smoke(this Site site, Spot mouth, double size, SKColor? colour = null)
    {
        Point start = mouth;
        (double X, double Y, double Radius, double Strength)[] puffs =
            [(0, 0, 15, 0.65), (9, -24, 21, 0.51), (22, -54, 28, 0.38), (40, -90, 36, 0.23)];
        foreach (var puff in puffs)
        {
            site.Painter.Glow(
                start.X + puff.X * size,
                start.Y + puff.Y * size,
                puff.Radius * size,
                puff.Radius * size * 0.86,
                colour ?? Palette.Lavender,
                puff.Strength);
        }
    }
}
