namespace Velmora.Art.Items.Loot;

/// <summary>From the car dealer, without papers: seen from the side, in a box of 100 by 100.</summary>
internal static class Cars
{
    private static readonly SKColor Glass = Rgb(0x2b2a7a);
    private static readonly SKColor Tyre = Rgb(0x241c56);

    public static void Saloon(Painter icon)
    {
        var body = new Pen(3, 74)
            .BendTo(1, 52, 12, 48)
            .LineTo(24, 46)
            .BendTo(34, 28, 46, 28)
            .LineTo(58, 28)
            .BendTo(68, 30, 77, 47)
            .BendTo(97, 50, 98, 62)
            .LineTo(98, 74)
            .Close();
        var window = new Pen(31, 46).BendTo(38, 34, 46, 34).LineTo(57, 34).BendTo(64, 36, 70, 46).Close();
        Car(icon, body, Palette.Blue, window, back: 24, front: 76, radius: 12);
        icon.Rectangle(48, 33, 4, 15, Palette.Blue);
    }

    /// <summary>The smallest car that still fits two and a bag.</summary>
    public static void CityCar(Painter icon)
    {
        var body = new Pen(12, 76)
            .LineTo(12, 46)
            .BendTo(14, 20, 34, 19)
            .LineTo(54, 19)
            .BendTo(68, 22, 76, 44)
            .BendTo(89, 48, 89, 60)
            .LineTo(89, 76)
            .Close();
        var window = new Pen(21, 44).BendTo(22, 27, 34, 26).LineTo(52, 26).BendTo(62, 28, 68, 44).Close();
        Car(icon, body, Rgb(0x9be03a), window, back: 30, front: 72, radius: 12);
        icon.Rectangle(42, 25, 5, 21, Rgb(0x9be03a));
    }

    /// <summary>Smooth as an egg and as quiet.</summary>
    public static void Electric(Painter icon)
    {
        var body = new Pen(3, 74).LineTo(5, 48).CurveTo(24, 26, 44, 22, 58, 27).CurveTo(78, 34, 97, 50, 98, 74).Close();
        var window = new Pen(22, 46).CurveTo(34, 32, 48, 28, 58, 33).BendTo(68, 37, 76, 47).Close();
        Car(icon, body, Rgb(0xe9f2ff), window, back: 24, front: 76, radius: 12);
        icon.Polygon([(52, 48), (40, 63), (49, 63), (45, 76), (61, 59), (51, 59)], Palette.Green);
    }

    public static void Hatchback(Painter icon)
    {
        var body = new Pen(6, 75)
            .LineTo(5, 52)
            .LineTo(18, 25)
            .BendTo(20, 22, 26, 22)
            .LineTo(52, 22)
            .BendTo(62, 24, 73, 46)
            .BendTo(96, 50, 97, 64)
            .LineTo(97, 75)
            .Close();
        var window = new Pen(15, 45).LineTo(23, 29).LineTo(51, 29).BendTo(58, 31, 65, 45).Close();
        Car(icon, body, Rgb(0x19b8a6), window, back: 25, front: 76, radius: 12.5);
        icon.Rectangle(36, 28, 5, 18, Rgb(0x19b8a6));
    }

    /// <summary>Mostly bonnet.</summary>
    public static void MuscleCar(Painter icon)
    {
        var body = new Pen(2, 74)
            .LineTo(2, 48)
            .LineTo(16, 46)
            .LineTo(30, 31)
            .LineTo(50, 31)
            .LineTo(60, 45)
            .LineTo(94, 47)
            .LineTo(99, 56)
            .LineTo(98, 74)
            .Close();
        var window = Shape.Polygon([(24, 46), (33, 37), (47, 37), (53, 46)]);
        icon.Solid(Shape.Polygon([(66, 47), (71, 39), (85, 39), (87, 48)]), Rgb(0x352c72), shadowWidth: 6);
        Car(icon, body, Rgb(0xff7a2e), window, back: 22, front: 78, radius: 14);
        icon.Line([(6, 54), (94, 54)], Rgb(0x352c72), width: 5);
    }

    public static void OffRoader(Painter icon)
    {
        var body = new Pen(5, 70)
            .LineTo(5, 44)
            .LineTo(10, 18)
            .LineTo(58, 18)
            .LineTo(70, 40)
            .LineTo(94, 43)
            .BendTo(98, 44, 98, 50)
            .LineTo(98, 70)
            .Close();
        var window = Shape.Polygon([(13, 39), (17, 25), (55, 25), (63, 39)]);
        icon.Line([(16, 13), (52, 13)], Rgb(0xcfc6ff), width: 4);
        Car(icon, body, Rgb(0x7a55e8), window, back: 25, front: 77, radius: 15);
        icon.Rectangle(34, 24, 5, 16, Rgb(0x7a55e8));
        icon.Solid(Shape.Rectangle(0, 36, 7, 24, radius: 3), Tyre, shadowWidth: 2);
    }

    /// <summary>One seat, four wheels and nothing to spare.</summary>
    public static void Racer(Painter icon)
    {
        var body = new Pen(8, 70)
            .LineTo(12, 54)
            .LineTo(30, 48)
            .BendTo(34, 30, 44, 32)
            .BendTo(49, 38, 50, 50)
            .LineTo(66, 52)
            .BendTo(92, 58, 99, 72)
            .Close();
        icon.Line([(10, 58), (10, 32)], Rgb(0x8f0f3a), width: 6);
        icon.Solid(Shape.Rectangle(0, 24, 26, 10, radius: 3), Palette.White, shadowWidth: 6);
        icon.Solid(Shape.Circle(57, 45, 8), Palette.Gold, shadowWidth: 5);
        icon.Rectangle(57, 42, 8, 4, Glass);
        icon.Solid(body, Palette.Red, shadowWidth: 9);
        icon.Line([(30, 60), (70, 61)], Palette.White, width: 5);
        icon.Solid(Shape.Rectangle(82, 72, 18, 8, radius: 3), Palette.White, shadowWidth: 4);
        Wheel(icon, x: 24, y: 68, radius: 17);
        Wheel(icon, x: 77, y: 70, radius: 15);
    }

    /// <summary>Long enough that the boss in the back arrives later.</summary>
    public static void Limousine(Painter icon)
    {
        var body = new Pen(1, 72)
            .LineTo(1, 52)
            .LineTo(11, 49)
            .LineTo(18, 34)
            .LineTo(70, 34)
            .LineTo(79, 49)
            .LineTo(97, 52)
            .LineTo(99, 72)
            .Close();
        var window = Shape.Polygon([(16, 49), (21, 39), (68, 39), (73, 49)]);
        Car(icon, body, Rgb(0xc3cbf5), window, back: 18, front: 82, radius: 10);
        foreach (var x in new[] { 32, 45, 58 })
        {
            icon.Rectangle(x, 38, 3.5, 12, Rgb(0xc3cbf5));
        }

        icon.Line([(4, 58), (94, 58)], Palette.Gold, width: 3);
        icon.Fill(Emblem.Crown.Placed(86, 41, 0.13), Palette.Gold);
    }

    /// <summary>An open sports car for the coast road.</summary>
    public static void Roadster(Painter icon)
    {
        var body = new Pen(2, 72)
            .CurveTo(2, 48, 14, 44, 28, 48)
            .LineTo(52, 52)
            .CurveTo(74, 44, 97, 50, 99, 66)
            .LineTo(98, 72)
            .Close();
        icon.Line([(62, 50), (52, 32)], Rgb(0xbdf3ff), width: 5);
        icon.Solid(Shape.Rectangle(26, 34, 11, 20, radius: 5), Rgb(0xf0b070), shadowWidth: 5);
        Car(icon, body, Rgb(0xe8204a), window: null, back: 23, front: 78, radius: 12);
        icon.Line([(36, 60), (62, 60)], Palette.PaleGold, width: 3.6);
    }

    /// <summary>As flat as a flounder, and much louder.</summary>
    public static void Supercar(Painter icon)
    {
        var body = new Pen(2, 72)
            .LineTo(3, 52)
            .LineTo(20, 45)
            .BendTo(36, 29, 50, 29)
            .BendTo(62, 30, 80, 49)
            .LineTo(97, 57)
            .LineTo(99, 72)
            .Close();
        var window = new Pen(31, 46).BendTo(40, 35, 50, 35).BendTo(58, 36, 68, 47).Close();
        icon.Line([(10, 50), (13, 34)], Glass, width: 5);
        icon.Solid(Shape.Polygon([(0, 28), (24, 25), (25, 33), (1, 36)]), Rgb(0x5a4fb0), shadowWidth: 5);
        Car(icon, body, Rgb(0xffd22e), window, back: 22, front: 79, radius: 13);
        icon.Polygon([(38, 52), (54, 52), (44, 65), (34, 65)], Glass);
    }

    private static void Car(
        Painter icon, SKPath body, SKColor colour, SKPath? window, double back, double front, double radius)
    {
        icon.Solid(body, colour, shadowWidth: 9);
        if (window is not null)
        {
            icon.Fill(window, Brush.Diagonal(Rgb(0xbdf3ff), Glass, Glass));
        }

        icon.Rectangle(body.Bounds.Right - 8, 55, 8, 6, Palette.PaleGold, radius: 2);
        icon.Rectangle(body.Bounds.Left, 54, 5, 7, Palette.Red, radius: 2);
        icon.Fill(body.Within(Shape.Rectangle(0, 67, 100, 9)), colour.Darker(0.35).Shaded(0.3));
        Wheel(icon, back, 74, radius);
        Wheel(icon, front, 74, radius);
    }

    private static void Wheel(Painter icon, double x, double y, double radius)
    {
        icon.Dot(x, y, radius, Tyre);
        icon.Dot(x, y, radius * 0.64, Rgb(0xe9e4ff));
        icon.Fill(Shape.Star(x, y, radius * 0.6, waist: 0.34), Rgb(0x8a80c8));
        icon.Dot(x, y, radius * 0.16, Palette.White);
    }
}
