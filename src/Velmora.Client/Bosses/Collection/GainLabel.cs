namespace Velmora.Ui;

/// <summary>A value with what it has gained, and counts from one to the other.</summary>
public sealed class GainLabel : Row
{
    private const double Seconds = 0.8;

    private readonly Label _value, _gain;

    private Motion? _counting;
    private double _shown;

    public GainLabel(string icon)
    {
        Gap = 14;
        Children =
        [
            new Image(Pictures.Icon(icon)) { Width = 54 },
            _value = new Label("", Letters.Number with { Size = 46 }),
            _gain = new Label("", Letters.Number with { Size = 40, Colour = Palette.Green }),
        ];
    }

    /// <param name="from">As it was in the beginning.</param>
    /// <param name="to">As it would be now.</param>
    /// <param name="isCounted">Whether it takes its time.</param>
    public void Show(int from, int to, bool isCounted)
    {
        _gain.Text = to > from ? $"+{Notation.SpacedNumber(to - from)}" : "";
        _counting?.Stop();
        if (isCounted)
        {
            _counting = Animate(_shown, to, Seconds, Write, Ease.OutCirc);
        }
        else
        {
            Write(to);
        }
    }

    private void Write(double value) => (_shown, _value.Text) = (value, Notation.SpacedNumber((int)Math.Round(value)));
}
