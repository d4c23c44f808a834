namespace Velmora.Art.Isometric;

/// <summary>A box on the site. Its walls and its roof are where everything else is hung or put.</summary>
public sealed class Block
{
    private const double ParapetWidth = 0.08;
    private const double ParapetHeight = 0.1;

    internal Block(Site site, Material material)
    {
        Site = site;
        Material = material;
    }

    public required double X { get; init; }

    public required double Y { get; init; }

    public required double Width { get; init; }

    public required double Depth { get; init; }

    public required double Height { get; init; }

    public required double Floor { get; init; }

    public double Right => X + Width;

    public double Front => Y + Depth;

    public double Top => Floor + Height;

    /// <summary>The roof inside the <see cref="Parapet"/>: things put here stand behind its edge.</summary>
    public double Deck => Top - ParapetHeight + 0.01;

    public Material Material { get; }

    /// <summary>The wall towards the lower left, in pink street light.</summary>
    public Wall LeftWall => new(Site, (X, Front, Floor), Width, Height, facesLeft: true);

    /// <summary>The wall towards the lower right, in blue shadow.</summary>
    public Wall RightWall => new(Site, (Right, Front, Floor), Depth, Height, facesLeft: false);

    internal Site Site { get; }

    /// <summary>Sinks the roof behind a low wall.</summary>
    public Block Parapet()
    {
        var (left, right) = (X + ParapetWidth, Right - ParapetWidth);
        var (back, front) = (Y + ParapetWidth, Front - ParapetWidth);
        var deck = Top - ParapetHeight;
        var opening = Site.Project([(left, back, Top), (right, back, Top), (right, front, Top), (left, front, Top)]);
        var floor = Site.Project([(left, back, deck), (right, back, deck), (right, front, deck), (left, front, deck)]);

        Site.Painter.Polygon(opening, Material.Right.Darker(0.2));
        Site.Face(
            [(left, back, Top), (right, back, Top), (right, back, deck), (left, back, deck)],
            Material.Left.Darker(0.25));
        Site.Painter.Fill(
            Shape.Polygon(opening).Within(Shape.Polygon(floor)),
            Material.Top.Mix(Palette.Violet, 0.12).Darker(0.2));
        return this;
    }

    internal void Draw(double footShade = 0.38, Brush? top = null)
    {
        LeftWall.Rectangle(0, 0, Width, Height, Material.Left.Lighter(0.06), Material.Left.Darker(footShade));
        RightWall.Rectangle(0, 0, Depth, Height, Material.Right, Material.Right.Darker(footShade * 0.75));
        Site.Floorplate(X, Y, Width, Depth, top ?? Material.Top, Top);

        Spot corner = (Right, Front, Top);
        if (Height > 0.25)
        {
            Site.Line([(Right, Front, Floor), corner], Material.LeftRim.Opacity(0.28), width: 2);
        }

        Site.Line([(X, Front, Top), corner], Material.LeftRim, width: 2.2);
        Site.Line([corner, (Right, Y, Top)], Material.RightRim, width: 2.2);
    }
}
