namespace Velmora.Art;

/// <summary>The size of the layout, and pictures as large as that. Nothing sticks out of them.</summary>
public static class FullScreen
{
    public const double Width = 1242;
    public const double Height = 2208;

    /// <summary>Between the left and the right side.</summary>
    public const double Middle = Width / 2;

    /// <summary>How far two of them that stand side by side reach over each other, so that nothing looks out between them.</summary>
    public const double Overlap = 2;

    private static readonly SKRect Area = Shape.Area(0, 0, Width, Height);

    public static Picture Create(string name, Action<Painter> recipe) =>
        new(name, painter => painter.Framed(Shape.Rectangle(0, 0, Width, Height), () => recipe(painter)), Area);
}
