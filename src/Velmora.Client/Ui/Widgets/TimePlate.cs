namespace Velmora.Ui;

/// <summary>How long something still takes.</summary>
public sealed class TimePlate : TextPlate
{
    public TimePlate()
        : base(Letters.SmallNumber with { Colour = Palette.PaleGold }, p_height: 36, p_margin: 13) =>
        Look = new SkinLook(new Skin.Plate(Skin.Glass.Edge));

    protected override double? ContentWidth(double p_space) => base.ContentWidth(double.PositiveInfinity);
}
