namespace Velmora.Art.Items.Supplies;

/// <summary>What puts a crew back on its feet. Every icon fills a box of 100 by 100.</summary>
internal static class Medicine
{
    /// <summary>A standing roll with its end hanging out.</summary>
    public static void Bandages(Painter icon)
    {
        var gauze = Rgb(0xfff0dc);
        icon.Solid(Shape.Polygon([(50, 60), (98, 74), (98, 96), (50, 84)]), gauze, shadowWidth: 7);
        icon.Solid(
            new Pen(6, 26).LineTo(74, 26).LineTo(74, 76).CurveTo(70, 96, 10, 96, 6, 76).Close(),
            gauze,
            shadowWidth: 13);
        icon.Oval(40, 26, 34, 19, Palette.White);
        icon.OvalLine(40, 26, 20, 10, Rgb(0xe0a890), width: 4);
        icon.Line([(8, 58), (70, 62)], Rgb(0xe0a890), width: 4);
    }

    public static void FirstAid(Painter icon)
    {
        Handle(icon, y: 30);
        icon.Solid(Shape.Rectangle(8, 28, 84, 62, radius: 9), Palette.Green, shadowWidth: 12);
        icon.Plus(48, 59, 18, Palette.White);
    }

    /// <summary>The large bag that the doctor brings.</summary>
    public static void MedKit(Painter icon)
    {
        Handle(icon, y: 24);
        icon.Solid(
            new Pen(22, 26).LineTo(78, 26).CurveTo(98, 40, 98, 60, 96, 92).LineTo(4, 92).CurveTo(2, 60, 2, 40, 22, 26).Close(),
            Rgb(0xc8603a),
            shadowWidth: 14);
        icon.Solid(Shape.Rectangle(16, 20, 68, 13, radius: 5), Palette.Gold, shadowWidth: 8);
        icon.Rectangle(44, 27, 12, 12, Palette.Gold, radius: 3);
        icon.Solid(Shape.Circle(48, 65, 20), Palette.White, shadowWidth: 5);
        icon.Line([(46, 54), (46, 76)], Palette.Green, width: 8);
        icon.Line([(35, 65), (57, 65)], Palette.Green, width: 8);
    }

    public static void TeamRecovery(Painter icon)
    {
        Drink(icon, 29, 22, scale: 1, Palette.Cyan);
        Drink(icon, 71, 22, scale: 1, Palette.Pink);
    }

    /// <summary>The same for a thirsty crew, in a crate.</summary>
    public static void TeamRecoveryXl(Painter icon)
    {
        Drink(icon, 20, 20, scale: 0.9, Palette.Cyan);
        Drink(icon, 50, 20, scale: 0.9, Palette.Pink);
        Drink(icon, 80, 20, scale: 0.9, Palette.Green);
        icon.Solid(Shape.Rectangle(1, 54, 98, 42, radius: 6), Palette.Gold, shadowWidth: 14);
        icon.Text("XL", 47, 90, TextStyle.Title(42, Rgb(0x7a3a12)).Centred);
    }

    public static void EnergyDrink(Painter icon)
    {
        icon.Solid(
            Shape.Polygon([(32, 6), (68, 6), (76, 16), (76, 86), (68, 96), (32, 96), (24, 86), (24, 16)]),
            Rgb(0x3a3fd0),
            shadowWidth: 12);
        icon.Rectangle(32, 4, 36, 7, Rgb(0xdfe6ff), radius: 3);
        icon.Polygon([(56, 22), (31, 56), (47, 56), (41, 84), (68, 46), (52, 46)], Palette.Gold);
    }

    public static void ReviveKit(Painter icon) => Revive(icon, x: 8, y: 6, scale: 0.9);

    public static void TeamReviveKit(Painter icon)
    {
        icon.Solid(Emblem.Heart.Placed(-4, 2, scale: 0.56), Rgb(0xff8aa8), shadowWidth: 9);
        icon.Solid(Emblem.Heart.Placed(48, 2, scale: 0.56), Rgb(0xff8aa8), shadowWidth: 9);
        Revive(icon, x: 13, y: 20, scale: 0.8);
    }

    internal static void Plus(this Painter icon, double x, double y, double reach, SKColor colour)
    {
        icon.Rectangle(x - reach, y - reach * 0.36, reach * 2, reach * 0.72, colour, radius: reach * 0.12);
        icon.Rectangle(x - reach * 0.36, y - reach, reach * 0.72, reach * 2, colour, radius: reach * 0.12);
    }

    private static void Revive(Painter icon, double x, double y, double scale) => icon.At(x, y, scale, degrees: 0, () =>
    {
        icon.Solid(Emblem.Heart, Palette.Red, shadowWidth: 16);
        icon.Polygon([(56, 18), (28, 50), (45, 50), (38, 76), (70, 42), (52, 42)], Palette.PaleGold);
    });

    private static void Drink(Painter icon, double x, double y, double scale, SKColor colour) =>
        icon.At(x, y, scale, degrees: 0, () =>
        {
            icon.Rectangle(-5, -6, 10, 10, colour.Shaded(0.3));
            icon.Rectangle(-8, -17, 16, 13, Palette.White, radius: 4);
            icon.Solid(
                new Pen(-13, 0)
                    .LineTo(13, 0)
                    .BendTo(18, 4, 18, 14)
                    .LineTo(14, 38)
                    .LineTo(18, 50)
                    .LineTo(18, 70)
                    .LineTo(-18, 70)
                    .LineTo(-18, 50)
                    .LineTo(-14, 38)
                    .LineTo(-18, 14)
                    .BendTo(-18, 4, -13, 0)
                    .Close(),
                colour,
                shadowWidth: 9);
            icon.Line([(-9, 24), (5, 24)], Palette.White, width: 5);
        });

    private static void Handle(Painter icon, double y) =>
        icon.Stroke(new Pen(34, y).LineTo(34, y - 14).LineTo(66, y - 14).LineTo(66, y), Rgb(0xcfc6ff), width: 8);
}
