/*
 * Draws the bottle icons on the Painter it is given. A silhouette comes from a Pen outline or from
 * simple shapes, joined into one or stacked, and caps, labels and contents are placed by
 * coordinates that match it. Where a part must follow a curved edge, such as foil or wine in a
 * glass, it is cut from the same path with Within instead of being drawn again. Cognac and
 * Diamonds also call Jewelry.Diamond, so those two depend on its proportions.
 */
namespace Velmora.Art.Items.Loot;

/// <summary>From the liquor shop: ten bottles, ten silhouettes. Every icon fills a box of 100 by 100.</summary>
internal static class Liquor
{
    /// <summary>
    /// Shared by the star on the six-pack and the labels of champagne and rum.
    /// </summary>
    private static readonly SKColor Label = Rgb(0xfff0d6);
    private static readonly SKColor Cork = Rgb(0xd9a066);

    public static void SixPack(Painter icon)
    {
        // Only the front row is drawn. The bottles end at y = 68, behind the carton that starts at
        // 48.
        foreach (var x in new[] { 20, 50, 80 })
        {
            icon.Solid(Shape.Rectangle(x - 7, 6, 14, 30, radius: 3), Rgb(0xb5652e), shadowWidth: 5);
            icon.Rectangle(x - 8, 4, 16, 8, Palette.Gold, radius: 2);
            icon.Solid(Shape.Rectangle(x - 13, 28, 26, 40, radius: 8), Rgb(0xb5652e), shadowWidth: 7);
        }

        icon.Solid(Shape.Rectangle(3, 48, 94, 46, radius: 5), Palette.Red, shadowWidth: 16);
        icon.Fill(Shape.Star(47, 72, radius: 16), Label);
    }

    /// <summary>A belly in straw, as on grandmother's table, and a glass of it.</summary>
    public static void Wine(Painter icon)
    {
        var straw = Rgb(0xf0b860);
        // The flat lower edge at y = 66 never shows, because the straw drawn next begins at 56.
        icon.Solid(new Pen(30, 4).LineTo(44, 4).LineTo(45, 34).BendTo(66, 44, 66, 66).LineTo(8, 66).BendTo(8, 44, 29, 34).Close(), Rgb(0x2f8a55), shadowWidth: 9);
        icon.Rectangle(28, 3, 18, 13, Palette.Red, radius: 3);
        icon.Solid(new Pen(5, 56).LineTo(69, 56).BendTo(70, 96, 50, 96).LineTo(24, 96).BendTo(4, 96, 5, 56).Close(), straw, shadowWidth: 13);
        foreach (var x in new[] { 18, 30, 42, 54 })
        {
            // The strands lean towards x = 37, the middle of the basket, by a fifth of their
            // distance from it: the one at 18 ends at 21.8 and the one at 54 at 50.6.
            icon.Line([(x, 60), (x + (37 - x) * 0.2, 92)], straw.Darker(0.35), width: 3.4);
        }

        icon.Line([(6, 60), (68, 60)], straw.Darker(0.3), width: 6);
        icon.Line([(79, 74), (79, 94)], Palette.White, width: 5);
        icon.Line([(67, 95), (91, 95)], Palette.White, width: 5);
        // Declared as SKPath, not var, so that the pen's outline becomes a path and can be cut
        // with Within below.
        SKPath bowl = new Pen(62, 40).LineTo(96, 40).BendTo(98, 76, 79, 76).BendTo(60, 76, 62, 40).Close();
        icon.Solid(bowl, Rgb(0xdfe8ff), shadowWidth: 6);
        // The rectangle is wider than the glass, so only its top edge matters: y = 52 is the level
        // of the wine.
        icon.Fill(bowl.Within(Shape.Rectangle(50, 52, 60, 40)), Rgb(0xb81a4a));
    }

    public static void Tequila(Painter icon)
    {
        // Body and neck are joined before drawing, overlapping by 8, so they are shaded as one
        // silhouette without a seam.
        var bottle = Shape.Rectangle(24, 32, 46, 64, radius: 7).With(Shape.Rectangle(37, 12, 20, 28, radius: 3));
        icon.Solid(bottle, Rgb(0xffc23f), shadowWidth: 12);
        icon.Rectangle(36, 3, 22, 14, Cork, radius: 4);
        icon.Solid(Shape.Circle(72, 74, 23), Rgb(0x5fd44a), shadowWidth: 6);
        icon.Dot(72, 74, 16, Rgb(0xe6ffb8));
        // Both cuts cross at (72, 74), the middle of the lime, and stay within the pale flesh of
        // radius 16.
        icon.Line([(60, 66), (84, 82)], Rgb(0x5fd44a), width: 3);
        icon.Line([(84, 66), (60, 82)], Rgb(0x5fd44a), width: 3);
    }

    /// <summary>
    /// Leans the bottle about the local origin and shifts it back into place. The cork's centre at
    /// (50, 10) ends up near (52, 12).
    /// </summary>
    public static void Champagne(Painter icon) => icon.At(6, -10, scale: 1, degrees: 14, () =>
    {
        SKPath bottle = new Pen(42, 14)
            .LineTo(58, 14)
            .LineTo(59, 40)
            .CurveTo(76, 52, 76, 60, 76, 70)
            .LineTo(76, 98)
            .LineTo(24, 98)
            .LineTo(24, 70)
            .CurveTo(24, 60, 24, 52, 41, 40)
            .Close();
        icon.Solid(bottle, Rgb(0x1f7a52), shadowWidth: 13);
        // Cut from the bottle itself down to y = 47, so the foil follows the neck and the start of
        // the shoulders.
        icon.Solid(bottle.Within(Shape.Rectangle(20, 10, 60, 37)), Palette.Gold, shadowWidth: 7);
        icon.Rectangle(24, 64, 52, 22, Label);
        icon.Dot(50, 10, 9, Cork);
    });

    public static void Vodka(Painter icon)
    {
        var bottle = Shape.Rectangle(29, 24, 42, 74, radius: 9).With(Shape.Rectangle(39, 10, 22, 30, radius: 4));
        icon.Solid(bottle, Rgb(0xcdeaff), shadowWidth: 11);
        icon.Rectangle(37, 2, 26, 16, Palette.Red, radius: 3);
        // As wide as the bottle, 29 to 71, and clear of its rounded corners, so it needs no
        // clipping.
        icon.Rectangle(29, 50, 42, 30, Palette.Blue);
        icon.Fill(Shape.Star(50, 65, radius: 12, waist: 0.35, points: 6), Palette.White);
    }

    public static void Gin(Painter icon)
    {
        // Mirrored about x = 50, as 84 with 16 and 78 with 22; change points in pairs.
        SKPath bottle = new Pen(40, 14)
            .LineTo(60, 14)
            .LineTo(60, 30)
            .LineTo(84, 42)
            .LineTo(78, 97)
            .LineTo(22, 97)
            .LineTo(16, 42)
            .LineTo(40, 30)
            .Close();
        icon.Solid(bottle, Rgb(0x2fc9c0), shadowWidth: 14);
        icon.Rectangle(37, 3, 26, 15, Rgb(0xd9d0ff), radius: 4);
        foreach (var (x, y) in new[] { (42, 62), (56, 58), (51, 74) })
        {
            icon.Dot(x, y, 7.5, Rgb(0x33307f));
        }
    }

    public static void Cognac(Painter icon)
    {
        icon.Solid(Shape.Rectangle(42, 18, 16, 26), Rgb(0xff9a3d), shadowWidth: 6);
        icon.Solid(Shape.Circle(50, 64, 34), Rgb(0xf07a2a), shadowWidth: 14);
        icon.Dot(46, 64, 17, Palette.PaleGold);
        icon.Fill(Emblem.Crown.Placed(34, 52, scale: 0.24), Rgb(0x9a4a1a));
        // The stopper. At 0.55 it reaches from about y = 1 to 26, so its point sinks into the
        // neck, which starts at 18.
        Jewelry.Diamond(icon, x: 50, y: 13, size: 0.55, Rgb(0xffe2a0));
    }

    public static void Rum(Painter icon)
    {
        SKPath jug = new Pen(41, 14)
            .LineTo(59, 14)
            .LineTo(60, 28)
            .CurveTo(88, 36, 86, 60, 78, 97)
            .LineTo(22, 97)
            .CurveTo(14, 60, 12, 36, 40, 28)
            .Close();
        icon.Solid(jug, Rgb(0x8a4534), shadowWidth: 16);
        icon.Rectangle(39, 3, 22, 15, Cork, radius: 4);
        icon.Rectangle(21, 52, 58, 28, Label, radius: 3);
        icon.Text("1952", 50, 76, TextStyle.Title(29, Rgb(0x7a2a2a)).Centred);
    }

    public static void Whiskey(Painter icon)
    {
        icon.Solid(Shape.Rectangle(40, 22, 20, 16), Rgb(0xffe6b8), shadowWidth: 7);
        icon.Solid(Shape.Rectangle(32, 3, 36, 20, radius: 5), Palette.Gold, shadowWidth: 9);
        icon.Solid(Shape.Rectangle(14, 36, 72, 61, radius: 7), Rgb(0xffe6b8), shadowWidth: 12);
        icon.Rectangle(20, 54, 54, 37, Rgb(0xd8661f), radius: 3);
        // The two cut-glass diamonds fill the whiskey exactly: they touch at x = 47, its middle,
        // and reach its edges at 20, 74, 54 and 91. Resize all three together.
        icon.Polygon([(34, 54), (47, 72), (34, 91), (20, 72)], Rgb(0xffa84a));
        icon.Polygon([(60, 54), (74, 72), (60, 91), (47, 72)], Rgb(0xffa84a));
    }

    /// <summary>A sparkling wine for those who want to be seen with it.</summary>
    public static void Diamonds(Painter icon)
    {
        SKPath bottle = new Pen(43, 16)
            .LineTo(57, 16)
            .LineTo(59, 40)
            .LineTo(82, 97)
            .LineTo(18, 97)
            .LineTo(41, 40)
            .Close();
        icon.Solid(bottle, Rgb(0xf7a8d8), shadowWidth: 13);
        icon.Solid(Shape.Circle(50, 11, 10), Palette.Gold, shadowWidth: 5);
        icon.Rectangle(40, 30, 20, 9, Palette.Gold, radius: 2);
        // At 0.8 the stone is about 45 wide and spans y = 55 to 91, above the base of the bottle
        // at 97.
        Jewelry.Diamond(icon, x: 50, y: 72, size: 0.8, Rgb(0x8ff2ff));
        icon.Sparkle(78, 48, 11);
    }
}
