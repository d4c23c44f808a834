/*
 * Draws the icons for medical goods on the Painter it is given. Upright things use the box's
 * coordinates directly, while tilted ones are drawn around a local origin and turned by At, which
 * keeps their parts aligned whatever the angle. Layers run from back to front, and many parts
 * overlap by a few units so that no gap opens at a joint. Liquids, stripes and capsule halves are
 * cut from the outline they belong to. Capsule is the one helper, called by Painkillers; apart
 * from two read-only colours there is no shared state.
 */
using Velmora.Art.Items.Supplies;

namespace Velmora.Art.Items.Materials;

/// <summary>What the workshop makes medicine of. Every icon fills a box of 100 by 100.</summary>
internal static class Pharmacy
{
    /// <summary>
    /// Shared by the breathing mask, the syringe and the vial, so a change shows in all three.
    /// </summary>
    private static readonly SKColor Glass = Rgb(0xcdeaff);
    private static readonly SKColor Dark = Rgb(0x2a1f5e);

    /// <summary>A jar of capsules.</summary>
    public static void Antibiotics(Painter icon)
    {
        icon.Solid(Shape.Rectangle(18, 26, 64, 70, radius: 10), Rgb(0xff9a3d), shadowWidth: 12);
        icon.Solid(Shape.Rectangle(14, 4, 72, 24, radius: 6), Palette.White, shadowWidth: 12);
        icon.Rectangle(18, 46, 64, 34, Rgb(0xfff6ea));
        // The capsule is one thick red line; the blue one then covers its lower half, ending at
        // (47, 63), the exact midpoint.
        icon.Line([(36, 68), (58, 58)], Palette.Red, width: 13);
        icon.Line([(36, 68), (47, 63)], Rgb(0x4a90ff), width: 13);
    }

    /// <summary>A spray bottle.</summary>
    public static void Antiseptic(Painter icon)
    {
        icon.Solid(
            Shape.Polygon([(30, 42), (70, 42), (80, 58), (80, 96), (20, 96), (20, 58)]),
            Rgb(0x4aa0ff),
            shadowWidth: 12);
        // The spray head reaches down to y = 44, over the bottle's top edge at 42, so the two join
        // without a gap.
        icon.Solid(
            Shape.Polygon([(18, 8), (72, 8), (80, 24), (62, 24), (62, 44), (38, 44), (38, 24), (18, 22)]),
            Palette.White,
            shadowWidth: 9);
        icon.Line([(26, 24), (30, 36)], Palette.White, width: 6);
        icon.Plus(47, 72, 13, Palette.White);
    }

    /// <summary>
    /// Bag, connector and mask are laid out along a level axis, y = 0, and tilted together. Each
    /// part overlaps its neighbour along that axis, so moving one sideways can open a gap.
    /// </summary>
    public static void BreathingBag(Painter icon) => icon.At(56, 50, scale: 0.96, degrees: -24, () =>
    {
        icon.Solid(Shape.Oval(20, 0, 31, 24), Rgb(0x5ad0e8), shadowWidth: 12);
        icon.Line([(12, -18), (12, 18)], Rgb(0x1f7a9a), width: 4);
        icon.Line([(27, -19), (27, 19)], Rgb(0x1f7a9a), width: 4);
        icon.Rectangle(-24, -7, 16, 14, Rgb(0xcfc6ff), radius: 3);
        icon.Solid(Shape.Polygon([(-22, -14), (-22, 14), (-46, 31), (-46, -31)]), Glass, shadowWidth: 6);
        // Thick enough, at 10, to cover the wide edge of the mask at x = -46.
        icon.Line([(-48, -30), (-48, 30)], Rgb(0x4aa0ff), width: 10);
    });

    /// <summary>The workshop runs on it.</summary>
    public static void Caffeine(Painter icon)
    {
        // A full ring, drawn before the cup so that the cup hides its inner side and leaves a
        // handle.
        icon.Ring(78, 58, 14, Rgb(0xfff6ea), width: 8);
        icon.Solid(
            new Pen(10, 36)
                .LineTo(76, 36)
                .LineTo(72, 78)
                .BendTo(70, 94, 54, 94)
                .LineTo(32, 94)
                .BendTo(16, 94, 14, 78)
                .Close(),
            Rgb(0xfff6ea),
            shadowWidth: 11);
        // Exactly as wide as the cup's rim: 43 minus and plus 33 gives 10 and 76.
        icon.Oval(43, 37, 33, 9, Rgb(0x8a4a34));
        icon.Stroke(new Pen(32, 24).BendTo(24, 14, 34, 5), Palette.Lavender, width: 5);
        icon.Stroke(new Pen(52, 24).BendTo(44, 14, 54, 5), Palette.Lavender, width: 5);
    }

    /// <summary>Whoever wears it looks straight ahead, and will for weeks.</summary>
    public static void NeckBrace(Painter icon)
    {
        // The back of the collar and its dark hollow come first; the front part then covers their
        // lower edge.
        icon.Solid(Shape.Oval(50, 32, 44, 21), Rgb(0xb4c4f0), shadowWidth: 14);
        icon.Oval(50, 32, 34, 13, Dark);
        // The lower control point at y = 106 is outside the box, but the curve goes only halfway
        // towards it: (76 + 106) / 2 = 91.
        SKPath collar = new Pen(5, 30).BendTo(50, 72, 95, 30).LineTo(91, 76).BendTo(50, 106, 9, 76).Close();
        icon.Solid(collar, Palette.White, shadowWidth: 16);
        // The stripe runs from 0 to 100, past the collar on both sides, and is drawn within the
        // collar's frame so that it ends at its edges.
        icon.Framed(collar, () => icon.Stroke(new Pen(0, 58).BendTo(50, 96, 100, 58), Palette.Blue, width: 12));
        // (68, 76) is the clasp's own middle, so it turns in place.
        icon.Solid(Shape.Rectangle(58, 66, 20, 20, radius: 4).Turned(-14, (68, 76)), Palette.Gold, shadowWidth: 5);
    }

    /// <summary>Folded three times, with the fold in front.</summary>
    public static void CleanCloth(Painter icon)
    {
        // Listed from bottom to top, because each fold lies on the one below: they are 26 high but
        // 24 apart, an overlap of 2.
        foreach (var (y, colour) in new[] { (62, Rgb(0x9cc8ff)), (38, Rgb(0xcde4ff)), (14, Palette.White) })
        {
            var towel = Shape.Rectangle(6, y, 88, 26, radius: 11);
            icon.Solid(towel, colour, shadowWidth: 12);
            // The strip is 30 high against the towel's 26, and the towel's outline trims the rest.
            icon.Fill(towel.Within(Shape.Rectangle(24, y, 9, 30)), Palette.Blue);
            icon.Fill(towel.Within(Shape.Rectangle(38, y, 4, 30)), Palette.Blue);
            icon.Line([(52, y + 14), (88, y + 14)], Rgb(0x7f9ad8), width: 3);
        }

        icon.Sparkle(86, 14, 14);
    }

    public static void HeartMonitor(Painter icon)
    {
        icon.Line([(30, 92), (70, 92)], Rgb(0x8a80d8), width: 9);
        icon.Solid(Shape.Rectangle(3, 12, 94, 72, radius: 10), Rgb(0xdcd6ff), shadowWidth: 10);
        icon.Rectangle(12, 22, 74, 52, Rgb(0x14324e), radius: 5);
        // Starts and ends at the same height, y = 50, and keeps 4 away from the screen's sides at
        // 12 and 86.
        icon.Line([(16, 50), (32, 50), (42, 30), (54, 66), (62, 50), (82, 50)], Palette.Green, width: 6);
    }

    public static void FreshWater(Painter icon)
    {
        // Here the cap goes first and the bottle covers its lower edge by 2.
        icon.Rectangle(38, 3, 24, 13, Palette.Blue, radius: 4);
        // The sides mirror about x = 50 and pinch in to 29 and 71 at y = 60, which makes the
        // waist.
        var bottle = new Pen(40, 14)
            .LineTo(60, 14)
            .LineTo(62, 26)
            .BendTo(76, 32, 76, 46)
            .LineTo(71, 60)
            .LineTo(76, 74)
            .LineTo(76, 90)
            .BendTo(76, 97, 68, 97)
            .LineTo(32, 97)
            .BendTo(24, 97, 24, 90)
            .LineTo(24, 74)
            .LineTo(29, 60)
            .LineTo(24, 46)
            .BendTo(24, 32, 38, 26)
            .Close();
        icon.Solid(bottle, Rgb(0x8fe0ff), shadowWidth: 11);
        icon.Fill(
            new Pen(48, 40)
                .CurveTo(56, 54, 63, 58, 62, 68)
                .CurveTo(60, 82, 36, 82, 34, 68)
                .CurveTo(33, 58, 40, 54, 48, 40)
                .Close(),
            Rgb(0x2f7fe8));
    }

    public static void Gloves(Painter icon)
    {
        icon.Line([(14, 50), (28, 62)], Rgb(0x5cc8f0), width: 14);
        // Every finger runs down to y = 56, well under the palm that starts at 44. Fingers, thumb
        // and palm share one colour, so they read as a single glove.
        foreach (var (x, top) in new[] { (34, 20), (48, 11), (62, 13), (75, 24) })
        {
            icon.Line([(x, top), (x, 56)], Rgb(0x5cc8f0), width: 13);
        }

        icon.Solid(Shape.Rectangle(27, 44, 55, 38, radius: 13), Rgb(0x5cc8f0), shadowWidth: 13);
        icon.Solid(Shape.Rectangle(30, 78, 50, 18, radius: 6), Palette.White, shadowWidth: 9);
    }

    /// <summary>For a heart that needs a push.</summary>
    public static void Pads(Painter icon)
    {
        // The cable ends at y = 26, right on the top edge of each pad.
        icon.Stroke(new Pen(28, 26).CurveTo(30, 4, 70, 4, 72, 26), Rgb(0x8a80d8), width: 6);
        foreach (var x in new[] { 26, 74 })
        {
            // Each pad is 46 wide around x, so they span 3 to 49 and 51 to 97 with a gap of 2.
            icon.Solid(Shape.Rectangle(x - 23, 26, 46, 66, radius: 13), Palette.White, shadowWidth: 9);
            icon.Polygon([(x + 2, 40), (x - 13, 62), (x - 2, 62), (x - 6, 80), (x + 11, 56), (x, 56)], Rgb(0xff5a3a));
        }
    }

    public static void Painkillers(Painter icon)
    {
        icon.At(36, 40, scale: 1, degrees: -38, () => Capsule(icon, Palette.Red));
        icon.At(66, 66, scale: 1, degrees: 24, () => Capsule(icon, Palette.Green));
    }

    public static void Plasters(Painter icon)
    {
        // Two strips crossed at the middle of the box, the lighter one on top. Each pass of the
        // loop has its own colour variable, so the lambda draws with the right one.
        foreach (var (degrees, colour) in new[] { (40, Rgb(0xe8a07a)), (-40, Rgb(0xffc39a)) })
        {
            icon.At(50, 50, scale: 1, degrees, () =>
            {
                icon.Solid(Shape.Rectangle(-49, -15, 98, 30, radius: 15), colour, shadowWidth: 8);
                icon.Rectangle(-16, -13, 32, 26, Rgb(0xfff0e0), radius: 4);
            });
        }
    }

    public static void PocketScale(Painter icon)
    {
        icon.Solid(
            new Pen(10, 18).LineTo(90, 18).BendTo(84, 32, 62, 32).LineTo(38, 32).BendTo(16, 32, 10, 18).Close(),
            Rgb(0xdfe6ff),
            shadowWidth: 13);
        // The post overlaps the dish above and runs behind the housing below, so it belongs
        // between the two.
        icon.Rectangle(44, 30, 12, 14, Rgb(0x8a80d8));
        icon.Solid(Shape.Polygon([(20, 42), (80, 42), (94, 92), (6, 92)]), Rgb(0x7a55e8), shadowWidth: 13);
        icon.Rectangle(24, 56, 50, 24, Rgb(0x123a3a), radius: 4);
        icon.Text("0.7", 49, 78, TextStyle.Number(25, Palette.Green).Centred);
    }

    public static void Scissors(Painter icon)
    {
        // This blade has its tip at the upper right and its foot at the lower left, so it belongs
        // to the left handle; the next is its mirror image about x = 50.
        icon.Solid(Shape.Polygon([(70, 3), (76, 14), (48, 66), (38, 60)]), Rgb(0xdfe6ff), shadowWidth: 4);
        icon.Solid(Shape.Polygon([(30, 3), (24, 14), (52, 66), (62, 60)]), Rgb(0xdfe6ff), shadowWidth: 4);
        icon.Line([(45, 60), (35, 69)], Palette.Pink, width: 10);
        icon.Line([(55, 60), (65, 69)], Palette.Pink, width: 10);
        icon.OvalLine(28, 78, 13, 14, Palette.Pink, width: 9);
        icon.OvalLine(72, 78, 13, 14, Palette.Pink, width: 9);
        // Last, on the point where the blades cross.
        icon.Dot(50, 50, 4.5, Dark);
    }

    /// <summary>A syringe, filled.</summary>
    public static void Steroids(Painter icon) => icon.At(50, 50, scale: 1, degrees: 45, () =>
    {
        icon.Line([(0, 34), (0, 58)], Rgb(0xdfe6ff), width: 4);
        icon.Line([(0, -52), (0, -30)], Rgb(0xcfc6ff), width: 8);
        icon.Line([(-14, -54), (14, -54)], Rgb(0xcfc6ff), width: 8);
        icon.Solid(Shape.Rectangle(-14, -32, 28, 62, radius: 5), Glass, shadowWidth: 7);
        // Ends level with the barrel, at -32 + 62 = 30, and starts at -8, so the upper part stays
        // empty.
        icon.Rectangle(-14, -8, 22, 38, Palette.Pink, radius: 4);
        icon.Line([(-20, -32), (20, -32)], Rgb(0xcfc6ff), width: 8);
    });

    public static void Vial(Painter icon) => icon.At(50, 50, scale: 1, degrees: 22, () =>
    {
        SKPath tube = new Pen(-15, -38).LineTo(15, -38).LineTo(15, 34).CurveTo(15, 52, -15, 52, -15, 34).Close();
        icon.Solid(tube, Glass, shadowWidth: 6);
        // The rectangle sets the level at y = -2 and stops at x = 13, leaving a strip of clear
        // glass on the right. The rounded bottom comes from the tube itself.
        icon.Fill(tube.Within(Shape.Rectangle(-20, -2, 33, 60)), Rgb(0x9a4cf5));
        icon.Solid(Shape.Rectangle(-20, -48, 40, 14, radius: 5), Palette.Gold, shadowWidth: 7);
        icon.Dot(-4, 14, 4, Rgb(0xeacfff));
        icon.Dot(4, 28, 3, Rgb(0xeacfff));
    });

    private static void Capsule(Painter icon, SKColor colour)
    {
        // Centred on (0, 0), so a caller places and turns it with At. The radius of 15 is half the
        // height, which makes the ends full half circles.
        icon.Solid(Shape.Rectangle(-34, -15, 68, 30, radius: 15), Palette.White, shadowWidth: 7);
        icon.Solid(
            Shape.Rectangle(-34, -15, 68, 30, radius: 15).Within(Shape.Rectangle(-40, -20, 40, 40)),
            colour,
            shadowWidth: 3);
    }
}
