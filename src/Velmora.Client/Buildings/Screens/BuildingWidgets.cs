using Velmora.Art;

namespace Velmora.Managers;

/// <summary>A building as large as its frame allows.</summary>
public sealed record BuildingPortrait(Building Building) : Look
{
    public static BuildingPortrait Of(E_EmpireBuildingType p_type) => new(BuildingPictures.Of(p_type));

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var bounds = Building.Bounds;
        var scale = Math.Min(area.Width / bounds.Width, area.Height / bounds.Height);
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(scale);
        canvas.Translate(-bounds.MidX, -bounds.MidY);
        Building.Draw(canvas);
        canvas.Restore();
    }
}

/// <summary>Lines about a building: what, and how much.</summary>
public sealed class ObjectInfoList : Column
{
    private const int MOST_ROWS = 6;

    public ObjectInfoList()
    {
        Gap = 10;
        Children = [.. Enumerable.Range(0, MOST_ROWS).Select(_ => new ObjectInfoDetailItem())];
    }

    public IEnumerable<ObjectInfoItem> Rows
    {
        set
        {
            var rows = value.ToList();
            for (var i = 0; i < MOST_ROWS; i++)
            {
                Children[i].IsActive = i < rows.Count;
                if (i < rows.Count)
                {
                    ((ObjectInfoDetailItem)Children[i]).Show(rows[i]);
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
        Height = 86;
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
