namespace Velmora.Art.People.Guides;

/// <summary>Draws a guide from the collar to the hips: the clothes of a bust, and arms that hang or hold something.</summary>
internal static class GuideBody
{
    public static readonly Point Elbow = (434, 676);

    private const double ArmWidth = 76;
    private const double SleeveShadow = 30;

    /// <summary>The right arm is on the side that turns away from the light.</summary>
    private const double FarArmShade = 0.45;

    // Between the arms: the clothes of a bust reach down only to the chest.
    private static readonly SKPath Chest = Shape.Polygon(
        [
            (-200, -200), (700, -200), (700, 456), (410, 470), (392, 560), (382, 650), (104, 650), (94, 560), (76, 470),
            (-200, 456),
        ]);

    private static readonly SKPath StrongWaist = new Pen(104, 636)
        .BendTo(122, 760, 104, 900)
        .LineTo(382, 900)
        .BendTo(364, 760, 382, 636)
        .Close();

    private static readonly SKPath SoftWaist = new Pen(104, 636)
        .CurveTo(144, 720, 140, 780, 84, 900)
        .LineTo(404, 900)
        .CurveTo(346, 780, 342, 720, 382, 636)
        .Close();

    private static readonly SKPath Closing = new Pen(241, 640).BendTo(246, 780, 258, 900);

    private static readonly SKPath BeltArea = new Pen(0, 786)
        .BendTo(243, 812, 500, 782)
        .LineTo(500, 820)
        .BendTo(243, 850, 0, 824)
        .Close();
    private static readonly SKPath BelowBelt = new Pen(0, 822)
        .BendTo(243, 848, 500, 818)
        .LineTo(500, 910)
        .LineTo(0, 910)
        .Close();

    private static readonly SKPath LeftUpperArm = Limb((86, 508), (42, 676), ArmWidth);
    private static readonly SKPath LeftHanging = LeftUpperArm.With(Limb((42, 676), (58, 900), ArmWidth * 0.88));
    private static readonly SKPath LeftRaised = Limb((42, 676), (78, 492), ArmWidth * 0.88);
    private static readonly SKPath RightUpperArm = Limb((400, 506), Elbow, ArmWidth);
    private static readonly SKPath RightRaised = Limb(Elbow, Elbow - (0, 176), ArmWidth * 0.84);

    private static readonly SKPath Hand = Shape.Rectangle(-34, -70, 68, 76, radius: 26)
        .With(Limb((-25, -60), (-32, -106), 17))
        .With(Limb((-8, -64), (-10, -122), 18))
        .With(Limb((10, -64), (12, -120), 18))
        .With(Limb((26, -58), (32, -102), 16))
        .With(Limb((-22, -26), (-58, -56), 19));

    public static void Draw(Painter painter, Guide guide)
    {
        var person = guide.Person;
        var colours = DollColours.Of(person);
        Doll.Draw(painter, person, colours, () => DrawBody(painter, guide, colours));
        painter.Transformed(Doll.BodyPlace(person), () => DrawLeftForearm(painter, guide, colours));
    }

    public static void DrawForearm(Painter painter, Guide guide)
    {
        var colours = DollColours.Of(guide.Person);
        painter.Transformed(Doll.BodyPlace(guide.Person), () =>
        {
            painter.At(Elbow.X, Elbow.Y - 200, scale: 1, degrees: 0, () =>
            {
                painter.TwoTone(Hand, colours.Skin, colours.SkinShadow, width: 14, height: 0);
                painter.Rim(Hand, colours.Rim, width: 4);
                painter.Line([(-20, -14), (4, -30), (22, -24)], colours.SkinShadow, width: 4);
            });

            // Shaded for the arm that hangs down, as it mostly does.
            var (cloth, shadow) = SleeveColours(guide, colours);
            painter.Fill(RightRaised, shadow);
            painter.Fill(RightRaised.Within(RightRaised.Moved(SleeveShadow, 0)), cloth.Mix(shadow, FarArmShade));
            painter.Fill(RightRaised.Without(RightRaised.Moved(5, 0)), colours.Rim);
            if (guide.Sleeves is { } sleeves)
            {
                painter.Line([Elbow + (-26, -196), Elbow + (26, -196)], sleeves.Lighter(0.6), width: 20);
            }
        });
    }

    private static void DrawBody(Painter painter, Guide guide, DollColours colours)
    {
        DrawSleeve(painter, guide.Person.Prop is Held ? LeftUpperArm : LeftHanging, guide, colours);
        DrawSleeve(painter, RightUpperArm, guide, colours, FarArmShade);
        painter.Framed(Chest, () => guide.Person.Outfit.Draw(painter, colours));

        var waist = guide.Person.Features == Features.Soft ? SoftWaist : StrongWaist;
        DrawLit(painter, waist, guide.Waist);
        if (guide.IsButtoned)
        {
            painter.Stroke(Closing, guide.Waist.Darker(0.3).Shaded(0.3), width: 5);
            painter.Dot(230, 664, 8, Palette.Gold);
            painter.Dot(232, 724, 8, Palette.Gold);
        }

        if (guide.Trousers is { } trousers)
        {
            DrawLit(painter, waist.Within(BelowBelt), trousers);
        }

        if (guide.Belt is { } belt)
        {
            DrawLit(painter, waist.Within(BeltArea), belt);
            painter.Rectangle(214, 792, 56, 48, Palette.Gold, radius: 8);
            painter.Rectangle(226, 804, 32, 24, belt.Darker(0.3), radius: 4);
        }
    }

    private static void DrawLeftForearm(Painter painter, Guide guide, DollColours colours)
    {
        if (guide.Person.Prop is Held held)
        {
            DrawSleeve(painter, LeftRaised, guide, colours);
            held.DrawInHand(painter, colours);
        }
    }

    private static void DrawSleeve(Painter painter, SKPath arm, Guide guide, DollColours colours, double shade = 0)
    {
        var (cloth, shadow) = SleeveColours(guide, colours);
        painter.TwoTone(arm, cloth.Mix(shadow, shade), shadow, SleeveShadow, height: 0);
        painter.Rim(arm, colours.Rim, width: 5);
    }

    private static (SKColor Cloth, SKColor Shadow) SleeveColours(Guide guide, DollColours colours) =>
        guide.Sleeves is { } cloth ? (cloth, cloth.Darker(0.3).Shaded(0.35)) : (colours.Skin, colours.SkinShadow);

    /// <summary>The light ends on the same line as on the chest.</summary>
    private static void DrawLit(Painter painter, SKPath shape, SKColor cloth) =>
        painter.Fill(shape, Brush.Between((316, 0), (317, 0), cloth, cloth.Darker(0.3).Shaded(0.35)));

    private static SKPath Limb(Point from, Point to, double width)
    {
        var (x, y) = to - from;
        var share = width / 2 / Math.Sqrt(x * x + y * y);
        Point across = (-y * share, x * share);
        return Shape.Polygon([from + across, from - across, to - across, to + across])
            .With(Shape.Circle(from.X, from.Y, width / 2))
            .With(Shape.Circle(to.X, to.Y, width / 2));
    }
}
