namespace Velmora.Ui;

/// <summary>A count or an exclamation mark on something that wants attention.</summary>
public sealed class Badge : TextPlate
{
    public Badge()
        : base(Letters.SmallNumber, height: 42, margin: 11) => Colour = Palette.Red;

    public SKColor Colour
    {
        set => Look = new SkinLook(new Skin.Badge(value));
    }

    protected override double? ContentWidth(double space) => base.ContentWidth(double.PositiveInfinity);
}
