namespace Velmora.Art.Skin;

/// <summary>A piece of the interface. It draws itself at any size, in units of a screen 1242 wide.</summary>
public abstract record Piece
{
    public abstract void Draw(Painter painter, SKRect area);

    public void Draw(Painter painter, double x, double y, double width, double height) =>
        Draw(painter, Shape.Area(x, y, width, height));

    /// <summary>The piece as a picture with the upper left corner at the origin.</summary>
    public Picture AtSize(double width, double height) =>
        new(GetType().Name, painter => Draw(painter, 0, 0, width, height));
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

    internal static SKRect Moved(this SKRect area, double x, double y) =>
        Shape.Area(area.Left + x, area.Top + y, area.Width, area.Height);

    internal static SKRect UpperPart(this SKRect area, double height) =>
        Shape.Area(area.Left, area.Top, area.Width, height);
}
