namespace Velmora.Ui;

/// <summary>A short text on a ground that is as wide as the text needs. Without a text it doesn't show.</summary>
public abstract class TextPlate : Node
{
    private readonly Label label;
    private readonly double margin;

    protected TextPlate(TextStyle p_style, double p_height, double p_margin)
    {
        (Height, margin, IsActive) = (p_height, p_margin, false);
        Children = [label = new Label("", p_style) { Left = p_margin / 2, Right = p_margin / 2, Shrinks = true }];
    }

    public string Text
    {
        get => label.Text;
        set => (label.Text, IsActive) = (value, value.Length > 0);
    }

    protected TextStyle Style
    {
        set => label.Style = value;
    }

    protected override bool DependsOnChildren => true;

    protected override double? ContentWidth(double p_space) =>
        Math.Min(p_space, Math.Max(GivenHeight ?? 0, (label.WantedWidth() ?? 0) + 2 * margin));
}
