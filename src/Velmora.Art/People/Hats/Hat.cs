namespace Velmora.Art.People.Hats;

/// <summary>Something on the head. Each kind names the colours that it needs.</summary>
public abstract record Hat
{
    internal abstract void Draw(Painter painter, SKColor rim);

    private protected static SKColor ShadowOf(SKColor colour) => colour.Darker(0.25).Shaded(0.35);

    /// <summary>A part of the hat, shaded, with the light from behind on its edge.</summary>
    private protected static void Part(
        Painter painter,
        SKPath shape,
        SKColor colour,
        SKColor shadow,
        SKColor rim,
        double shadowWidth,
        double height = 0)
    {
        painter.TwoTone(shape, colour, shadow, shadowWidth, height);
        painter.Rim(shape, rim, width: 5.5);
    }
}
