namespace Velmora.Art.Isometric.Props;

/// <summary>Whatever shines by itself.</summary>
public static class Lights
{
    private static readonly SKColor Pole = Rgb(0x15103a);
    private static readonly SKColor PoleEdge = Rgb(0x6d63b8);

    public static void Lamp(
        this Site site, double x, double y, double height = 0.85, SKColor? light = null, double radius = 0.85)
    {
        var colour = light ?? Palette.Amber;
        Point head = new Spot(x, y, height);
        site.LightPool(x, y, radius, colour, strength: 0.42);
        site.Line([(x, y, 0), (x, y, height)], Pole, width: 4);
        site.Line([(x - 0.012, y + 0.012, 0), (x - 0.012, y + 0.012, height)], PoleEdge, width: 1.4);
        site.Painter.Glow(head.X, head.Y, 34, colour, strength: 0.75);
        site.Painter.Oval(head.X, head.Y, 7, 6, colour.Lighter(0.7));
    }

    /// <summary>Round bulbs along a line.</summary>
    public static void Bulbs(this Site site, int count, Spot start, Spot end, SKColor light, double radius = 3.6)
    {
        for (var i = 0; i < count; i++)
        {
            Point bulb = start.Towards(end, (i + 0.5) / count);
            site.Painter.Dot(bulb.X, bulb.Y, radius * 2.3, light.Opacity(0.28));
            site.Painter.Dot(bulb.X, bulb.Y, radius, light.Lighter(0.55));
        }
    }

    /// <summary>A free-standing neon sign that faces the viewer, from a path drawn in a box of 100 by 100.</summary>
    public static void NeonSign(this Site site, Spot place, SKPath path, SKColor light, double size, double width = 4)
    {
        Point middle = place;
        site.Painter.Glow(middle.X, middle.Y, size * 105, light, strength: 0.42);
        site.Painter.Tube(path.Placed(middle.X - 50 * size, middle.Y - 50 * size, size), light, width);
    }

    /// <summary>A searchlight into the sky; <paramref name="lean"/> is how far it leans to the right.</summary>
    public static void SkyBeam(
        this Site site, Spot foot, double lean, double length, SKColor? light = null, double strength = 0.36)
    {
        var colour = light ?? Rgb(0xcfc6ff);
        Point lamp = foot;
        var (top, spread) = (lamp.Y - length, length * 0.13);
        site.Painter.Polygon(
            [(lamp.X - 5, lamp.Y), (lamp.X + 5, lamp.Y), (lamp.X + lean + spread, top), (lamp.X + lean - spread, top)],
            Brush.Down(colour.Opacity(0), colour.Opacity(strength * 0.3), colour.Opacity(strength)));
        site.Painter.Glow(lamp.X, lamp.Y, 20, 15, colour, strength: 0.9);
    }

    public static void Billboard(
        this Site site,
        double x,
        double y,
        double width,
        double height,
        string text,
        SKColor light,
        double z = 0.6,
        double foot = 0)
    {
        foreach (var leg in new[] { x + width * 0.2, x + width * 0.8 })
        {
            site.Line([(leg, y, foot), (leg, y, z)], Hue.DarkIron, width: 6);
        }

        var board = site.Block(x, y - 0.05, width, 0.07, height, Hue.Indigo, floor: z);
        board.LeftWall
            .Rectangle(0.05, 0.05, width - 0.1, height - 0.1, light.Darker(0.35), light.Darker(0.7))
            .Letters(text, width / 2, height * 0.28, height * 0.46, light);
        Spot edge = (x, board.Front, board.Top);
        site.Bulbs((int)(width * 6), edge, edge with { X = board.Right }, Palette.Lamp, radius: 2.6);
    }
}
