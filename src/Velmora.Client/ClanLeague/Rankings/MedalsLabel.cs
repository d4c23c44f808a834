namespace Velmora.Ui;

/// <summary>Medals won in green, and lost ones in red.</summary>
public sealed class MedalsLabel : Label
{
    public MedalsLabel()
        : base("", Letters.Number with { Size = 40 }) => Shrinks = true;

    public int Medals
    {
        set
        {
            Text = value > 0 ? $"+{Notation.SpacedNumber(value)}" : Notation.SpacedNumber(value);
            Style = Style with { Colour = value > 0 ? Palette.Green : value < 0 ? Palette.Red : Palette.White };
        }
    }
}
