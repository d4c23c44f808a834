using Velmora.Art;

namespace Velmora.Managers;

/// <summary>A building as large as its frame allows.</summary>
public sealed record BuildingPortrait(Building Building) : Look
{
    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var bounds = Building.SolidBounds;
        var scale = Math.Min(area.Width / bounds.Width, area.Height / bounds.Height);
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(scale);
        canvas.Translate(-bounds.MidX, -bounds.MidY);
        Building.Draw(canvas);
        canvas.Restore();
    }
}

/// <summary>The building that a screen is about, in the light.</summary>
public sealed class BuildingShowcase : Node
{
    private readonly Image picture;

    public BuildingShowcase()
    {
        (Left, Right, Height, Look) = (0, 0, 400, new SkinLook(new Skin.InnerPanel()));
        Children =
        [
            new Node { Width = 860, Height = 360, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
            picture = new Image { Width = 560, Height = 376 },
        ];
    }

    /// <param name="p_building">Which one.</param>
    /// <param name="p_level">At which of its levels.</param>
    public void Show(BaseBuilding p_building, int p_level) =>
        picture.Look = new BuildingPortrait(BuildingPictures.Finished(p_building, p_level));
}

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
