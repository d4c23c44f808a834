namespace Velmora.Art.People.Players;

/// <summary>What stands behind a player's face. One is free; the others show a pattern, the finest ones in gold.</summary>
internal static class AvatarBackgrounds
{
    private const int FirstVip = 101;

    private static readonly SKPath Box = Shape.Rectangle(0, 0, 100, 100);

    private static readonly (SKColor Wall, SKColor Light, Action<Painter, Brush> Draw)[] Premium =
    [
        (Nights.Wine, Palette.Pink, Patterns.Skyline),
        (Nights.Azure, Palette.Cyan, Patterns.Palms),
        (Nights.Forest, Palette.Green, Patterns.Banknotes),
        (Nights.Ember, Palette.Amber, Patterns.Sunrise),
        (Nights.Indigo, Palette.Lavender, Patterns.Checks),
        (Nights.Plum, Palette.Purple, Patterns.Arches),
        (Nights.Navy, Palette.Cyan, Patterns.Waves),
        (Nights.Rose, Palette.Pink, Patterns.Hearts),
        (Nights.Jade, Palette.Cyan, Patterns.Zigzags),
        (Nights.Steel, Palette.White, Patterns.Bars),
        (Nights.Wine, Palette.Amber, Patterns.Stars),
        (Nights.Moss, Palette.Green, Patterns.Targets),
        (Nights.Ember, Palette.Red, Patterns.Flames),
        (Nights.Indigo, Palette.Pink, Patterns.Lightning),
    ];

    private static readonly (SKColor Wall, Action<Painter, Brush> Draw)[] Vip =
    [
        (Nights.Indigo, Patterns.Skyline), (Nights.Ember, Patterns.Stars), (Nights.Jade, Patterns.Checks),
        (Nights.Plum, Patterns.Arches), (Nights.Navy, Patterns.Sunrise), (Nights.Wine, Patterns.Flames),
        (Nights.Forest, Patterns.Banknotes), (Nights.Azure, Patterns.Waves), (Nights.Rose, Patterns.Hearts),
        (Nights.Steel, Patterns.Lightning), (Nights.Moss, Patterns.Palms), (Nights.Plum, Patterns.Targets),
        (Nights.Ember, Patterns.Zigzags), (Nights.Navy, Patterns.Stars), (Nights.Jade, Patterns.Sunrise),
        (Nights.Wine, Patterns.Checks), (Nights.Indigo, Patterns.Palms),
    ];

    public static readonly Picture[] All =
    [
        Named(1, painter => painter.Backdrop(Nights.Indigo, 100, 100)),
        .. Premium.Select((one, i) => Named(2 + i, painter => DrawPremium(painter, one.Wall, one.Light, one.Draw))),
        .. Vip.Select((one, i) => Named(FirstVip + i, painter => DrawVip(painter, one.Wall, one.Draw))),
    ];

    private static Picture Named(int number, Action<Painter> draw) =>
        new($"background_{number}", painter => painter.Framed(Box, () => draw(painter)));

    private static void DrawPremium(Painter painter, SKColor wall, SKColor light, Action<Painter, Brush> draw)
    {
        painter.Fill(Box, Brush.Down(wall.Lighter(0.12), wall.Darker(0.6)));
        painter.Glow(50, 40, 70, light, strength: 0.3);
        draw(painter, wall.Mix(light, 0.5).Opacity(0.6));
    }

    private static void DrawVip(Painter painter, SKColor wall, Action<Painter, Brush> draw)
    {
        painter.Fill(Box, Brush.Down(wall.Darker(0.25), wall.Darker(0.78)));
        painter.Glow(50, 40, 74, Palette.Amber, strength: 0.45);
        draw(painter, Brush.Between((0, 0), (0, 100), Palette.PaleGold, Palette.Gold, Palette.DarkGold));
        foreach (var (x, y) in new Point[] { (14, 20), (86, 12), (90, 62), (8, 70) })
        {
            painter.Fill(Shape.Star(x, y, 5, waist: 0.22, points: 4), Palette.White);
        }
    }
}
