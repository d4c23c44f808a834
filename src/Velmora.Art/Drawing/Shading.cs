namespace Velmora.Art.Drawing;

/// <summary>
/// The house rule for people, weapons and icons: light from the left, one hard shadow on the right,
/// one thin coloured rim along the dark side. No outline.
/// </summary>
public static class Shading
{
    /// <summary>A lit shape with its shadow, which falls <paramref name="width"/> wide from the right border.</summary>
    public static void TwoTone(
        this Painter painter, SKPath shape, Brush lit, Brush shadow, double width = 16, double height = 4)
    {
        painter.Fill(shape, shadow);
        painter.Fill(shape.Within(shape.Moved(-width, -height)), lit);
    }

    public static void Rim(this Painter painter, SKPath shape, Brush light, double width = 5) =>
        painter.Fill(shape.Without(shape.Moved(-width, width * 0.45)), light);

    /// <summary>The body of an icon or a weapon: a lit top, a shadow and a thin rim, all from one colour.</summary>
    public static void Solid(this Painter painter, SKPath shape, SKColor colour, double shadowWidth = 10)
    {
        var shadow = colour == Palette.Gold ? Rgb(0xc4761f) : colour.Darker(0.12).Shaded(0.36);
        painter.TwoTone(shape, Brush.Down(colour.Lighter(0.3), colour), shadow, shadowWidth, height: 2);
        painter.Rim(shape, colour.Lighter(0.7), width: 2.2);
    }
}
