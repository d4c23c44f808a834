namespace Velmora.Art.People.Guides;

/// <summary>
/// Somebody who stands beside what the player does, seen from the hips up. The one forearm that waves is a picture of
/// its own, drawn as it is held up: turned round the elbow it comes to rest between the body and what is in front.
/// </summary>
public sealed class Guide
{
    public const double Width = 700;
    public const double Height = 860;

    /// <summary>The head stands as on a boss's portrait, with more room on both sides.</summary>
    private const float Margin = 110;

    public Guide(Boss person)
    {
        Person = person;
        Body = new Picture(
            person.Name,
            painter => painter.Framed(Shape.Rectangle(0, 0, Width, Height), () =>
                Shifted(painter, () => GuideBody.Draw(painter, this))));
        Forearm = new Picture(
            person.Name + "_arm", painter => Shifted(painter, () => GuideBody.DrawForearm(painter, this)));
        Front = new Picture(
            person.Name + "_front", painter => Shifted(painter, () => GuideBody.DrawFront(painter, this)));
        ClosedEyes = new Picture(
            person.Name + "_closed_eyes", painter => Shifted(painter, () => painter.Place(person.ClosedEyes, 0, 0)));
    }

    public string Name => Person.Name;

    public Picture Body { get; }

    public Picture Forearm { get; }

    /// <summary>The other arm, and the clothes that hide the resting hand.</summary>
    public Picture Front { get; }

    /// <summary>Laid over the body, it makes the guide blink.</summary>
    public Picture ClosedEyes { get; }

    /// <summary>Where the forearm turns.</summary>
    public Point Elbow
    {
        get
        {
            var elbow = Doll.BodyPlace(Person).MapPoint(Posture.RightElbow);
            return (elbow.X + Margin, elbow.Y);
        }
    }

    /// <summary>How far the forearm is turned while it rests, clockwise.</summary>
    public double RestingTurn => Posture.RestingTurn;

    public Boss Person { get; }

    public required Posture Posture { get; init; }

    /// <summary>Of the arms; bare ones have the colour of the skin.</summary>
    public SKColor? Sleeves { get; init; }

    /// <summary>Of what is worn below the chest.</summary>
    public required SKColor Waist { get; init; }

    public SKColor? Belt { get; init; }

    /// <summary>Of what begins below the belt.</summary>
    public SKColor? Trousers { get; init; }

    /// <summary>Whether what is worn is a jacket, closed with buttons below the chest and open over the trousers.</summary>
    public bool IsButtoned { get; init; }

    /// <summary>The whole of somebody who stands still.</summary>
    public Picture Posed(double forearmTurn) => new(Name, painter =>
        painter.Framed(Shape.Rectangle(0, 0, Width, Height), () =>
        {
            painter.Place(Body, 0, 0);
            painter.Transformed(
                SKMatrix.CreateRotationDegrees((float)forearmTurn, (float)Elbow.X, (float)Elbow.Y),
                () => painter.Place(Forearm, 0, 0));
            painter.Place(Front, 0, 0);
        }));

    private static void Shifted(Painter painter, Action draw) =>
        painter.Transformed(SKMatrix.CreateTranslation(Margin, 0), draw);
}
