using Velmora.Art.Vehicles;

namespace Velmora.Art.Items;

/// <summary>Where the menus lead. Every icon fills a box of 100 by 100.</summary>
internal static class Places
{
    public static void Campaign(Painter icon)
    {
        icon.Polygon([(6, 22), (36, 10), (36, 80), (6, 92)], Brush.Down(Rgb(0xfff0cc), Rgb(0xe8bd7c)));
        icon.Polygon([(36, 10), (66, 24), (66, 94), (36, 80)], Rgb(0xc89a62));
        icon.Polygon([(66, 24), (94, 12), (94, 82), (66, 94)], Brush.Down(Rgb(0xffe8b8), Rgb(0xd8a868)));
        icon.Stroke(new Pen(16, 74).BendTo(30, 60, 40, 64).BendTo(50, 68, 62, 50), Rgb(0xa0304f), width: 5);
        icon.Polygon([(66, 8), (94, 18), (66, 30)], Palette.Red);
        icon.Line([(65, 8), (65, 54)], Rgb(0x5a2440), width: 5);
    }

    public static void Crimes(Painter icon)
    {
        var mask = new Pen(4, 34)
            .BendTo(24, 20, 50, 30)
            .BendTo(76, 20, 96, 34)
            .BendTo(98, 62, 76, 70)
            .BendTo(60, 72, 50, 56)
            .BendTo(40, 72, 24, 70)
            .BendTo(2, 62, 4, 34)
            .Close();
        var eyes = new Pen(18, 44)
            .BendTo(32, 36, 42, 50)
            .BendTo(30, 60, 20, 54)
            .Close()
            .MoveTo(82, 44)
            .BendTo(68, 36, 58, 50)
            .BendTo(70, 60, 80, 54)
            .Close();
        icon.Solid(mask, Rgb(0x8d6bff), shadowWidth: 40);
        icon.Fill(eyes, Rgb(0xfffbe8));
        icon.Dot(33, 49, 4, Rgb(0x1d1038));
        icon.Dot(69, 49, 4, Rgb(0x1d1038));
    }

    public static void Empire(Painter icon)
    {
        var tower = Shape.Polygon(
        [
            (30, 96), (30, 40), (40, 40), (40, 22), (46, 22), (50, 4),
            (54, 22), (60, 22), (60, 40), (70, 40), (70, 96),
        ]);
        icon.Solid(tower, Palette.Gold, shadowWidth: 14);
        icon.Solid(Shape.Rectangle(6, 56, 24, 40), Rgb(0xa88cff), shadowWidth: 8);
        icon.Solid(Shape.Rectangle(70, 50, 24, 46), Rgb(0x8f6ef0), shadowWidth: 10);
        Windows(icon, 40, 53, width: 7, height: 9, Rgb(0x5a2c10), 48, 62, 76);
        Windows(icon, 11, 20, width: 5, height: 7, Rgb(0xffe9a0), 64, 78);
        Windows(icon, 76, 85, width: 5, height: 7, Rgb(0xffe9a0), 59, 73);
    }

    public static void Shop(Painter icon)
    {
        icon.Stroke(new Pen(32, 38).LineTo(32, 26).ArcTo(18, 18, 68, 26).LineTo(68, 38), Rgb(0xffd27a), width: 8);
        icon.Solid(Shape.Polygon([(14, 34), (86, 34), (94, 92), (6, 92)]), Rgb(0xff4f7f), shadowWidth: 28);
        icon.Coin(50, 64, radius: 17);
    }

    public static void Clans(Painter icon)
    {
        var shield = new Pen(50, 4)
            .LineTo(92, 16)
            .LineTo(92, 46)
            .BendTo(90, 78, 50, 96)
            .BendTo(10, 78, 8, 46)
            .LineTo(8, 16)
            .Close();
        icon.Solid(shield, Palette.Blue, shadowWidth: 40);
        icon.Stroke(shield, Palette.Gold, width: 5);
        icon.Polygon([(30, 62), (26, 34), (40, 46), (50, 28), (60, 46), (74, 34), (70, 62)], Palette.PaleGold);
        icon.Rectangle(30, 66, 40, 6, Palette.PaleGold, radius: 2);
    }

    public static void Copter(Painter icon) =>
        icon.At(48, 56, scale: 0.66, degrees: 0, () => Helicopter.Paint(icon, 225, Rgb(0xffb93a)));

    private static void Windows(
        Painter icon, double left, double right, double width, double height, SKColor light, params double[] rows)
    {
        foreach (var y in rows)
        {
            icon.Rectangle(left, y, width, height, light, radius: 1);
            icon.Rectangle(right, y, width, height, light, radius: 1);
        }
    }
}
