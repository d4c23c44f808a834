/*
 * Draws the jewellery icons, building each from back to front on the Painter it is given. Strap
 * and Band lay down the part that a watch case or stone then covers, so they are called first in
 * the icons that use them. Rings and bangles seen at an angle are made of two cut ovals, a dark
 * far wall and a bright near one. Diamond is shared beyond this class: bottles in Liquor use it as
 * well, so changing its shape changes those icons too.
 */
namespace Velmora.Art.Items.Loot;

/// <summary>From the jeweller's window. Every icon fills a box of 100 by 100.</summary>
internal static class Jewelry
{
    private static readonly SKColor Silver = Rgb(0xc9d3ff);
    private static readonly SKColor Bronze = Rgb(0xd07a45);

    public static void SwissWatch(Painter icon)
    {
        Strap(icon, Rgb(0xb0523f));
        icon.Solid(Shape.Circle(50, 50, 29), Silver, shadowWidth: 10);
        icon.Dot(50, 50, 20, Rgb(0xfff8ee));
        // One bent line makes both hands, with its corner at (50, 51) as the pivot.
        icon.Line([(50, 37), (50, 51), (60, 57)], Rgb(0x3a2468), width: 5);
    }

    public static void GoldenWatch(Painter icon)
    {
        Strap(icon, Palette.Gold);
        foreach (var y in new[] { 13, 25, 75, 87 })
        {
            icon.Line([(35, y), (65, y)], Palette.DarkGold, width: 3);
        }

        icon.Solid(Shape.Rectangle(20, 24, 60, 52, radius: 16), Palette.Gold, shadowWidth: 10);
        icon.Rectangle(29, 33, 42, 34, Rgb(0x2a2a86), radius: 9);
        icon.Line([(50, 39), (50, 51), (60, 51)], Palette.PaleGold, width: 4.5);
    }

    public static void BronzeBracelet(Painter icon)
    {
        // The hole sits 8 higher than the outer oval, so the front looks nearer: the metal is 86 -
        // 64 = 22 thick at the bottom and 20 - 14 = 6 at the top.
        var bangle = Shape.Oval(50, 50, 46, 36).Without(Shape.Oval(50, 42, 34, 22));
        // The far inner wall, drawn before the bangle. In the middle it spans y = 16 to 24, and
        // only 20 to 24 shows through the hole.
        icon.Fill(Shape.Oval(50, 41, 39, 25).Without(Shape.Oval(50, 46, 34, 22)), Rgb(0x7a3a2c));
        icon.Solid(bangle, Bronze, shadowWidth: 12);
        foreach (var (x, y) in new[] { (24, 68), (50, 75), (76, 68) })
        {
            icon.Dot(x, y, 5.5, Rgb(0x35d0b8));
        }
    }

    public static void SilverNecklace(Painter icon)
    {
        icon.Stroke(new Pen(10, 6).CurveTo(14, 40, 34, 54, 50, 58).CurveTo(66, 54, 86, 40, 90, 6), Silver, width: 6);
        SKPath drop = new Pen(50, 48)
            .CurveTo(60, 64, 70, 70, 68, 80)
            .CurveTo(64, 98, 36, 98, 32, 80)
            .CurveTo(30, 70, 40, 64, 50, 48)
            .Close();
        // Drawn after the chain, since the drop's tip at y = 48 has to cover the chain's lowest
        // point at 58.
        icon.Solid(drop, Rgb(0x4a7dff), shadowWidth: 12);
        icon.Oval(43, 77, 4, 7, Rgb(0xdbe6ff));
    }

    public static void GoldenNecklace(Painter icon)
    {
        SKPath chain = new Pen(12, 8).CurveTo(6, 44, 28, 62, 50, 64).CurveTo(72, 62, 94, 44, 88, 8);
        icon.Stroke(chain, Palette.DarkGold, width: 15);
        // Eleven links spread evenly over the arc. Link 5 gets 1.06 - 0.56 = 0.5, a quarter turn,
        // which points straight down; links 0 and 10 end 0.06 of a half turn above the horizontal
        // on either side. Changing the count means changing the 0.112 step as well.
        for (var link = 0; link <= 10; link++)
        {
            var angle = Math.PI * (1.06 - link * 0.112);
            var place = new Point(50, 18).Around(41, 43, angle);
            icon.Dot(place.X, place.Y, 7, link % 2 == 0 ? Palette.PaleGold : Palette.Gold);
        }

        // Last, because its top edge at y = 51 covers the lowest links.
        icon.Coin(50, 74, radius: 23);
    }

    public static void BloodstoneRing(Painter icon)
    {
        Band(icon, Silver, y: 62);
        icon.Solid(Shape.Oval(50, 28, 29, 21), Rgb(0xb3123f), shadowWidth: 14);
        icon.Oval(41, 22, 9, 5, Rgb(0xff9aae));
    }

    public static void GoldenRing(Painter icon)
    {
        // The far wall again, seen through the hole of the near ring between y = 20 and 26.
        icon.Fill(Shape.Oval(50, 44, 42, 33).Without(Shape.Oval(50, 52, 33, 26)), Palette.DarkGold);
        icon.Solid(Shape.Oval(50, 54, 44, 38).Without(Shape.Oval(50, 45, 33, 25)), Palette.Gold, shadowWidth: 9);
        icon.Sparkle(24, 68, 10);
    }

    public static void DiamondRing(Painter icon)
    {
        Band(icon, Palette.Gold, y: 64);
        // The stone reaches from y = 5 to 50 and so hides the top of the band, which begins at 33.
        Diamond(icon, x: 50, y: 26, size: 1, Rgb(0x8fe9ff));
    }

    public static void PinkDiamondRing(Painter icon)
    {
        Band(icon, Rgb(0xf2d9ff), y: 66);
        icon.Solid(Emblem.Heart.Placed(19, -2, scale: 0.62), Palette.Pink, shadowWidth: 14);
        icon.Polygon([(32, 16), (46, 14), (50, 26), (40, 32)], Rgb(0xffc9e6));
        icon.Sparkle(84, 16, 13);
    }

    public static void EmeraldEarrings(Painter icon)
    {
        foreach (var x in new[] { 27, 73 })
        {
            // The hook rises to y = 16 and turns over in a half circle of radius 7, ending 14 to
            // the right. Both earrings bend the same way; they are copies, not mirror images.
            icon.Stroke(new Pen(x, 32).LineTo(x, 16).ArcTo(7, 7, x + 14, 16), Palette.Gold, width: 5);
            icon.Dot(x, 34, 8, Palette.Gold);
            SKPath stone = Shape.Polygon(
            [
                (x - 11, 42), (x + 11, 42), (x + 19, 54), (x + 19, 80), (x + 11, 92), (x - 11, 92), (x - 19, 80),
                (x - 19, 54),
            ]);
            icon.Solid(stone, Rgb(0x12b877), shadowWidth: 11);
            icon.Rectangle(x - 10, 54, 14, 26, Rgb(0x8ff5c4), radius: 2);
        }
    }

    /// <summary>Loose diamonds, the largest in front.</summary>
    /// <summary>A cut stone, 56 wide at size 1.</summary>
    internal static void Diamond(Painter icon, double x, double y, double size, SKColor colour) =>
        icon.At(x, y, size, degrees: 0, () =>
        {
            // The whole outline goes down in the plain colour, and the three facets below lie on
            // top of it. What they leave free, the middle triangle and the upper left corner,
            // keeps that colour. Around the given point the stone reaches 21 up and 24 down, times
            // size.
            icon.Polygon([(-17, -21), (17, -21), (28, -6), (0, 24), (-28, -6)], colour);
            icon.Polygon([(17, -21), (28, -6), (0, 24), (10, -6)], colour.Shaded(0.35));
            icon.Polygon([(-17, -21), (17, -21), (10, -6), (-10, -6)], colour.Lighter(0.75));
            icon.Polygon([(-28, -6), (-10, -6), (0, 24)], colour.Lighter(0.35));
        });

    /// <summary>
    /// A ring 10 thick and 62 across, so y must stay between 31 and 69 to keep it in the box.
    /// </summary>
    private static void Band(Painter icon, SKColor metal, double y) => icon.Solid(
        Shape.Circle(50, y, 31).Without(Shape.Circle(50, y, 21)), metal, shadowWidth: 5);

    private static void Strap(Painter icon, SKColor colour) =>
        icon.Solid(Shape.Rectangle(33, 2, 34, 96, radius: 7), colour, shadowWidth: 9);
}
