namespace Velmora.Art.People.Guides;

/// <summary>Arms and fingers: round at their ends, and narrower towards one.</summary>
internal static class Limbs
{
    /// <summary>Strongest below the elbow.</summary>
    public static SKPath Forearm(Point elbow, Point wrist)
    {
        Point muscle = (elbow.X * 0.7 + wrist.X * 0.3, elbow.Y * 0.7 + wrist.Y * 0.3);
        return Limb(elbow, 70, muscle, 76).With(Limb(muscle, 76, wrist, 50));
    }

    public static Point Along(Point from, Point to, double length)
    {
        var (x, y) = to - from;
        var share = length / Math.Sqrt(x * x + y * y);
        return (x * share, y * share);
    }

    public static SKPath Limb(Point from, double fromWidth, Point to, double toWidth)
    {
        var (x, y) = Along(from, to, 0.5);
        Point Across(double width) => (-y * width, x * width);
        return Shape.Polygon([from + Across(fromWidth), from - Across(fromWidth), to - Across(toWidth), to + Across(toWidth)])
            .With(Shape.Circle(from.X, from.Y, fromWidth / 2))
            .With(Shape.Circle(to.X, to.Y, toWidth / 2));
    }
}
