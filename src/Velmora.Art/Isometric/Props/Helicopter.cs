namespace Velmora.Art.Isometric.Props;

/// <summary>A helicopter with its nose to the lower left.</summary>
public static class Helicopters
{
    private static readonly SKColor Metal = Rgb(0xd9d2ff);
    private static readonly SKColor Blade = Rgb(0xf1edff);

    private static readonly SKPath Body = new Pen(-62, 22)
        .CurveTo(-66, 0, -44, -26, -10, -34)
        .CurveTo(18, -40, 42, -28, 44, -10)
        .CurveTo(46, 8, 26, 24, 2, 34)
        .CurveTo(-24, 44, -58, 44, -62, 22)
        .Close();

    private static readonly SKPath Windscreen = new Pen(-60, 20)
        .CurveTo(-62, 2, -44, -18, -24, -26)
        .CurveTo(-14, -14, -14, 8, -22, 26)
        .CurveTo(-36, 32, -56, 32, -60, 20)
        .Close();

    private static readonly SKPath Stripe = new Pen(-20, 30).CurveTo(0, 28, 28, 16, 44, -8);

    public static void Helicopter(this Site site, Spot place, double size, SKColor colour)
    {
        Point middle = place;
        site.Painter.At(middle.X, middle.Y, size, degrees: 0, () => site.Painter.Helicopter(colour));
    }

    /// <summary>About 220 wide, with the origin in the middle of the body.</summary>
    public static void Helicopter(this Painter painter, SKColor colour)
    {
        painter.Skid(-34, 20, Rgb(0x7a72b8));
        painter.Skid(2, 42, Rgb(0xd0c9ff));
        painter.Polygon([(18, -14), (92, -56), (97, -50), (30, 8)], colour.Darker(0.2));
        painter.Polygon([(86, -70), (99, -74), (100, -44), (88, -38)], Palette.Gold);
        painter.Dot(98, -53, 15, Rgb(0xe6e0ff).Opacity(0.28));

        painter.TwoTone(Body, colour.Lighter(0.14), colour.Darker(0.4), width: 22, height: 6);
        painter.Rim(Body, Palette.Cyan, width: 3.5);
        painter.Fill(Windscreen, Brush.Diagonal(Rgb(0xeafcff), Rgb(0x4fb6ff), Rgb(0x2a57c8)));
        painter.Polygon([(-6, -22), (14, -28), (16, -6), (-8, 4)], Brush.Down(Rgb(0xffedb0), Rgb(0xff9f45)));
        painter.Stroke(Stripe, Palette.Gold, width: 4);

        painter.Line([(-2, -34), (-2, -50)], Metal, width: 5);
        painter.Oval(-2, -52, 112, 40, Metal.Opacity(0.16));
        painter.Line([(-102, -68), (98, -36)], Blade.Opacity(0.75), width: 4);
        painter.Line([(-70, -26), (66, -78)], Blade.Opacity(0.45), width: 4);
        painter.Dot(-2, -51, 6, Blade);
        painter.Glow(-58, 34, 20, Palette.Red, strength: 0.9);
    }

    private static void Skid(this Painter painter, double x, double y, SKColor colour)
    {
        painter.Line([(x - 44, y + 31), (x + 38, y - 27)], colour, width: 5);
        painter.Line([(x - 22, y + 15), (x - 20, y - 14)], colour, width: 4);
        painter.Line([(x + 18, y - 13), (x + 14, y - 36)], colour, width: 4);
    }
}
