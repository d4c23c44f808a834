namespace Velmora.Art.Rooms;

/// <summary>Where somebody new steps into the light. Lights, rays and fog are white, for the colour of the rank.</summary>
public static class RevealStage
{
    /// <summary>Where the light comes from, and the card of whoever is new.</summary>
    public static readonly Point Middle = (FullScreen.Middle, 940);

    private const double Width = FullScreen.Width;
    private const double Height = FullScreen.Height;

    /// <summary>Where the curtain ends.</summary>
    private const double Floor = 1520;

    /// <summary>Half of the rays are long. The others are as long in <see cref="OtherRays"/>.</summary>
    private const int LongRays = 8;
    private const double RayLength = 840;

    public static readonly Picture View = FullScreen.Create("reveal_stage", painter =>
    {
        painter.Rectangle(
            0, 0, Width, Height, Brush.Down(Rgb(0x120a34), Rgb(0x2c1764), Rgb(0x3a1a70), Rgb(0x0f0830)).At(0, 0.34f, 0.62f, 1));
        Curtain(painter);
        painter.Glow(Middle.X, 900, 900, 1000, Palette.Purple, strength: 0.4);
        Boards(painter);
        Footlights(painter);
        foreach (var (lamp, target) in new[] { (90, 681), (340, 681), (902, 561), (1152, 561) })
        {
            Beam(painter, lamp, target);
        }
    });

    /// <summary>Behind the card, from its middle on.</summary>
    public static readonly Picture Rays = new("reveal_rays", painter => DrawRays(painter, turn: 0), Around(RayLength));

    /// <summary>Rays that fade into these seem to turn, which would cost more than everything else on the stage.</summary>
    public static readonly Picture OtherRays =
        new("reveal_other_rays", painter => DrawRays(painter, turn: Math.PI / LongRays), Around(RayLength));

    public static readonly Picture Glow = new("reveal_glow", painter => painter.Glow(0, 0, 560, Palette.White, strength: 0.8), Around(560));

    public static readonly Picture Spark =
        new("reveal_spark", painter => painter.Fill(Shape.Star(0, 0, radius: 90, waist: 0.2, points: 4), Palette.White), Around(90));

    /// <summary>Parts to both sides before somebody comes: as wide as the screen, 900 high, with soft borders beyond.</summary>
    public static readonly Picture Fog = new("reveal_fog", painter =>
    {
        var random = new Random(5);
        for (var puff = 0; puff < 46; puff++)
        {
            var (x, y) = (random.NextDouble() * Width, 160 + random.NextDouble() * 580);
            painter.Glow(x, y, 150 + random.NextDouble() * 170, 90 + random.NextDouble() * 90, Palette.White, strength: 0.26);
        }
    }, Shape.Area(-320, -20, Width + 640, 940));

    private static SKRect Around(double reach) => Shape.Area(-reach, -reach, 2 * reach, 2 * reach);

    private static void DrawRays(Painter painter, double turn)
    {
        var light = Brush.Round(Palette.White.Opacity(0.62), Palette.White.Opacity(0));
        painter.Fill(Shape.Rays((0, 0), RayLength, LongRays, width: 0.2, turn), light);
        painter.Fill(Shape.Rays((0, 0), RayLength * 0.76, LongRays, width: 0.11, turn + Math.PI / LongRays), light);
    }

    private static void Curtain(Painter painter)
    {
        const double Fold = Width / 18;
        var light = Brush.Across(
            Palette.Ink.Opacity(0.5), Rgb(0x7a3fc0).Opacity(0.3), Palette.Ink.Opacity(0.1), Palette.Ink.Opacity(0.5));
        for (var x = 0.0; x < Width - 1; x += Fold)
        {
            painter.Rectangle(x, 0, Fold, Floor, light);
        }

        painter.Rectangle(0, 1180, Width, Floor - 1180, Brush.Down(Palette.Ink.Opacity(0), Palette.Ink.Opacity(0.75)));
    }

    private static void Boards(Painter painter)
    {
        painter.Rectangle(0, Floor, Width, Height - Floor, Brush.Down(Rgb(0x4a2480), Rgb(0x1a0d44), Palette.Ink));
        for (var board = -9; board <= 9; board++)
        {
            painter.Line([(Middle.X + board * 74, Floor), (Middle.X + board * 190, Height)], Palette.Ink.Opacity(0.4), width: 3);
        }

        painter.Rectangle(0, Floor - 6, Width, 8, Palette.Gold.Opacity(0.8));
        painter.Glow(Middle.X, 1640, 560, 150, Palette.Lamp, strength: 0.7);
        painter.Oval(Middle.X, 1640, 430, 92, Palette.PaleGold.Opacity(0.2));
    }

    private static void Footlights(Painter painter)
    {
        for (var lamp = -4; lamp <= 4; lamp++)
        {
            var x = Middle.X + lamp * 140;
            painter.Glow(x, 2060, 100, 130, Palette.Amber, strength: 0.5);
            painter.Rectangle(x - 34, 2070, 68, 46, Brush.Down(Palette.Lamp, Palette.DarkGold), radius: 20);
        }
    }

    private static void Beam(Painter painter, double lamp, double target)
    {
        painter.Polygon(
            [(lamp - 16, 0), (lamp + 16, 0), (target + 250, 1640), (target - 250, 1640)],
            Brush.Down(Palette.PaleGold.Opacity(0.34), Palette.PaleGold.Opacity(0.05)));
        painter.Glow(lamp, 0, 90, 60, Palette.PaleGold, strength: 0.9);
    }
}
