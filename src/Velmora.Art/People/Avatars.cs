namespace Velmora.Art.People;

/// <summary>The faces that players give themselves, and what stands behind them. Each fills a box of 100 by 100.</summary>
internal static class Avatars
{
    private const double Size = 100;

    private static readonly SKColor[] Colours =
    [
        Rgb(0x4a2f9a), Rgb(0x8a2f6a), Rgb(0x1f6f8a), Rgb(0x2f7a4a), Rgb(0x9a5a1f), Rgb(0x7a2430), Rgb(0x2f4fb0),
        Rgb(0x6a6f2a), Rgb(0x8a3fc0), Rgb(0x1f8a7a), Rgb(0xb04a2f), Rgb(0x3a3f7a), Rgb(0xa03f5a), Rgb(0x3f6fa0),
        Rgb(0x5a4a3f),
    ];

    public static IEnumerable<Picture> All =>
    [
        .. BossList.All.Select((boss, i) => new Picture($"avatar_{i + 1}", painter => DrawFace(painter, boss))),
        .. Colours.Select((colour, i) =>
            new Picture($"background_{i + 1}", painter => Framed(painter, () => painter.Backdrop(colour, Size, Size)))),
    ];

    /// <summary>Head and shoulders.</summary>
    private static void DrawFace(Painter painter, Boss boss) =>
        Framed(painter, () => painter.Place(boss.Bust, -10, -4, scale: 0.25));

    private static void Framed(Painter painter, Action draw) => painter.Framed(Shape.Rectangle(0, 0, Size, Size), draw);
}
