namespace Velmora.Engine;

/// <summary>The pixels of a screen in strips, which several threads can paint at once.</summary>
internal sealed class Strips
{
    /// <summary>For fewer it isn't worth it to wake another thread.</summary>
    private const int LeastPixels = 100_000;

    private readonly Brush[] _brushes = [.. Enumerable.Range(0, FrameThreads.Count).Select(_ => new Brush())];
    private readonly SKSurface?[] _surfaces = new SKSurface?[FrameThreads.Count];
    private readonly Action<int> _paintStrip;
    private (nint Pixels, SKImageInfo Info, int RowBytes) _screen;
    private Action<SKCanvas, Brush, SKRect> _paint = (_, _, _) => { };
    private int _count;

    public Strips() => _paintStrip = PaintStrip;

    /// <param name="screen">All of it.</param>
    /// <param name="paint">Called for each strip.</param>
    /// <param name="changed">So many pixels are painted.</param>
    public void Paint(SKPixmap screen, Action<SKCanvas, Brush, SKRect> paint, int changed)
    {
        var (pixels, info, rowBytes) = (screen.GetPixels(), screen.Info, screen.RowBytes);
        if ((pixels, info, rowBytes) != _screen)
        {
            _screen = (pixels, info, rowBytes);
            for (var i = 0; i < FrameThreads.Count; i++)
            {
                _surfaces[i]?.Dispose();
                _surfaces[i] = SKSurface.Create(info, pixels, rowBytes);
            }
        }

        (_paint, _count) = (paint, Math.Clamp(changed / LeastPixels, 1, FrameThreads.Count));
        FrameThreads.Do(_count, _paintStrip);
    }

    private void PaintStrip(int number)
    {
        var height = _screen.Info.Height;
        var (top, bottom) = (height * number / _count, height * (number + 1) / _count);
        var strip = new SKRect(0, top, _screen.Info.Width, bottom);
        var canvas = _surfaces[number]!.Canvas;
        canvas.Save();
        canvas.ClipRect(strip);
        _paint(canvas, _brushes[number], strip);
        canvas.Restore();
    }
}
