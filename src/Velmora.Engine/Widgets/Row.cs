namespace Velmora.Engine;

/// <summary>From left to right. Its children place themselves in its height.</summary>
public class Row : Lineup
{
    protected internal override double? ContentWidth(double space)
    {
        var width = TotalLength(0) + Padding.Across;
        return GivesWay ? Math.Min(width, space) : width;
    }

    protected internal override double? ContentHeight(double width)
    {
        var lengths = Share(width - Padding.Across, across: 0);
        double? highest = null;
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i].IsActive && Children[i].WantedHeight(lengths[i]) is { } height)
            {
                highest = Math.Max(highest ?? 0, height);
            }
        }

        return highest + Padding.UpDown;
    }

    protected override double LengthOf(Node child, double across) => child.WantedWidth() ?? 0;

    protected override void PlaceChildren(SKRect inside)
    {
        var left = Padding.Left;
        var height = inside.Height - (float)Padding.UpDown;
        var widths = Share(inside.Width - Padding.Across, height);
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i].IsActive)
            {
                Children[i].PlaceIn(SKRect.Create((float)left, (float)Padding.Top, (float)widths[i], height));
                left += widths[i] + Gap;
            }
        }
    }
}
