using Velmora.Art.Items.Loot;

namespace Velmora.Art.Items.Casino;

/// <summary>What turns on the reels of the slot machine. Every icon fills a box of 100 by 100.</summary>
internal static class SlotSymbols
{
    public static void Watermelon(Painter icon)
    {
        SKPath slice = new Pen(2, 30).LineTo(98, 30).CurveTo(96, 102, 4, 102, 2, 30).Close();
        icon.Solid(slice, Rgb(0x2fb85a), shadowWidth: 12);
        icon.Fill(slice.Placed(8, 4.8, scale: 0.84), Rgb(0xe6ffc9));
        icon.Fill(slice.Placed(13, 7.5, scale: 0.74), Rgb(0xff4a5f));
        foreach (var (x, y) in new[] { (26, 42), (42, 50), (58, 50), (74, 42), (50, 68) })
        {
            icon.Oval(x, y, 3.4, 5.5, Rgb(0x3a1038));
        }
    }

    public static void Bell(Painter icon)
    {
        icon.Dot(50, 86, 11, Rgb(0xc4761f));
        icon.Solid(
            new Pen(50, 4).CurveTo(82, 6, 76, 50, 94, 76).LineTo(6, 76).CurveTo(24, 50, 18, 6, 50, 4).Close(),
            Palette.Gold,
            shadowWidth: 15);
        icon.Line([(10, 76), (90, 76)], Palette.PaleGold, width: 9);
    }

    public static void Diamond(Painter icon) => Jewelry.Diamond(icon, x: 50, y: 46, size: 1.75, Rgb(0x6fdcff));

    public static void Bar(Painter icon)
    {
        icon.Solid(Shape.Rectangle(2, 24, 96, 52, radius: 8), Palette.Gold, shadowWidth: 9);
        icon.Rectangle(9, 32, 80, 36, Rgb(0x2a1f5e), radius: 4);
        icon.Text("BAR", 49, 65, TextStyle.Title(40, Palette.White).Centred);
    }

    public static void Cherry(Painter icon)
    {
        icon.Stroke(new Pen(28, 60).BendTo(34, 26, 62, 10).BendTo(60, 36, 72, 58), Rgb(0x3fae5a), width: 6);
        icon.Solid(
            new Pen(60, 12).BendTo(78, -4, 98, 14).BendTo(78, 32, 60, 12).Close(), Rgb(0x5fd44a), shadowWidth: 7);
        icon.Solid(Shape.Circle(26, 74, 23), Palette.Red, shadowWidth: 9);
        icon.Solid(Shape.Circle(74, 72, 23), Palette.Red, shadowWidth: 9);
        icon.Dot(18, 67, 5, Palette.White);
        icon.Dot(66, 65, 5, Palette.White);
    }

    public static void Lemon(Painter icon) => icon.At(50, 52, scale: 1, degrees: -28, () =>
    {
        icon.Solid(
            new Pen(-50, 0)
                .CurveTo(-40, -4, -30, -34, 0, -34)
                .CurveTo(30, -34, 40, -6, 50, 0)
                .CurveTo(40, 6, 30, 34, 0, 34)
                .CurveTo(-30, 34, -40, 4, -50, 0)
                .Close(),
            Rgb(0xffe03a),
            shadowWidth: 12);
        icon.Stroke(new Pen(-26, -6).BendTo(-18, -22, -2, -23), Palette.White, width: 5);
    });

    public static void Heart(Painter icon) => icon.Solid(Emblem.Heart, Palette.Pink, shadowWidth: 18);

    public static void Seven(Painter icon)
    {
        SKPath seven = new Pen(12, 6)
            .LineTo(92, 6)
            .LineTo(92, 26)
            .CurveTo(66, 50, 60, 70, 58, 96)
            .LineTo(28, 96)
            .CurveTo(30, 66, 42, 46, 60, 30)
            .LineTo(32, 30)
            .LineTo(28, 40)
            .LineTo(12, 40)
            .Close();
        icon.Stroke(seven, Palette.PaleGold, width: 7);
        icon.Solid(seven, Rgb(0xf0203f), shadowWidth: 9);
    }
}
