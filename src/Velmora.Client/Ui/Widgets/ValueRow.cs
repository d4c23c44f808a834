namespace Velmora.Ui;

/// <summary>An entry that says one thing: its name and its value.</summary>
public sealed class ValueRow : Node
{
    private readonly ListRow background;
    private readonly Label valueLabel;

    /// <param name="p_key">Of the name.</param>
    /// <param name="p_icon">The name of a picture before it, if there is one.</param>
    public ValueRow(string p_key, string? p_icon = null)
    {
        Height = 110;
        Children =
        [
            background = new ListRow(),
            new Row
            {
                Left = 40,
                Right = 40,
                Gap = 30,
                Children =
                [
                    new Image(p_icon is null ? null : Pictures.Icon(p_icon)) { Width = 76, IsActive = p_icon is not null },
                    new LocalizeString(p_key, Letters.Name) { Grow = 1, Align = Align.Left, Shrinks = true },
                    valueLabel = new Label("", Letters.Number with { Size = 42 }),
                ],
            },
        ];
    }

    public string Text
    {
        set => valueLabel.Text = value;
    }

    /// <summary>What the others come to is in gold.</summary>
    public bool IsTotal
    {
        init
        {
            background.IsChosen = value;
            valueLabel.Style = valueLabel.Style with { Size = 50, Colour = Palette.Gold };
        }
    }
}
