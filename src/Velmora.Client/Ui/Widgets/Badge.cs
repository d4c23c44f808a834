namespace Velmora.Ui;

/// <summary>A count or an exclamation mark on something that wants attention.</summary>
public sealed class Badge : TextPlate
{
    public Badge()
        : base(Letters.SmallNumber, p_height: 42, p_margin: 11) => Colour = Palette.Red;

    public SKColor Colour
    {
        set => Look = new SkinLook(new Skin.Badge(value));
    }

    protected override double? ContentWidth(double p_space) => base.ContentWidth(double.PositiveInfinity);
}
