using Velmora.Art.Skin;

namespace Velmora.Art.Items;

/// <summary>Signs for states and tools. Every icon fills a box of 100 by 100.</summary>
internal static class Signs
{
    public static void Energy(Painter icon) => icon.Solid(
        Shape.Polygon([(58, 4), (16, 56), (44, 56), (36, 96), (84, 40), (54, 40)]), Palette.Gold, shadowWidth: 12);

    public static void Power(Painter icon)
    {
        icon.Solid(ShieldOutline(), Palette.Red, shadowWidth: 36);
        icon.Fill(Shape.Star(50, 51, radius: 27, waist: 0.47), Rgb(0xfff1f4));
    }

    /// <summary>Nobody can attack.</summary>
    public static void Shield(Painter icon)
    {
        icon.Solid(ShieldOutline(), Palette.Blue, shadowWidth: 36);
        icon.Line([(31, 50), (45, 65), (70, 34)], Palette.White, width: 10);
    }

    public static void Heart(Painter icon)
    {
        var heart = new Pen(50, 90)
            .CurveTo(18, 64, 6, 48, 8, 30)
            .CurveTo(12, 10, 36, 8, 50, 28)
            .CurveTo(64, 8, 88, 10, 92, 30)
            .CurveTo(94, 48, 82, 64, 50, 90)
            .Close();
        icon.Solid(heart, Palette.Red, shadowWidth: 18);
    }

    public static void Clock(Painter icon)
    {
        icon.Dot(50, 50, 42, Rgb(0xf3edff));
        icon.Fill(new Pen(50, 8).ArcTo(42, 42, 50, 92).Close(), Rgb(0xb9a8ea));
        icon.Ring(50, 50, 42, Palette.Gold, width: 7);
        icon.Line([(50, 26), (50, 52), (66, 62)], Rgb(0x2a1a66), width: 8);
    }

    public static void Lock(Painter icon)
    {
        var shackle = new Pen(30, 46).LineTo(30, 32).ArcTo(20, 20, 70, 32).LineTo(70, 46);
        var keyhole = Rgb(0x5a2f18);
        icon.Stroke(shackle, Rgb(0xcfc6ff), width: 10);
        icon.Solid(Shape.Rectangle(18, 44, 64, 48, radius: 10), Palette.Gold, shadowWidth: 20);
        icon.Dot(50, 64, 7, keyhole);
        icon.Line([(50, 66), (50, 78)], keyhole, width: 6);
    }

    /// <summary>There is an explanation.</summary>
    public static void Info(Painter icon)
    {
        icon.Dot(50, 20, 11, Palette.White);
        icon.Solid(Shape.Rectangle(40, 38, 20, 50, radius: 8), Palette.White, shadowWidth: 8);
    }

    /// <summary>Two things belong together.</summary>
    public static void Link(Painter icon) => icon.At(50, 50, scale: 1, degrees: -45, () =>
    {
        foreach (var x in new[] { -43, -7 })
        {
            var ring = Shape.Rectangle(x, -18, 50, 36, radius: 18);
            icon.Stroke(ring, Palette.Ink, width: 18);
            icon.Stroke(ring, Palette.Gold, width: 10);
        }

        icon.Line([(-10, -18), (-2, -18)], Palette.Gold, width: 10);
    });

    public static void Mail(Painter icon)
    {
        icon.Solid(Shape.Rectangle(8, 22, 84, 58, radius: 9), Rgb(0xd9d0ff), shadowWidth: 26);
        icon.Line([(12, 28), (50, 58), (88, 28)], Rgb(0x6a55d2), width: 7);
    }

    public static void Gear(Painter icon)
    {
        const int Corners = 32;
        Point middle = (50, 50);
        var rim = new Point[Corners];
        for (var i = 0; i < Corners; i++)
        {
            var radius = i % 4 < 2 ? 44 : 33;
            rim[i] = middle.Around(radius, radius, i * Math.Tau / Corners);
        }

        icon.Solid(Shape.Polygon(rim).Without(Shape.Circle(50, 50, 15)), Palette.Lavender, shadowWidth: 12);
    }

    public static void List(Painter icon)
    {
        icon.Solid(Shape.Rectangle(18, 10, 64, 82, radius: 8), Rgb(0xe9e2ff), shadowWidth: 22);
        icon.Solid(Shape.Rectangle(34, 4, 32, 16, radius: 6), Palette.Gold, shadowWidth: 8);
        foreach (var y in new[] { 36, 54, 72 })
        {
            icon.Line([(28, y), (33, y + 5), (41, y - 6)], Rgb(0x3fc07a), width: 6);
            icon.Line([(50, y), (72, y)], Rgb(0x7a6cc8), width: 6);
        }
    }

    public static void Arrow(Painter icon)
    {
        icon.Line([(18, 50), (74, 50)], Palette.Green, width: 13);
        icon.Line([(54, 26), (80, 50), (54, 74)], Palette.Green, width: 13);
    }

    public static void Higher(Painter icon) => icon.Fill(new Pen(50, 22).LineTo(90, 76).LineTo(10, 76).Close(), Palette.White);

    public static void Lower(Painter icon) => icon.Fill(new Pen(50, 78).LineTo(90, 24).LineTo(10, 24).Close(), Palette.White);

    /// <summary>What there is to tap lies below its finger.</summary>
    public static void Hand(Painter icon)
    {
        var crease = Rgb(0xb7a9e6);
        icon.Solid(Shape.Rectangle(28, 4, 48, 20, radius: 6), Palette.Gold, shadowWidth: 12);
        icon.Solid(Shape.Rectangle(14, 30, 22, 36, radius: 11), Palette.White, shadowWidth: 0);
        icon.Solid(Shape.Rectangle(32, 40, 17, 56, radius: 8.5), Palette.White, shadowWidth: 5);
        icon.Solid(Shape.Rectangle(24, 20, 58, 48, radius: 15), Palette.White, shadowWidth: 12);
        icon.Line([(50, 50), (50, 67)], crease, width: 4);
        icon.Line([(66, 50), (66, 67)], crease, width: 4);
    }

    public static void Pause(Painter icon)
    {
        icon.Rectangle(24, 20, 19, 60, Palette.White, radius: 4);
        icon.Rectangle(57, 20, 19, 60, Palette.White, radius: 4);
    }

    /// <summary>Each colour points at the one that it beats.</summary>
    public static void Colours(Painter icon)
    {
        Point middle = (50, 54);
        foreach (var (i, colour) in new[] { Tone.Green, Tone.Blue, Tone.Red }.Index())
        {
            var angle = i * Math.Tau / 3 - Math.PI / 2;
            var (x, y) = middle.Around(32, 32, angle);
            new ColourTag(colour).Draw(icon, SKRect.Create((float)x - 15, (float)y - 14, 30, 28));
            icon.Line([middle.Around(37, 37, angle + 0.75), middle.Around(37, 37, angle + 1.25)], Palette.PaleGold, width: 5);
            icon.Line(
                [middle.Around(44, 44, angle + 1.12), middle.Around(37, 37, angle + 1.34), middle.Around(29, 29, angle + 1.12)],
                Palette.PaleGold,
                width: 5);
        }
    }

    public static void Hammer(Painter icon) => icon.At(46, 54, scale: 1, degrees: 32, () =>
    {
        icon.Solid(Shape.Rectangle(-7, -24, 14, 72, radius: 6), Rgb(0xc98a4a), shadowWidth: 5);
        icon.Solid(Shape.Rectangle(-8, 20, 16, 30, radius: 7), Palette.Red, shadowWidth: 6);
        icon.Solid(
            new Pen(-38, -46)
                .LineTo(-24, -46)
                .LineTo(-18, -41)
                .LineTo(8, -41)
                .CurveTo(28, -41, 42, -32, 46, -12)
                .CurveTo(32, -22, 22, -21, 8, -19)
                .LineTo(-18, -19)
                .LineTo(-24, -14)
                .LineTo(-38, -14)
                .Close(),
            Rgb(0xb9b4e6),
            shadowWidth: 7);
    });

    public static void Cross(Painter icon)
    {
        icon.Line([(24, 24), (76, 76)], Palette.Red, width: 17);
        icon.Line([(76, 24), (24, 76)], Palette.Red, width: 17);
    }

    public static void Check(Painter icon) => icon.Line([(18, 54), (42, 78), (84, 26)], Palette.Green, width: 17);

    public static void Back(Painter icon) => icon.Line([(62, 18), (32, 50), (62, 82)], Palette.White, width: 13);

    public static void Plus(Painter icon)
    {
        icon.Line([(50, 20), (50, 80)], Palette.White, width: 16);
        Minus(icon);
    }

    public static void Minus(Painter icon) => icon.Line([(20, 50), (80, 50)], Palette.White, width: 16);

    private static SKPath ShieldOutline() => new Pen(50, 4)
        .LineTo(90, 18)
        .LineTo(90, 48)
        .BendTo(88, 78, 50, 96)
        .BendTo(12, 78, 10, 48)
        .LineTo(10, 18)
        .Close();
}
