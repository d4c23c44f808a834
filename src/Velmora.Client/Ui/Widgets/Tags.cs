namespace Velmora.Ui;

/// <summary>A short text on a ground that is as wide as the text needs. Without a text it doesn't show.</summary>
public abstract class TextPlate : Node
{
    private readonly Label _label;
    private readonly double _margin;

    protected TextPlate(TextStyle style, double height, double margin)
    {
        (Height, _margin, IsActive) = (height, margin, false);
        Children = [_label = new Label("", style) { Left = margin / 2, Right = margin / 2, Shrinks = true }];
    }

    public string Text
    {
        get => _label.Text;
        set => (_label.Text, IsActive) = (value, value.Length > 0);
    }

    protected TextStyle Style
    {
        set => _label.Style = value;
    }

    protected override bool DependsOnChildren => true;

    protected override double? ContentWidth(double space) =>
        Math.Min(space, Math.Max(GivenHeight ?? 0, (_label.WantedWidth() ?? 0) + 2 * _margin));
}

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

/// <summary>How long something still takes.</summary>
public sealed class TimePlate : TextPlate
{
    public TimePlate()
        : base(Letters.SmallNumber with { Colour = Palette.PaleGold }, height: 36, margin: 13) =>
        Look = new SkinLook(new Skin.Plate(Skin.Glass.Edge));

    protected override double? ContentWidth(double space) => base.ContentWidth(double.PositiveInfinity);
}

/// <summary>A coloured tag: what kind of thing it is, how rare it is.</summary>
public sealed class Tag : TextPlate
{
    public Tag(string text = "", Tone tone = Tone.Blue)
        : base(Letters.SmallName, height: 48, margin: 18) => (Text, Tone) = (text, tone);

    public Tone Tone
    {
        set
        {
            Look = new SkinLook(new Skin.Tag(value));
            Style = Letters.OnKey(value) with { Size = 34, Shadow = null };
        }
    }
}
