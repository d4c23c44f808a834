using Velmora.Art.Skin;

namespace Velmora.Ui;

/// <summary>The text styles of the interface. A screen uses these and no others.</summary>
public static class Letters
{
    private static readonly Font Capitals = new("Bebas Neue", IsBold: true);
    private static readonly Font Bold = new("Roboto Condensed", IsBold: true);
    private static readonly Font Plain = new("Roboto Condensed");

    public static readonly TextStyle Name = new(Capitals, 46, Palette.White) { Spacing = 1.5 };

    public static readonly TextStyle Number = new(Bold, 36, Palette.White);

    public static readonly TextStyle Sentence = new(Plain, 34, Palette.White);

    /// <summary>The one thing that a dialog says.</summary>
    public static readonly TextStyle Message = Sentence with { Size = 42 };

    public static readonly TextStyle Title = Name with
    {
        Size = 64,
        Colour = Palette.PaleGold,
        BottomColour = Palette.Gold,
    };

    public static readonly TextStyle Hint = Sentence with { Colour = Glass.DimText };

    public static readonly TextStyle OnMap = Number with { Edge = Palette.Ink, EdgeWidth = 8 };
}
