namespace Velmora.Art.Items;

/// <summary>What the city earns and spends. Every icon fills a box of 100 by 100.</summary>
internal static class Resources
{
    /// <summary>A purse of the kind that children get: what is in it buys gold, and costs nobody anything.</summary>
    public static void PocketMoney(Painter icon)
    {
        var purse = new Pen(18, 38).CurveTo(-6, 58, 0, 96, 34, 96).LineTo(66, 96).CurveTo(100, 96, 106, 58, 82, 38).Close();
        icon.Solid(purse, Rgb(0x2fb8d0), shadowWidth: 16);
        icon.Line([(17, 38), (83, 38)], Rgb(0xe6edff), width: 10);
        icon.Dot(42, 25, 10, Rgb(0xe6edff));
        icon.Dot(59, 23, 10, Rgb(0xb8c4f5));
        icon.Solid(Shape.Circle(50, 68, 17), Rgb(0xe6edff), shadowWidth: 7);
    }

    public static void Gold(Painter icon)
    {
        Ingot(icon, 2, 70, size: 0.98);
        Ingot(icon, 44, 74, size: 1.05);
        Ingot(icon, 22, 44, size: 1.1);
        icon.Sparkle(72, 24, 11);
    }

    public static void Cash(Painter icon)
    {
        for (var bundle = 2; bundle >= 0; bundle--)
        {
            var y = bundle * 11 - 4;
            Brush top = bundle == 0 ? Brush.Diagonal(Rgb(0x8ff0ae), Rgb(0x35c47a)) : Rgb(0x1f8a5c);
            icon.Polygon([(4, 46 + y), (58, 22 + y), (96, 44 + y), (42, 70 + y)], top);
            icon.Polygon([(4, 46 + y), (42, 70 + y), (42, 80 + y), (4, 56 + y)], Rgb(0x1f9063));
            icon.Polygon([(42, 70 + y), (96, 44 + y), (96, 54 + y), (42, 80 + y)], Rgb(0x0f5c48));
            icon.Line([(4, 51 + y), (42, 75 + y), (96, 49 + y)], Rgb(0x5fe09a), width: 1.4);
        }

        icon.Oval(50, 42, 15, 9, Rgb(0xd9ffe2));
        icon.Oval(50, 42, 7, 4.4, Rgb(0x35c47a));
        icon.Polygon([(24, 33), (36, 28), (74, 50), (62, 56)], Rgb(0xfff3c9));
        icon.Polygon([(62, 56), (74, 50), (74, 82), (62, 88)], Rgb(0xe2b45a));
    }

    public static void Weed(Painter icon)
    {
        // from the outermost leaves to the middle one: angle, length, half width
        (double Degrees, double Length, double Width)[] leaves =
            [(-104, 30, 7), (104, 30, 7), (-70, 42, 9), (70, 42, 9), (-36, 50, 10), (36, 50, 10), (0, 58, 11)];
        foreach (var (degrees, length, width) in leaves)
        {
            var (start, end, tip) = (-length * 0.35, -length * 0.7, -length);
            var leaf = new Pen(0, 0)
                .CurveTo(-width, start, -width, end, 0, tip)
                .CurveTo(width, end, width, start, 0, 0)
                .Close();
            var darkHalf = new Pen(0, 0).CurveTo(width, start, width, end, 0, tip).Close();
            icon.At(50, 72, scale: 1, degrees, () =>
            {
                icon.Fill(leaf, Rgb(0x5cec8e));
                icon.Fill(darkHalf, degrees > 0 ? Rgb(0x15805c) : Rgb(0x27b06c));
            });
        }

        icon.Line([(50, 70), (52, 94)], Rgb(0x2fc27a), width: 5);
    }

    public static void Concrete(Painter icon)
    {
        icon.Polygon([(4, 40), (52, 16), (96, 38), (48, 64)], Brush.Diagonal(Rgb(0xe6e0ff), Rgb(0xb9b0e6)));
        icon.Polygon([(4, 40), (48, 64), (48, 92), (4, 68)], Rgb(0x8f86c8));
        icon.Polygon([(48, 64), (96, 38), (96, 66), (48, 92)], Rgb(0x5d5499));
        foreach (var hole in new[] { 0, 22.5 })
        {
            var (x, y) = (hole, -hole / 2);
            icon.Polygon([(20 + x, 42 + y), (38 + x, 33 + y), (54 + x, 41 + y), (36 + x, 50 + y)], Rgb(0x3a3078));
            icon.Polygon([(20 + x, 42 + y), (38 + x, 33 + y), (38 + x, 39 + y), (27 + x, 45.5 + y)], Rgb(0x6f66ab));
        }

        icon.Line([(4, 40), (48, 64), (96, 38)], Palette.White, width: 2);
    }

    public static void Steel(Painter icon)
    {
        icon.At(22, 42, scale: 1, degrees: 0, () => Girder(icon));
        icon.At(4, 56, scale: 1, degrees: 0, () => Girder(icon));
    }

    public static void Research(Painter icon)
    {
        var glass = new Pen(38, 12)
            .LineTo(38, 40)
            .LineTo(14, 82)
            .BendTo(10, 94, 24, 94)
            .LineTo(76, 94)
            .BendTo(90, 94, 86, 82)
            .LineTo(62, 40)
            .LineTo(62, 12);
        var liquid = new Pen(27, 62)
            .LineTo(73, 62)
            .LineTo(85, 83)
            .BendTo(89, 93, 76, 93)
            .LineTo(24, 93)
            .BendTo(11, 93, 15, 83)
            .Close();
        icon.Fill(glass, Rgb(0xcfe6ff).Opacity(0.28));
        icon.TwoTone(liquid, Brush.Down(Rgb(0xc78bff), Rgb(0x7a3cf0)), Rgb(0x3f1a9a), width: 12, height: 2);
        icon.Oval(50, 62, 23, 5, Rgb(0xe3c4ff));
        icon.Stroke(glass, Rgb(0xe6f2ff), width: 4);
        icon.Rectangle(32, 6, 36, 9, Rgb(0xe6f2ff), radius: 4);
        icon.Dot(38, 78, 5, Rgb(0xf3e2ff));
        icon.Dot(56, 72, 4, Rgb(0xf3e2ff));
        icon.Dot(52, 84, 3, Rgb(0xf3e2ff));
        icon.Dot(47, 50, 3.4, Rgb(0xd9b0ff));
        icon.Line([(42, 18), (42, 40)], Palette.White, width: 3);
    }

    public static void Chips(Painter icon)
    {
        icon.At(62, 70, scale: 1, degrees: 0, () => Chip(icon, Rgb(0x4a7dff)));
        icon.At(42, 52, scale: 1, degrees: 0, () => Chip(icon, Rgb(0xffb93a)));
        icon.At(54, 32, scale: 1, degrees: 0, () => Chip(icon, Rgb(0xf0325c)));
    }

    private static void Ingot(Painter icon, double x, double y, double size) => icon.At(x, y, size, degrees: 0, () =>
    {
        icon.Polygon([(0, 14), (7, -6), (40, -14), (50, 3), (50, 6), (12, 17)], Palette.DarkGold);
        icon.Polygon([(7, -6), (40, -14), (45, -9), (13, 0)], Brush.Down(Rgb(0xffe9a0), Rgb(0xffc23f)));
        icon.Polygon([(0, 14), (7, -6), (13, 0), (12, 17)], Brush.Down(Rgb(0xffb52e), Rgb(0xe08a1f)));
        icon.Polygon([(13, 0), (45, -9), (50, 5), (12, 17)], Brush.Down(Rgb(0xe9982a), Rgb(0xb5641d)));
        icon.Line([(7, -6), (13, 0), (45, -9)], Rgb(0xfff6d0), width: 1.8);
    });

    private static void Girder(Painter icon)
    {
        var (face, web, edge) = (Rgb(0x6f90f0), Rgb(0x2d469f), Rgb(0x4468d6));
        icon.Polygon([(0, 26), (14, 34), (74, 4), (60, -4)], Rgb(0x3f5fc8));
        icon.Polygon([(14, 34), (74, 4), (74, 10), (14, 40)], Rgb(0x2b3f96));
        icon.Polygon([(0, 26), (14, 34), (14, 40), (0, 32)], face);
        icon.Polygon([(8, 10), (68, -20), (68, 0), (8, 31)], web);
        icon.Polygon([(5, 10), (9, 12), (9, 31), (5, 29)], face);
        icon.Polygon([(0, 4), (14, 12), (74, -18), (60, -26)], Brush.Diagonal(Rgb(0xd6e6ff), Rgb(0x7fa6ff)));
        icon.Polygon([(14, 12), (74, -18), (74, -12), (14, 18)], edge);
        icon.Polygon([(0, 4), (14, 12), (14, 18), (0, 10)], Rgb(0xa9c4ff));
        icon.Line([(0, 4), (14, 12), (74, -18)], Palette.White, width: 1.8);
    }

    private static void Chip(Painter icon, SKColor colour)
    {
        var side = new Pen(-32, 0)
            .LineTo(-32, 9)
            .ArcTo(32, 19, 32, 9, clockwise: false)
            .LineTo(32, 0)
            .Close();
        icon.Fill(side, colour.Darker(0.45));
        icon.Rectangle(-24, 13.5, 8, 9, Rgb(0xefe6ff), radius: 1);
        icon.Rectangle(-4, 17, 8, 9, Rgb(0xefe6ff), radius: 1);
        icon.Rectangle(16, 13.5, 8, 9, Rgb(0xefe6ff), radius: 1);
        icon.Oval(0, 0, 32, 19, colour);
        for (var mark = 0.2; mark < Math.Tau; mark += Math.PI / 4)
        {
            icon.Fill(Shape.RimMark((0, 0), 32, 19, hole: 0.686, mark, mark + 0.34), Rgb(0xfbf5ff));
        }

        icon.Oval(0, 0, 20, 11.5, colour.Darker(0.25));
        icon.OvalLine(0, 0, 20, 11.5, Rgb(0xffd8e2), width: 1.6);
        icon.Polygon([(0, -8), (9, 0), (0, 8), (-9, 0)], Palette.White);
    }
}
