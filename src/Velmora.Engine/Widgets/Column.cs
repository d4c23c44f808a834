namespace Velmora.Engine;

/// <summary>From top to bottom. Its children place themselves in its width.</summary>
public class Column : Lineup
{
    protected internal override double? ContentWidth(double space)
    {
        double? widest = null;
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i].IsActive && Children[i].WantedWidth() is { } width)
            {
                widest = Math.Max(widest ?? 0, width);
            }
        }

        return widest is null ? null : Math.Min(widest.Value + Padding.Across, space);
    }

    protected internal override double? ContentHeight(double width) =>
        TotalLength(width - Padding.Across) + Padding.UpDown;

    protected override double LengthOf(Node child, double across) => child.WantedHeight(across) ?? 0;

    protected override void PlaceChildren(SKRect inside)
    {
        var top = Padding.Top;
        var width = inside.Width - (float)Padding.Across;
        var heights = Share(inside.Height - Padding.UpDown, width);
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i].IsActive)
            {
                Children[i].PlaceIn(SKRect.Create((float)Padding.Left, (float)top, width, (float)heights[i]));
                top += heights[i] + Gap;
            }
        }
    }
}
