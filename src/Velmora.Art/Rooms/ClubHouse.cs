namespace Velmora.Art.Rooms;

/// <summary>A clan's home: the crest hangs on the chimney, between the flags. There is room for it round (621, 400).</summary>
public static class ClubHouse
{
    private const double Width = FullScreen.Width;
    private const double Middle = FullScreen.Middle;

    private static readonly SKColor Panel = Rgb(0x4a2a78);
    private static readonly SKColor Cloth = Rgb(0x8a3fe0);
    private static readonly SKColor Leather = Rgb(0xa8325a);

    public static readonly Picture View = FullScreen.Create("club_house", painter =>
    {
        painter.Rectangle(
            0, 0, Width, FullScreen.Height, Brush.Down(Rgb(0x24124e), Rgb(0x3c2070), Rgb(0x1a0f40), Palette.Ink).At(0, 0.26f, 0.52f, 1));
        Panelling(painter);
        Chimney(painter);
        Fire(painter);
        LeftSide(painter);
        painter.Transformed(SKMatrix.CreateScale(-1, 1, (float)Middle, 0), () => LeftSide(painter));
        Carpet(painter);
        Table(painter);
        painter.Rectangle(0, 900, Width, FullScreen.Height - 900, Brush.Down(Palette.Ink.Opacity(0), Palette.Ink.Opacity(0.7)));
    });

    private static void LeftSide(Painter painter)
    {
        Flag(painter, x: 236);
        Candles(painter, x: 92);
        Armchair(painter);
    }

    private static void Panelling(Painter painter)
    {
        var frame = Rgb(0xb58aff);
        for (var x = -2; x < Width; x += 178)
        {
            painter.Rectangle(x + 12, 130, 154, 330, Brush.Down(Panel.Lighter(0.04), Panel.Darker(0.3)), radius: 8);
            painter.Stroke(Shape.Rectangle(x + 26, 146, 126, 298, radius: 6), frame.Opacity(0.22), width: 4);
            painter.Rectangle(x + 12, 480, 154, 320, Brush.Down(Panel.Darker(0.14), Panel.Darker(0.5)), radius: 8);
            painter.Stroke(Shape.Rectangle(x + 26, 496, 126, 288, radius: 6), frame.Opacity(0.16), width: 4);
        }

        painter.Rectangle(0, 812, Width, 16, Brush.Down(Palette.Gold, Palette.DarkGold));
        Boards.Lay(painter, top: 828, Rgb(0x7a2a58), Rgb(0x4a2470), Rgb(0x3a1c64));
    }

    private static void Carpet(Painter painter)
    {
        painter.Oval(Middle, 1500, 560, 290, Palette.Ink.Opacity(0.35));
        painter.Oval(Middle, 1490, 556, 284, Brush.Down(Leather.Darker(0.2), Leather));
        painter.OvalLine(Middle, 1490, 520, 256, Palette.Gold, width: 8);
        painter.OvalLine(Middle, 1490, 470, 222, Cloth, width: 22);
    }

    /// <summary>Somebody has been playing cards here.</summary>
    private static void Table(Painter painter)
    {
        var wood = Rgb(0x9a5a8a);
        painter.Oval(Middle, 1640, 250, 64, Palette.Ink.Opacity(0.45));
        painter.Rectangle(Middle - 34, 1420, 68, 210, Brush.Across(wood, wood.Darker(0.5)), radius: 10);
        painter.Oval(Middle, 1634, 120, 34, wood.Darker(0.35));
        painter.Oval(Middle, 1424, 300, 116, wood.Darker(0.5));
        painter.Oval(Middle, 1400, 300, 116, Brush.Across(wood.Lighter(0.2), wood));
        painter.Oval(Middle, 1400, 250, 92, Brush.Across(Rgb(0x2a8a74), Rgb(0x1c5f5c)));
        foreach (var (x, y, degrees) in new[] { (530, 1390, -24), (574, 1400, 8), (700, 1430, 62) })
        {
            painter.At(x, y, scale: 1, degrees, () => painter.Rectangle(-22, -30, 44, 60, Hue.Ivory, radius: 6));
        }

        foreach (var (x, height) in new[] { (670, 4), (722, 2) })
        {
            for (var chip = 0; chip < height; chip++)
            {
                painter.Oval(x, 1372 - chip * 10, 24, 11, chip % 2 == 0 ? Palette.Gold : Palette.Red);
            }
        }
    }

    private static void Chimney(Painter painter)
    {
        painter.Glow(Middle, 760, 560, 300, Palette.Amber, strength: 0.6);
        painter.Polygon([(400, 60), (842, 60), (872, 580), (370, 580)], Brush.Down(Rgb(0x5a4a98), Rgb(0x7a5a98)));
        painter.Polygon([(770, 60), (842, 60), (872, 580), (790, 580)], Rgb(0x2f2468));
        painter.Stroke(Shape.CutCorners(Shape.Area(446, 190, 350, 360), 40), Palette.Gold.Opacity(0.5), width: 6);
        painter.Rectangle(330, 566, 582, 44, Brush.Down(Rgb(0xe0c0ff), Rgb(0x8a70c8)), radius: 8);
        painter.Rectangle(352, 610, 538, 206, Brush.Down(Rgb(0x8a78c8), Rgb(0x5a4898)));
    }

    private static void Fire(Painter painter)
    {
        const double Ground = 806;
        SKPath hearth = new Pen(440, 816)
            .LineTo(440, 700)
            .BendTo(440, 640, 500, 640)
            .LineTo(742, 640)
            .BendTo(802, 640, 802, 700)
            .LineTo(802, 816)
            .Close();
        painter.Fill(hearth, Rgb(0x1a0a2c));
        painter.Framed(hearth, () =>
        {
            painter.Glow(Middle, 800, 210, 150, Palette.Amber, strength: 0.9);
            foreach (var (x, height, width) in new[] { (540, 84, 56), (604, 130, 70), (668, 104, 62), (716, 66, 44) })
            {
                SKPath flame = new Pen(-width, 0)
                    .BendTo(-width * 0.6, -height * 0.6, 0, -height)
                    .BendTo(width * 0.8, -height * 0.4, width, 0)
                    .Close();
                painter.Fill(flame.Moved(x, Ground), Brush.Down(Rgb(0xff5a3a), Palette.Gold));
                painter.Fill(flame.Placed(x, Ground, scale: 0.5), Palette.PaleGold);
            }

            painter.Rectangle(500, Ground - 12, 240, 24, Rgb(0x5a2a30), radius: 11);
        });
        painter.Stroke(hearth, Palette.Gold, width: 6);
    }

    private static void Flag(Painter painter, double x) => painter.At(x, 150, scale: 1, degrees: 0, () =>
    {
        painter.Line([(-92, 0), (92, 0)], Palette.Gold, width: 12);
        painter.Dot(-94, 0, 13, Palette.PaleGold);
        painter.Dot(94, 0, 13, Palette.PaleGold);
        SKPath flag = new Pen(-74, 4).LineTo(74, 4).LineTo(74, 370).LineTo(0, 432).LineTo(-74, 370).Close();
        painter.Fill(flag.Moved(10, 12), Palette.Ink.Opacity(0.4));
        painter.TwoTone(flag, Brush.Down(Cloth.Lighter(0.1), Cloth.Darker(0.1)), Cloth.Shaded(0.5), width: 40, height: 0);
        painter.Stroke(flag, Palette.Gold, width: 6);
        painter.Stroke(Emblem.Crown.Placed(-44, 150, scale: 0.88), Palette.PaleGold, width: 7);
    });

    private static void Candles(Painter painter, double x)
    {
        painter.Glow(x, 330, 150, Palette.Lamp, strength: 0.6);
        painter.Stroke(new Pen(x - 40, 380).BendTo(x, 450, x + 40, 380), Palette.Gold, width: 8);
        painter.Line([(x, 380), (x, 460)], Palette.Gold, width: 8);
        foreach (var place in new[] { x - 40, x, x + 40 })
        {
            painter.Rectangle(place - 8, 326, 16, 54, Hue.Ivory, radius: 4);
            painter.Oval(place, 312, 7, 14, Palette.PaleGold);
        }
    }

    private static void Armchair(Painter painter)
    {
        painter.Oval(170, 1010, 230, 40, Palette.Ink.Opacity(0.5));
        SKPath back = new Pen(10, 990)
            .LineTo(20, 740)
            .BendTo(30, 668, 110, 664)
            .LineTo(210, 672)
            .BendTo(276, 684, 272, 760)
            .LineTo(262, 980)
            .Close();
        painter.TwoTone(back, Brush.Down(Leather.Lighter(0.14), Leather), Leather.Shaded(0.5), width: 56, height: 0);
        foreach (var (x, y) in new[] { (90, 740), (160, 740), (124, 800), (190, 804), (90, 860), (160, 864) })
        {
            painter.Dot(x, y, 7, Leather.Darker(0.5));
        }

        painter.Rectangle(40, 880, 270, 80, Brush.Down(Leather.Lighter(0.18), Leather.Darker(0.1)), radius: 26);
        painter.Rectangle(228, 830, 84, 176, Brush.Across(Leather.Lighter(0.12), Leather.Darker(0.35)), radius: 34);
        painter.Rectangle(0, 960, 300, 50, Leather.Darker(0.35), radius: 14);
    }
}
