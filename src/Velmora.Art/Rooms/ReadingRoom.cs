namespace Velmora.Art.Rooms;

/// <summary>Where gangsters read. The shelves reach up into the dark, and the lower half is free for the chairs.</summary>
public static class ReadingRoom
{
    private const double Width = FullScreen.Width;
    private const double Middle = FullScreen.Middle;
    private const double Table = 640;
    private const double MoonReach = 84;
    private const double Seam = 4;

    private static readonly SKColor Wood = Rgb(0x5c3060);

    private static readonly SKColor[] Covers =
        [Palette.Purple, Palette.Red, Palette.Blue, Palette.Green, Palette.Amber, Palette.Pink, Palette.Violet, Palette.Cyan];

    public static readonly Picture View = FullScreen.Create("reading_room", Hall);

    /// <summary>What lies beside it in a wide window: nobody sits there, and the shelves go down to the floor.</summary>
    public static readonly Picture Stacks = FullScreen.Create("reading_room_stacks", painter =>
    {
        Hall(painter);

        // At its edges it is as dark as the hall, which it touches.
        painter.Framed(Shape.Rectangle(Seam, Table + 34, Width - 2 * Seam, FullScreen.Height), () =>
        {
            var random = new Random(8);
            for (var foot = Table + 224; foot < FullScreen.Height + 150; foot += 150)
            {
                Shelf(painter, random, foot);
            }

            Posts(painter, Table + 34, FullScreen.Height - Table);
            painter.Rectangle(
                0, Table + 34, Width, FullScreen.Height - Table, Brush.Down(Palette.Ink.Opacity(0.35), Palette.Ink.Opacity(0.8)));
        });
    });

    /// <summary>In the window, round its middle. It isn't part of the room, which goes on at its sides: there is only one moon.</summary>
    public static readonly Picture Moon = new("reading_room_moon", painter =>
    {
        painter.Glow(0, 0, MoonReach, MoonReach, Palette.PaleGold, strength: 0.5);
        painter.Dot(0, 0, 44, Palette.PaleGold);
    }, Shape.Area(-MoonReach, -MoonReach, 2 * MoonReach, 2 * MoonReach));

    private static void Hall(Painter painter)
    {
        painter.Rectangle(
            0, 0, Width, FullScreen.Height, Brush.Down(Rgb(0x1e1048), Rgb(0x38206a), Rgb(0x1c1144), Palette.Ink).At(0, 0.24f, 0.5f, 1));
        var random = new Random(5);
        foreach (var foot in new[] { 150, 300, 450, 600 })
        {
            Shelf(painter, random, foot);
        }

        Posts(painter, 0, Table);
        Window(painter);
        Lamp(painter, x: 210);
        Lamp(painter, x: 1032);
        Desk(painter);
        var dark = Palette.Ink.Opacity(0.86);
        painter.Rectangle(0, 700, Width, FullScreen.Height - 700, Brush.Down(Palette.Ink.Opacity(0), dark, dark).At(0, 0.2f, 1));
    }

    private static void Posts(Painter painter, double top, double height)
    {
        foreach (var x in new[] { 0, 392, 818, 1210 })
        {
            painter.Rectangle(x, top, 32, height, Brush.Across(Wood.Lighter(0.16), Wood, Wood.Darker(0.4)));
        }
    }

    private static void Shelf(Painter painter, Random random, double foot)
    {
        painter.Rectangle(0, foot - 136, Width, 136, Brush.Down(Rgb(0x160b38), Rgb(0x281650)));
        for (double x = 36; x < Width - 30;)
        {
            var (width, height) = (15 + random.Next(18), 78 + random.Next(42));
            if (random.Next(9) > 0)
            {
                Book(painter, x, foot, width, height, Covers[random.Next(Covers.Length)], lean: random.Next(8) == 0 ? 7 : 0);
            }

            x += width + 2;
        }

        painter.Rectangle(0, foot, Width, 14, Brush.Down(Wood.Lighter(0.3), Wood.Darker(0.3)));
    }

    private static void Book(Painter painter, double x, double foot, double width, double height, SKColor colour, double lean) =>
        painter.At(x, foot, scale: 1, degrees: lean, () =>
        {
            var cover = colour.Darker(0.34);
            painter.Rectangle(0, -height, width, height, Brush.Across(cover.Lighter(0.24), cover, cover.Darker(0.35)), radius: 3);
            painter.Rectangle(0, -height * 0.84, width, 5, Palette.Gold.Opacity(0.7));
            painter.Rectangle(0, -height * 0.2, width, 4, Palette.Gold.Opacity(0.5));
        });

    private static void Window(Painter painter)
    {
        SKPath frame = new Pen(Middle - 150, Table).LineTo(Middle - 150, 330).CurveTo(Middle - 150, 190, Middle + 150, 190, Middle + 150, 330)
            .LineTo(Middle + 150, Table).Close();
        painter.Fill(frame, Brush.Down(Rgb(0x3a4bc8), Rgb(0x8b4bd0), Rgb(0xe2689c)));
        painter.Framed(frame, () =>
        {
            foreach (var (x, top, width) in new[] { (-150, 520, 70), (-84, 470, 54), (-20, 540, 80), (66, 490, 50), (110, 530, 60) })
            {
                painter.Rectangle(Middle + x, top, width, 200, Rgb(0x2a1a62));
                painter.Rectangle(Middle + x + 14, top + 22, 10, 14, Palette.Lamp);
            }
        });
        painter.Line([(Middle, 226), (Middle, Table)], Wood, width: 12);
        painter.Line([(Middle - 150, 430), (Middle + 150, 430)], Wood, width: 12);
        painter.Stroke(frame, Brush.Across(Wood.Lighter(0.4), Wood.Lighter(0.1)), width: 18);
    }

    private static void Lamp(Painter painter, double x)
    {
        painter.Glow(x, Table - 40, 300, 170, Palette.Lamp, strength: 0.5);
        painter.Rectangle(x - 6, Table - 128, 12, 128, Brush.Across(Palette.PaleGold, Palette.Amber.Darker(0.3)));
        painter.Rectangle(x - 46, Table - 12, 92, 14, Palette.Amber.Darker(0.2), radius: 6);
        painter.Polygon(
            [(x - 56, Table - 174), (x + 56, Table - 174), (x + 92, Table - 118), (x - 92, Table - 118)],
            Brush.Across(Rgb(0x4fd8a0), Rgb(0x17705a)));
        painter.Oval(x, Table - 118, 90, 11, Palette.PaleGold);
    }

    private static void Desk(Painter painter)
    {
        painter.Rectangle(0, Table, Width, 34, Brush.Down(Wood.Lighter(0.42), Wood.Lighter(0.05)));
        painter.Rectangle(0, Table + 34, Width, 190, Brush.Down(Wood.Darker(0.2), Palette.Ink));
        painter.Rectangle(0, Table + 224, Width, 300, Brush.Down(Palette.Ink, Palette.Ink.Opacity(0)));
        painter.At(Middle, Table + 6, scale: 1, degrees: 0, () =>
        {
            painter.Polygon([(0, -6), (-120, -34), (-132, 4), (0, 18)], Brush.Across(Hue.Ivory, Hue.Ivory.Darker(0.2)));
            painter.Polygon([(0, -6), (120, -34), (132, 4), (0, 18)], Brush.Across(Hue.Ivory.Darker(0.25), Hue.Ivory));
        });
    }
}
