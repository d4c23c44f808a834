namespace Velmora.Art.Drawing;

/// <summary>How a text looks. An edge is a dark border that keeps it readable on anything.</summary>
public sealed record TextStyle(Typeface Face, double Size, Brush Brush)
{
    public static TextStyle Title(double size, Brush brush) => new(Typeface.Title, size, brush) { Spacing = 1.5 };

    public static TextStyle Number(double size, Brush brush) => new(Typeface.Number, size, brush);

    public static TextStyle Sentence(double size, Brush brush) => new(Typeface.Text, size, brush);

    public TextStyle Edged(SKColor colour, double width) => this with { Edge = colour, EdgeWidth = width };

    public TextStyle Centred => this with { IsCentred = true };

    /// <summary>Its place is its middle, not its left end.</summary>
    public bool IsCentred { get; init; }

    public double Spacing { get; init; }

    public SKColor? Edge { get; init; }

    public double EdgeWidth { get; init; }

    /// <summary>A longer text is scaled down to this width.</summary>
    public double MaxWidth { get; init; } = double.PositiveInfinity;
}

/// <summary>Text is drawn as outlines, so it can take gradients, lie on walls and scale with the picture.</summary>
public static class Lettering
{
    public static void Text(this Painter painter, string text, double x, double y, TextStyle style)
    {
        if (text.Length == 0)
        {
            return;
        }

        var (outline, width) = Outline(text, style.Face, style.Size, style.Spacing);
        var scale = Math.Min(1, style.MaxWidth / width);
        var left = style.IsCentred ? x - width * scale / 2 : x;
        var placed = outline.Placed(left, y, scale);
        if (style.Edge is { } edge)
        {
            painter.Stroke(placed, edge, style.EdgeWidth);
        }

        painter.Fill(placed, style.Brush);
    }

    /// <summary>The letters on a base line that starts at the origin.</summary>
    internal static (SKPath Path, double Width) Outline(string text, Typeface face, double size, double spacing = 0)
    {
        using var font = Typefaces.CreateFont(face, size, text);
        var widths = font.GetGlyphWidths(text);
        var positions = new SKPoint[widths.Length];
        for (var i = 1; i < widths.Length; i++)
        {
            positions[i] = new SKPoint(positions[i - 1].X + widths[i - 1] + (float)spacing, 0);
        }

        var path = font.GetTextPath(text, positions) ?? new SKPath();
        return (path, widths.Length == 0 ? 0 : positions[^1].X + widths[^1]);
    }
}
