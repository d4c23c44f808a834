namespace Velmora.Art.Rooms;

/// <summary>The bar where one finds people for a job. Its lower half is dark, for what they offer.</summary>
public static class BackRoom
{
    private const double Width = FullScreen.Width;
    private const double Middle = FullScreen.Middle;

    /// <summary>Where the guests sit.</summary>
    private const double Counter = 690;

    private static readonly SKColor Wood = Rgb(0x5a2a50);
    private static readonly SKColor Silhouette = Rgb(0x1c0e40);

    private static readonly SKColor[] Glasses =
        [Palette.Green, Palette.Amber, Palette.Pink, Palette.Cyan, Palette.Gold, Palette.Purple, Palette.Red];

    public static readonly Picture View = FullScreen.Create("back_room", painter =>
    {
        painter.Rectangle(
            0, 0, Width, FullScreen.Height, Brush.Down(Rgb(0x2a1454), Rgb(0x401c60), Rgb(0x1c0f40), Palette.Ink).At(0, 0.26f, 0.6f, 1));
        var random = new Random(14);
        Shelf(painter, random, y: 330);
        Shelf(painter, random, y: 470);
        Sign(painter);
        foreach (var x in new[] { 170, Middle, 1072 })
        {
            Lamp(painter, x);
        }

        Guest(painter, x: 116, size: 1, hasHat: true, Palette.Pink);
        Guest(painter, x: 330, size: 0.92, hasHat: false, Palette.Cyan);
        Guest(painter, x: 930, size: 0.95, hasHat: false, Palette.Pink);
        Guest(painter, x: 1130, size: 1.04, hasHat: true, Palette.Cyan);
        Boards.Lay(painter, Counter + 364, Rgb(0x4a2450), Rgb(0x361a50), Rgb(0x1e1040));
        Bar(painter);
    });

    /// <summary>The middle is free for the sign.</summary>
    private static void Shelf(Painter painter, Random random, double y)
    {
        painter.Glow(Middle, y - 30, 640, 100, Palette.Pink, strength: 0.3);
        for (double x = 40; x < Width - 40; x += 30 + random.Next(16))
        {
            if (Math.Abs(x - Middle) > 290)
            {
                Bottle(painter, x, y, width: 17 + random.Next(9), height: 54 + random.Next(40), Glasses[random.Next(Glasses.Length)]);
            }
        }

        painter.Rectangle(0, y, Width, 13, Brush.Down(Wood.Lighter(0.3), Wood.Darker(0.3)));
        painter.Rectangle(0, y, Width, 3, Palette.Pink.Lighter(0.3));
    }

    private static void Bottle(Painter painter, double x, double foot, double width, double height, SKColor colour)
    {
        var glass = colour.Darker(0.22);
        painter.Rectangle(x, foot - height, width, height, Brush.Across(glass.Lighter(0.3), glass, glass.Darker(0.4)), radius: 5);
        painter.Rectangle(x + width * 0.32, foot - height - 20, width * 0.36, 24, glass.Darker(0.2), radius: 2);
        painter.Rectangle(x, foot - height * 0.55, width, height * 0.26, Hue.Ivory.Opacity(0.75));
    }

    private static void Sign(Painter painter)
    {
        painter.Glow(Middle, 390, 430, 220, Palette.Gold, strength: 0.4);
        painter.Tube(Emblem.Crown.Placed(Middle - 110, 270, scale: 2.2), Palette.Gold, width: 10);
        painter.Tube(Shape.Line([(380, 505), (862, 505)]), Palette.Pink, width: 7);
    }

    private static void Lamp(Painter painter, double x)
    {
        painter.Line([(x, 0), (x, 196)], Palette.Ink, width: 6);
        painter.Polygon(
            [(x - 20, 230), (x + 20, 230), (x + 240, 760), (x - 240, 760)],
            Brush.Down(Palette.Lamp.Opacity(0.34), Palette.Lamp.Opacity(0)));
        painter.Polygon([(x - 26, 190), (x + 26, 190), (x + 72, 244), (x - 72, 244)], Brush.Across(Rgb(0x3fae8a), Rgb(0x17604f)));
        painter.Oval(x, 244, 70, 13, Palette.PaleGold);
    }

    /// <summary>Sits at the counter and looks at nobody.</summary>
    private static void Guest(Painter painter, double x, double size, bool hasHat, SKColor light) =>
        painter.At(x, Counter + 10, size, degrees: 0, () =>
        {
            SKPath shoulders = new Pen(-96, 10).CurveTo(-96, -76, -62, -92, 0, -92).CurveTo(62, -92, 96, -76, 96, 10).Close();
            var figure = shoulders.With(Shape.Oval(0, -150, 36, 43)).With(Shape.Rectangle(-17, -116, 34, 40));
            if (hasHat)
            {
                figure = figure.With(Shape.Oval(0, -176, 66, 12)).With(Shape.Rectangle(-36, -214, 72, 40, radius: 14));
            }

            painter.Fill(figure, Brush.Down(Silhouette, Silhouette.Darker(0.4)));
            painter.Rim(figure, light.Opacity(0.9), width: 5);
        });

    private static void Bar(Painter painter)
    {
        painter.Rectangle(0, Counter, Width, 34, Brush.Down(Rgb(0xd08a6a), Rgb(0x8a4a50)));
        painter.Rectangle(0, Counter, Width, 4, Rgb(0xffd9c0));
        painter.Rectangle(0, Counter + 34, Width, 330, Brush.Down(Wood.Darker(0.1), Wood.Darker(0.7)));
        for (var panel = 0; panel < 6; panel++)
        {
            painter.Stroke(
                Shape.CutCorners(Shape.Area(20 + panel * 207, Counter + 62, 167, 240), 18), Rgb(0xe0a080).Opacity(0.34), width: 4);
        }
    }
}
