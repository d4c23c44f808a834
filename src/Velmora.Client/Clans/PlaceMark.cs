namespace Velmora.Ui;

/// <summary>A place in a ranking: the first three have medals.</summary>
public sealed class PlaceMark : Node
{
    private static readonly SKColor MedalInk = new(0xff4a1f08);

    private readonly Label _number;
    private readonly double _medalsMiddle;

    public PlaceMark(double width = 72)
    {
        (Width, Height, _medalsMiddle) = (width, width * 1.18, -width * 0.09);
        Children = [_number = new Label("", Letters.Number)];
    }

    public int Place
    {
        set
        {
            var hasMedal = value is >= 1 and <= 3;
            Look = new SkinLook(new Skin.PlaceMedal(hasMedal ? value : 4));
            _number.Text = $"{value}";
            _number.Style = Letters.Number with { Colour = hasMedal ? MedalInk : Palette.White };
            _number.Y = hasMedal ? _medalsMiddle : 0;
        }
    }
}
