namespace Velmora.Ui;

/// <summary>An entry that says one thing: its name and its value.</summary>
public sealed class ValueRow : Node
{
    private readonly ListRow _background;
    private readonly Label _value;

    /// <param name="key">Of the name.</param>
    /// <param name="icon">The name of a picture before it, if there is one.</param>
    public ValueRow(string key, string? icon = null)
    {
        Height = 110;
        Children =
        [
            _background = new ListRow(),
            new Row
            {
                Left = 40,
                Right = 40,
                Gap = 30,
                Children =
                [
                    new Image(icon is null ? null : Pictures.Icon(icon)) { Width = 76, IsActive = icon is not null },
                    new LocalizeString(key, Letters.Name) { Grow = 1, Align = Align.Left, Shrinks = true },
                    _value = new Label("", Letters.Number with { Size = 42 }),
                ],
            },
        ];
    }

    public string Text
    {
        set => _value.Text = value;
    }

    /// <summary>What the others come to is in gold.</summary>
    public bool IsTotal
    {
        init
        {
            _background.IsChosen = value;
            _value.Style = _value.Style with { Size = 50, Colour = Palette.Gold };
        }
    }
}
