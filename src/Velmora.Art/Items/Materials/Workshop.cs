namespace Velmora.Art.Items.Materials;

/// <summary>What the workshop makes boosters of. Every icon fills a box of 100 by 100.</summary>
internal static class Workshop
{
    private static readonly SKColor Metal = Rgb(0xaab8f6);
    private static readonly SKColor Dark = Rgb(0x2a1f5e);

    public static void AluminiumPlate(Painter icon)
    {
        icon.Polygon([(4, 46), (50, 18), (96, 46), (96, 54), (50, 84), (4, 54)], Rgb(0x5d679f));
        icon.Polygon([(4, 46), (50, 18), (96, 46), (50, 75)], Brush.Diagonal(Palette.White, Rgb(0xa8b4ee)));
        foreach (var (x, y) in new[] { (17, 46), (50, 27), (83, 46), (50, 66) })
        {
            icon.Oval(x, y, 5, 3.4, Rgb(0x5d679f));
        }

        icon.Line([(34, 50), (58, 36)], Palette.White, width: 4);
    }

    public static void Battery(Painter icon)
    {
        icon.Rectangle(38, 3, 24, 14, Rgb(0xdfe6ff), radius: 3);
        icon.Solid(Shape.Rectangle(24, 12, 52, 85, radius: 8), Rgb(0x2fbf6a), shadowWidth: 12);
        icon.Rectangle(24, 12, 52, 24, Palette.Gold, radius: 8);
        icon.Line([(48, 50), (48, 74)], Palette.White, width: 8);
        icon.Line([(36, 62), (60, 62)], Palette.White, width: 8);
    }

    public static void Belt(Painter icon)
    {
        icon.Fill(Shape.Oval(50, 38, 44, 22).Without(Shape.Oval(50, 46, 38, 18)), Rgb(0x5a2c3a));
        icon.Solid(
            new Pen(4, 36).CurveTo(12, 66, 88, 66, 96, 36).LineTo(96, 58).CurveTo(88, 90, 12, 90, 4, 58).Close(),
            Rgb(0xc06a3e),
            shadowWidth: 12);
        icon.Solid(
            Shape.Rectangle(33, 48, 34, 42, radius: 6).Without(Shape.Rectangle(42, 58, 15, 22)),
            Palette.Gold,
            shadowWidth: 5);
    }

    /// <summary>Beans, once.</summary>
    public static void Can(Painter icon)
    {
        icon.Solid(Shape.Oval(74, 12, 20, 10).Turned(-30, (74, 12)), Rgb(0xdfe6ff), shadowWidth: 6);
        icon.Solid(Shape.Rectangle(16, 20, 64, 74, radius: 7), Metal, shadowWidth: 13);
        icon.Oval(48, 21, 32, 10, Dark);
        icon.OvalLine(48, 21, 32, 10, Rgb(0xdfe6ff), width: 5);
        icon.Solid(Shape.Rectangle(16, 42, 64, 38), Palette.Red, shadowWidth: 13);
        icon.Oval(44, 61, 15, 12, Palette.PaleGold);
    }

    /// <summary>Four cartridges on a strip.</summary>
    public static void Clip(Painter icon)
    {
        foreach (var x in new[] { 16, 38, 60, 82 })
        {
            icon.Solid(
                new Pen(x - 8, 34).BendTo(x - 7, 12, x, 5).BendTo(x + 7, 12, x + 8, 34).Close(),
                Rgb(0xe87a4a),
                shadowWidth: 5);
            icon.Solid(Shape.Rectangle(x - 10, 32, 20, 52, radius: 3), Palette.Gold, shadowWidth: 6);
        }

        icon.Solid(Shape.Rectangle(2, 70, 96, 22, radius: 6), Rgb(0x7f86dc), shadowWidth: 9);
    }

    public static void Crate(Painter icon)
    {
        icon.Polygon([(50, 4), (95, 26), (50, 50), (5, 26)], Rgb(0xf5b878));
        icon.Polygon([(5, 26), (50, 50), (50, 98), (5, 74)], Rgb(0xd08a4e));
        icon.Polygon([(50, 50), (95, 26), (95, 74), (50, 98)], Rgb(0x9a5440));
        icon.Line([(10, 34), (45, 88)], Rgb(0xf5b878), width: 7);
        icon.Line([(90, 34), (55, 88)], Rgb(0xc47a4a), width: 7);
        icon.Line([(5, 26), (50, 50), (95, 26)], Rgb(0xffe0b0), width: 3.6);
    }

    /// <summary>A wrapped block that somebody labelled honestly.</summary>
    public static void Explosives(Painter icon)
    {
        icon.Solid(Shape.Rectangle(8, 32, 84, 58, radius: 5), Rgb(0xff9a3a), shadowWidth: 13);
        icon.Solid(Shape.Rectangle(2, 16, 96, 22, radius: 6), Rgb(0xffb85a), shadowWidth: 13);
        icon.Line([(36, 16), (36, 8), (62, 8), (62, 16)], Rgb(0x8a80d8), width: 6);
        icon.Polygon([(46, 43), (71, 84), (21, 84)], Dark);
        icon.Line([(46, 57), (46, 67)], Palette.Gold, width: 6);
        icon.Dot(46, 77, 3.6, Palette.Gold);
    }

    /// <summary>A coil of it, already lit.</summary>
    public static void Fuse(Painter icon)
    {
        icon.Oval(42, 66, 38, 26, Rgb(0x5a1f50));
        foreach (var (y, colour) in new[] { (78, Rgb(0xc83a5a)), (68, Rgb(0xff6a78)), (58, Rgb(0xff9a98)) })
        {
            icon.OvalLine(42, y, 33, 16, Dark, width: 14);
            icon.OvalLine(42, y, 33, 16, colour, width: 10);
        }

        icon.Stroke(new Pen(74, 60).CurveTo(92, 52, 94, 36, 76, 22), Rgb(0xff9a98), width: 10);
        Supplies.Explosives.Spark(icon, 72, 17, radius: 17);
    }

    public static void Gunpowder(Painter icon)
    {
        icon.Solid(
            new Pen(20, 22).LineTo(80, 22).BendTo(96, 56, 80, 92).LineTo(20, 92).BendTo(4, 56, 20, 22).Close(),
            Rgb(0xb5703e),
            shadowWidth: 15);
        icon.Line([(13, 40), (87, 40)], Rgb(0x5a3f78), width: 8);
        icon.Line([(13, 74), (87, 74)], Rgb(0x5a3f78), width: 8);
        icon.Oval(50, 21, 31, 12, Rgb(0x8a4f34));
        icon.Fill(new Pen(24, 20).BendTo(50, -10, 76, 20).BendTo(50, 32, 24, 20).Close(), Dark);
    }

    /// <summary>A ribbon of it, burning white.</summary>
    public static void Magnesium(Painter icon)
    {
        icon.Glow(66, 34, 42, Palette.Cyan, strength: 0.7);
        icon.Line([(10, 92), (58, 42)], Rgb(0x9aa6e8), width: 15);
        icon.Line([(10, 88), (56, 40)], Palette.White, width: 4);
        icon.Fill(Shape.Star(66, 34, radius: 33, waist: 0.4, points: 8), Rgb(0xd9fbff));
        icon.Dot(66, 34, 11, Palette.White);
    }

    public static void MetalFragments(Painter icon)
    {
        icon.Solid(Shape.Polygon([(4, 56), (36, 42), (48, 72), (28, 98), (6, 88)]), Metal, shadowWidth: 9);
        icon.Solid(Shape.Polygon([(54, 58), (88, 46), (98, 76), (70, 97)]), Rgb(0x8d97e0), shadowWidth: 10);
        icon.Solid(Shape.Polygon([(34, 3), (70, 12), (66, 46), (38, 38)]), Rgb(0xd3dbff), shadowWidth: 9);
        icon.Solid(Shape.Polygon([(78, 8), (98, 26), (82, 40)]), Metal, shadowWidth: 4);
        icon.Solid(Shape.Polygon([(4, 18), (24, 12), (20, 36)]), Metal, shadowWidth: 4);
    }

    public static void Tape(Painter icon)
    {
        icon.Solid(Shape.Rectangle(50, 72, 48, 19), Rgb(0xa6b0d8), shadowWidth: 5);
        icon.Solid(Shape.Circle(46, 50, 42).Without(Shape.Circle(46, 50, 19)), Rgb(0xa6b0d8), shadowWidth: 11);
        icon.Ring(46, 50, 21, Rgb(0xf0b878), width: 6);
    }

    public static void Timer(Painter icon)
    {
        icon.Line([(50, 4), (50, 18)], Rgb(0xcfc6ff), width: 11);
        icon.Line([(80, 20), (86, 14)], Rgb(0xcfc6ff), width: 9);
        icon.Solid(Shape.Circle(50, 56, 41), Palette.Red, shadowWidth: 11);
        icon.Dot(49, 56, 29, Palette.White);
        icon.Fill(new Pen(49, 56).LineTo(49, 27).ArcTo(29, 29, 78, 56).Close(), Rgb(0xffb0ba));
        icon.Line([(49, 36), (49, 56), (62, 56)], Dark, width: 6);
    }

    public static void Vest(Painter icon)
    {
        var vest = new Pen(16, 6)
            .LineTo(34, 4)
            .BendTo(50, 34, 66, 4)
            .LineTo(84, 6)
            .BendTo(78, 32, 93, 46)
            .LineTo(90, 96)
            .LineTo(10, 96)
            .LineTo(7, 46)
            .BendTo(22, 32, 16, 6)
            .Close();
        icon.Solid(vest, Rgb(0x6a78b8), shadowWidth: 12);
        icon.Line([(48, 32), (48, 94)], Dark, width: 4);
        icon.Rectangle(18, 62, 23, 22, Rgb(0x3c4684), radius: 4);
        icon.Rectangle(56, 62, 23, 22, Rgb(0x3c4684), radius: 4);
        icon.Line([(60, 46), (76, 46)], Palette.Gold, width: 6);
    }

    /// <summary>On its spool.</summary>
    public static void Wire(Painter icon)
    {
        icon.Stroke(new Pen(70, 66).CurveTo(92, 70, 82, 92, 97, 92), Rgb(0xff9a4a), width: 6);
        icon.Solid(Shape.Rectangle(20, 24, 58, 52), Rgb(0xff9a4a), shadowWidth: 12);
        foreach (var y in new[] { 36, 48, 60 })
        {
            icon.Line([(22, y), (76, y)], Rgb(0xa84a2e), width: 3.6);
        }

        icon.Solid(Shape.Rectangle(8, 8, 82, 18, radius: 7), Rgb(0x7f72e8), shadowWidth: 12);
        icon.Solid(Shape.Rectangle(8, 74, 82, 18, radius: 7), Rgb(0x7f72e8), shadowWidth: 12);
    }
}
