namespace Velmora.Art;

/// <summary>
/// A named picture. Its recipe runs once, on first use; what it drew is kept and can be shown on any thread,
/// at any scale, always with the same pixels.
/// </summary>
public class Picture
{
    private const double SilhouetteScale = 0.125;
    private const byte Solid = 160;

    private static readonly SKRect Everywhere = new(-9000, -9000, 9000, 9000);

    private readonly Lazy<SKPicture> _drawing;
    private readonly Lazy<SKRect> _bounds;
    private readonly Lazy<SKImage> _silhouette;
    private readonly Lazy<SKRect> _solidBounds;

    /// <param name="name">By which it is found.</param>
    /// <param name="recipe">Paints it.</param>
    /// <param name="bounds">Its <see cref="Bounds"/>, if they are known: to find them takes longer than to paint it.</param>
    public Picture(string name, Action<Painter> recipe, SKRect? bounds = null)
    {
        Name = name;
        _drawing = new Lazy<SKPicture>(() => Record(recipe));
        _bounds = new Lazy<SKRect>(() => bounds ?? Measure(_drawing.Value));
        _silhouette = new Lazy<SKImage>(() => Render(SilhouetteScale));
        _solidBounds = new Lazy<SKRect>(MeasureSolid);
    }

    public string Name { get; }

    /// <summary>
    /// The part of the plane that is really painted, glows and shadows included. Its origin is the recipe's own:
    /// the upper left corner of an icon, the back corner of a building's grid cell.
    /// </summary>
    public SKRect Bounds => _bounds.Value;

    /// <summary>The part of them that holds something solid: without smoke, glows and lights in the sky.</summary>
    public SKRect SolidBounds => _solidBounds.Value;

    /// <summary>Runs the recipe if it hasn't run yet, for those who need the picture soon.</summary>
    public void Prepare() => _ = (_drawing.Value, _bounds.Value);

    public void Draw(SKCanvas canvas) => canvas.DrawPicture(_drawing.Value);

    /// <summary>Whether something solid is painted there; glows and shadows are not.</summary>
    public bool IsSolidAt(double x, double y)
    {
        if (!Bounds.Contains((float)x, (float)y))
        {
            return false;
        }

        using var pixels = _silhouette.Value.PeekPixels();
        var (column, row) = ((x - Bounds.Left) * SilhouetteScale, (y - Bounds.Top) * SilhouetteScale);
        return pixels.GetPixelColor((int)column, (int)row).Alpha > Solid;
    }

    /// <summary>How far down it is free in that column: what is solid begins there.</summary>
    public double TopAt(double x)
    {
        using var pixels = _silhouette.Value.PeekPixels();
        var column = Math.Clamp((int)((x - Bounds.Left) * SilhouetteScale), 0, pixels.Width - 1);
        var row = 0;
        while (row < pixels.Height && pixels.GetPixelColor(column, row).Alpha <= Solid)
        {
            row++;
        }

        return Bounds.Top + row / SilhouetteScale;
    }

    /// <summary>An image of exactly the <see cref="Bounds"/>.</summary>
    public SKImage Render(double scale = 1) => Render(_drawing.Value, Bounds, scale);

    private static SKPicture Record(Action<Painter> recipe)
    {
        using var recorder = new SKPictureRecorder();
        recipe(new Painter(recorder.BeginRecording(Everywhere, useRTree: true)));
        return recorder.EndRecording();
    }

    private static SKImage Render(SKPicture drawing, SKRect bounds, double scale)
    {
        var width = Math.Max(1, (int)Math.Ceiling(bounds.Width * scale));
        var height = Math.Max(1, (int)Math.Ceiling(bounds.Height * scale));
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Scale((float)scale);
        surface.Canvas.Translate(-bounds.Left, -bounds.Top);
        surface.Canvas.DrawPicture(drawing);
        return surface.Snapshot();
    }

    private SKRect MeasureSolid()
    {
        var box = Outermost(_silhouette.Value, Solid);
        var step = (float)(1 / SilhouetteScale);
        return new SKRect(
            Bounds.Left + box.Left * step,
            Bounds.Top + box.Top * step,
            Bounds.Left + box.Right * step,
            Bounds.Top + box.Bottom * step);
    }

    /// <summary>
    /// The recording knows the boxes round its shapes, but a glow fades out long before the border of its box.
    /// So a copy of half the size is searched for its outermost visible pixels.
    /// </summary>
    private static SKRect Measure(SKPicture drawing)
    {
        const int Step = 2;
        const byte Invisible = 3;

        static int Align(double edge) => (int)Math.Floor(edge / Step) * Step;
        var rough = drawing.CullRect;
        var box = new SKRectI(
            Align(rough.Left), Align(rough.Top), Align(rough.Right) + Step, Align(rough.Bottom) + Step);
        using var image = Render(drawing, box, 1.0 / Step);
        var outermost = Outermost(image, Invisible);
        return outermost.IsEmpty
            ? SKRect.Empty
            : new SKRect(
                box.Left + outermost.Left * Step,
                box.Top + outermost.Top * Step,
                box.Left + outermost.Right * Step,
                box.Top + outermost.Bottom * Step);
    }

    /// <summary>The box round all pixels that are more opaque than that.</summary>
    private static SKRectI Outermost(SKImage image, byte alpha)
    {
        using var pixels = image.PeekPixels();
        var colours = pixels.GetPixelSpan<SKColor>();
        var (left, top, right, bottom) = (image.Width, image.Height, 0, 0);
        for (var i = 0; i < colours.Length; i++)
        {
            if (colours[i].Alpha > alpha)
            {
                var (y, x) = Math.DivRem(i, image.Width);
                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y + 1));
            }
        }

        return right == 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }
}
