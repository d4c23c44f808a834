/*
 * Draws the electronics icons, one static method for each, straight onto the Painter it is given.
 * Calls run from back to front: whatever is drawn later covers what came before, so the order of
 * statements decides which joints and ends stay hidden. Coordinates are written against the 100 by
 * 100 box with y growing downwards, and icons that need a tilt draw inside At, which gives them
 * their own turned axes. The methods share two read-only colours and don't call one another, so
 * they can run in any order.
 */
namespace Velmora.Art.Items.Loot;

/// <summary>From the electronics shop, receipts not included. Every icon fills a box of 100 by 100.</summary>
internal static class Electronics
{
    private static readonly SKColor Case = Rgb(0x6a62c8);
    /// <summary>
    /// Also colours the beamer's feet and vents, so a change here reaches beyond the phone and
    /// laptop.
    /// </summary>
    private static readonly SKColor Screen = Rgb(0x1b1450);

    /// <summary>
    /// The turn is about the local origin, not the phone's middle, so the offset brings it back.
    /// The middle, (51, 50), turns by -10 degrees to about (59, 40), and adding (-9, 9) puts it
    /// near (50, 50). Another angle needs another offset.
    /// </summary>
    public static void Smartphone(Painter icon) => icon.At(-9, 9, scale: 1, degrees: -10, () =>
    {
        icon.Solid(Shape.Rectangle(27, 4, 48, 92, radius: 10), Rgb(0x3b3f9e), shadowWidth: 7);
        icon.Rectangle(32, 10, 37, 80, Brush.Diagonal(Palette.Cyan, Rgb(0x7a5cff), Palette.Pink), radius: 6);
        icon.Rectangle(42, 13, 17, 5, Screen, radius: 2.5);
    });

    public static void Headphones(Painter icon)
    {
        // The arc's radius of 32 is half the gap from 18 to 82, which makes it a half ellipse
        // peaking at y = 46 - 36 = 10. Both ends run down to 64, behind the cups drawn next.
        icon.Stroke(new Pen(18, 64).LineTo(18, 46).ArcTo(32, 36, 82, 46).LineTo(82, 64), Rgb(0xd9d0ff), width: 10);
        icon.Solid(Shape.Rectangle(6, 52, 25, 42, radius: 11), Palette.Pink, shadowWidth: 8);
        icon.Solid(Shape.Rectangle(69, 52, 25, 42, radius: 11), Palette.Pink, shadowWidth: 8);
    }

    public static void Tablet(Painter icon)
    {
        icon.Solid(Shape.Rectangle(3, 16, 94, 68, radius: 9), Rgb(0xdcd6ff), shadowWidth: 8);
        icon.Rectangle(12, 24, 74, 52, Rgb(0x2f7fe8), radius: 3);
        // The hills aren't clipped. Their base runs from 12 to 86 at y = 76, exactly the screen's
        // lower edge, so resizing the screen means moving these points too.
        icon.Polygon([(12, 76), (36, 44), (54, 66), (66, 54), (86, 76)], Rgb(0x2a1d78));
        icon.Dot(66, 38, 7, Palette.Gold);
    }

    public static void GameConsole(Painter icon)
    {
        // The outline mirrors about x = 50: 92 pairs with 8, 100 with 0, 70 with 30. Move a point
        // on one side and its partner must follow.
        var pad = new Pen(26, 24)
            .BendTo(50, 32, 74, 24)
            .CurveTo(92, 24, 100, 62, 96, 78)
            .CurveTo(92, 92, 78, 84, 70, 66)
            .LineTo(30, 66)
            .CurveTo(22, 84, 8, 92, 4, 78)
            .CurveTo(0, 62, 8, 24, 26, 24)
            .Close();
        icon.Solid(pad, Rgb(0x8d6bff), shadowWidth: 12);
        icon.Line([(28, 38), (28, 54)], Palette.White, width: 7);
        icon.Line([(20, 46), (36, 46)], Palette.White, width: 7);
        icon.Dot(70, 52, 6, Palette.Green);
        icon.Dot(78, 40, 6, Palette.Red);
    }

    public static void SecurityCamera(Painter icon)
    {
        icon.Line([(10, 92), (10, 58), (36, 50)], Rgb(0x8a80d8), width: 11);
        // Turning about the icon's own corner swings the housing down and to the right. That is
        // why -4 is allowed below: the corner (74, -4) lands near (72, 17), inside the box.
        icon.At(0, 0, scale: 1, degrees: 16, () =>
        {
            icon.Solid(Shape.Rectangle(14, 2, 70, 38, radius: 8), Rgb(0xf0ecff), shadowWidth: 10);
            icon.Solid(Shape.Rectangle(74, -4, 26, 50, radius: 8), Case, shadowWidth: 6);
            icon.Oval(97, 21, 6, 17, Palette.Cyan);
            icon.Dot(32, 20, 7, Palette.Red);
        });
    }

    public static void NightVision(Painter icon)
    {
        var rubber = Rgb(0x4f7a5c);
        icon.Stroke(new Pen(10, 58).CurveTo(8, 4, 92, 4, 90, 58), Rgb(0x35504a), width: 11);
        icon.Solid(Shape.Rectangle(40, 12, 20, 40, radius: 5), rubber, shadowWidth: 7);
        icon.Solid(Shape.Rectangle(8, 42, 84, 32, radius: 12), rubber, shadowWidth: 12);
        // The lenses are 44 apart but 46 wide, so they overlap by 2 in the middle and the right
        // one lies on top.
        foreach (var x in new[] { 28, 72 })
        {
            icon.Solid(Shape.Circle(x, 62, 23), rubber.Lighter(0.12), shadowWidth: 9);
            icon.Dot(x, 62, 16, Rgb(0x123a34));
            icon.Dot(x, 62, 13, Brush.Ball(Rgb(0xe6ffd0), Rgb(0x4dff7a), Rgb(0x0c7a44)));
        }
    }

    public static void Beamer(Painter icon)
    {
        // The beam starts at x = 66, under the barrel that reaches 71, and thins out to a quarter
        // of its opacity towards the right.
        icon.Polygon(
            [(66, 50), (99, 20), (99, 96), (66, 66)], Brush.Across(Rgb(0xfff3b0), Rgb(0xfff3b0).Opacity(0.25)));
        icon.Line([(14, 80), (14, 86)], Screen, width: 9);
        icon.Line([(48, 80), (48, 86)], Screen, width: 9);
        icon.Solid(Shape.Rectangle(56, 44, 15, 28, radius: 4), Rgb(0xcfc6ff), shadowWidth: 5);
        icon.Solid(Shape.Rectangle(2, 34, 58, 46, radius: 9), Case, shadowWidth: 10);
        foreach (var y in new[] { 48, 57, 66 })
        {
            icon.Line([(12, y), (28, y)], Screen, width: 4);
        }

        icon.Dot(42, 48, 4.5, Palette.Green);
    }

    public static void Drone(Painter icon)
    {
        icon.Line([(18, 32), (50, 46), (82, 32)], Rgb(0x8a80d8), width: 8);
        foreach (var x in new[] { 20, 80 })
        {
            icon.Oval(x, 24, 20, 5, Rgb(0xbdf3ff));
            icon.Line([(x, 24), (x, 34)], Rgb(0xcfc6ff), width: 6);
        }

        // The hull hides the bend where the arms meet at (50, 46), so it has to come after them.
        icon.Solid(Shape.Rectangle(28, 38, 44, 24, radius: 11), Rgb(0xe9e4ff), shadowWidth: 10);
        icon.Solid(Shape.Circle(50, 74, 16), Rgb(0x4a4494), shadowWidth: 7);
        icon.Dot(50, 74, 7, Palette.Red);
    }

    public static void Laptop(Painter icon)
    {
        icon.Solid(Shape.Rectangle(14, 12, 72, 56, radius: 6), Rgb(0x4a4aa8), shadowWidth: 7);
        icon.Rectangle(20, 18, 58, 43, Screen, radius: 2);
        icon.Line([(30, 30), (40, 39), (30, 48)], Palette.Green, width: 6);
        icon.Line([(48, 49), (64, 49)], Palette.Green, width: 6);
        icon.Solid(Shape.Polygon([(12, 70), (88, 70), (99, 86), (1, 86)]), Rgb(0xb9b0f0), shadowWidth: 12);
    }

    public static void Television(Painter icon)
    {
        icon.Line([(30, 90), (70, 90)], Rgb(0x8a80d8), width: 8);
        icon.Rectangle(44, 74, 12, 16, Rgb(0x6a62c8));
        icon.Solid(Shape.Rectangle(1, 10, 98, 66, radius: 5), Rgb(0x35307a), shadowWidth: 6);
        icon.Rectangle(6, 15, 87, 55, Brush.Diagonal(Rgb(0xff5fa8), Rgb(0x6a3cf0)), radius: 2);
        // Centred on 49 because the picture spans 6 to 93, leaving a slightly wider margin on the
        // right.
        icon.Text("8K", 49, 60, TextStyle.Title(50, Palette.White).Centred);
    }
}
