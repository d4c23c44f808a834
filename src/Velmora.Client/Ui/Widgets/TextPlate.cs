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
