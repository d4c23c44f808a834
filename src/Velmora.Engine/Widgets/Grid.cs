namespace Velmora.Engine;

/// <summary>
/// Puts its active children line by line in columns of the same width. A line is as high as its highest child.
/// </summary>
public class Grid(int columns) : Node
{
    /// <summary>For as many columns as there is room for, but at least those: how narrow one may be.</summary>
    public double ColumnWidth { get; init; }

    /// <summary>Between two children, in both directions.</summary>
    public double Gap { get; init; }

    /// <summary>Round all of them.</summary>
    public Sides Padding { get; init; }

    /// <summary>Whether the last line stands in the middle if it isn't full.</summary>
    public bool IsLastLineCentred { get; init; }

    protected override bool DependsOnChildren => true;

    protected internal override double? ContentWidth(double space)
    {
        var widest = Children.Where(child => child.IsActive).Max(child => child.WantedWidth());
        return widest * columns + Gap * (columns - 1) + Padding.Across;
    }

    protected internal override double? ContentHeight(double width) =>
        Math.Max(0, Lines(width).Sum(line => line.Height + Gap) - Gap) + Padding.UpDown;

    protected override void PlaceChildren(SKRect inside)
    {
        var width = WidthOfOne(inside.Width);
        var top = Padding.Top;
        foreach (var (children, height) in Lines(inside.Width))
        {
            var free = IsLastLineCentred ? ColumnsIn(inside.Width) - children.Length : 0;
            var left = Padding.Left + free * (width + Gap) / 2;
            foreach (var child in children)
            {
                child.PlaceIn(SKRect.Create((float)left, (float)top, (float)width, (float)height));
                left += width + Gap;
            }

            top += height + Gap;
        }
    }

    private double WidthOfOne(double width) => (width - Padding.Across + Gap) / ColumnsIn(width) - Gap;

    private int ColumnsIn(double width) =>
        ColumnWidth > 0 ? Math.Max(columns, (int)((width - Padding.Across + Gap) / (ColumnWidth + Gap))) : columns;

    private IEnumerable<(Node[] Children, double Height)> Lines(double width) => Children
        .Where(child => child.IsActive)
        .Chunk(ColumnsIn(width))
        .Select(line => (line, line.Max(child => child.WantedHeight(WidthOfOne(width))) ?? 0));
}
