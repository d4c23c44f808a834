using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>What is at hand when words aren't. Drawn lying flat, then lifted at the right end.</summary>
internal static class Clubs
{
    public static void Bat(Painter painter)
    {
        var bat = new Pen(16, 104)
            .BendTo(8, 102, 11, 93)
            .LineTo(140, 42)
            .BendTo(190, 16, 214, 20)
            .BendTo(230, 26, 222, 42)
            .BendTo(204, 62, 150, 66)
            .LineTo(20, 106)
            .Close();
        var grip = new Pen(16, 104).BendTo(8, 102, 11, 93).LineTo(72, 69).LineTo(78, 87).LineTo(20, 106).Close();
        painter.Solid(bat, Rgb(0xe0a06a), shadowWidth: 6);
        painter.Fill(grip, Rgb(0xe8325a));
        foreach (var wrap in new[] { 0, 13, 26, 39 })
        {
            painter.Line([(26 + wrap, 87 - wrap * 0.39), (32 + wrap, 103 - wrap * 0.32)], Rgb(0x7a1440), width: 3);
        }

        painter.Polygon([(148, 39), (155, 36), (161, 65), (154, 66)], Rgb(0x5a2f4a));
        painter.Line([(164, 32), (204, 24)], Palette.White.Opacity(0.6), width: 4);
    }

    public static void Knuckles(Painter painter)
    {
        var palm = new Pen(44, 70)
            .BendTo(120, 50, 198, 70)
            .BendTo(190, 112, 120, 112)
            .BendTo(52, 112, 44, 70)
            .Close();
        var body = Shape.Rectangle(60, 40, 121, 50).With(palm);
        var holes = new SKPath();
        foreach (var (x, y) in new[] { (60, 46), (100, 36), (141, 36), (181, 46) })
        {
            body = body.With(Shape.Oval(x, y, 29, 31));
            holes = holes.With(Shape.Oval(x, y + 1, 14, 16));
        }

        painter.Solid(body.Without(holes), Palette.Gold, shadowWidth: 5);
        painter.Polygon([(92, 82), (150, 82), (140, 94), (102, 94)], Palette.DarkGold);
        painter.Fill(Shape.Star(121, 88, radius: 9), Rgb(0xfff3c9));
    }

    /// <summary>Opens every door once.</summary>
    public static void Crowbar(Painter painter) => Lifted(painter, () =>
    {
        var bar = new Pen(-112, 14).LineTo(-96, 4).LineTo(72, 4).CurveTo(100, 4, 104, -26, 84, -32);
        painter.Stroke(bar, Rgb(0x8a1f4a), width: 17);
        painter.Stroke(bar, Rgb(0xf0405f), width: 11);
        painter.Line([(-96, 2), (70, 2)], Rgb(0xffc0c8), width: 3);
    });

    /// <summary>Grandmother's last word.</summary>
    public static void RollingPin(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(Shape.Rectangle(-112, -9, 224, 18, radius: 9), Rgb(0xe8505f), shadowWidth: 7);
        painter.Solid(Shape.Rectangle(-74, -24, 148, 48, radius: 12), Rgb(0xf0bd84), shadowWidth: 12);
        painter.Line([(-56, -10), (46, -10)], Rgb(0xffe9c8), width: 6);
    });

    /// <summary>Knocks before it comes in.</summary>
    public static void Sledgehammer(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(Shape.Rectangle(-114, -3, 176, 15, radius: 6), Rgb(0xffb03a), shadowWidth: 6);
        painter.Rectangle(-114, -3, 48, 15, Slot, radius: 6);
        painter.Solid(
            Shape.Polygon([(50, -40), (88, -40), (94, -32), (94, 40), (88, 48), (50, 48), (44, 40), (44, -32)]),
            Steel,
            shadowWidth: 11);
    });

    public static void GolfClub(Painter painter) => Lifted(painter, () =>
    {
        painter.Line([(-112, 14), (88, -6)], Chrome, width: 6);
        painter.Line([(-112, 14), (-58, 8.6)], Rgb(0x2f9f6a), width: 12);
        painter.Solid(
            new Pen(82, -14)
                .LineTo(94, -16)
                .LineTo(97, 8)
                .CurveTo(120, 14, 122, 48, 96, 50)
                .CurveTo(66, 52, 58, 32, 70, 20)
                .BendTo(84, 8, 82, -14)
                .Close(),
            Rgb(0xe0566a),
            shadowWidth: 9);
        painter.Line([(80, 28), (90, 40)], Palette.White.Opacity(0.7), width: 5);
        painter.Solid(Shape.Circle(38, 38, 13), Palette.White, shadowWidth: 6);
        painter.Dot(34, 34, 1.8, Steel);
        painter.Dot(40, 38, 1.8, Steel);
        painter.Dot(34, 43, 1.8, Steel);
    });

    /// <summary>The speciality of the house.</summary>
    public static void FryingPan(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(Shape.Rectangle(-114, -9, 126, 18, radius: 9), Rgb(0x9a4a3a), shadowWidth: 7);
        painter.Solid(Shape.Circle(56, 4, 48), Black, shadowWidth: 12);
        painter.Dot(54, 4, 36, Gunmetal);
        painter.Fill(
            new Pen(40, -20)
                .CurveTo(66, -32, 88, -12, 78, 8)
                .CurveTo(72, 28, 40, 24, 34, 8)
                .CurveTo(30, -4, 32, -14, 40, -20)
                .Close(),
            Palette.White);
        painter.Dot(57, -2, 10, Palette.Gold);
    });

    private static void Lifted(Painter painter, Action draw) => painter.At(120, 60, scale: 1, degrees: -16, draw);
}
