namespace Velmora.Engine;

/// <summary>The pixels of a screen in strips, which several threads can paint at once.</summary>
internal sealed class Strips
{
    private static readonly int Count = Math.Clamp(Environment.ProcessorCount, 1, 4);

    private readonly Brush[] _brushes = [.. Enumerable.Range(0, Count).Select(_ => new Brush())];
    private readonly SKSurface?[] _surfaces = new SKSurface?[Count];
    private readonly Action<int> _paintStrip;
    private (nint Pixels, SKImageInfo Info, int RowBytes) _screen;
    private Action<SKCanvas, Brush, SKRect> _paint = (_, _, _) => { };

    public Strips() => _paintStrip = PaintStrip;

    public void Paint(SKPixmap screen, Action<SKCanvas, Brush, SKRect> paint)
    {
        var (pixels, info, rowBytes) = (screen.GetPixels(), screen.Info, screen.RowBytes);
        if ((pixels, info, rowBytes) != _screen)
        {
            _screen = (pixels, info, rowBytes);
            for (var i = 0; i < Count; i++)
            {
                _surfaces[i]?.Dispose();
                _surfaces[i] = SKSurface.Create(info, pixels, rowBytes);
            }
        }

        _paint = paint;
        Parallel.For(0, Count, _paintStrip);
    }

    private void PaintStrip(int number)
    {
        var height = _screen.Info.Height;
        var (top, bottom) = (height * number / Count, height * (number + 1) / Count);
        var strip = new SKRect(0, top, _screen.Info.Width, bottom);
        var canvas = _surfaces[number]!.Canvas;
        canvas.Save();
        canvas.ClipRect(strip);
        _paint(canvas, _brushes[number], strip);
        canvas.Restore();
    }
}
