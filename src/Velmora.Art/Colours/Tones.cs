namespace Velmora.Art.Colours;

/// <summary>How the night changes a colour.</summary>
public static class Tones
{
    private static readonly SKColor Moonlight = Rgb(0xfff4ff);
    private static readonly SKColor WarmShadow = Rgb(0x4a0f70);

    public static SKColor Rgb(int hex) => new((uint)hex | 0xff000000);

    public static SKColor Mix(this SKColor colour, SKColor other, double share)
    {
        byte Blend(byte from, byte to) => (byte)Math.Clamp(Math.Round(from + (to - from) * share), 0, 255);
        return new SKColor(
            Blend(colour.Red, other.Red),
            Blend(colour.Green, other.Green),
            Blend(colour.Blue, other.Blue));
    }

    public static SKColor Lighter(this SKColor colour, double share) => colour.Mix(Moonlight, share);

    /// <summary>Towards the night sky, so that nothing ever turns black or grey.</summary>
    public static SKColor Darker(this SKColor colour, double share) => colour.Mix(Palette.Ink, share);

    /// <summary>The shadow side of people, weapons and icons.</summary>
    public static SKColor Shaded(this SKColor colour, double share = 0.52) => colour.Mix(WarmShadow, share);

    public static SKColor Opacity(this SKColor colour, double opacity) =>
        colour.WithAlpha((byte)Math.Round(Math.Clamp(opacity, 0, 1) * 255));
}
