using Velmora.Art;

namespace Velmora.Ui;

/// <summary>
/// The ground of a map whose pieces the art library has cut. It lies behind everything, its origin in that of the map, and only what
/// comes into view is painted.
/// </summary>
public sealed class MapGround : Node
{
    public MapGround(IEnumerable<Picture> p_tiles)
    {
        (Width, Height, Order) = (0, 0, double.MinValue);
        Children = [.. p_tiles.Select(tile => new Image(new CentredLook(tile)))];
    }
}
