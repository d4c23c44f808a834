namespace Velmora.Art.CasinoHall;

/// <summary>
/// The slot machine with three reels, 1130 wide; the origin is its upper left corner. Symbols turn in the windows, between the
/// cabinet and its glass.
/// </summary>
public static class SlotMachine
{
    public const double Width = 1130;
    public const double Height = 1240;

    private const double Middle = Width / 2;

    /// <summary>Where the name of the last winner runs.</summary>
    public static readonly SKRect Marquee = Shape.Area(180, 236, 770, 92);

    public static IReadOnlyList<SKRect> Reels { get; } =
        [.. Enumerable.Range(0, 3).Select(reel => Shape.Area(132 + reel * 294, 386, 278, 560))];

    public static IReadOnlyList<Point> TopLamps { get; } =
        [.. Enumerable.Range(0, 6).Select(lamp => new Point(Middle, 306).Around(492, 228, Math.PI * (1.08 + lamp * 0.168)))];

    public static IReadOnlyList<Point> LeftLamps { get; } = [.. Enumerable.Range(0, 5).Select(lamp => new Point(72, 420 + lamp * 122))];

    public static IReadOnlyList<Point> RightLamps { get; } = [.. LeftLamps.Select(lamp => new Point(Width - lamp.X, lamp.Y))];

    public static readonly Picture Cabinet = new("slot_cabinet", painter =>
    {
        Lever(painter);
        SKPath body = new Pen(20, Height - 20)
            .LineTo(20, 300)
            .CurveTo(40, 60, 330, 24, 565, 24)
            .CurveTo(800, 24, 1090, 60, 1110, 300)
            .LineTo(1110, Height - 20)
            .BendTo(1108, Height, 1080, Height)
            .LineTo(50, Height)
            .BendTo(22, Height, 20, Height - 20)
            .Close();
        painter.Fill(body.Moved(0, 26), Palette.Ink.Opacity(0.45));
        painter.Fill(body, Ornaments.Gilt);
        var inside = body.Placed(Width * 0.014, Height * 0.011, scale: 0.972);
        painter.TwoTone(inside, Brush.Down(Rgb(0xe83a7a), Rgb(0xa81a6a), Rgb(0x6a1260)), Rgb(0x4a0c52), width: 46, height: 0);

        painter.Glow(Middle, 150, 420, 130, Palette.Gold, strength: 0.4);
        painter.Text(
            "LUCKY STREET",
            Middle,
            212,
            TextStyle.Title(108, Brush.Down(Rgb(0xfffbe0), Palette.Gold)).Centred.Edged(Rgb(0x5a0c48), 16) with { Spacing = 5 });
        painter.Fill(Shape.CutCorners(SKRect.Inflate(Marquee, 11, 11), 20), Ornaments.Gilt);
        painter.Fill(Shape.CutCorners(Marquee, 14), Rgb(0x120630));

        var windows = SKRect.Union(Reels[0], Reels[2]);
        painter.Fill(Shape.CutCorners(SKRect.Inflate(windows, 24, 24), 30), Ornaments.Gilt);
        painter.Fill(Shape.CutCorners(SKRect.Inflate(windows, 12, 12), 24), Rgb(0x2a0a48));
        foreach (var reel in Reels)
        {
            painter.Fill(
                Shape.CutCorners(reel, 14),
                Brush.Down(Rgb(0x8f86b8), Rgb(0xf4f0ff), Rgb(0xffffff), Rgb(0xf4f0ff), Rgb(0x8f86b8)).At(0, 0.28f, 0.5f, 0.72f, 1));
        }

        Shelf(painter);
    });

    /// <summary>Over the reels: the roundness of the drums and the line that counts.</summary>
    public static readonly Picture Glass = new("slot_glass", painter =>
    {
        var (dark, clear) = (Rgb(0x1a0838).Opacity(0.85), Rgb(0x1a0838).Opacity(0));
        foreach (var reel in Reels)
        {
            painter.Fill(Shape.CutCorners(reel, 14), Brush.Down(dark, clear, clear, dark).At(0, 0.3f, 0.7f, 1));
            painter.Polygon(
                [
                    (reel.Left + 20, reel.Top), (reel.Left + 84, reel.Top), (reel.Left + 26, reel.Bottom), (reel.Left, reel.Bottom),
                    (reel.Left, reel.Top + 200),
                ],
                Palette.White.Opacity(0.1));
        }

        var (middle, left, right) = (Reels[0].MidY, Reels[0].Left - 18, Reels[2].Right + 18);
        foreach (var line in new[] { middle - 104, middle + 104 })
        {
            painter.Line([(left, line), (right, line)], Palette.Red.Opacity(0.25), width: 12);
            painter.Line([(left, line), (right, line)], Palette.Red, width: 4);
        }

        painter.Polygon([(left - 16, middle - 34), (left + 32, middle), (left - 16, middle + 34)], Palette.Red);
        painter.Polygon([(right + 16, middle - 34), (right - 32, middle), (right + 16, middle + 34)], Palette.Red);
    });

    /// <summary>Below the reels there is room for the bet.</summary>
    private static void Shelf(Painter painter)
    {
        SKPath shelf = new Pen(64, 1000).LineTo(1066, 1000).LineTo(1092, 1200).LineTo(38, 1200).Close();
        painter.Fill(shelf.Moved(0, 10), Palette.Ink.Opacity(0.4));
        painter.Fill(shelf, Brush.Down(Rgb(0x5a2aa8), Rgb(0x2a1260)));
        painter.Stroke(shelf, Palette.Gold, width: 6);
    }

    private static void Lever(Painter painter)
    {
        painter.Line([(1104, 800), (1150, 780), (1150, 470)], Rgb(0x4a3f98), width: 30);
        painter.Line([(1098, 796), (1145, 776), (1145, 470)], Rgb(0xd9d2ff), width: 13);
        painter.Dot(1150, 440, 48, Rgb(0x7a0f3a));
        painter.Dot(1148, 436, 45, Brush.Ball(Rgb(0xffb0bc), Palette.Red, Rgb(0xb01440)));
    }
}
