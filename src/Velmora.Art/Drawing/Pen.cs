namespace Velmora.Art.Drawing;

/// <summary>Draws the outline of a free shape, step by step. It turns into an <see cref="SKPath"/> by itself.</summary>
public sealed class Pen
{
    private readonly SKPathBuilder _path = new();

    public Pen(double x, double y) => MoveTo(x, y);

    public Pen MoveTo(double x, double y)
    {
        _path.MoveTo((float)x, (float)y);
        return this;
    }

    public Pen LineTo(double x, double y)
    {
        _path.LineTo((float)x, (float)y);
        return this;
    }

    /// <summary>A curve with one handle.</summary>
    public Pen BendTo(double handleX, double handleY, double x, double y)
    {
        _path.QuadTo((float)handleX, (float)handleY, (float)x, (float)y);
        return this;
    }

    /// <summary>A curve with a handle at its start and one at its end.</summary>
    public Pen CurveTo(double startX, double startY, double endX, double endY, double x, double y)
    {
        _path.CubicTo((float)startX, (float)startY, (float)endX, (float)endY, (float)x, (float)y);
        return this;
    }

    /// <summary>Less than half of an upright ellipse.</summary>
    public Pen ArcTo(double radiusX, double radiusY, double x, double y, bool clockwise = true)
    {
        var direction = clockwise ? SKPathDirection.Clockwise : SKPathDirection.CounterClockwise;
        _path.ArcTo((float)radiusX, (float)radiusY, 0, SKPathArcSize.Small, direction, (float)x, (float)y);
        return this;
    }

    public Pen Close()
    {
        _path.Close();
        return this;
    }

    public static implicit operator SKPath(Pen pen) => pen._path.Snapshot();
}
