namespace Velmora.Art.Items.Prizes;

/// <summary>The badge of every VIP level, finer as it rises. In a box of 100 by 100.</summary>
internal static class VipBadges
{
    private const int Highest = 17;

    // Neighbours differ, so that a rise is seen at once.
    private static readonly SKColor[] Fields =
    [
        Rgb(0x3b3478), Rgb(0x7a2f5a), Rgb(0x1f7a6a), Rgb(0x5a3ab0),
        Rgb(0x3f6ae8), Rgb(0x17907a), Rgb(0xa03a9a), Rgb(0x2f2f8a),
        Rgb(0x8a2fc0), Rgb(0x1f8a5a), Rgb(0xd8284f), Rgb(0x2a58d8), Rgb(0x4a1f5e),
        Rgb(0xe0285f), Rgb(0x5a3ce8), Rgb(0x0f8a9a), Rgb(0x3a1a4a),
        Rgb(0x7a3cf0),
    ];

    public static IEnumerable<Picture> Pictures =>
        Enumerable.Range(0, Highest + 1).Select(level => new Picture($"vip_{level}", icon => Badge(icon, level)));

    private static void Badge(Painter icon, int level)
    {
        var metal = level switch
        {
            0 => Rgb(0x8f86cc),
            < 4 => Rgb(0xe08a50),
            < 8 => Rgb(0xd3dbff),
            < 13 => Palette.Gold,
            < Highest => Rgb(0xffa8c8),
            _ => Rgb(0xa8f0ff),
        };
        if (level >= 8)
        {
            Wing(icon, side: -1, metal);
            Wing(icon, side: 1, metal);
        }

        icon.Solid(Shape.Polygon([(50, 14), (82, 30), (82, 72), (50, 96), (18, 72), (18, 30)]), metal, shadowWidth: 10);
        icon.Solid(
            Shape.Polygon([(50, 22), (75, 35), (75, 68), (50, 87), (25, 68), (25, 35)]), Fields[level], shadowWidth: 8);
        if (level >= 4)
        {
            icon.Fill(Emblem.Crown.Placed(33, -2, scale: 0.34), level >= 13 ? Palette.White : Palette.PaleGold);
        }

        icon.Text($"{level}", 50, 72, TextStyle.Title(42, Palette.White).Centred);
    }

    private static void Wing(Painter icon, int side, SKColor colour) => icon.Solid(
        Shape.Polygon(
        [
            (50 + side * 28, 40), (50 + side * 50, 26), (50 + side * 47, 42), (50 + side * 48, 54),
            (50 + side * 43, 60), (50 + side * 42, 70), (50 + side * 28, 70),
        ]),
        colour,
        shadowWidth: 4);
}
