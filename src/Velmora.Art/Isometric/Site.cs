namespace Velmora.Art.Isometric;

/// <summary>The map cells that a building stands on. Whatever is nearer to the viewer is drawn later.</summary>
public sealed class Site(Painter painter)
{
    /// <summary>The height of the slab that <see cref="Ground.Plot"/> lays; buildings stand on it.</summary>
    public const double Floor = 0.06;

    public Painter Painter { get; } = painter;

    public void Face(ReadOnlySpan<Spot> corners, Brush brush) => Painter.Polygon(Project(corners), brush);

    public void Line(ReadOnlySpan<Spot> points, Brush brush, double width) =>
        Painter.Line(Project(points), brush, width);

    /// <summary>A level rectangle.</summary>
    public void Floorplate(double x, double y, double width, double depth, Brush brush, double z = Floor) => Face(
        [(x, y, z), (x + width, y, z), (x + width, y + depth, z), (x, y + depth, z)],
        brush);

    public Block Block(
        double x,
        double y,
        double width,
        double depth,
        double height,
        Material material,
        double floor = Floor,
        double footShade = 0.38)
    {
        var block = new Block(this, material)
        {
            X = x,
            Y = y,
            Width = width,
            Depth = depth,
            Height = height,
            Floor = floor,
        };
        block.Draw(footShade);
        return block;
    }

    /// <summary>An upright cylinder round a place; a chimney narrows to <paramref name="topRadius"/>.</summary>
    public Cylinder Cylinder(
        double x,
        double y,
        double radius,
        double height,
        Material material,
        double floor = Floor,
        double? topRadius = null,
        Cap cap = default) =>
        Isometric.Cylinder.Draw(this, material, (x, y, floor), height, radius, topRadius ?? radius, cap);

    internal static Point[] Project(ReadOnlySpan<Spot> spots)
    {
        var points = new Point[spots.Length];
        for (var i = 0; i < points.Length; i++)
        {
            points[i] = spots[i];
        }

        return points;
    }
}
