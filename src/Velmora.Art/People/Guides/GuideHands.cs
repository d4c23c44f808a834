using static Velmora.Art.People.Guides.Limbs;

namespace Velmora.Art.People.Guides;

/// <summary>Hands that hold nothing, each with its wrist at the origin and its fingers up.</summary>
internal static class GuideHands
{
    private static readonly SKPath Palm = new Pen(-23, 12)
        .CurveTo(-30, -20, -40, -40, -40, -78)
        .LineTo(40, -78)
        .CurveTo(40, -40, 30, -20, 23, 12)
        .Close();

    private static readonly SKPath OpenHand = Palm
        .With(Limb((-30, -74), 20, (-42, -122), 16))
        .With(Limb((-10, -78), 21, (-14, -142), 17))
        .With(Limb((12, -78), 21, (14, -138), 17))
        .With(Limb((31, -72), 19, (40, -114), 15))
        .With(Limb((-22, -24), 26, (-66, -64), 18));

    private static readonly SKPath BackOfHand = new Pen(-25, 12)
        .CurveTo(-34, -20, -35, -40, -34, -72)
        .LineTo(35, -72)
        .CurveTo(35, -40, 30, -20, 25, 12)
        .Close();

    private static readonly SKPath FlatShape = BackOfHand
        .With(Limb((-25, -66), 19, (-20, -112), 16))
        .With(Limb((-8, -70), 20, (-5, -128), 17))
        .With(Limb((10, -70), 20, (11, -124), 17))
        .With(Limb((26, -66), 18, (25, -108), 15))
        .With(Limb((-20, -16), 24, (-52, -62), 18));

    private static readonly SKPath FingerGaps = new Pen(-16, -62)
        .LineTo(-13, -104)
        .MoveTo(1, -64)
        .LineTo(3, -112)
        .MoveTo(18, -62)
        .LineTo(18, -104);

    private static readonly SKPath AdvisingShape = BackOfHand
        .With(Shape.Rectangle(-14, -92, 50, 54, radius: 12))
        .With(Limb((-22, -70), 24, (-27, -150), 18));

    private static readonly SKPath BentFingers = new Pen(-8, -84)
        .LineTo(-8, -50)
        .MoveTo(8, -86)
        .LineTo(8, -48)
        .MoveTo(23, -84)
        .LineTo(23, -50);

    private static readonly SKPath BentThumb = Limb((-24, -26), 24, (8, -44), 19);

    private static readonly SKPath PalmLines = new Pen(-18, -14)
        .BendTo(-4, -36, -24, -50)
        .MoveTo(-22, -60)
        .BendTo(4, -46, 30, -56);

    /// <summary>The palm of the hand that waves.</summary>
    public static void WavingHand(this Painter painter, DollColours colours)
    {
        painter.TwoTone(OpenHand, colours.Skin, colours.SkinShadow, width: 14, height: 0);
        painter.Rim(OpenHand, colours.Rim, width: 4);
        painter.Stroke(PalmLines, colours.SkinShadow.Opacity(0.7), width: 4);
    }

    public static void FlatHand(this Painter painter, DollColours colours)
    {
        painter.TwoTone(FlatShape, colours.Skin, colours.SkinShadow, width: 12, height: 0);
        painter.Stroke(FingerGaps, colours.SkinShadow, width: 4);
    }

    public static void AdvisingHand(this Painter painter, DollColours colours)
    {
        painter.TwoTone(AdvisingShape, colours.Skin, colours.SkinShadow, width: 12, height: 0);
        painter.Stroke(BentFingers, colours.SkinShadow, width: 4);
        painter.Fill(BentThumb.Moved(2, 5), colours.SkinShadow);
        painter.Fill(BentThumb, colours.Skin);
    }
}
