namespace Velmora.Art.Weapons;

/// <summary>Weapons with a trigger, 240 by 120, pointing right. None copies a real model.</summary>
internal static class Guns
{
    private static readonly SKColor Metal = Rgb(0xaab4f6);
    private static readonly SKColor BrightMetal = Rgb(0xdfe6ff);
    private static readonly SKColor DarkMetal = Rgb(0x3a3f90);
    private static readonly SKColor Wood = Rgb(0xb5654a);

    public static void Pistol(Painter painter)
    {
        var grip = new Pen(92, 60)
            .LineTo(80, 112)
            .BendTo(78, 118, 84, 118)
            .LineTo(112, 118)
            .BendTo(118, 118, 119, 112)
            .LineTo(128, 70)
            .Close();
        var slide = new Pen(74, 24)
            .LineTo(214, 24)
            .BendTo(220, 24, 220, 30)
            .LineTo(220, 50)
            .LineTo(204, 50)
            .LineTo(204, 62)
            .LineTo(98, 62)
            .BendTo(84, 60, 72, 44)
            .Close();
        painter.Solid(grip, Wood, shadowWidth: 16);
        painter.Stroke(new Pen(126, 66).BendTo(150, 64, 150, 82).BendTo(148, 92, 124, 90), Rgb(0x7d86d8), width: 7);
        painter.Solid(slide, Metal, shadowWidth: 6);
        painter.Rectangle(74, 24, 146, 10, BrightMetal, radius: 3);
        painter.Rectangle(210, 18, 7, 8, Metal, radius: 1);
        foreach (var x in new[] { 84, 92, 100 })
        {
            painter.Line([(x, 38), (x - 3, 52)], Rgb(0x5a62b0), width: 3);
        }

        painter.Rectangle(148, 38, 34, 8, DarkMetal, radius: 2);
        painter.Dot(104, 92, 6, Palette.Gold);
    }

    public static void DrumGun(Painter painter)
    {
        var stock = new Pen(8, 62).LineTo(62, 44).LineTo(70, 68).LineTo(22, 96).BendTo(8, 98, 8, 86).Close();
        painter.Solid(stock, Wood, shadowWidth: 8);
        painter.Solid(Shape.Polygon([(84, 64), (78, 104), (98, 104), (108, 66)]), Wood, shadowWidth: 8);

        Point drum = (134, 82);
        painter.Solid(Shape.Circle(drum.X, drum.Y, 27), Rgb(0x7a70d8), shadowWidth: 12);
        painter.Dot(drum.X, drum.Y, 9, Rgb(0x3a3290));
        for (var angle = 0.0; angle < 6; angle += Math.PI / 3)
        {
            var hole = drum.Around(18, 18, angle);
            painter.Dot(hole.X, hole.Y, 3, Rgb(0x3a3290));
        }

        painter.Solid(Shape.Rectangle(56, 38, 110, 28), Metal, shadowWidth: 6);
        painter.Solid(Shape.Rectangle(166, 54, 38, 16), Wood, shadowWidth: 5);
        painter.Solid(Shape.Rectangle(166, 42, 68, 10), Metal, shadowWidth: 2);
        painter.Rectangle(226, 36, 7, 16, BrightMetal, radius: 1);
        painter.Rectangle(56, 38, 110, 8, BrightMetal, radius: 2);
        painter.Rectangle(104, 52, 36, 7, DarkMetal, radius: 2);
    }
}
