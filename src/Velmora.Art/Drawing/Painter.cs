namespace Velmora.Art.Drawing;

/// <summary>Paints flat shapes on a canvas, back to front. Lines have round ends and joints.</summary>
public sealed class Painter(SKCanvas canvas)
{
    public void Fill(SKPath shape, Brush brush)
    {
        using var paint = brush.CreatePaint(shape.Bounds);
        canvas.DrawPath(shape, paint);
    }

    public void Stroke(SKPath line, Brush brush, double width)
    {
        using var paint = StrokePaint(line.Bounds, brush, width);
        canvas.DrawPath(line, paint);
    }

    public void Polygon(ReadOnlySpan<Point> corners, Brush brush)
    {
        using var shape = Shape.Polygon(corners);
        Fill(shape, brush);
    }

    public void Line(ReadOnlySpan<Point> points, Brush brush, double width)
    {
        // A thin straight line is filled as a bar: nobody sees its square ends, and a stroke takes four times as long.
        const double Thin = 3.5;
        if (points.Length == 2 && width < Thin)
        {
            using var bar = Shape.Bar(points[0], points[1], width);
            Fill(bar, brush);
            return;
        }

        using var line = Shape.Line(points);
        Stroke(line, brush, width);
    }

    public void Rectangle(double x, double y, double width, double height, Brush brush, double radius = 0)
    {
        var area = Shape.Area(x, y, width, height);
        using var paint = brush.CreatePaint(area);
        canvas.DrawRoundRect(area, (float)radius, (float)radius, paint);
    }

    public void Oval(double x, double y, double radiusX, double radiusY, Brush brush)
    {
        var area = Shape.Area(x - radiusX, y - radiusY, 2 * radiusX, 2 * radiusY);
        using var paint = brush.CreatePaint(area);
        canvas.DrawOval(area, paint);
    }

    public void OvalLine(double x, double y, double radiusX, double radiusY, Brush brush, double width)
    {
        var area = Shape.Area(x - radiusX, y - radiusY, 2 * radiusX, 2 * radiusY);
        using var paint = StrokePaint(area, brush, width);
        canvas.DrawOval(area, paint);
    }

    public void Dot(double x, double y, double radius, Brush brush) => Oval(x, y, radius, radius, brush);

    public void Ring(double x, double y, double radius, Brush brush, double width) =>
        OvalLine(x, y, radius, radius, brush, width);

    /// <summary>Stretches an image over an area.</summary>
    public void Image(SKImage image, SKRect area, double opacity = 1)
    {
        using var paint = new SKPaint { Color = Palette.White.Opacity(opacity) };
        canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Draws a picture with its origin at a place; mirrored, it runs from there to the left.</summary>
    public void Place(Picture picture, double x, double y, double scale = 1, bool mirrored = false)
    {
        var matrix = SKMatrix.CreateScaleTranslation(
            (float)(mirrored ? -scale : scale), (float)scale, (float)x, (float)y);
        Transformed(matrix, () => picture.Draw(canvas));
    }

    /// <summary>
    /// Everything painted by <paramref name="paint"/> comes nearer to a colour, as things do in the dark. It hides what is
    /// behind it all the same. This costs a layer.
    /// </summary>
    public void Veiled(SKColor colour, double amount, Action paint)
    {
        using var filter = SKColorFilter.CreateBlendMode(colour.Opacity(amount), SKBlendMode.SrcATop);
        using var layer = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(layer);
        paint();
        canvas.Restore();
    }

    /// <summary>What <paramref name="paint"/> draws has its origin here, is scaled and turned clockwise.</summary>
    public void At(double x, double y, double scale, double degrees, Action paint) => Transformed(
        SKMatrix.CreateScale((float)scale, (float)scale)
            .PostConcat(SKMatrix.CreateRotationDegrees((float)degrees))
            .PostConcat(SKMatrix.CreateTranslation((float)x, (float)y)),
        paint);

    /// <summary>Everything painted by <paramref name="paint"/> is scaled, turned or moved.</summary>
    public void Transformed(SKMatrix matrix, Action paint)
    {
        canvas.Save();
        canvas.Concat(in matrix);
        paint();
        canvas.Restore();
    }

    /// <summary>Everything painted by <paramref name="paint"/> shows only inside the frame.</summary>
    public void Framed(SKPath frame, Action paint)
    {
        canvas.Save();
        canvas.ClipPath(frame, SKClipOperation.Intersect, antialias: true);
        paint();
        canvas.Restore();
    }

    private static SKPaint StrokePaint(SKRect bounds, Brush brush, double width)
    {
        var reach = (float)width / 2;
        var paint = brush.CreatePaint(SKRect.Inflate(bounds, reach, reach));
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = (float)width;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeCap = SKStrokeCap.Round;
        return paint;
    }
}
