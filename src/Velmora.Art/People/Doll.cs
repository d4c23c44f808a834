namespace Velmora.Art.People;

public enum Body
{
    Average,
    Slim,
    Big,

    /// <summary>As wide as a door, without a neck to speak of.</summary>
    Huge,
}

/// <summary>How far the head reaches up.</summary>
public enum Stature
{
    Average,
    Short,
    Tall,
}

/// <summary>How the head sits on the shoulders.</summary>
public enum Pose
{
    Upright,
    Tilted,
    Proud,

    /// <summary>The head drawn in between the shoulders.</summary>
    Hunched,
}

/// <summary>
/// Puts a person together, back to front. All parts are drawn for one skull on a canvas of 480 by 600: temples at
/// x 160 and 322, eyes on y 238, chin near y 360, collar near y 405. The head is turned a little to the left.
/// </summary>
internal static class Doll
{
    private static readonly Point NeckJoint = (246, 372);

    private static readonly SKPath Neck = Shape.Polygon([(196, 318), (190, 392), (240, 480), (300, 392), (298, 300)]);

    private static readonly SKPath BareShoulders = new Pen(196, 318)
        .LineTo(192, 372)
        .BendTo(176, 396, 146, 409)
        .LineTo(118, 428)
        .LineTo(140, 500)
        .LineTo(350, 500)
        .LineTo(372, 428)
        .LineTo(338, 406)
        .BendTo(310, 394, 296, 372)
        .LineTo(298, 300)
        .Close();

    private static readonly SKPath AroundEyes = Shape.Rectangle(162, 204, 142, 66);

    private static readonly SKPath ChinShadow = new Pen(204, 330)
        .LineTo(298, 300)
        .LineTo(297, 396)
        .LineTo(262, 450)
        .BendTo(214, 416, 204, 366)
        .Close();

    public static void Draw(Painter painter, Boss boss)
    {
        var colours = DollColours.Of(boss);
        painter.Transformed(WholePlace(boss), () =>
        {
            Draw(painter, boss, colours, () => boss.Outfit.Draw(painter, colours));
            boss.Prop?.DrawInFront(painter, colours);
        });
    }

    /// <summary>The person with any body from the collar down.</summary>
    public static void Draw(Painter painter, Boss boss, DollColours colours, Action drawBody)
    {
        boss.Prop?.DrawBehind(painter, colours);
        painter.Transformed(HeadPlace(boss), () => boss.Hair.DrawBehind(painter, colours));
        painter.Transformed(NeckPlace(boss), () => DrawNeck(painter, boss, colours));
        painter.Transformed(BodyPlace(boss), () =>
        {
            drawBody();
            painter.NeckJewels(boss.Jewels);
        });
        painter.Transformed(HeadPlace(boss), () => DrawHead(painter, boss, colours));
    }

    /// <summary>The closed eyes, and what lies before them: faded in over the person, only the eyes change.</summary>
    public static void DrawClosedEyes(Painter painter, Boss boss)
    {
        var colours = DollColours.Of(boss);
        painter.Transformed(HeadPlace(boss).PostConcat(WholePlace(boss)), () => painter.Framed(AroundEyes, () =>
        {
            painter.ClosedEyes(boss, colours);
            DrawBeforeEyes(painter, boss, colours, boss.Face.Outline(boss.Features));
        }));
    }

    private static void DrawNeck(Painter painter, Boss boss, DollColours colours)
    {
        var neck = boss.Outfit.BaresShoulders ? BareShoulders : Neck;
        painter.TwoTone(neck, colours.Skin, colours.SkinShadow, width: boss.Outfit.BaresShoulders ? 70 : 46, height: 0);
        painter.Fill(ChinShadow, colours.Skin.Shaded(0.62));
    }

    private static void DrawHead(Painter painter, Boss boss, DollColours colours)
    {
        var face = boss.Face.Outline(boss.Features);
        painter.Ear(colours);
        painter.Face(face, boss.Features, colours);
        painter.SkinMarks(boss.Marks, colours);
        painter.Eyes(boss, colours);
        painter.Nose(boss, colours);
        painter.Mouth(boss, colours);
        boss.Beard?.Draw(painter, face, boss.Hair.Colour);
        painter.Scars(boss.Marks, colours);
        boss.Prop?.DrawAtMouth(painter, colours);
        DrawBeforeEyes(painter, boss, colours, face);
    }

    private static void DrawBeforeEyes(Painter painter, Boss boss, DollColours colours, SKPath face)
    {
        boss.Mask?.Draw(painter, face, colours);
        boss.Glasses?.Draw(painter);
        boss.Hair.DrawInFront(painter, face, colours);
        painter.HeadJewels(boss.Jewels, colours);
        boss.Hat?.Draw(painter, colours.Rim);
    }

    /// <summary>The head is as wide as its face; a pose turns it on the neck.</summary>
    private static SKMatrix HeadPlace(Boss boss)
    {
        var degrees = boss.Pose switch
        {
            Pose.Tilted => -6,
            Pose.Proud => 5,
            Pose.Hunched => -4,
            _ => 0,
        };
        return Widened((float)boss.Face.Width(), axis: 240)
            .PostConcat(SKMatrix.CreateRotationDegrees(degrees, (float)NeckJoint.X, (float)NeckJoint.Y))
            .PostConcat(SKMatrix.CreateTranslation(0, boss.Pose == Pose.Hunched ? 34 : 0));
    }

    /// <summary>Short people stand lower, tall ones higher; the ground is the same for all.</summary>
    private static SKMatrix WholePlace(Boss boss)
    {
        var scale = boss.Stature switch
        {
            Stature.Short => 0.84f,
            Stature.Tall => 1.07f,
            _ => 1,
        };
        return SKMatrix.CreateScale(scale, scale, 242, 640);
    }

    private static SKMatrix NeckPlace(Boss boss) => Widened(boss.Body == Body.Huge ? 1.45f : 1, axis: 245);

    /// <summary>The body is as wide as its owner.</summary>
    public static SKMatrix BodyPlace(Boss boss)
    {
        var width = boss.Body switch
        {
            Body.Huge => 1.32f,
            Body.Big => 1.1f,
            Body.Slim => 0.9f,
            _ => boss.Features == Features.Soft ? 0.93f : 1,
        };
        return Widened(width, axis: 243).PostConcat(SKMatrix.CreateTranslation(0, -26));
    }

    private static SKMatrix Widened(float width, float axis) => SKMatrix.CreateScale(width, 1, axis, 0);
}

/// <summary>The colours that several parts share.</summary>
internal sealed record DollColours(SKColor Skin, SKColor SkinShadow, SKColor Rim)
{
    public static readonly SKColor Ink = Rgb(0x1d1038);

    public static DollColours Of(Boss boss) => new(boss.Skin, boss.Skin.Shaded(), boss.Rim.Lighter(0.25));
}
