namespace Velmora.Art.People.Players;

/// <summary>Patterns that fill a box of 100 by 100 in one paint. The middle stays quiet: there stands a face.</summary>
internal static class Patterns
{
    public static void Skyline(Painter painter, Brush paint)
    {
        (int X, int Width, int Top)[] towers = [(0, 14, 52), (15, 12, 30), (28, 10, 62), (62, 11, 58), (74, 12, 22),
        (87, 13, 44)];
        foreach (var (x, width, top) in towers)
        {
            painter.Rectangle(x, top, width, 100 - top, paint);
            for (var y = top + 5; y < 96; y += 8)
            {
                painter.Rectangle(x + 3, y, 2.4, 3.6, Palette.Ink.Opacity(0.55));
                painter.Rectangle(x + width - 5.4, y, 2.4, 3.6, Palette.Ink.Opacity(0.55));
            }
        }
    }

    public static void Palms(Painter painter, Brush paint)
    {
        foreach (var (x, top, side) in new[] { (16, 34, 1), (86, 24, -1) })
        {
            painter.Stroke(new Pen(x - side * 6, 102).BendTo(x - side * 8, 70, x, top), paint, width: 4);
            for (var leaf = 0; leaf < 6; leaf++)
            {
                var tip = new Point(x, top).Around(22, 17, Math.PI * (0.9 + leaf * 0.24));
                painter.Stroke(
                    new Pen(x, top).BendTo((x + tip.X) / 2, Math.Min(top, tip.Y) - 7, tip.X, tip.Y + 5), paint,
                    width: 3.4);
            }
        }
    }

    public static void Banknotes(Painter painter, Brush paint)
    {
        for (var i = 0; i < 10; i++)
        {
            painter.At(8 + i % 4 * 28, 12 + i / 4 * 34 + i % 2 * 10, scale: 1, degrees: i * 47 % 70 - 35, () =>
            {
                painter.Rectangle(-11, -6, 22, 12, paint, radius: 1.5);
                painter.Dot(0, 0, 3.4, Palette.Ink.Opacity(0.45));
            });
        }
    }

    public static void Sunrise(Painter painter, Brush paint)
    {
        Point middle = (50, 58);
        for (var ray = 0; ray < 16; ray += 2)
        {
            painter.Polygon(
                [middle, middle.Around(90, 90, ray * Math.PI / 8), middle.Around(90, 90, (ray + 1) * Math.PI / 8)],
                paint);
        }
    }

    public static void Checks(Painter painter, Brush paint)
    {
        for (var i = 0; i < 36; i++)
        {
            var (x, y) = (i % 6 * 20, i / 6 * 20);
            painter.Polygon([(x, y - 9), (x + 7, y), (x, y + 9), (x - 7, y)], paint);
        }
    }

    /// <summary>Fans above one another, as over the door of an old cinema.</summary>
    public static void Arches(Painter painter, Brush paint)
    {
        for (var row = 0; row < 5; row++)
        {
            for (var column = 0; column < 4; column++)
            {
                for (var radius = 15; radius > 3; radius -= 5)
                {
                    var (x, y) = (column * 33 + row % 2 * 16.5, 18 + row * 22);
                    painter.Stroke(
                        new Pen(x - radius, y).ArcTo(radius, radius, x, y - radius).ArcTo(radius, radius, x + radius,
                        y), paint, width: 1.8);
                }
            }
        }
    }

    public static void Waves(Painter painter, Brush paint)
    {
        for (var y = 8; y < 104; y += 14)
        {
            var wave = new Pen(-10, y)
                .BendTo(5, y - 12, 20, y)
                .BendTo(35, y + 12, 50, y)
                .BendTo(65, y - 12, 80, y)
                .BendTo(95, y + 12, 110, y);
            painter.Stroke(wave, paint, width: 3.4);
        }
    }

    public static void Hearts(Painter painter, Brush paint)
    {
        for (var i = 0; i < 16; i++)
        {
            var (x, y) = (8 + i % 4 * 27 + i / 4 % 2 * 12, 12 + i / 4 * 25);
            var heart = new Pen(x, y + 8)
                .CurveTo(x - 13, y, x - 7, y - 9, x, y - 3)
                .CurveTo(x + 7, y - 9, x + 13, y, x, y + 8)
                .Close();
            painter.Fill(heart, paint);
        }
    }

    public static void Zigzags(Painter painter, Brush paint)
    {
        for (var y = 4; y < 110; y += 16)
        {
            painter.Line(
                [(-4, y), (12, y + 10), (28, y), (44, y + 10), (60, y), (76, y + 10), (92, y), (108, y + 10)], paint,
                width: 4);
        }
    }

    public static void Bars(Painter painter, Brush paint)
    {
        foreach (var x in new[] { 10, 30, 70, 90 })
        {
            painter.Rectangle(x - 2.5, 0, 5, 100, paint);
        }

        painter.Rectangle(0, 12, 100, 5, paint);
    }

    public static void Stars(Painter painter, Brush paint)
    {
        for (var i = 0; i < 14; i++)
        {
            painter.Fill(Shape.Star(10 + i * 37 % 92, 8 + i * 23 % 90, 4 + i % 3 * 2.5), paint);
        }
    }

    public static void Targets(Painter painter, Brush paint)
    {
        for (var radius = 12; radius < 76; radius += 14)
        {
            painter.Ring(50, 46, radius, paint, width: 4.5);
        }
    }

    public static void Flames(Painter painter, Brush paint)
    {
        for (var i = 0; i < 7; i++)
        {
            var (x, height) = (i * 17 - 2, 46 + Math.Abs(i - 3) * 13);
            painter.Fill(
                new Pen(x - 12, 102)
                    .CurveTo(x - 12, 100 - height * 0.5, x + 4, 100 - height * 0.5, x - 2, 100 - height)
                    .CurveTo(x + 16, 100 - height * 0.6, x + 14, 96, x + 12, 102)
                    .Close(),
                paint);
        }
    }

    public static void Lightning(Painter painter, Brush paint)
    {
        foreach (var (x, y) in new[] { (14, 4), (82, -6), (4, 56), (92, 48) })
        {
            painter.Polygon(
                [(x + 8, y), (x - 10, y + 27), (x, y + 27), (x - 6, y + 50), (x + 13, y + 20), (x + 3, y + 20)], paint);
        }
    }
}
