namespace Velmora.Art.Items;

/// <summary>What a player is given or wins. Every icon fills a box of 100 by 100.</summary>
internal static class Treasures
{
    public static void Key(Painter icon)
    {
        var bow = Shape.Circle(30, 30, 25).Without(Shape.Circle(28, 28, 10));
        var bit = Shape.Polygon(
        [
            (42, 48), (50, 40), (94, 84), (94, 94), (82, 94), (82, 86),
            (74, 86), (74, 78), (66, 78), (66, 70), (62, 68),
        ]);
        icon.Solid(bow.With(bit), Palette.Gold, shadowWidth: 6);
        icon.Sparkle(72, 20, 9);
    }

    public static void Card(Painter icon) => icon.At(8, -6, scale: 1, degrees: 9, () =>
    {
        icon.Solid(Shape.Rectangle(10, 24, 80, 54, radius: 8), Rgb(0x5a4fe0), shadowWidth: 30);
        icon.Rectangle(10, 34, 80, 10, Rgb(0x1d1448));
        icon.Rectangle(20, 54, 18, 14, Palette.Gold, radius: 3);
        icon.Line([(48, 58), (78, 58)], Rgb(0xd9d2ff), width: 4);
        icon.Line([(48, 67), (68, 67)], Rgb(0xa79cf0), width: 4);
    });

    public static void Experience(Painter icon) => icon.GoldStar(50, 52, radius: 46);

    public static void Gift(Painter icon)
    {
        var bow = new Pen(50, 30)
            .CurveTo(30, 30, 20, 10, 34, 8)
            .CurveTo(46, 8, 50, 22, 50, 30)
            .CurveTo(50, 22, 54, 8, 66, 8)
            .CurveTo(80, 10, 70, 30, 50, 30)
            .Close();
        icon.Solid(Shape.Rectangle(14, 44, 72, 48, radius: 6), Rgb(0xe8325a), shadowWidth: 26);
        icon.Solid(Shape.Rectangle(8, 30, 84, 20, radius: 6), Rgb(0xff5f7f), shadowWidth: 28);
        icon.Rectangle(42, 30, 16, 62, Palette.Gold);
        icon.Stroke(bow, Palette.Gold, width: 7);
    }

    public static void Trophy(Painter icon)
    {
        var handles = new Pen(26, 20)
            .LineTo(8, 20)
            .BendTo(8, 48, 32, 50)
            .MoveTo(74, 20)
            .LineTo(92, 20)
            .BendTo(92, 48, 68, 50);
        var cup = new Pen(24, 8)
            .LineTo(76, 8)
            .BendTo(78, 52, 57, 60)
            .LineTo(57, 74)
            .LineTo(70, 74)
            .LineTo(70, 90)
            .LineTo(30, 90)
            .LineTo(30, 74)
            .LineTo(43, 74)
            .LineTo(43, 60)
            .BendTo(22, 52, 24, 8)
            .Close();
        icon.Stroke(handles, Palette.DarkGold, width: 7);
        icon.Solid(cup, Palette.Gold, shadowWidth: 14);
    }

    /// <summary>A clan's, to hang round everybody's neck at once.</summary>
    public static void Medal(Painter icon)
    {
        icon.Solid(Shape.Polygon([(12, 2), (40, 2), (60, 44), (42, 54)]), Palette.Blue, shadowWidth: 4);
        icon.Solid(Shape.Polygon([(60, 2), (88, 2), (58, 54), (40, 44)]), Palette.Red, shadowWidth: 10);
        icon.Solid(Shape.Circle(50, 67, 31), Rgb(0xdbe3ff), shadowWidth: 12);
        icon.Ring(49, 67, 22, Rgb(0x8f9ae0), width: 4);
        icon.Fill(Emblem.Crown.Placed(35, 52, scale: 0.28), Rgb(0x5a5fc0));
    }

    public static void Wheel(Painter icon)
    {
        SKColor[] fields =
        [
            Rgb(0xff4f7f), Palette.Gold, Palette.Blue, Palette.Green,
            Rgb(0xa35cff), Rgb(0xff8a3d), Palette.Cyan, Rgb(0xe8e2ff),
        ];
        Point middle = (50, 52);
        icon.Dot(50, 52, 45, Palette.DarkGold);
        for (var i = 0; i < fields.Length; i++)
        {
            var (start, end) = (i * Math.PI / 4, (i + 1) * Math.PI / 4);
            var (first, last) = (middle.Around(39, 39, start), middle.Around(39, 39, end));
            var field = new Pen(50, 52).LineTo(first.X, first.Y).ArcTo(39, 39, last.X, last.Y).Close();
            icon.Fill(field, fields[i]);
        }

        icon.Ring(50, 52, 42, Palette.Gold, width: 6);
        icon.Dot(50, 52, 9, Rgb(0xfff6d8));
        icon.Polygon([(40, 2), (60, 2), (50, 20)], Palette.White);
    }
}
