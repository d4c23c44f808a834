namespace Velmora.Ui;

/// <summary>What somebody has won for the clan, or a clan in its league.</summary>
public sealed class PointsLabel : Label
{
    public PointsLabel(double p_size = 36)
        : base("", Letters.Number with { Size = p_size, Colour = Palette.PaleGold }) => Shrinks = true;

    public int Points
    {
        set => Text = LocalizationManager.GetKeyValue(
            value == 1 ? "point_value_upper" : "points_value_upper", ("{points_value}", Notation.SpacedNumber(value)));
    }
}
