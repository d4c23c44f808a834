namespace Velmora.Art.Drawing;

/// <summary>A place on the picture in units of scale 1, y running down. A recipe writes it as (x, y).</summary>
public readonly record struct Point(double X, double Y)
{
    /// <summary>A place on an ellipse round this one; the angle runs clockwise from the right, in radians.</summary>
    public Point Around(double radiusX, double radiusY, double angle) =>
        new(X + radiusX * Math.Cos(angle), Y + radiusY * Math.Sin(angle));

    public static implicit operator Point((double X, double Y) pair) => new(pair.X, pair.Y);

    public static implicit operator SKPoint(Point point) => new((float)point.X, (float)point.Y);

    public static Point operator +(Point point, Point step) => new(point.X + step.X, point.Y + step.Y);

    public static Point operator -(Point point, Point step) => new(point.X - step.X, point.Y - step.Y);
}
