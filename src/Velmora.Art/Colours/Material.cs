namespace Velmora.Art.Colours;

/// <summary>
/// One surface colour as the night shows it: the left wall in pink street light, the right wall in blue shadow,
/// the top under the moon, and a bright rim along the edge of each wall.
/// </summary>
public sealed record Material(SKColor Left, SKColor Right, SKColor Top, SKColor LeftRim, SKColor RightRim)
{
    private static readonly SKColor StreetLight = Rgb(0xff6fb4);
    private static readonly SKColor BlueShadow = Rgb(0x2b3fd0);
    private static readonly SKColor MoonlitTop = Rgb(0xa9a4ff);
    private static readonly SKColor PinkRim = Rgb(0xffb3dd);

    /// <summary>Real gold keeps its own warm shadow instead of the blue one.</summary>
    public static readonly Material Gold = new(
        Left: Rgb(0xffc95a), Right: Rgb(0xa8641a), Top: Rgb(0xffe3a0), LeftRim: Rgb(0xfff3c9), RightRim: Rgb(0xffd98a));

    public static Material Of(SKColor colour) => new(
        Left: colour.Lighter(0.05).Mix(StreetLight, 0.08),
        Right: colour.Darker(0.34).Mix(BlueShadow, 0.14),
        Top: colour.Lighter(0.24).Mix(MoonlitTop, 0.18),
        LeftRim: colour.Lighter(0.62).Mix(PinkRim, 0.35),
        RightRim: colour.Lighter(0.35).Mix(Palette.Cyan, 0.55));

    public static implicit operator Material(SKColor colour) => Of(colour);
}
