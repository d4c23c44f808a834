namespace Velmora.Engine;

/// <summary>
/// Paints on one canvas. It remembers what is set there already: most calls into the graphics library would only say
/// again what holds anyway.
/// </summary>
internal sealed class Brush
{
    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly SKPaint _paint = new() { Color = SKColors.White };
    private SKCanvas _canvas = null!;
    private SKRect _screen;
    private SKRect _clip;
    private CutOut? _mask;
    private Layer? _layer;
    private Matrix _matrix;
    private Matrix? _toCanvas;
    private SKColor _colour = SKColors.White;
    private SKColorFilter? _filter;

    /// <param name="canvas">To paint on.</param>
    /// <param name="screen">In its pixels, all is placed.</param>
    /// <param name="toCanvas">From them to the canvas, if that has others.</param>
    public void Begin(SKCanvas canvas, SKRect screen, Matrix? toCanvas = null)
    {
        (_canvas, _screen, _clip, _mask, _toCanvas) = (canvas, screen, screen, null, toCanvas);
        _matrix = default;
        Place(Matrix.Identity);
        canvas.Save();
    }

    public void End()
    {
        _canvas.Restore();
        LeaveLayersFor(null);
    }

    /// <summary>From now on it paints only inside these.</summary>
    public void Enter(SKRect clip, CutOut? mask, Layer? layer)
    {
        if (clip == _clip && Equals(mask, _mask) && layer == _layer)
        {
            return;
        }

        (_clip, _mask) = (clip, mask);
        Place(Matrix.Identity);
        _canvas.Restore();
        LeaveLayersFor(layer);
        Begin(layer);
        _canvas.Save();
        if (clip != _screen)
        {
            _canvas.ClipRect(clip);
        }

        for (; mask is not null; mask = mask.Outer)
        {
            using var shape = mask.Shape(mask.Area);
            Place(mask.Matrix);
            _canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        }
    }

    public void Fill(in Matrix matrix, SKRect area, SKColor colour, float opacity, Tint? tint)
    {
        Set(colour.WithAlpha((byte)MathF.Round(opacity * colour.Alpha)), tint);
        if (matrix.IsUpright())
        {
            Place(Matrix.Identity);
            _canvas.DrawRect(matrix.Map(area), _paint);
            return;
        }

        Place(matrix);
        _canvas.DrawRect(area, _paint);
    }

    /// <summary>As sharp as the image is.</summary>
    public void Draw(SKImage image, float x, float y, float opacity, Tint? tint)
    {
        SetOpacity(opacity, tint);
        Place(Matrix.Identity);
        _canvas.DrawImage(image, x, y, _toCanvas is null ? Exact : Smooth, _paint);
    }

    public void Draw(SKImage image, SKRect area, in Matrix matrix, float opacity, Tint? tint)
    {
        SetOpacity(opacity, tint);
        var isUpright = matrix.IsUpright();
        Place(isUpright ? Matrix.Identity : matrix);
        _canvas.DrawImage(image, isUpright ? matrix.Map(area) : area, Smooth, _paint);
    }

    /// <summary>Without an image in between.</summary>
    public void Paint(in Matrix matrix, Look look, SKSize size, float opacity, Tint? tint)
    {
        Place(matrix);
        var area = SKRect.Create(size);
        var saved = _canvas.SaveCount;
        if (opacity < 1 || tint is not null)
        {
            SetOpacity(opacity, tint);
            _canvas.SaveLayer(look.Reach(area), _paint);
        }

        try
        {
            look.Paint(_canvas, area);
        }
        finally
        {
            _canvas.RestoreToCount(saved);
        }
    }

    /// <summary>Everything comes from back to front, so that nothing belongs to a layer that was left.</summary>
    private void LeaveLayersFor(Layer? next)
    {
        while (_layer is not null && !(next?.IsWithin(_layer) ?? false))
        {
            _canvas.Restore();
            _layer = _layer.Outer;
        }
    }

    private void Begin(Layer? layer)
    {
        if (layer is not null && layer != _layer)
        {
            Begin(layer.Outer);
            SetOpacity(layer.Opacity, tint: null);
            _canvas.SaveLayer(layer.Bounds, _paint);
            _layer = layer;
        }
    }

    private void SetOpacity(float opacity, Tint? tint) =>
        Set(SKColors.White.WithAlpha((byte)MathF.Round(opacity * 255)), tint);

    private void Set(SKColor colour, Tint? tint)
    {
        if (colour != _colour)
        {
            _paint.Color = _colour = colour;
        }

        if (tint?.Filter != _filter)
        {
            _paint.ColorFilter = _filter = tint?.Filter;
        }
    }

    private void Place(in Matrix matrix)
    {
        if (matrix != _matrix)
        {
            _matrix = matrix;
            _canvas.SetMatrix((_toCanvas is { } toCanvas ? matrix * toCanvas : matrix).ToSkia());

            // What lies askew needs soft edges.
            _paint.IsAntialias = !matrix.IsUpright();
        }
    }
}
