namespace Velmora.Ui;

/// <summary>A place in a ranking: the first three have medals.</summary>
public sealed class PlaceMark : Node
{
    private const string UNKNOWN = "...";

    private static readonly SKColor medalInk = new(0xff4a1f08);

    private readonly Node plate;
    private readonly Label number;
    private readonly double medalsMiddle, letters;

    public PlaceMark(double p_width = 72)
    {
        (Width, Height, medalsMiddle, letters) = (p_width, p_width * 1.18, -p_width * 0.09, Math.Round(p_width * 0.48));
        Children =
        [
            plate = new Node { Left = 0, Right = 0, Height = p_width * 0.78, Look = new SkinLook(new Skin.Plate(Skin.Glass.Edge)) },
            number = new Label("", Letters.Number) { Left = 4, Right = 4, Shrinks = true },
        ];
    }

    /// <summary>Below 1 if nobody knows it.</summary>
    public int Place
    {
        set
        {
            var hasMedal = value is >= 1 and <= 3;
            Look = hasMedal ? new SkinLook(new Skin.PlaceMedal(value)) : null;
            plate.IsActive = !hasMedal;
            number.Text = value > 0 ? Notation.SpacedNumber(value) : UNKNOWN;
            number.Style = Letters.Number with { Size = letters, Colour = hasMedal ? medalInk : Palette.White };
            number.Y = hasMedal ? medalsMiddle : 0;
        }
    }
}
