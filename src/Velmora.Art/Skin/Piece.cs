namespace Velmora.Art.Skin;

/// <summary>
/// A piece of the interface. It draws itself at any size, in units of a screen 1242 wide. Texts are not its business: they
/// change with the language.
/// </summary>
public abstract record Piece
{
    public abstract void Draw(Painter painter, SKRect area);

    /// <summary>All that it paints: edges, shadows and glows lie outside its area.</summary>
    public virtual SKRect Reach(SKRect area) => area.Grown(3, 3);
}

/// <summary>The glass that everything is made of.</summary>
public static class Glass
{
    public static readonly SKColor Bright = Rgb(0x2c2372);
    public static readonly SKColor Middle = Rgb(0x1c1650);
    public static readonly SKColor Deep = Rgb(0x0f0b30);
    public static readonly SKColor Edge = Rgb(0x8d80f2);
    public static readonly SKColor BrightEdge = Rgb(0xb6abff);

    /// <summary>For text that is not in the foreground.</summary>
    public static readonly SKColor DimText = Rgb(0xa9a0e0);

    internal static SKRect Grown(this SKRect area, double x, double y) => SKRect.Inflate(area, (float)x, (float)y);

    internal static SKRect Grown(this SKRect area, double left, double top, double right, double bottom) => new(
        area.Left - (float)left, area.Top - (float)top, area.Right + (float)right, area.Bottom + (float)bottom);

    internal static SKRect Moved(this SKRect area, double x, double y) =>
        Shape.Area(area.Left + x, area.Top + y, area.Width, area.Height);
}
