using Velmora.Art.Skin;

namespace Velmora.Ui;

/// <summary>The text styles of the interface. A screen uses these and no others.</summary>
public static class Letters
{
    private static readonly Font capitals = new("Bebas Neue", IsBold: true);
    private static readonly Font bold = new("Roboto Condensed", IsBold: true);
    private static readonly Font plain = new("Roboto Condensed");

    /// <summary>Names of things, entries, sections.</summary>
    public static readonly TextStyle Name = new(capitals, 46, Palette.White) { Spacing = 1.5 };

    /// <summary>The same where there is little room.</summary>
    public static readonly TextStyle SmallName = Name with { Size = 38 };

    public static readonly TextStyle Title = Name with
    {
        Size = 64,
        Colour = Palette.PaleGold,
        BottomColour = Palette.Gold,
        Spacing = 3,
    };

    /// <summary>The name of a part of a screen.</summary>
    public static readonly TextStyle Heading = Name with { Size = 42, Colour = Palette.Gold };

    public static readonly TextStyle Number = new(bold, 36, Palette.White);

    /// <summary>Times, levels, counts on badges.</summary>
    public static readonly TextStyle SmallNumber = Number with { Size = 28 };

    public static readonly TextStyle Sentence = new(plain, 34, Palette.White);

    /// <summary>The one thing that a dialog says.</summary>
    public static readonly TextStyle Message = Sentence with { Size = 46 };

    public static readonly TextStyle Hint = Sentence with { Colour = Glass.DimText };

    /// <summary>On buildings, bars and portraits.</summary>
    public static readonly TextStyle OnMap = Number with { Edge = Palette.Ink, EdgeWidth = 8 };

    /// <summary>The font that texts name in their font tags.</summary>
    public static Font? InText(string p_name) => p_name == "Roboto-Black SDF" ? bold : null;

    /// <summary>On a thick key; its size follows the key's.</summary>
    public static TextStyle OnKey(Tone p_tone)
    {
        var colours = ToneColours.Of(p_tone);
        return Name with { Colour = colours.Ink, Shadow = p_tone is Tone.Gold or Tone.Grey ? null : colours.Lip };
    }
}
