namespace Velmora.Art.Quarters;

/// <summary>
/// The ground of a whole map is too large for one image. In pieces, each is only painted and kept when it comes into view.
/// </summary>
public static class MapTiles
{
    private const float Overlap = 3;

    public static IReadOnlyList<Picture> Cut(Picture ground, int columns, int rows)
    {
        var (width, height) = (ground.Bounds.Width / columns, ground.Bounds.Height / rows);
        return
        [
            .. Enumerable.Range(0, columns * rows).Select(tile =>
            {
                var (row, column) = Math.DivRem(tile, columns);
                var area = SKRect.Create(ground.Bounds.Left + column * width, ground.Bounds.Top + row * height, width, height);

                // Nothing cuts them off, or their edges would show: they overlap, and the image ends where they do.
                area.Inflate(Overlap, Overlap);
                return new Picture($"{ground.Name}_{column}_{row}", painter => painter.Place(ground, 0, 0), area);
            }),
        ];
    }

    /// <summary>A map from which nothing sticks out.</summary>
    internal static Picture Framed(string name, SKRect area, Action<Site> recipe) => new(
        name,
        painter => painter.Framed(
            Shape.Rectangle(area.Left, area.Top, area.Width, area.Height), () => recipe(new Site(painter))),
        area);
}
