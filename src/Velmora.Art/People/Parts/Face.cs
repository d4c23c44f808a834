namespace Velmora.Art.People.Parts;

public enum FaceShape
{
    Oval,
    Square,
    Long,
    Heavy,
    Heart,
    Sharp,
    Round,
}

/// <summary>Soft features have lashes, full lips, a finer jaw and no hard edge between light and shadow.</summary>
public enum Features
{
    Strong,
    Soft,
}

internal static class Faces
{
    private static readonly SKPath DarkSide = Shape.Polygon(
        [
            (262, 90), (272, 150), (290, 196), (282, 214), (300, 236), (286, 262), (300, 282), (270, 318),
            (262, 340), (240, 380), (400, 400), (400, 90),
        ]);

    private static readonly SKPath SoftDarkSide = new Pen(274, 90)
        .BendTo(306, 150, 297, 200)
        .BendTo(290, 220, 297, 238)
        .BendTo(305, 262, 290, 288)
        .BendTo(270, 316, 258, 338)
        .BendTo(250, 356, 240, 380)
        .LineTo(400, 400)
        .LineTo(400, 90)
        .Close();

    /// <summary>Only there the light from behind can reach the face: below, the ear and the neck are in its way.</summary>
    private static readonly SKPath AboveEar = Shape.Rectangle(0, 0, 480, 222);

    private static readonly SKPath EarShape = new Pen(318, 226)
        .CurveTo(334, 214, 346, 226, 342, 248)
        .CurveTo(339, 268, 328, 282, 316, 276)
        .Close();

    private static readonly SKPath EarFold = new Pen(322, 238).BendTo(334, 232, 333, 248).BendTo(330, 262, 322, 264);

    /// <summary>How wide the whole head is.</summary>
    public static double Width(this FaceShape shape) => shape switch
    {
        FaceShape.Heavy => 1.07,
        FaceShape.Round => 1.05,
        FaceShape.Square => 1.03,
        FaceShape.Long => 0.95,
        FaceShape.Sharp => 0.96,
        _ => 1,
    };

    /// <summary>One skull for all; the jaw makes the difference.</summary>
    public static SKPath Outline(this FaceShape shape, Features features)
    {
        const double Middle = 230;
        var jaw = features == Features.Soft ? Jaw.Of(shape).Refined : Jaw.Of(shape);
        return new Pen(160, 200)
            .CurveTo(157, 230, 160, 256, 160 + (jaw.Left - 160) * 0.25, 274)
            .LineTo(jaw.Left, 318)
            .BendTo(jaw.Left + 6, 336, Middle - jaw.HalfChin, jaw.Bottom - 5)
            .BendTo(Middle, jaw.Bottom + 5, Middle + jaw.HalfChin + 4, jaw.Bottom - 5)
            .BendTo(jaw.Right - 8, 340, jaw.Right, 320)
            .LineTo(319, 268)
            .CurveTo(324, 244, 324, 220, 322, 200)
            .CurveTo(324, 138, 290, 106, 240, 106)
            .CurveTo(190, 106, 158, 142, 160, 200)
            .Close();
    }

    public static void Face(this Painter painter, SKPath outline, Features features, DollColours colours)
    {
        painter.Fill(outline, colours.Skin);
        painter.Fill(outline.Within(features == Features.Soft ? SoftDarkSide : DarkSide), colours.SkinShadow);
        painter.Rim(outline.Within(AboveEar), colours.Rim.Opacity(0.95), width: 4.5);
    }

    public static void Ear(this Painter painter, DollColours colours)
    {
        painter.TwoTone(EarShape, colours.SkinShadow, colours.Skin.Shaded(0.68), width: 4, height: 0);
        painter.Rim(EarShape, colours.Rim, width: 3.5);
        painter.Stroke(EarFold, colours.Skin.Shaded(0.72), width: 3);
    }

    private readonly record struct Jaw(double Left, double Right, double HalfChin, double Bottom)
    {
        public Jaw Refined => this with { Left = Left + 5, Right = Right - 6, HalfChin = HalfChin * 0.75, Bottom = Bottom - 4 };

        public static Jaw Of(FaceShape shape) => shape switch
        {
            FaceShape.Square => new(172, 304, HalfChin: 30, Bottom: 362),
            FaceShape.Long => new(180, 294, HalfChin: 22, Bottom: 376),
            FaceShape.Heavy => new(164, 314, HalfChin: 36, Bottom: 366),
            FaceShape.Heart => new(188, 284, HalfChin: 12, Bottom: 358),
            FaceShape.Sharp => new(182, 290, HalfChin: 13, Bottom: 364),
            FaceShape.Round => new(176, 298, HalfChin: 24, Bottom: 354),
            _ => new(184, 290, HalfChin: 18, Bottom: 360),
        };
    }
}
