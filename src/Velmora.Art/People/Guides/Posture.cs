namespace Velmora.Art.People.Guides;

/// <summary>What the free left hand does; one that holds something needs none of these.</summary>
public enum GuideHand
{
    Flat,

    /// <summary>One finger up: a word of advice.</summary>
    Advising,
}

/// <summary>How a guide stands. Places are those of the clothes; left and right are the viewer's.</summary>
/// <param name="LeftElbow">The left arm never moves.</param>
/// <param name="LeftWrist">Where its hand begins.</param>
/// <param name="RightElbow">Where the arm that waves turns.</param>
/// <param name="RightWrist">Where its hand is while it rests.</param>
public sealed record Posture(Point LeftElbow, Point LeftWrist, Point RightElbow, Point RightWrist)
{
    public GuideHand Hand { get; init; }

    /// <summary>Clockwise; at 0 the left hand points up.</summary>
    public double HandTurn { get; init; }

    /// <summary>
    /// From the raised right forearm to the resting one, clockwise. It swings past the side of the body, or over the chest
    /// if that is much nearer.
    /// </summary>
    internal double RestingTurn
    {
        get
        {
            var (x, y) = RightWrist - RightElbow;
            var degrees = Math.Atan2(x, -y) * 180 / Math.PI;
            return degrees < -90 ? degrees + 360 : degrees;
        }
    }
}
