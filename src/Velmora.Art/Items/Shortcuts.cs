namespace Velmora.Art.Items;

/// <summary>What the shortcuts round the map lead to. Every icon fills a box of 100 by 100.</summary>
internal static class Shortcuts
{
    public static void Crown(Painter icon)
    {
        var crown = Shape.Polygon([(14, 74), (6, 28), (30, 48), (50, 12), (70, 48), (94, 28), (86, 74)]);
        icon.Solid(crown, Palette.Gold, shadowWidth: 16);
        icon.Solid(Shape.Rectangle(14, 78, 72, 13, radius: 4), Palette.Gold, shadowWidth: 16);
        icon.Dot(50, 58, 8, Palette.Pink);
        icon.Dot(28, 62, 5, Palette.Cyan);
        icon.Dot(72, 62, 5, Palette.Cyan);
    }

    /// <summary>What the neighbours pin on somebody with beautiful gardens.</summary>
    public static void Rosette(Painter icon)
    {
        icon.Solid(Shape.Polygon([(26, 52), (46, 60), (38, 96), (28, 84), (12, 88)]), Palette.Pink, shadowWidth: 8);
        icon.Solid(Shape.Polygon([(74, 52), (54, 60), (62, 96), (72, 84), (88, 88)]), Palette.Pink, shadowWidth: 8);
        icon.Solid(Shape.Star(50, 38, 38, waist: 0.86, points: 12), Palette.Gold, shadowWidth: 14);
        icon.Dot(50, 38, 25, Rgb(0x5a3fd0));
        icon.Fill(Shape.Star(50, 38, 20), Palette.PaleGold);
    }

    public static void Bag(Painter icon)
    {
        var strap = Rgb(0xffb84a);
        icon.Stroke(new Pen(32, 42).LineTo(32, 28).ArcTo(18, 18, 68, 28).LineTo(68, 42), strap, width: 8);
        icon.Solid(Shape.Rectangle(6, 36, 88, 52, radius: 14), Rgb(0x3fa7c9), shadowWidth: 22);
        icon.Rectangle(24, 36, 10, 52, strap);
        icon.Rectangle(66, 36, 10, 52, strap);
        icon.Line([(38, 50), (62, 50)], Rgb(0xe8f8ff), width: 5);
    }

    public static void Phone(Painter icon) => icon.At(6, -8, scale: 1, degrees: 10, () =>
    {
        icon.Solid(Shape.Rectangle(24, 6, 52, 90, radius: 11), Rgb(0xcfc6ff), shadowWidth: 10);
        icon.Rectangle(31, 16, 38, 62, Rgb(0x23185c), radius: 4);
        icon.Line([(38, 30), (62, 30)], Palette.Green, width: 6);
        icon.Line([(38, 44), (56, 44)], Palette.Cyan, width: 6);
        icon.Line([(38, 58), (60, 58)], Palette.Gold, width: 6);
        icon.Dot(50, 87, 4, Rgb(0x4a3a9c));
    });

    public static void Chat(Painter icon)
    {
        var tail = Shape.Polygon([(22, 64), (48, 64), (20, 94)]);
        icon.Solid(Shape.Rectangle(6, 12, 88, 60, radius: 16).With(tail), Rgb(0xe4dcff), shadowWidth: 11);
        foreach (var x in new[] { 26, 46, 66 })
        {
            icon.Dot(x, 42, 6.5, Rgb(0x6a55d2));
        }
    }

    /// <summary>Two knives crossed: a fight with other players.</summary>
    public static void Duel(Painter icon)
    {
        foreach (var degrees in new[] { 42, -42 })
        {
            icon.At(50, 50, scale: 1, degrees, () =>
            {
                var blade = Shape.Polygon([(-8, 20), (8, 20), (8, -34), (-2, -56), (-8, -44)]);
                icon.Solid(blade, Rgb(0xe4dcff), shadowWidth: 7);
                icon.Rectangle(-7, 26, 14, 26, Palette.Red, radius: 4);
                icon.Rectangle(-15, 18, 30, 9, Palette.Gold, radius: 4);
            });
        }
    }

    /// <summary>The hat of somebody who gives orders.</summary>
    public static void Hat(Painter icon)
    {
        SKPath crown = new Pen(24, 62)
            .CurveTo(24, 30, 28, 14, 40, 16)
            .BendTo(50, 22, 60, 16)
            .CurveTo(74, 14, 76, 30, 76, 62)
            .Close();
        var brim = new Pen(2, 62)
            .BendTo(50, 78, 98, 62)
            .CurveTo(98, 82, 74, 88, 50, 88)
            .CurveTo(26, 88, 2, 82, 2, 62)
            .Close();
        icon.Solid(crown, Rgb(0x6f5be0), shadowWidth: 16);
        icon.Fill(crown.Within(Shape.Rectangle(20, 50, 60, 16)), Palette.Gold);
        icon.Solid(brim, Rgb(0x7f6cf0), shadowWidth: 20);
    }

    /// <summary>The golden machine: three reels and an arm.</summary>
    public static void Machine(Painter icon)
    {
        icon.Line([(84, 58), (92, 46), (92, 26)], Rgb(0xcfc6ff), width: 7);
        icon.Dot(92, 20, 9, Palette.Red);
        icon.Solid(Shape.Rectangle(6, 8, 76, 84, radius: 12), Palette.Gold, shadowWidth: 16);
        icon.Rectangle(14, 28, 60, 32, Rgb(0x23185c), radius: 5);
        foreach (var (x, colour) in new[] { (25, Palette.Pink), (44, Palette.Cyan), (63, Palette.Green) })
        {
            icon.Fill(Shape.Star(x, 44, radius: 9, waist: 0.5), colour);
        }

        icon.Rectangle(22, 70, 44, 10, Rgb(0x9a5614), radius: 4);
    }

    public static void Chest(Painter icon)
    {
        var lid = new Pen(8, 46).CurveTo(8, 22, 20, 14, 34, 14).LineTo(66, 14).CurveTo(80, 14, 92, 22, 92, 46).Close();
        icon.Solid(Shape.Rectangle(8, 50, 84, 40, radius: 6), Rgb(0x8a4fe0), shadowWidth: 18);
        icon.Solid(lid, Rgb(0xa566f5), shadowWidth: 18);
        icon.Line([(8, 48), (92, 48)], Palette.Gold, width: 8);
        icon.Solid(Shape.Rectangle(39, 38, 22, 26, radius: 5), Palette.Gold, shadowWidth: 6);
        icon.Dot(50, 49, 4, Rgb(0x5a2f18));
    }
}
