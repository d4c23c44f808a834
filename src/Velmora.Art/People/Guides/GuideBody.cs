using static Velmora.Art.People.Guides.Limbs;

namespace Velmora.Art.People.Guides;

/// <summary>Puts a guide together: the person, and arms in the guide's posture.</summary>
internal static class GuideBody
{
    private const double SleeveShadow = 30;

    /// <summary>The right arm is on the side that turns away from the light.</summary>
    private const double FarArmShade = 0.45;

    private const double ForearmLength = 180;

    /// <summary>From the wrist to the middle of a closed hand.</summary>
    private const double FistReach = 38;

    private static readonly Point LeftShoulder = (104, 503);
    private static readonly Point RightShoulder = (386, 503);

    public static void Draw(Painter painter, Guide guide)
    {
        var colours = DollColours.Of(guide.Person);
        Doll.Draw(painter, guide.Person, colours, () =>
        {
            var posture = guide.Posture;
            DrawSleeve(painter, Limb(LeftShoulder, 92, posture.LeftElbow, 72), guide, colours);
            DrawSleeve(painter, Limb(RightShoulder, 92, posture.RightElbow, 72), guide, colours, isFar: true);
            GuideClothes.DrawTorso(painter, guide, colours);
        });
    }

    public static void DrawForearm(Painter painter, Guide guide)
    {
        var colours = DollColours.Of(guide.Person);
        var elbow = guide.Posture.RightElbow;
        painter.Transformed(Doll.BodyPlace(guide.Person), () =>
        {
            painter.At(elbow.X, elbow.Y - ForearmLength - 28, scale: 1, degrees: 0, () => painter.WavingHand(colours));

            // Shaded for the arm at rest, as it mostly is.
            var arm = Forearm(elbow, elbow - (0, ForearmLength));
            var (cloth, shadow) = SleeveColours(guide, colours);
            painter.Fill(arm, shadow);
            painter.Fill(arm.Within(arm.Moved(SleeveShadow, 0)), cloth.Mix(shadow, FarArmShade));
            painter.Fill(arm.Without(arm.Moved(5, 0)), colours.Rim);
            DrawCuff(painter, guide, elbow, elbow - (0, ForearmLength));
        });
    }

    public static void DrawFront(Painter painter, Guide guide)
    {
        var colours = DollColours.Of(guide.Person);
        var posture = guide.Posture;
        painter.Transformed(Doll.BodyPlace(guide.Person), () =>
        {
            GuideClothes.DrawWaist(painter, guide, colours);
            DrawSleeve(painter, Forearm(posture.LeftElbow, posture.LeftWrist), guide, colours);
            DrawCuff(painter, guide, posture.LeftElbow, posture.LeftWrist);
            DrawLeftHand(painter, guide, colours);
        });
    }

    private static void DrawLeftHand(Painter painter, Guide guide, DollColours colours)
    {
        var posture = guide.Posture;
        var wrist = posture.LeftWrist;
        if (guide.Person.Prop is Held held)
        {
            var fist = wrist + Along(posture.LeftElbow, wrist, FistReach);
            painter.At(fist.X, fist.Y, scale: 1, posture.HandTurn, () => held.DrawInHand(painter, colours));
        }
        else if (posture.Hand == GuideHand.Advising)
        {
            painter.At(wrist.X, wrist.Y, scale: 1, posture.HandTurn, () => painter.AdvisingHand(colours));
        }
        else
        {
            painter.At(wrist.X, wrist.Y, scale: 1, posture.HandTurn, () => painter.FlatHand(colours));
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

    private static void DrawCuff(Painter painter, Guide guide, Point elbow, Point wrist)
    {
        if (guide.Sleeves is { } sleeves)
        {
            var (x, y) = Along(elbow, wrist, 23);
            Point across = (-y, x);
            painter.Line([wrist + across, wrist - across], sleeves.Lighter(0.6), width: 18);
        }
    }

    private static (SKColor Cloth, SKColor Shadow) SleeveColours(Guide guide, DollColours colours) =>
        guide.Sleeves is { } cloth ? (cloth, cloth.Darker(0.3).Shaded(0.35)) : (colours.Skin, colours.SkinShadow);
}
