namespace Velmora.Art.Items.Prizes;

/// <summary>Chests from plain boards to gold, shut and open, and the two of the VIP programme. In a box of 100 by 100.</summary>
internal static class Chests
{
    private static readonly SKPath VipCrown = Emblem.Crown.Placed(36, 58, scale: 0.27);

    public static void Wooden(Painter icon)
    {
        Chest(icon, Rgb(0xb0744a), Rgb(0x7a4a4a));
        icon.Line([(30, 18), (30, 40)], Rgb(0x7a4a4a), width: 4);
        icon.Line([(70, 18), (70, 40)], Rgb(0x7a4a4a), width: 4);
    }

    public static void Bronze(Painter icon)
    {
        Chest(icon, Rgb(0x8a3f5a), Rgb(0xe08a50));
        Straps(icon, Rgb(0xe08a50));
    }

    public static void Silver(Painter icon)
    {
        Chest(icon, Rgb(0x4a5fd8), Rgb(0xdbe3ff));
        Straps(icon, Rgb(0xdbe3ff));
        icon.Dot(50, 26, 6.5, Palette.Cyan);
    }

    public static void Golden(Painter icon)
    {
        Chest(icon, Palette.Gold, Rgb(0xfff3c9));
        Straps(icon, Rgb(0xc8324f));
        icon.Fill(Emblem.Crown.Placed(38, 12, scale: 0.24), Rgb(0x9a2a4a));
        icon.Sparkle(92, 12, 12);
    }

    public static void WoodenOpen(Painter icon)
    {
        OpenChest(icon, Rgb(0xb0744a), Palette.Amber);
        icon.Line([(5, 73), (95, 73)], Rgb(0x7a4a4a), width: 4);
        Lock(icon, Rgb(0x7a4a4a));
    }

    public static void BronzeOpen(Painter icon)
    {
        OpenChest(icon, Rgb(0x8a3f5a), Palette.Amber);
        Bound(icon, Rgb(0xe08a50));
    }

    public static void SilverOpen(Painter icon)
    {
        OpenChest(icon, Rgb(0x4a5fd8), Palette.Cyan);
        Bound(icon, Rgb(0xdbe3ff));
    }

    public static void GoldenOpen(Painter icon)
    {
        OpenChest(icon, Palette.Gold, Palette.Gold);
        Bound(icon, Rgb(0xc8324f));
        icon.Sparkle(90, 12, 12);
    }

    public static void VipFree(Painter icon)
    {
        OpenChest(icon, Rgb(0x9a5cf5), Palette.Cyan);
        icon.Fill(VipCrown, Palette.White);
    }

    public static void VipGolden(Painter icon)
    {
        OpenChest(icon, Palette.Gold, Palette.Pink);
        icon.Fill(VipCrown, Palette.White);
        icon.Sparkle(88, 14, 13);
    }

    private static void Chest(Painter icon, SKColor wood, SKColor metal)
    {
        SKPath lid = new Pen(5, 44).CurveTo(5, 16, 18, 8, 32, 8).LineTo(68, 8).CurveTo(82, 8, 95, 16, 95, 44).Close();
        icon.Solid(Shape.Rectangle(5, 46, 90, 48, radius: 6), wood, shadowWidth: 14);
        icon.Solid(lid, wood, shadowWidth: 14);
        icon.Line([(8, 46), (92, 46)], metal, width: 8);
        icon.Solid(Shape.Rectangle(38, 38, 24, 28, radius: 6), metal, shadowWidth: 7);
        icon.Dot(49, 51, 4.5, Rgb(0x3a1f4a));
    }

    private static void Straps(Painter icon, SKColor metal)
    {
        foreach (var x in new[] { 17, 74 })
        {
            icon.Rectangle(x, 11, 9, 30, metal);
            icon.Rectangle(x, 51, 9, 43, metal);
        }
    }

    /// <summary>The metal on the front of an open one.</summary>
    private static void Bound(Painter icon, SKColor metal)
    {
        icon.Rectangle(17, 52, 9, 44, metal);
        icon.Rectangle(74, 52, 9, 44, metal);
        Lock(icon, metal);
    }

    private static void Lock(Painter icon, SKColor metal)
    {
        icon.Solid(Shape.Rectangle(39, 52, 22, 22, radius: 5), metal, shadowWidth: 6);
        icon.Dot(49, 62, 4.5, Rgb(0x3a1f4a));
    }

    private static void OpenChest(Painter icon, SKColor colour, SKColor light)
    {
        icon.Solid(
            new Pen(12, 44).CurveTo(6, 14, 18, 4, 32, 4).LineTo(68, 4).CurveTo(82, 4, 94, 14, 88, 44).Close(),
            colour.Shaded(0.4),
            shadowWidth: 10);
        icon.Glow(50, 44, 46, 30, light, strength: 0.9);
        Loot.Jewelry.Diamond(icon, x: 32, y: 44, size: 0.6, light);
        Loot.Jewelry.Diamond(icon, x: 68, y: 44, size: 0.6, light);
        icon.Coin(50, 42, radius: 15);
        icon.Solid(Shape.Rectangle(5, 52, 90, 44, radius: 6), colour, shadowWidth: 14);
    }
}
