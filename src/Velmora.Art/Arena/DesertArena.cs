namespace Velmora.Art.Arena;

/// <summary>The car park of a motel that closed long ago, at dusk in the desert: here the campaign is fought.</summary>
public static class DesertArena
{
    private static readonly SKColor Ember = Rgb(0xff8a4a);
    private static readonly SKColor EveningLight = Rgb(0xffc080);

    public static readonly Picture View = ArenaFloor.Screen("arena_desert", side: 0, Paint);
    public static readonly Picture Left = ArenaFloor.Screen("arena_desert_left", side: -1, Paint);
    public static readonly Picture Right = ArenaFloor.Screen("arena_desert_right", side: 1, Paint);

    private static void Paint(Painter painter, int side)
    {
        painter.Band(
            0,
            ArenaFloor.Edge,
            Brush.Down(Rgb(0x1a1048), Rgb(0x5a2080), Rgb(0xd0487a), Rgb(0xffa052), Rgb(0xffd08a)).At(0, 0.3f, 0.62f, 0.88f, 1));
        Sun(painter);
        painter.Mirrored(side, () =>
        {
            Mesas(painter, Rgb(0xa03a78), seed: 4, lowest: 110, highest: 290);
            Mesas(painter, Rgb(0x6a2668), seed: 11, lowest: 50, highest: 140);
        });
        DistantCity(painter);

        painter.Floor(Brush.Down(Rgb(0xc0606a), Rgb(0x8a4070), Rgb(0x552a68), Rgb(0x24154a)).At(0, 0.16f, 0.5f, 1));
        painter.TeamLights(far: Ember, near: Rgb(0x6a5aff));
        Road(painter);
        painter.Oval(ArenaFloor.Middle.X, ArenaFloor.Middle.Y, 560, 312, EveningLight.Opacity(0.1));
        painter.Ring(radiusX: 560, radiusY: 312, far: Ember, near: Rgb(0x9a8aff), lamps: 22);
        painter.FloorSign(Shape.Star(50, 54, 48), width: 420, Palette.Gold.Opacity(0.5), line: 15);

        foreach (var (x, y, size) in new[]
        {
            (40, 1160, 36), (1210, 1240, 46), (140, 1420, 28), (1130, 1500, 24), (92, 1010, 18), (1046, 842, 16),
            (-330, 1040, 30), (-610, 1330, 44), (1520, 980, 22), (1810, 1210, 40), (1480, 1450, 34),
        })
        {
            Stone(painter, x, y, size);
        }

        MotelSign(painter, x: 1120, foot: 760);
        foreach (var (x, foot, size) in new[]
        {
            (1010, 676, 0.45), (214, 690, 0.55), (76, 800, 1.25), (1150, 1010, 1.1),
            (-180, 680, 0.5), (-420, 860, 1.2), (-760, 720, 0.8), (-250, 1210, 1.5), (-980, 1080, 1.3),
            (1420, 690, 0.55), (1600, 820, 1.1), (1880, 700, 0.7), (1730, 1150, 1.5), (2240, 960, 1.2),
        })
        {
            Cactus(painter, x, foot, size);
        }

        painter.ShadeBorders();
    }

    private static void Sun(Painter painter)
    {
        painter.Glow(FullScreen.Middle, 500, 560, Rgb(0xffb060), strength: 0.6);
        painter.Dot(FullScreen.Middle, 500, 178, Brush.Down(Rgb(0xfff0b8), Rgb(0xffc060), Rgb(0xff7a5a)));
    }

    /// <summary>Flat-topped rocks on slopes of scree, one beside the other along the horizon.</summary>
    private static void Mesas(Painter painter, SKColor colour, int seed, double lowest, double highest)
    {
        var random = new Random(seed);
        for (double x = -60, width; x < FullScreen.Width; x += width + random.Next(40, 130))
        {
            width = random.Next(110, 230);
            Mesa(painter, colour, x, width, height: lowest + (highest - lowest) * random.NextDouble());
        }

        painter.Rectangle(0, ArenaFloor.Edge - lowest * 0.4, FullScreen.Width, lowest * 0.4, colour.Darker(0.06));
    }

    private static void Mesa(Painter painter, SKColor colour, double x, double width, double height)
    {
        const double Ground = ArenaFloor.Edge;
        var (top, ledge, corner) = (Ground - height, Ground - height * 0.52, x + width * 0.64);
        var (right, spread) = (x + width, height * 0.34);
        var (lit, shade) = (Brush.Between((0, top), (0, Ground), colour.Lighter(0.16), colour), colour.Darker(0.3));
        painter.Polygon([(x - spread, Ground), (x, ledge), (right, ledge), (right + spread, Ground)], lit);
        painter.Polygon([(corner + spread * 0.3, Ground), (corner, ledge), (right, ledge), (right + spread, Ground)], shade);
        painter.Polygon([(x + 4, ledge), (x + 12, top), (right - 12, top), (right - 4, ledge)], lit);
        painter.Polygon([(corner, ledge), (corner - 8, top), (right - 12, top), (right - 4, ledge)], shade);
        painter.Line([(x + 12, top), (corner - 8, top)], Rgb(0xffd0a0).Opacity(0.8), width: 3);
        painter.Line([(x + 4, ledge), (corner, ledge)], colour.Lighter(0.3).Opacity(0.6), width: 2.4);
    }

    /// <summary>The city of games glitters on the horizon.</summary>
    private static void DistantCity(Painter painter)
    {
        const double Ground = ArenaFloor.Edge;
        var random = new Random(6);
        SKColor[] neon = [Palette.Pink, Palette.Cyan, Palette.Gold, Palette.Purple, Palette.Green];
        for (var x = 330; x < 930; x += random.Next(22, 44))
        {
            var (width, height) = (random.Next(16, 38), random.Next(30, 120));
            var light = neon[random.Next(neon.Length)];
            painter.Rectangle(x, Ground - height, width, height, Rgb(0x3a1650));
            painter.Rectangle(x, Ground - height, width, 4, light.Lighter(0.3));
            for (var storey = Ground - height + 12; storey < Ground - 6; storey += 13)
            {
                painter.Rectangle(x + 4, storey, width - 8, 4, light.Opacity(0.35 + 0.5 * random.NextDouble()));
            }
        }

        painter.Glow(FullScreen.Middle, Ground - 20, 420, 90, Palette.Pink, strength: 0.4);
    }

    private static void Road(Painter painter)
    {
        const double Middle = FullScreen.Middle;
        Point farLeft = (430, ArenaFloor.Edge), farRight = (812, ArenaFloor.Edge);
        Point nearLeft = (-320, ArenaFloor.Height), nearRight = (1562, ArenaFloor.Height);
        painter.Polygon([farLeft, farRight, nearRight, nearLeft], Rgb(0x2c1c58).Opacity(0.72));
        painter.Line([farLeft, nearLeft], EveningLight.Opacity(0.5), width: 7);
        painter.Line([farRight, nearRight], EveningLight.Opacity(0.5), width: 7);

        // The middle line ends where the ring begins.
        foreach (var (y, length, width) in new[] { (654, 22, 6), (700, 30, 7.5) })
        {
            painter.Polygon(
                [(Middle - width / 2, y), (Middle + width / 2, y), (Middle + width * 0.6, y + length), (Middle - width * 0.6, y + length)],
                Rgb(0xffcf7a).Opacity(0.55));
        }

        foreach (var (start, side) in new (Point, int)[] { ((330, 1230), 1), ((880, 930), -1), ((760, 1420), 1) })
        {
            painter.Line(
                [start, start + (46 * side, 22), start + (70 * side, 14), start + (128 * side, 52), start + (170 * side, 46)],
                Palette.Ink.Opacity(0.4),
                width: 5);
        }
    }

    private static void Stone(Painter painter, double x, double y, double size)
    {
        SKPath stone = new Pen(x - size, y)
            .LineTo(x - size * 0.7, y - size * 0.6)
            .LineTo(x + size * 0.1, y - size * 0.8)
            .LineTo(x + size * 0.9, y - size * 0.3)
            .LineTo(x + size, y)
            .Close();
        painter.Oval(x + size * 0.3, y + 2, size * 1.3, size * 0.25, Palette.Ink.Opacity(0.4));
        painter.TwoTone(stone, Rgb(0xb0607a), Rgb(0x552a68), size * 0.8, height: 0);
    }

    private static void Cactus(Painter painter, double x, double foot, double size) => painter.At(x, foot, size, degrees: 0, () =>
    {
        painter.Oval(26, 4, 74, 12, Palette.Ink.Opacity(0.35));
        SKPath cactus = new Pen(-18, 4)
            .LineTo(-18, -70)
            .BendTo(-62, -72, -62, -112)
            .LineTo(-62, -142)
            .BendTo(-50, -156, -38, -142)
            .LineTo(-38, -114)
            .BendTo(-36, -96, -18, -96)
            .LineTo(-18, -196)
            .BendTo(0, -222, 18, -196)
            .LineTo(18, -132)
            .BendTo(36, -132, 38, -152)
            .LineTo(38, -176)
            .BendTo(50, -190, 62, -176)
            .LineTo(62, -146)
            .BendTo(62, -106, 18, -106)
            .LineTo(18, 4)
            .Close();
        painter.TwoTone(cactus, Rgb(0x4a8a78), Rgb(0x2c3a6a), width: 14, height: 0);
        painter.Rim(cactus, Rgb(0xffb060), width: 4);
        painter.Line([(-7, -186), (-7, -8)], Rgb(0x1f4a5a).Opacity(0.6), width: 3);
    });

    private static void MotelSign(Painter painter, double x, double foot) => painter.At(x, foot, scale: 1, degrees: 0, () =>
    {
        painter.Oval(26, 0, 60, 9, Palette.Ink.Opacity(0.35));
        painter.Rectangle(-12, -330, 24, 332, Brush.Across(Rgb(0x7a3a78), Rgb(0x2a1650)));
        painter.NeonBoard("MOTEL", 0, -346, width: 190, height: 92, Palette.Pink);
        painter.Tube(Shape.Star(0, -436, 40), Palette.Gold, width: 5);
        painter.Rectangle(-60, -286, 120, 40, Rgb(0x1a0f40), radius: 6);
        painter.Text("CLOSED", 0, -256, TextStyle.Title(32, Palette.Cyan).Centred);
    });
}
