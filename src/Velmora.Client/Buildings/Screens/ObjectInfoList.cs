namespace Velmora.Managers;

/// <summary>Lines about a building: what, and how much.</summary>
public sealed class ObjectInfoList : Column
{
    private const int MOST_ROWS = 6;

    private readonly ObjectInfoDetailItem[] items = [.. Enumerable.Range(0, MOST_ROWS).Select(_ => new ObjectInfoDetailItem())];

    public ObjectInfoList() => (Left, Right, Gap, Children) = (0, 0, 10, items);

    public IEnumerable<ObjectInfoItem> Rows
    {
        set
        {
            var rows = value.ToList();
            for (var i = 0; i < items.Length; i++)
            {
                items[i].IsActive = i < rows.Count;
                if (i < rows.Count)
                {
                    items[i].Show(rows[i]);
                }
            }
        }
    }
}

public sealed class ObjectInfoDetailItem : Node
{
    private readonly Label infoPrefixLabel, infoValueLabel;

    public ObjectInfoDetailItem()
    {
        Height = 80;
        Children =
        [
            new ListRow(),
            new Row
            {
                Left = 36,
                Right = 36,
                Gap = 24,
                Children =
                [
                    infoPrefixLabel = new Label("", Letters.Hint) { Grow = 1, Align = Align.Left, Shrinks = true },
                    infoValueLabel = new Label("", Letters.Number with { Colour = Palette.PaleGold }),
                ],
            },
        ];
    }

    public void Show(ObjectInfoItem p_row) =>
        (infoPrefixLabel.Text, infoValueLabel.Text) = (p_row.objectInfoPrefix, p_row.objectInfoValue);
}
