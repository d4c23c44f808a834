namespace Velmora.Ui;

/// <summary>The background of one entry of a list.</summary>
public sealed class ListRow : Node
{
    public ListRow() => Look = new SkinLook(new Skin.Row());

    /// <summary>The chosen one is framed in gold.</summary>
    public bool IsChosen
    {
        set => Look = new SkinLook(new Skin.Row(value));
    }
}

/// <summary>An entry that says one thing: its name and its value.</summary>
public sealed class ValueRow : Node
{
    private readonly Label _value;

    public ValueRow(string key)
    {
        Height = 110;
        Children =
        [
            new ListRow(),
            new Row
            {
                Left = 40,
                Right = 40,
                Gap = 30,
                Children =
                [
                    new LocalizeString(key, Letters.Name) { Grow = 1, Align = Align.Left, Shrinks = true },
                    _value = new Label("", Letters.Number),
                ],
            },
        ];
    }

    public string Text
    {
        set => _value.Text = value;
    }
}

/// <summary>What one sees in place of a list without entries.</summary>
public sealed class EmptyListHint : Column
{
    public EmptyListHint(string key, string icon = "list")
    {
        Gap = 24;
        Children =
        [
            new Image(Pictures.Icon(icon)) { Height = 130, Opacity = 0.45, Tint = Tint.Grey() },
            new LocalizeString(key, Letters.Hint) { Width = 640 },
        ];
    }
}
