namespace Velmora.Art.Weapons;

/// <summary>Weapons without a trigger, 240 by 120, pointing right.</summary>
internal static class Melee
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

    public static void Katana(Painter painter)
    {
        var blade = new Pen(62, 74).BendTo(150, 58, 230, 14).BendTo(214, 48, 68, 88).Close();
        var shine = new Pen(62, 74).BendTo(150, 58, 230, 14).BendTo(150, 66, 65, 81).Close();
        var handle = new Pen(4, 92).LineTo(58, 74).LineTo(63, 88).LineTo(10, 106).BendTo(2, 102, 4, 92).Close();
        painter.Solid(blade, Rgb(0xcfe0ff), shadowWidth: 3);
        painter.Fill(shine, Palette.White);
        painter.Solid(handle, Rgb(0xe8325a), shadowWidth: 6);
        foreach (var x in new[] { 14, 27, 40 })
        {
            var y = 94 - x * 0.33;
            painter.Polygon([(x, y), (x + 6, y), (x + 9, y + 4), (x + 3, y + 7)], Palette.Gold);
        }

        painter.Solid(Shape.Polygon([(54, 62), (62, 60), (72, 94), (64, 97)]), Palette.Gold, shadowWidth: 4);
    }
}
