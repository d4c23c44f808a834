using Velmora.Art.Skin;

namespace Velmora.Ui;

/// <summary>The text styles of the interface. A screen uses these and no others.</summary>
public static class Letters
{
    private static readonly Font Capitals = new("Bebas Neue", IsBold: true);
    private static readonly Font Bold = new("Roboto Condensed", IsBold: true);
    private static readonly Font Plain = new("Roboto Condensed");

    /// <summary>Names of things, entries, sections.</summary>
    public static readonly TextStyle Name = new(Capitals, 46, Palette.White) { Spacing = 1.5 };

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

    public static readonly TextStyle Number = new(Bold, 36, Palette.White);

    /// <summary>Times, levels, counts on badges.</summary>
    public static readonly TextStyle SmallNumber = Number with { Size = 28 };

    public static readonly TextStyle Sentence = new(Plain, 34, Palette.White);

    /// <summary>The one thing that a dialog says.</summary>
    public static readonly TextStyle Message = Sentence with { Size = 46 };

    public static readonly TextStyle Hint = Sentence with { Colour = Glass.DimText };

    /// <summary>On buildings, bars and portraits.</summary>
    public static readonly TextStyle OnMap = Number with { Edge = Palette.Ink, EdgeWidth = 8 };

    /// <summary>The font that texts name in their font tags.</summary>
    public static Font? InText(string name) => name == "Roboto-Black SDF" ? Bold : null;

    /// <summary>On a thick key; its size follows the key's.</summary>
    public static TextStyle OnKey(Tone tone)
    {
        var colours = ToneColours.Of(tone);
        return Name with { Colour = colours.Ink, Shadow = tone is Tone.Gold or Tone.Grey ? null : colours.Lip };
    }
}
