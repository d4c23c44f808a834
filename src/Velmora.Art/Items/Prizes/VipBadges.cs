namespace Velmora.Art.Items.Prizes;

/// <summary>The badge of every VIP level: other metals and more ornaments as it rises. In a box of 100 by 100.</summary>
internal static class VipBadges
{
    private const int Highest = 17;

    public static IEnumerable<Picture> Pictures =>
        Enumerable.Range(0, Highest + 1).Select(level => new Picture($"vip_{level}", icon => Badge(icon, level)));

    private static void Badge(Painter icon, int level)
    {
        var (metal, field) = level switch
        {
            0 => (Rgb(0x8f86cc), Rgb(0x3b3478)),
            < 4 => (Rgb(0xe08a50), Rgb(0x7a2f5a)),
            < 8 => (Rgb(0xd3dbff), Rgb(0x4a58c8)),
            < 13 => (Palette.Gold, Rgb(0x8a2fc0)),
            < Highest => (Rgb(0xffd98a), Rgb(0xe0285f)),
            _ => (Rgb(0xa8f0ff), Rgb(0x7a3cf0)),
        };
        if (level >= 8)
        {
            Wing(icon, side: -1, metal);
            Wing(icon, side: 1, metal);
        }

        icon.Solid(Shape.Polygon([(50, 14), (82, 30), (82, 72), (50, 96), (18, 72), (18, 30)]), metal, shadowWidth: 10);
        icon.Solid(Shape.Polygon([(50, 24), (73, 36), (73, 67), (50, 85), (27, 67), (27, 36)]), field, shadowWidth: 8);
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
