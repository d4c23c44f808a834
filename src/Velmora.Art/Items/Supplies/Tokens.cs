namespace Velmora.Art.Items.Supplies;

/// <summary>Small round things that count for something. Every icon fills a box of 100 by 100.</summary>
internal static class Tokens
{
    /// <summary>The key that somebody forgot in the lock.</summary>
    public static void FreeJail(Painter icon)
    {
        Token(icon, Rgb(0xff9a3d));
        var key = Rgb(0x5a2440);
        icon.Ring(48, 35, 11, key, width: 8);
        icon.Line([(48, 48), (48, 78)], key, width: 8);
        icon.Line([(50, 76), (61, 76)], key, width: 8);
        icon.Line([(50, 63), (59, 63)], key, width: 8);
    }

    public static void Recovery(Painter icon)
    {
        Token(icon, Palette.Green);
        icon.Fill(Emblem.Heart.Placed(22, 22, scale: 0.54), Palette.White);
        icon.Line([(30, 47), (40, 47), (46, 37), (53, 57), (58, 47), (68, 47)], Rgb(0x14945c), width: 4.5);
    }

    public static void WorldRecruit(Painter icon)
    {
        icon.Solid(Shape.Circle(50, 50, 46), Palette.Gold, shadowWidth: 12);
        icon.Dot(49, 50, 36, Brush.Ball(Rgb(0x8fe9ff), Rgb(0x2f8fe8), Rgb(0x2a3fae)));
        icon.Fill(
            new Pen(24, 34)
                .BendTo(38, 18, 50, 22)
                .BendTo(54, 36, 42, 42)
                .BendTo(42, 60, 34, 66)
                .BendTo(18, 52, 24, 34)
                .Close(),
            Palette.Green);
        icon.Fill(
            new Pen(60, 44).BendTo(74, 36, 84, 46).BendTo(82, 66, 66, 76).BendTo(58, 60, 60, 44).Close(),
            Palette.Green);
    }

    public static void Vip(Painter icon)
    {
        SKPath gem = Shape.Polygon([(26, 14), (74, 14), (97, 42), (50, 95), (3, 42)]);
        icon.Solid(gem, Palette.Purple, shadowWidth: 18);
        icon.Polygon([(26, 14), (74, 14), (68, 40), (32, 40)], Rgb(0xeacfff));
        icon.Fill(Emblem.Crown.Placed(27, 32, scale: 0.46), Palette.Gold);
    }

    /// <summary>A stack of coins with a hat on.</summary>
    public static void BossCoins(Painter icon)
    {
        foreach (var y in new[] { 82, 70, 58 })
        {
            icon.Fill(Shape.Rectangle(16, y, 68, 13, radius: 6), Palette.DarkGold);
            icon.Rectangle(16, y - 2, 60, 11, Palette.Gold, radius: 5);
        }

        icon.Solid(
            new Pen(28, 44).CurveTo(28, 14, 36, 2, 50, 12).CurveTo(64, 2, 72, 14, 72, 44).Close(),
            Rgb(0x6f5be0),
            shadowWidth: 12);
        icon.Rectangle(28, 34, 44, 9, Palette.Pink);
        icon.Solid(
            new Pen(6, 40).BendTo(50, 52, 94, 40).BendTo(92, 60, 50, 60).BendTo(8, 60, 6, 40).Close(),
            Rgb(0x7f6cf0),
            shadowWidth: 14);
    }

    public static void EnergyFlask(Painter icon)
    {
        icon.Solid(Shape.Rectangle(40, 14, 20, 28), Rgb(0xbdf3ff), shadowWidth: 7);
        icon.Solid(Shape.Circle(50, 62, 34), Rgb(0x22b8e8), shadowWidth: 14);
        icon.Rectangle(34, 5, 32, 13, Rgb(0xd9a066), radius: 4);
        icon.Polygon([(55, 38), (33, 66), (47, 66), (42, 89), (67, 58), (53, 58)], Palette.Gold);
    }

    private static void Token(Painter icon, SKColor colour)
    {
        icon.Solid(Shape.Circle(50, 50, 46), colour, shadowWidth: 12);
        icon.Ring(48, 50, 36, colour.Lighter(0.6), width: 4);
    }
}
