namespace Velmora.Art.Drawing;

/// <summary>The regular shapes, and how shapes are moved and cut with each other.</summary>
public static class Shape
{
    public static SKPath Rectangle(double x, double y, double width, double height, double radius = 0)
    {
        using var path = new SKPathBuilder();
        var corner = (float)Math.Min(radius, Math.Min(width, height) / 2);
        path.AddRoundRect(Area(x, y, width, height), corner, corner);
        return path.Detach();
    }

    public static SKPath Oval(double x, double y, double radiusX, double radiusY)
    {
        using var path = new SKPathBuilder();
        path.AddOval(Area(x - radiusX, y - radiusY, 2 * radiusX, 2 * radiusY));
        return path.Detach();
    }

    public static SKPath Circle(double x, double y, double radius) => Oval(x, y, radius, radius);

    /// <summary>Round puffs that grow into one shape, such as curls, fur or feathers.</summary>
    public static SKPath Puffs(params ReadOnlySpan<(double X, double Y, double Radius)> puffs)
    {
        using var path = new SKPathBuilder();
        foreach (var (x, y, radius) in puffs)
        {
            path.AddOval(Area(x - radius, y - radius, 2 * radius, 2 * radius));
        }

        return path.Detach();
    }

    public static SKPath Polygon(ReadOnlySpan<Point> corners) => Path(corners, closed: true);

    public static SKPath Line(ReadOnlySpan<Point> points) => Path(points, closed: false);

    /// <summary>A straight line as a rectangle that reaches half its width beyond both ends.</summary>
    public static SKPath Bar(Point start, Point end, double width)
    {
        var (x, y) = end - start;
        var share = width / 2 / Math.Max(Math.Sqrt(x * x + y * y), double.Epsilon);
        Point along = (x * share, y * share);
        Point across = (-along.Y, along.X);
        return Polygon([start - along + across, start - along - across, end + along - across, end + along + across]);
    }

    /// <summary>The house shape of the interface: a rectangle with cut corners.</summary>
    public static SKPath CutCorners(SKRect area, double cut) => Polygon(
    [
        (area.Left + cut, area.Top),
        (area.Right - cut, area.Top),
        (area.Right, area.Top + cut),
        (area.Right, area.Bottom - cut),
        (area.Right - cut, area.Bottom),
        (area.Left + cut, area.Bottom),
        (area.Left, area.Bottom - cut),
        (area.Left, area.Top + cut),
    ]);

    /// <summary>A star that stands on its feet. Its waist is the inner radius as a share of the outer.</summary>
    public static SKPath Star(double x, double y, double radius, double waist = 0.5, int points = 5)
    {
        var corners = new Point[points * 2];
        Point middle = (x, y);
        for (var i = 0; i < corners.Length; i++)
        {
            var reach = i % 2 == 0 ? radius : radius * waist;
            corners[i] = middle.Around(reach, reach, i * Math.PI / points - Math.PI / 2);
        }

        return Polygon(corners);
    }

    /// <summary>Rays in all directions.</summary>
    /// <param name="middle">From where they come.</param>
    /// <param name="reach">How long they are.</param>
    /// <param name="count">How many.</param>
    /// <param name="width">The angle that each fills, in radians.</param>
    /// <param name="turn">Where the first points, clockwise from the right, in radians.</param>
    public static SKPath Rays(Point middle, double reach, int count, double width, double turn = 0)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var angle = turn + i * Math.Tau / count;
            path.AddPoly([middle, middle.Around(reach, reach, angle - width / 2), middle.Around(reach, reach, angle + width / 2)], close: true);
        }

        return path.Detach();
    }

    /// <summary>A mark on the border of a round chip; <paramref name="hole"/> is the inner radius as a share.</summary>
    public static SKPath RimMark(Point middle, double radiusX, double radiusY, double hole, double from, double to) =>
        Polygon(
        [
            middle.Around(radiusX, radiusY, from),
            middle.Around(radiusX, radiusY, to),
            middle.Around(radiusX * hole, radiusY * hole, to),
            middle.Around(radiusX * hole, radiusY * hole, from),
        ]);

    public static SKRect Area(double x, double y, double width, double height) =>
        SKRect.Create((float)x, (float)y, (float)width, (float)height);

    public static SKPath Within(this SKPath shape, SKPath other) => Combine(shape, other, SKPathOp.Intersect);

    public static SKPath Without(this SKPath shape, SKPath other) => Combine(shape, other, SKPathOp.Difference);

    public static SKPath With(this SKPath shape, SKPath other) => Combine(shape, other, SKPathOp.Union);

    public static SKPath Moved(this SKPath shape, double x, double y) =>
        shape.Transformed(SKMatrix.CreateTranslation((float)x, (float)y));

    /// <summary>Scaled from the origin, then moved.</summary>
    public static SKPath Placed(this SKPath shape, double x, double y, double scale) =>
        shape.Transformed(SKMatrix.CreateScaleTranslation((float)scale, (float)scale, (float)x, (float)y));

    public static SKPath Turned(this SKPath shape, double degrees, Point centre) =>
        shape.Transformed(SKMatrix.CreateRotationDegrees((float)degrees, (float)centre.X, (float)centre.Y));

    public static SKPath Transformed(this SKPath shape, SKMatrix matrix)
    {
        var result = new SKPath();
        shape.Transform(in matrix, result);
        return result;
    }

    /// <summary>The shape grown by half the width on every side.</summary>
    public static SKPath Fattened(this SKPath shape, double width)
    {
        using var paint = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = (float)width,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
        };
        using var border = new SKPathBuilder();
        paint.GetFillPath(shape, border);
        return border.Detach().With(shape);
    }

    private static SKPath Path(ReadOnlySpan<Point> points, bool closed)
    {
        var corners = new SKPoint[points.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            corners[i] = points[i];
        }

        using var path = new SKPathBuilder();
        path.AddPoly(corners, closed);
        return path.Detach();
    }

    private static SKPath Combine(SKPath shape, SKPath other, SKPathOp operation) =>
        shape.Op(other, operation) ?? new SKPath();
}
