namespace Velmora.Art.Isometric;

/// <summary>
/// One side of a volume. Places on it are in cells from its lower left corner: x to the right, y up.
/// Every method returns the wall, so that its furnishing reads as one list.
/// </summary>
public sealed partial class Wall
{
    private readonly Painter _painter;
    private readonly Point _corner;
    private readonly bool _facesLeft;
    private readonly double _slope;

    internal Wall(Site site, Spot corner, double width, double height, bool facesLeft)
    {
        _painter = site.Painter;
        _corner = corner;
        _facesLeft = facesLeft;
        _slope = facesLeft ? Spot.HalfCellHeight : -Spot.HalfCellHeight;
        Width = width;
        Height = height;
    }

    public double Width { get; }

    public double Height { get; }

    public Point At(double x, double y) =>
        (_corner.X + x * Spot.HalfCellWidth, _corner.Y + x * _slope - y * Spot.HalfCellWidth);

    public Wall Rectangle(double x, double y, double width, double height, Brush brush)
    {
        _painter.Polygon([At(x, y), At(x + width, y), At(x + width, y + height), At(x, y + height)], brush);
        return this;
    }

    /// <summary>A rectangle shaded from its upper to its lower edge, along the wall.</summary>
    public Wall Rectangle(double x, double y, double width, double height, SKColor top, SKColor bottom)
    {
        // The gradient has to run square to the slanted edge, or its bands would cross the wall.
        var start = At(x, y + height);
        var (acrossX, acrossY) = (-_slope, Spot.HalfCellWidth);
        var share = height * Spot.HalfCellWidth * acrossY / (acrossX * acrossX + acrossY * acrossY);
        var end = start + (acrossX * share, acrossY * share);
        return Rectangle(x, y, width, height, Brush.Between(start, end, top, bottom));
    }

    public Wall Line(Point start, Point end, Brush brush, double width)
    {
        _painter.Line([At(start.X, start.Y), At(end.X, end.Y)], brush, width);
        return this;
    }

    /// <summary>Lays a flat path on the wall. On it 100 units are one cell, y runs down from the lower edge.</summary>
    private SKPath Lay(SKPath path) => path.Transformed(new SKMatrix(
        (float)(Spot.HalfCellWidth / 100),
        0,
        (float)_corner.X,
        (float)(_slope / 100),
        (float)(Spot.HalfCellWidth / 100),
        (float)_corner.Y,
        0,
        0,
        1));
}
