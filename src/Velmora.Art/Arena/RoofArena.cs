using Velmora.Art.Scenery;

namespace Velmora.Art.Arena;

/// <summary>A helipad over the roofs: here two players' teams meet.</summary>
public static class RoofArena
{
    private static readonly SKColor Wall = Rgb(0x3a2f86);
    private static readonly SKColor Iron = Rgb(0x1c1244);

    public static readonly Picture View = ArenaFloor.Screen("arena_rooftop", side: 0, Paint);
    public static readonly Picture Left = ArenaFloor.Screen("arena_rooftop_left", side: -1, Paint);
    public static readonly Picture Right = ArenaFloor.Screen("arena_rooftop_right", side: 1, Paint);

    private static void Paint(Painter painter, int side)
    {
        painter.Band(
            0,
            ArenaFloor.Edge,
            Brush.Down(Palette.Ink, Rgb(0x2a1766), Rgb(0x7a2a90), Rgb(0xe0609a)).At(0, 0.36f, 0.76f, 1));
        painter.Moon(x: 996, y: 250, radius: 104);
        painter.Mirrored(side, () =>
        {
            new Skyline(Rgb(0x5a3a9a), Seed: 9) { Lowest = 110, Highest = 420, Light = 0.45 }.Draw(painter, ArenaFloor.Edge);
            new Skyline(Rgb(0x34236f), Seed: 27) { Lowest = 50, Highest = 250, Light = 0.7 }.Draw(painter, ArenaFloor.Edge);
        });
        painter.Band(420, 220, Brush.Down(Palette.Pink.Opacity(0), Palette.Pink.Opacity(0.3)));

        painter.Floor(Brush.Down(Rgb(0x4a2f8c), Rgb(0x35297c), Rgb(0x221b5c), Palette.Night).At(0, 0.2f, 0.55f, 1));
        painter.Slabs(Palette.Ink.Opacity(0.28));
        painter.TeamLights(far: Palette.Pink, near: Palette.Blue);
        Parapet(painter);
        Helipad(painter);
        Puddles(painter);
        WaterTank(painter, x: 112, foot: 742);
        Billboard(painter, x: 1128, foot: 742);
        WaterTank(painter, x: 1690, foot: 742);
        Billboard(painter, x: -440, foot: 742);
        painter.ShadeBorders();
    }

    private static void Parapet(Painter painter)
    {
        const double Top = ArenaFloor.Edge - 34;
        painter.Band(Top, 62, Brush.Down(Wall.Lighter(0.16), Wall.Darker(0.35)));
        painter.Band(Top, 5, Rgb(0xffc2e4));
        for (var x = 34 - 11 * 117; x < ArenaFloor.Right; x += 117)
        {
            painter.Glow(x, Top + 4, 46, 60, Palette.Amber, strength: 0.5);
            painter.Rectangle(x - 16, Top - 12, 32, 12, Palette.Lamp, radius: 5);
        }

        painter.Band(ArenaFloor.Edge + 28, 46, Brush.Down(Palette.Ink.Opacity(0.5), Palette.Ink.Opacity(0)));
    }

    private static void Helipad(Painter painter)
    {
        var (x, y) = ArenaFloor.Middle;
        painter.Oval(x, y, 566, 318, Brush.Down(Rgb(0x8a3a9a).Opacity(0.5), Rgb(0x3a4fc0).Opacity(0.5)));
        painter.Ring(radiusX: 566, radiusY: 318, far: Rgb(0xff6fb0), near: Palette.Cyan, lamps: 26);
        painter.OvalLine(x, y, 420, 236, Palette.Gold.Opacity(0.5), width: 12);
        painter.FloorSign(Emblem.Crown, width: 460, Palette.Gold.Opacity(0.55), line: 17);
    }

    /// <summary>Rain water that mirrors the sky.</summary>
    private static void Puddles(Painter painter)
    {
        foreach (var (x, y, width) in new[]
        {
            (160, 1250, 120), (1090, 1010, 90), (980, 1480, 150), (250, 1560, 110), (330, 860, 70),
            (-240, 900, 80), (-420, 1340, 130), (-760, 1080, 110), (1460, 1300, 120), (1620, 940, 90), (1960, 1160, 130),
        })
        {
            painter.Oval(x, y, width, width * 0.24, Brush.Down(Rgb(0x7a4fc8).Opacity(0.55), Rgb(0x2a3aa0).Opacity(0.55)));
            painter.Oval(x + width * 0.2, y - width * 0.06, width * 0.5, width * 0.05, Palette.White.Opacity(0.3));
        }
    }

    private static void WaterTank(Painter painter, double x, double foot) => painter.At(x, foot, scale: 1, degrees: 0, () =>
    {
        var (wood, hoop) = (Rgb(0x7a3f6e), Rgb(0x2a1a58));
        foreach (var leg in new[] { -62, -20, 20, 62 })
        {
            painter.Line([(leg * 0.9, -150), (leg, 0)], Iron, width: 9);
        }

        painter.Line([(-60, -20), (58, -140)], Iron, width: 5);
        painter.TwoTone(Shape.Rectangle(-74, -320, 148, 176, radius: 8), Brush.Down(wood.Lighter(0.15), wood), wood.Darker(0.5), width: 52);
        foreach (var y in new[] { -285, -232, -179 })
        {
            painter.Rectangle(-76, y, 152, 6, hoop);
        }

        painter.Polygon([(-86, -318), (0, -396), (86, -318)], Rgb(0x4a2a70));
        painter.Polygon([(0, -396), (86, -318), (34, -318)], hoop);
        painter.Line([(-86, -318), (0, -396)], Rgb(0xffb3dd), width: 4);
    });

    private static void Billboard(Painter painter, double x, double foot) => painter.At(x, foot, scale: 1, degrees: 0, () =>
    {
        foreach (var leg in new[] { -66, 66 })
        {
            painter.Line([(leg, -170), (leg, 0)], Iron, width: 12);
        }

        painter.Glow(0, -270, 230, Palette.Cyan, strength: 0.4);
        painter.Rectangle(-112, -372, 224, 208, Rgb(0x120b38), radius: 12);
        painter.Tube(Shape.Rectangle(-104, -364, 208, 192, radius: 10), Palette.Cyan, width: 5);
        painter.Tube(Emblem.Bolt.Placed(-82, -354, 1.64), Palette.Gold, width: 7);
    });
}
