namespace Velmora.Art.Items.Supplies;

/// <summary>What ends discussions. Cartoon props, every icon fills a box of 100 by 100.</summary>
internal static class Explosives
{
    private static readonly SKColor Stick = Rgb(0xe8325a);
    private static readonly SKColor Dark = Rgb(0x2a1f5e);

    public static void Grenade(Painter icon)
    {
        Pin(icon);
        icon.Solid(Shape.Oval(46, 62, 34, 36), Rgb(0x4fa05a), shadowWidth: 14);
        foreach (var y in new[] { 50, 68 })
        {
            icon.Line([(16, y), (74, y)], Rgb(0x1f5a4a), width: 4);
        }

        icon.Line([(34, 30), (34, 94)], Rgb(0x1f5a4a), width: 4);
        icon.Line([(56, 30), (56, 94)], Rgb(0x1f5a4a), width: 4);
    }

    public static void HeavyGrenade(Painter icon)
    {
        Pin(icon);
        icon.Solid(Shape.Rectangle(14, 28, 62, 68, radius: 14), Rgb(0x5b54b0), shadowWidth: 14);
        icon.Rectangle(14, 48, 62, 26, Palette.Gold);
        icon.Text("HE", 44, 71, TextStyle.Title(27, Dark).Centred);
    }

    public static void HomemadeBomb(Painter icon)
    {
        icon.Stroke(new Pen(62, 24).BendTo(70, 6, 84, 14), Rgb(0xe0b888), width: 6);
        Spark(icon, 88, 14, radius: 12);
        icon.Solid(Shape.Rectangle(47, 18, 24, 20, radius: 4).Turned(28, (58, 28)), Rgb(0x6a62c8), shadowWidth: 6);
        icon.Solid(Shape.Circle(44, 60, 38), Rgb(0x4a4398), shadowWidth: 14);
        icon.Oval(30, 44, 9, 6, Rgb(0xcfc6ff));
    }

    public static void C4(Painter icon)
    {
        icon.Solid(Shape.Rectangle(3, 44, 94, 52, radius: 7), Rgb(0xf0d090), shadowWidth: 11);
        icon.Text("C4", 47, 90, TextStyle.Title(54, Rgb(0x6a3a1a)).Centred);
        icon.Solid(Shape.Rectangle(18, 6, 64, 42, radius: 7), Rgb(0x5b54b0), shadowWidth: 8);
        icon.Rectangle(25, 13, 46, 28, Rgb(0x3a0f30), radius: 3);
        icon.Text("07", 48, 39, TextStyle.Number(31, Palette.Red).Centred);
    }

    public static void Dynamite(Painter icon) => icon.At(2, 4, scale: 1, degrees: 0, () =>
    {
        icon.Stroke(new Pen(48, 24).BendTo(50, 4, 70, 8), Rgb(0xe0b888), width: 5);
        Spark(icon, 76, 8, radius: 12);
        foreach (var x in new[] { 20, 76, 48 })
        {
            icon.Solid(Shape.Rectangle(x - 15, 24, 30, 70, radius: 5), Stick, shadowWidth: 9);
        }

        icon.Rectangle(3, 48, 90, 15, Dark);
    });

    /// <summary>A parcel with a fuse: some presents are not for keeping.</summary>
    public static void PartingGift(Painter icon)
    {
        icon.Stroke(new Pen(50, 32).BendTo(56, 8, 76, 16), Rgb(0xe0b888), width: 6);
        Spark(icon, 84, 16, radius: 15);
        icon.Solid(Shape.Rectangle(8, 38, 84, 58, radius: 6), Rgb(0xc98a54), shadowWidth: 16);
        icon.Rectangle(8, 60, 84, 11, Palette.Cyan);
        icon.Rectangle(40, 38, 13, 58, Palette.Cyan);
        icon.Stroke(new Pen(46, 38).CurveTo(20, 38, 14, 18, 28, 18).CurveTo(40, 18, 46, 30, 46, 38), Palette.Cyan, width: 7);
        icon.Stroke(new Pen(46, 38).BendTo(70, 42, 70, 30), Palette.Cyan, width: 7);
    }

    public static void Flashbang(Painter icon)
    {
        icon.Fill(Shape.Star(50, 52, radius: 50, waist: 0.66, points: 12), Palette.PaleGold);
        icon.Ring(30, 22, 8, Palette.Gold, width: 5);
        icon.Solid(Shape.Rectangle(33, 28, 34, 60, radius: 6), Rgb(0x6a76e0), shadowWidth: 9);
        icon.Solid(Shape.Rectangle(38, 14, 22, 16, radius: 3), Rgb(0xcfd6ff), shadowWidth: 6);
        icon.Line([(58, 18), (70, 22), (72, 50)], Rgb(0xcfd6ff), width: 6);
        icon.Rectangle(33, 42, 34, 8, Palette.White);
        icon.Rectangle(33, 70, 34, 8, Palette.White);
    }

    /// <summary>A box with a plunger, for doors that have no bell.</summary>
    public static void DepotBomb(Painter icon)
    {
        icon.Line([(50, 16), (50, 46)], Rgb(0xcfc6ff), width: 9);
        icon.Line([(26, 13), (74, 13)], Rgb(0xcfc6ff), width: 13);
        icon.Solid(Shape.Rectangle(6, 42, 88, 54, radius: 5), Stick, shadowWidth: 14);
        icon.Text("TNT", 47, 86, TextStyle.Title(46, Rgb(0xfff0d6)).Centred);
    }

    internal static void Spark(Painter icon, double x, double y, double radius)
    {
        icon.Fill(Shape.Star(x, y, radius, waist: 0.45, points: 8), Palette.Gold);
        icon.Dot(x, y, radius * 0.4, Palette.White);
    }

    private static void Pin(Painter icon)
    {
        icon.Ring(83, 24, 10, Palette.Gold, width: 5);
        icon.Solid(Shape.Rectangle(32, 12, 28, 22, radius: 4), Rgb(0xcfc6ff), shadowWidth: 7);
        icon.Line([(56, 12), (74, 18), (84, 52)], Rgb(0xaaa2ea), width: 7);
    }
}
