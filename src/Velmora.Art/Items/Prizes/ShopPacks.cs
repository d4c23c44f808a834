namespace Velmora.Art.Items.Prizes;

/// <summary>Money by the pack: the more it is, the larger what holds it. In a box of 100 by 100.</summary>
internal static class ShopPacks
{
    private static readonly SKColor Note = Rgb(0x35c47a);

    /// <summary>A roll with a rubber band.</summary>
    public static void CashRoll(Painter icon)
    {
        icon.Solid(Shape.Rectangle(12, 30, 66, 42, radius: 8), Note, shadowWidth: 8);
        icon.Rectangle(36, 30, 12, 42, Palette.Red);
        icon.Solid(Shape.Oval(78, 51, 12, 21), Rgb(0xb8ffd0), shadowWidth: 5);
        icon.OvalLine(78, 51, 5, 10, Rgb(0x1f8a5c), width: 3);
    }

    public static void CashNotes(Painter icon)
    {
        foreach (var degrees in new[] { -30, -4, 22 })
        {
            icon.At(50, 94, scale: 0.88, degrees, () =>
            {
                icon.Solid(Shape.Rectangle(-23, -90, 46, 84, radius: 4), Note, shadowWidth: 6);
                icon.Stroke(Shape.Rectangle(-17, -84, 32, 72, radius: 2), Rgb(0xb8ffd0), width: 2.6);
                icon.Text("$", -1, -32, TextStyle.Title(46, Rgb(0x0f5c48)).Centred);
            });
        }
    }

    public static void CashBundles(Painter icon)
    {
        icon.At(-2, 14, scale: 0.6, degrees: 0, () => Resources.Cash(icon));
        icon.At(44, 14, scale: 0.6, degrees: 0, () => Resources.Cash(icon));
        icon.At(20, 40, scale: 0.62, degrees: 0, () => Resources.Cash(icon));
    }

    public static void CashCase(Painter icon)
    {
        icon.Solid(Shape.Polygon([(8, 48), (16, 8), (84, 8), (92, 48)]), Rgb(0x8a4a3a), shadowWidth: 10);
        Notes(icon, y: 34, 14, 38, 62);
        icon.Solid(Shape.Rectangle(3, 52, 94, 42, radius: 7), Rgb(0xb5653f), shadowWidth: 14);
        icon.Stroke(new Pen(38, 66).LineTo(38, 78).LineTo(60, 78).LineTo(60, 66), Palette.Gold, width: 6);
    }

    public static void CashBag(Painter icon)
    {
        Notes(icon, y: 10, 18, 39, 60);
        icon.Solid(
            new Pen(12, 36)
                .BendTo(50, 26, 88, 36)
                .CurveTo(104, 62, 98, 96, 88, 96)
                .LineTo(12, 96)
                .CurveTo(2, 96, -4, 62, 12, 36)
                .Close(),
            Rgb(0x4f58c8),
            shadowWidth: 16);
        icon.Line([(16, 42), (84, 42)], Rgb(0xb9c0ff), width: 6);
        icon.Text("$", 47, 86, TextStyle.Title(50, Palette.Gold).Centred);
    }

    public static void CashVault(Painter icon)
    {
        icon.Solid(Shape.Rectangle(3, 3, 94, 90, radius: 9), Rgb(0x8f88e0), shadowWidth: 10);
        icon.Rectangle(13, 13, 72, 70, Rgb(0x2a1f5e), radius: 4);
        Notes(icon, y: 20, 17, 39, 61);
        Notes(icon, y: 38, 17, 39, 61);
        Notes(icon, y: 56, 17, 39, 61);
        icon.Solid(Shape.Polygon([(76, 8), (98, 2), (98, 98), (76, 90)]), Rgb(0xb9b2ff), shadowWidth: 8);
        icon.Dot(86, 48, 8, Palette.Gold);
    }

    public static void GoldCoins(Painter icon)
    {
        icon.Coin(32, 66, radius: 27);
        icon.Coin(66, 40, radius: 29);
    }

    public static void GoldBar(Painter icon) => icon.At(2, 24, scale: 1, degrees: 0, () =>
    {
        icon.Polygon([(2, 46), (18, 10), (80, 0), (96, 34), (96, 42), (28, 60), (2, 54)], Palette.DarkGold);
        icon.Polygon([(18, 10), (80, 0), (88, 12), (30, 24)], Brush.Down(Rgb(0xfff6d0), Rgb(0xffd36a)));
        icon.Polygon([(2, 50), (18, 10), (30, 24), (28, 58)], Rgb(0xffb52e));
        icon.Polygon([(30, 24), (88, 12), (96, 38), (28, 58)], Brush.Across(Rgb(0xf5a62e), Rgb(0xb5641d)));
        icon.Fill(Emblem.Crown.Placed(48, 24, scale: 0.24), Rgb(0x8f5212));
    });

    public static void GoldPouch(Painter icon)
    {
        icon.Coin(34, 26, radius: 16);
        icon.Coin(64, 24, radius: 18);
        icon.Solid(
            new Pen(24, 36)
                .LineTo(76, 36)
                .CurveTo(100, 62, 98, 96, 74, 96)
                .LineTo(26, 96)
                .CurveTo(2, 96, 0, 62, 24, 36)
                .Close(),
            Rgb(0xd8324f),
            shadowWidth: 16);
        icon.Line([(24, 40), (76, 40)], Palette.Gold, width: 7);
        icon.Fill(Shape.Star(48, 69, radius: 17), Palette.Gold);
    }

    public static void GoldBucket(Painter icon)
    {
        icon.Stroke(new Pen(14, 40).CurveTo(18, -8, 82, -8, 86, 40), Rgb(0xcfc6ff), width: 5);
        foreach (var (x, y, radius) in new[] { (28, 34, 14), (72, 34, 14), (50, 26, 18) })
        {
            icon.Coin(x, y, radius);
        }

        icon.Solid(Shape.Polygon([(8, 42), (92, 42), (80, 97), (20, 97)]), Rgb(0x5f8af5), shadowWidth: 15);
        icon.Line([(9, 44), (91, 44)], Rgb(0xd9e4ff), width: 7);
    }

    public static void GoldCart(Painter icon)
    {
        icon.At(3, -15, scale: 0.92, degrees: 0, () => Resources.Gold(icon));
        icon.Solid(Shape.Polygon([(2, 48), (98, 48), (84, 84), (16, 84)]), Rgb(0x8a5a9a), shadowWidth: 15);
        icon.Line([(4, 50), (96, 50)], Rgb(0xe0b8f0), width: 7);
        foreach (var x in new[] { 30, 70 })
        {
            icon.Solid(Shape.Circle(x, 86, 12), Palette.Gold, shadowWidth: 4);
            icon.Dot(x, 86, 4.5, Rgb(0x5a2f18));
        }
    }

    public static void GoldVault(Painter icon)
    {
        icon.Solid(Shape.Rectangle(3, 3, 94, 90, radius: 9), Rgb(0xe89a2e), shadowWidth: 10);
        icon.Rectangle(13, 13, 72, 70, Rgb(0x4a1f40), radius: 4);
        icon.At(16, 24, scale: 0.62, degrees: 0, () => Resources.Gold(icon));
        icon.Sparkle(28, 28, 10);
        icon.Solid(Shape.Polygon([(76, 8), (98, 2), (98, 98), (76, 90)]), Palette.Gold, shadowWidth: 8);
        icon.Dot(86, 48, 8, Palette.Red);
    }

    private static void Notes(Painter icon, double y, params double[] places)
    {
        foreach (var x in places)
        {
            icon.Solid(Shape.Rectangle(x, y, 21, 40, radius: 3), Note, shadowWidth: 5);
            icon.Rectangle(x, y + 5, 21, 7, Rgb(0xfff3c9));
        }
    }
}
