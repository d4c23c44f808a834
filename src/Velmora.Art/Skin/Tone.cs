namespace Velmora.Art.Skin;

/// <summary>
/// The colours of things that mean something. One green key a screen is the next step; gold costs something or is rare; red
/// stops; blue is neutral.
/// </summary>
public enum Tone
{
    Green,
    Red,
    Gold,
    Blue,
    Violet,
    Grey,
}

/// <summary>What a tone looks like on a thick key, on a frame, on a plate.</summary>
public sealed record ToneColours(SKColor Top, SKColor Bottom, SKColor Lip, SKColor Edge)
{
    private static readonly ToneColours Green = new(
        Rgb(0x4fe39a), Rgb(0x12a06c), Lip: Rgb(0x0a5a4c), Edge: Rgb(0xc0ffdf));

    private static readonly ToneColours Red = new(
        Rgb(0xff6a7c), Rgb(0xd42350), Lip: Rgb(0x7a0f3a), Edge: Rgb(0xffc2cb));

    private static readonly ToneColours Gold = new(
        Rgb(0xffe08a), Rgb(0xf5a32c), Lip: Rgb(0x9a5614), Edge: Rgb(0xfff3c9));

    private static readonly ToneColours Blue = new(
        Rgb(0x7f8dff), Rgb(0x4350d6), Lip: Rgb(0x252a8a), Edge: Rgb(0xcdd4ff));

    private static readonly ToneColours Violet = new(
        Rgb(0xc583ff), Rgb(0x7a38cc), Lip: Rgb(0x431a80), Edge: Rgb(0xeacfff));

    private static readonly ToneColours Grey = new(
        Rgb(0x57509a), Rgb(0x3b3478), Lip: Rgb(0x231d52), Edge: Rgb(0x8f86cc));

    /// <summary>What is written on a key of this tone.</summary>
    public SKColor Ink { get; private init; } = Palette.White;

    public static ToneColours Of(Tone tone) => tone switch
    {
        Tone.Green => Green,
        Tone.Red => Red,
        Tone.Gold => Gold with { Ink = Rgb(0x4a1f08) },
        Tone.Blue => Blue,
        Tone.Violet => Violet,
        _ => Grey with { Ink = Glass.DimText },
    };

    /// <summary>The tone of something that is so rare, from 0 for ordinary things to 5.</summary>
    public static Tone OfRarity(int rarity) => rarity switch
    {
        >= 5 => Tone.Gold,
        4 => Tone.Violet,
        3 => Tone.Blue,
        2 => Tone.Green,
        _ => Tone.Grey,
    };
}
