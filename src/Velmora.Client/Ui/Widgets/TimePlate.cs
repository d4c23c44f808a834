namespace Velmora.Ui;

/// <summary>How long something still takes.</summary>
public sealed class TimePlate : TextPlate
{
    public TimePlate()
        : base(Letters.SmallNumber with { Colour = Palette.PaleGold }, height: 36, margin: 13) =>
        Look = new SkinLook(new Skin.Plate(Skin.Glass.Edge));

    protected override double? ContentWidth(double space) => base.ContentWidth(double.PositiveInfinity);
}
