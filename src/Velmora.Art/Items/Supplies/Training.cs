namespace Velmora.Art.Items.Supplies;

/// <summary>For the training camp. Every icon fills a box of 100 by 100.</summary>
internal static class Training
{
    public static void Meat(Painter icon)
    {
        var steak = new Pen(8, 56)
            .CurveTo(2, 26, 30, 8, 56, 14)
            .CurveTo(84, 18, 100, 38, 94, 58)
            .CurveTo(88, 78, 66, 68, 54, 78)
            .CurveTo(36, 96, 12, 84, 8, 56)
            .Close();
        icon.Solid(steak, Rgb(0xffe0d0), shadowWidth: 6);
        icon.At(7, 7, scale: 0.85, degrees: 0, () => icon.Solid(steak, Rgb(0xe8484f), shadowWidth: 9));
        icon.Solid(Shape.Circle(34, 50, 12), Rgb(0xfff6ea), shadowWidth: 5);
        icon.Stroke(new Pen(58, 34).BendTo(74, 34, 78, 48), Rgb(0xffb0a8), width: 5);
    }

    public static void BoxingGloves(Painter icon)
    {
        icon.At(100, 2, scale: 0.82, degrees: 8, () => Glove(icon, mirrored: true));
        icon.At(0, 14, scale: 0.86, degrees: -6, () => Glove(icon, mirrored: false));
    }

    public static void Dumbbell(Painter icon) => icon.At(50, 50, scale: 1, degrees: -28, () =>
    {
        icon.Rectangle(-44, -6, 88, 12, Rgb(0xdfe6ff), radius: 5);
        foreach (var side in new[] { -1, 1 })
        {
            icon.Solid(Shape.Rectangle(side * 30 - 8, -30, 16, 60, radius: 5), Rgb(0x7a6cf0), shadowWidth: 6);
            icon.Solid(Shape.Rectangle(side * 44 - 6, -20, 12, 40, radius: 4), Rgb(0x7a6cf0), shadowWidth: 5);
        }
    });

    public static void Kettlebell(Painter icon)
    {
        icon.Stroke(
            new Pen(30, 52).LineTo(24, 22).BendTo(24, 10, 36, 10).LineTo(64, 10).BendTo(76, 10, 76, 22).LineTo(70, 52),
            Rgb(0x9a90e8),
            width: 12);
        icon.Solid(Shape.Circle(50, 64, 33), Rgb(0x5b52b8), shadowWidth: 13);
        icon.Dot(47, 64, 17, Palette.Gold);
        icon.Text("24", 47, 73, TextStyle.Title(25, Rgb(0x5a2f18)).Centred);
    }

    /// <summary>A tub that promises a lot.</summary>
    public static void Proteins(Painter icon)
    {
        icon.Solid(Shape.Rectangle(14, 22, 72, 75, radius: 9), Rgb(0x35307a), shadowWidth: 12);
        icon.Solid(Shape.Rectangle(10, 4, 80, 22, radius: 6), Palette.Red, shadowWidth: 13);
        icon.Rectangle(14, 40, 72, 40, Palette.Gold);
        var arm = new Pen(28, 74)
            .LineTo(27, 56)
            .BendTo(25, 44, 33, 43)
            .BendTo(43, 42, 42, 49)
            .LineTo(38, 54)
            .LineTo(39, 61)
            .CurveTo(44, 47, 60, 46, 64, 58)
            .LineTo(74, 60)
            .LineTo(74, 74)
            .CurveTo(62, 80, 44, 79, 28, 74)
            .Close();
        icon.Fill(arm, Rgb(0x6a2a3a));
    }

    public static void Target(Painter icon)
    {
        icon.Solid(Shape.Circle(50, 50, 47), Palette.Red, shadowWidth: 10);
        icon.Dot(49, 50, 34, Palette.White);
        icon.Dot(49, 50, 22, Palette.Red);
        icon.Dot(49, 50, 10, Palette.White);
        icon.Dot(66, 34, 5.5, Rgb(0x2a1f5e));
        icon.Dot(54, 62, 5.5, Rgb(0x2a1f5e));
    }

    private static void Glove(Painter icon, bool mirrored)
    {
        var side = mirrored ? -1 : 1;
        var glove = new Pen(side * 12, 62)
            .CurveTo(0, 34, side * 6, 4, side * 34, 6)
            .CurveTo(side * 60, 6, side * 66, 30, side * 58, 46)
            .LineTo(side * 52, 66)
            .Close();
        var thumb = Shape.Oval(side * 52, 40, 12, 17).Turned(side * 20, (side * 52, 40));
        icon.Solid(glove, Palette.Red, shadowWidth: 12);
        icon.Solid(thumb, Palette.Red, shadowWidth: 6);
        icon.Solid(
            Shape.Rectangle(Math.Min(side * 12, side * 54), 64, 42, 24, radius: 5), Palette.White, shadowWidth: 8);
    }
}
