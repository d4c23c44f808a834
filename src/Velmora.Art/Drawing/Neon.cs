using System.Collections.Concurrent;

namespace Velmora.Art.Drawing;

/// <summary>Light that shines, made of faint wide lines and soft spots: a blur filter would cost too much.</summary>
public static class Neon
{
    private const int GlowSize = 64;

    // A glow has no edges, so one small image for each colour serves all sizes, at half the cost of a gradient.
    private static readonly ConcurrentDictionary<SKColor, SKImage> Glows = new();

    /// <summary>A glass tube along a path: halo, tube, hot core.</summary>
    public static void Tube(this Painter painter, SKPath path, SKColor colour, double width = 4)
    {
        painter.Stroke(path, colour.Opacity(0.13), width * 5);
        painter.Stroke(path, colour.Opacity(0.24), width * 2.6);
        painter.Stroke(path, colour, width);
        painter.Stroke(path, colour.Lighter(0.78), width * 0.42);
    }

    /// <summary>A dark board round a place, with a name and a tube along its border.</summary>
    public static void NeonBoard(this Painter painter, string text, double x, double y, double width, double height, SKColor light)
    {
        var (left, top) = (x - width / 2, y - height / 2);
        painter.Glow(x, y, width * 0.9, light, strength: 0.45);
        painter.Rectangle(left, top, width, height, Rgb(0x1a0f40), radius: 10);
        painter.Tube(Shape.Rectangle(left + 6, top + 6, width - 12, height - 12, radius: 8), light, width: 5);
        painter.Text(
            text, x, y + height * 0.26, TextStyle.Title(height * 0.72, light.Lighter(0.8)).Centred.Edged(light.Opacity(0.5), 8));
    }

    /// <summary>A soft spot of light.</summary>
    public static void Glow(
        this Painter painter, double x, double y, double radiusX, double radiusY, SKColor colour, double strength = 0.6)
    {
        var area = Shape.Area(x - radiusX, y - radiusY, 2 * radiusX, 2 * radiusY);
        painter.Image(Glows.GetOrAdd(colour, CreateGlow), area, strength);
    }

    public static void Glow(
        this Painter painter, double x, double y, double radius, SKColor colour, double strength = 0.6) =>
        painter.Glow(x, y, radius, radius, colour, strength);

    private static SKImage CreateGlow(SKColor colour)
    {
        var light = Brush
            .Round(colour, colour.Opacity(0.55), colour.Opacity(0.16), colour.Opacity(0))
            .At(0, 0.35f, 0.7f, 1);
        using var surface = SKSurface.Create(new SKImageInfo(GlowSize, GlowSize));
        new Painter(surface.Canvas).Rectangle(0, 0, GlowSize, GlowSize, light);
        return surface.Snapshot();
    }
}
