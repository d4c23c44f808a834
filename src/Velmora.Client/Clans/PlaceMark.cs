namespace Velmora.Ui;

/// <summary>A place in a ranking: the first three have medals.</summary>
public sealed class PlaceMark : Node
{
    private const string Unknown = "...";

    private static readonly SKColor MedalInk = new(0xff4a1f08);

    private readonly Node _plate;
    private readonly Label _number;
    private readonly double _medalsMiddle, _letters;

    public PlaceMark(double width = 72)
    {
        (Width, Height, _medalsMiddle, _letters) = (width, width * 1.18, -width * 0.09, Math.Round(width * 0.48));
        Children =
        [
            _plate = new Node { Left = 0, Right = 0, Height = width * 0.78, Look = new SkinLook(new Skin.Plate(Skin.Glass.Edge)) },
            _number = new Label("", Letters.Number) { Left = 4, Right = 4, Shrinks = true },
        ];
    }

    /// <summary>Below 1 if nobody knows it.</summary>
    public int Place
    {
        set
        {
            var hasMedal = value is >= 1 and <= 3;
            Look = hasMedal ? new SkinLook(new Skin.PlaceMedal(value)) : null;
            _plate.IsActive = !hasMedal;
            _number.Text = value > 0 ? Notation.SpacedNumber(value) : Unknown;
            _number.Style = Letters.Number with { Size = _letters, Colour = hasMedal ? MedalInk : Palette.White };
            _number.Y = hasMedal ? _medalsMiddle : 0;
        }
    }
    /// <summary>The medal stays, but not the number.</summary>
    public void HideNumber() => _number.Text = Unknown;
}
