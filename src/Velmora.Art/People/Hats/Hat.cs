namespace Velmora.Art.People.Hats;

/// <summary>Something on the head. Each kind names the colours that it needs.</summary>
public abstract record Hat
{
    private static readonly SKPath BandArea = new Pen(140, 136)
        .BendTo(244, 108, 350, 134)
        .LineTo(350, 180)
        .LineTo(140, 180)
        .Close();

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

    /// <summary>A hat of one stuff with a band round the foot of its crown.</summary>
    private protected static void CrownAndBrim(
        Painter painter, SKPath crown, SKPath brim, SKColor stuff, SKColor band, SKColor rim, SKPath? bandArea = null)
    {
        var shadow = ShadowOf(stuff);
        Part(painter, crown, stuff, shadow, rim, shadowWidth: 62);
        painter.Fill(crown.Within(bandArea ?? BandArea), band);
        Part(painter, brim, stuff.Lighter(0.08), shadow, rim, shadowWidth: 110, height: 2);
    }
}
