namespace Velmora.Art.People.Guides;

/// <summary>Draws a guide from the collar to the hips: the clothes of a bust, and arms that hang or hold something.</summary>
internal static class GuideBody
{
    public static readonly Point Elbow = (434, 676);

    private const double SleeveShadow = 30;

    /// <summary>The right arm is on the side that turns away from the light.</summary>
    private const double FarArmShade = 0.45;

    private static readonly SKPath StrongTorso = new Pen(78, 456)
        .CurveTo(92, 560, 112, 640, 112, 740)
        .CurveTo(112, 800, 106, 850, 104, 900)
        .LineTo(382, 900)
        .CurveTo(380, 850, 374, 800, 374, 740)
        .CurveTo(374, 640, 394, 560, 408, 456)
        .Close();

    private static readonly SKPath SoftTorso = new Pen(86, 456)
        .CurveTo(96, 560, 138, 640, 138, 726)
        .CurveTo(138, 800, 92, 840, 82, 900)
        .LineTo(404, 900)
        .CurveTo(394, 840, 348, 800, 348, 726)
        .CurveTo(348, 640, 390, 560, 400, 456)
        .Close();

    // The clothes of a bust reach down only to the chest.
    private static readonly SKPath BelowChest = Shape.Rectangle(0, 640, 500, 300);
    private static readonly SKPath Shoulders = Shape.Rectangle(-200, -200, 900, 657);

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

    private static readonly SKPath LeftUpperArm = Limb((96, 500), 88, (50, 676), 72);
    private static readonly SKPath LeftHanging = LeftUpperArm.With(Limb((50, 676), 72, (58, 900), 54));
    private static readonly SKPath LeftRaised = Limb((50, 676), 72, (80, 492), 56);
    private static readonly SKPath RightUpperArm = Limb((390, 499), 88, Elbow, 72);
    private static readonly SKPath RightRaised = Limb(Elbow, 72, Elbow - (0, 180), 54);

    private static readonly SKPath Palm = new Pen(-23, 12)
        .CurveTo(-30, -20, -40, -40, -40, -78)
        .LineTo(40, -78)
        .CurveTo(40, -40, 30, -20, 23, 12)
        .Close();

    private static readonly SKPath Hand = Palm
        .With(Limb((-30, -74), 20, (-42, -122), 16))
        .With(Limb((-10, -78), 21, (-14, -142), 17))
        .With(Limb((12, -78), 21, (14, -138), 17))
        .With(Limb((31, -72), 19, (40, -114), 15))
        .With(Limb((-22, -24), 26, (-66, -64), 18));

    private static readonly SKPath PalmLines = new Pen(-18, -14)
        .BendTo(-4, -36, -24, -50)
        .MoveTo(-22, -60)
        .BendTo(4, -46, 30, -56);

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
            painter.At(Elbow.X, Elbow.Y - 208, scale: 1, degrees: 0, () =>
            {
                painter.TwoTone(Hand, colours.Skin, colours.SkinShadow, width: 14, height: 0);
                painter.Rim(Hand, colours.Rim, width: 4);
                painter.Stroke(PalmLines, colours.SkinShadow.Opacity(0.7), width: 4);
            });

            // Shaded for the arm that hangs down, as it mostly does.
            var (cloth, shadow) = SleeveColours(guide, colours);
            painter.Fill(RightRaised, shadow);
            painter.Fill(RightRaised.Within(RightRaised.Moved(SleeveShadow, 0)), cloth.Mix(shadow, FarArmShade));
            painter.Fill(RightRaised.Without(RightRaised.Moved(5, 0)), colours.Rim);
            if (guide.Sleeves is { } sleeves)
            {
                painter.Line([Elbow + (-23, -198), Elbow + (23, -198)], sleeves.Lighter(0.6), width: 20);
            }
        });
    }

    private static void DrawBody(Painter painter, Guide guide, DollColours colours)
    {
        DrawSleeve(painter, guide.Person.Prop is Held ? LeftUpperArm : LeftHanging, guide, colours);
        DrawSleeve(painter, RightUpperArm, guide, colours, isFar: true);
        var torso = guide.Person.Features == Features.Soft ? SoftTorso : StrongTorso;
        painter.Framed(torso.With(Shoulders), () => guide.Person.Outfit.Draw(painter, colours));

        var waist = torso.Within(BelowChest);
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

    private static void DrawSleeve(Painter painter, SKPath arm, Guide guide, DollColours colours, bool isFar = false)
    {
        var (cloth, shadow) = SleeveColours(guide, colours);
        painter.TwoTone(arm, isFar ? cloth.Mix(shadow, FarArmShade) : cloth, shadow, SleeveShadow, height: 0);
        if (isFar)
        {
            painter.Rim(arm, colours.Rim, width: 5);
        }
    }

    private static (SKColor Cloth, SKColor Shadow) SleeveColours(Guide guide, DollColours colours) =>
        guide.Sleeves is { } cloth ? (cloth, cloth.Darker(0.3).Shaded(0.35)) : (colours.Skin, colours.SkinShadow);

    /// <summary>The light ends on the same line as on the chest.</summary>
    private static void DrawLit(Painter painter, SKPath shape, SKColor cloth) =>
        painter.Fill(shape, Brush.Between((316, 0), (317, 0), cloth, cloth.Darker(0.3).Shaded(0.35)));

    private static SKPath Limb(Point from, double fromWidth, Point to, double toWidth)
    {
        var (x, y) = to - from;
        var length = Math.Sqrt(x * x + y * y);
        Point Across(double width) => (-y / length * width / 2, x / length * width / 2);
        return Shape.Polygon([from + Across(fromWidth), from - Across(fromWidth), to - Across(toWidth), to + Across(toWidth)])
            .With(Shape.Circle(from.X, from.Y, fromWidth / 2))
            .With(Shape.Circle(to.X, to.Y, toWidth / 2));
    }
}
