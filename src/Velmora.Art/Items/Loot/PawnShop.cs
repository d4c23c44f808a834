/*
 * Draws the pawned goods on the Painter it is given, back to front, so that a bag, box or pouch
 * drawn late hides the lower ends of what it holds. Repeated items come from loops over small
 * tuples, whose order is also the stacking order. Things that tilt are drawn around a local origin
 * inside At, which then turns and places them. Slate is the one helper, used twice by MovieScript
 * for the two halves of the clapper. Nothing is kept from one icon to the next.
 */
namespace Velmora.Art.Items.Loot;

/// <summary>What people had to part with. Every icon fills a box of 100 by 100.</summary>
internal static class PawnShop
{
    public static void SportShoes(Painter icon)
    {
        SKPath shoe = new Pen(6, 26)
            .LineTo(30, 22)
            .BendTo(36, 38, 56, 46)
            .CurveTo(80, 52, 96, 54, 95, 74)
            .LineTo(5, 74)
            .BendTo(2, 50, 6, 26)
            .Close();
        icon.Solid(shoe, Rgb(0x35d0e8), shadowWidth: 14);
        // The sole overlaps the shoe's lower edge at y = 74 and hides it.
        icon.Rectangle(3, 70, 94, 14, Palette.White, radius: 6);
        icon.Line([(42, 36), (34, 46)], Palette.White, width: 5);
        icon.Line([(54, 43), (46, 53)], Palette.White, width: 5);
        icon.Polygon([(8, 60), (26, 44), (30, 60), (52, 66), (8, 68)], Palette.Pink);
    }

    public static void Games(Painter icon)
    {
        // The angle doubles as the sideways shift: -16, 0 and 16 put the cases at x = 34, 50 and
        // 66, which fans them out. The last one, red, lies in front.
        foreach (var (degrees, colour) in new[] { (-16, Palette.Green), (0, Palette.Blue), (16, Palette.Red) })
        {
            icon.At(50 + degrees, 52, scale: 1, degrees, () =>
                icon.Solid(Shape.Rectangle(-24, -36, 48, 72, radius: 5), colour, shadowWidth: 7));
        }

        // Repeats the red case's position and tilt, so the triangle stays flat on its cover.
        // Change one and the other must follow.
        icon.At(66, 52, scale: 1, degrees: 16, () =>
            icon.Polygon([(-10, -16), (14, 0), (-10, 16)], Palette.White));
    }

    public static void HammerDrill(Painter icon)
    {
        // The bit goes first; the chuck drawn later covers its start, from 70 to 78.
        icon.Line([(70, 36), (97, 36)], Rgb(0xcfd6ff), width: 7);
        icon.Solid(Shape.Polygon([(16, 48), (44, 48), (38, 84), (12, 84)]), Rgb(0x4a4494), shadowWidth: 9);
        icon.Solid(Shape.Rectangle(4, 80, 42, 15, radius: 4), Rgb(0x3a3580), shadowWidth: 8);
        icon.Solid(Shape.Rectangle(4, 18, 58, 36, radius: 10), Rgb(0xffa02e), shadowWidth: 10);
        icon.Solid(Shape.Polygon([(62, 24), (78, 30), (78, 42), (62, 48)]), Rgb(0x6a62c8), shadowWidth: 5);
        icon.Line([(16, 34), (38, 34)], Rgb(0x5a2f18), width: 5);
    }

    /// <summary>The ball on its plinth, won by somebody else.</summary>
    public static void Rugby(Painter icon)
    {
        icon.Solid(Shape.Rectangle(20, 82, 60, 15, radius: 4), Rgb(0x7a3f5a), shadowWidth: 14);
        icon.Solid(Shape.Polygon([(38, 66), (62, 66), (72, 83), (28, 83)]), Palette.Gold, shadowWidth: 9);
        // The ball is drawn lying down around (0, 0), so it tilts about its own middle. Scaled, it
        // is 43 from middle to tip, which brings the upper tip to about y = 4.
        icon.At(50, 38, scale: 0.9, degrees: -52, () =>
        {
            SKPath ball = new Pen(-48, 0).CurveTo(-30, -36, 30, -36, 48, 0).CurveTo(30, 36, -30, 36, -48, 0).Close();
            icon.Solid(ball, Palette.Gold, shadowWidth: 10);
            // Taller than the ball on purpose: the ball's own curve trims the band, and only its
            // width of 26 counts.
            icon.Fill(ball.Within(Shape.Rectangle(-13, -40, 26, 80)), Rgb(0xfff6d8));
            icon.Line([(-44, 0), (44, 0)], Palette.DarkGold, width: 4);
        });
    }

    public static void Cigars(Painter icon)
    {
        icon.Solid(Shape.Polygon([(6, 44), (18, 10), (94, 10), (94, 44)]), Rgb(0xa8502e), shadowWidth: 8);
        foreach (var x in new[] { 22, 41, 60, 79 })
        {
            icon.Solid(Shape.Rectangle(x - 8, 26, 16, 46, radius: 8), Rgb(0x8a5232), shadowWidth: 5);
            icon.Rectangle(x - 8, 38, 16, 8, Palette.Gold);
        }

        // The front of the box covers the cigars from y = 56 down, so it must follow them.
        icon.Solid(Shape.Rectangle(4, 56, 92, 36, radius: 5), Rgb(0xe08a4a), shadowWidth: 12);
        icon.Rectangle(38, 66, 22, 14, Palette.PaleGold, radius: 3);
    }

    public static void Golf(Painter icon)
    {
        var iron = Rgb(0xd9e0ff);
        foreach (var (x, top, colour) in new[] { (38, 8, iron), (56, 4, iron), (72, 12, Palette.Red) })
        {
            // The shafts all start at (52, 50), a point hidden by the bag, and end inside their
            // club heads, which span top - 2 to top + 11.
            icon.Line([(52, 50), (x, top + 6)], Rgb(0xb0a8e8), width: 5);
            icon.Solid(Shape.Rectangle(x - 12, top - 2, 20, 13, radius: 5), colour, shadowWidth: 4);
        }

        icon.Solid(Shape.Polygon([(32, 34), (76, 34), (70, 97), (38, 97)]), Rgb(0x24a06a), shadowWidth: 12);
        icon.Rectangle(31, 34, 46, 10, Rgb(0xe9e4ff), radius: 3);
        icon.Solid(Shape.Circle(22, 84, 13), Palette.White, shadowWidth: 6);
    }

    /// <summary>
    /// The origin is the middle of the box, and the guitar is longer than the box is high. It fits
    /// because it lies near the diagonal: the headstock's corner (9, -60) lands at about (95, 10).
    /// </summary>
    public static void Guitar(Painter icon) => icon.At(50, 50, scale: 1, degrees: 40, () =>
    {
        SKPath body = new Pen(0, 2)
            .CurveTo(22, -4, 28, 14, 20, 22)
            .CurveTo(34, 30, 32, 56, 0, 56)
            .CurveTo(-32, 56, -34, 30, -20, 22)
            .CurveTo(-28, 14, -22, -4, 0, 2)
            .Close();
        icon.Rectangle(-5, -44, 10, 58, Rgb(0x6a3a3a));
        icon.Solid(Shape.Rectangle(-9, -60, 18, 18, radius: 4), Rgb(0x8a4a34), shadowWidth: 5);
        icon.Solid(body, Rgb(0xf08a2e), shadowWidth: 12);
        icon.Dot(0, 24, 9, Rgb(0x4a1f30));
        icon.Rectangle(-11, 42, 22, 5, Rgb(0x4a1f30), radius: 2);
    });

    public static void MovieScript(Painter icon)
    {
        icon.Solid(Shape.Rectangle(12, 40, 76, 56, radius: 4), Rgb(0xf3edff), shadowWidth: 12);
        icon.Line([(24, 66), (70, 66)], Rgb(0x8a80d8), width: 5);
        icon.Line([(24, 80), (58, 80)], Rgb(0x8a80d8), width: 5);
        // The raised half. Turning about (12, 42), near its left end, makes that the hinge, and
        // its right end swings up to about (95, 5).
        icon.At(12, 42, scale: 1, degrees: -14, () => Slate(icon, y: -16));
        Slate(icon, y: 40);
    }

    /// <summary>Two bars under a third.</summary>
    public static void SilverBar(Painter icon)
    {
        // Each pair is a bar's upper left corner, and a bar is 54 by 36. The lower two overlap by
        // 8, and the third stands on them, halfway between, since 14 + 36 = 50.
        foreach (var (x, y) in new[] { (0, 50), (46, 50), (23, 14) })
        {
            icon.Polygon([(x, y + 36), (x + 9, y + 8), (x + 45, y + 8), (x + 54, y + 36)], Brush.Down(Rgb(0xc3ceff), Rgb(0x7f8ad2)));
            // The end face is painted over the front, which is why the front is drawn at full
            // width first.
            icon.Polygon([(x + 34, y + 8), (x + 45, y + 8), (x + 54, y + 36), (x + 40, y + 36)], Rgb(0x5d659f));
            icon.Polygon([(x + 9, y + 8), (x + 15, y), (x + 40, y), (x + 45, y + 8)], Palette.White);
            icon.Line([(x + 14, y + 25), (x + 30, y + 25)], Palette.White, width: 5);
        }

        icon.Sparkle(84, 18, 14);
    }

    /// <summary>A prospector's pouch, open.</summary>
    public static void GoldGrains(Painter icon)
    {
        SKPath pouch = new Pen(26, 38)
            .LineTo(74, 38)
            .CurveTo(98, 62, 96, 94, 74, 95)
            .LineTo(26, 95)
            .CurveTo(4, 94, 2, 62, 26, 38)
            .Close();
        icon.Oval(50, 30, 29, 19, Palette.Gold);
        foreach (var (x, y, radius) in new[] { (36, 22, 8), (52, 14, 9), (66, 24, 8) })
        {
            icon.Solid(Shape.Circle(x, y, radius), Palette.Gold, shadowWidth: 4);
        }

        // Hides the lower part of the gold, so only what rises above y = 38 is seen.
        icon.Solid(pouch, Rgb(0xa8603e), shadowWidth: 16);
        icon.Line([(24, 40), (76, 40)], Rgb(0xf0d0a0), width: 7);
        icon.Coin(48, 68, radius: 14);
    }

    private static void Slate(Painter icon, double y)
    {
        var bar = Shape.Rectangle(8, y, 82, 15, radius: 3);
        icon.Fill(bar, Rgb(0x3a3290));
        foreach (var x in new[] { 18, 42, 66 })
        {
            // Each stripe leans 10 to the right over the bar's height of 15. That height is
            // repeated in the corner points, so both must change together. The last stripe ends at
            // 86, short of the bar's end at 90.
            icon.Fill(
                bar.Within(Shape.Polygon([(x, y + 15), (x + 10, y), (x + 20, y), (x + 10, y + 15)])), Palette.White);
        }
    }
}
