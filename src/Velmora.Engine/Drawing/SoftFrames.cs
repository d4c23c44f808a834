using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Velmora.Engine;

/// <summary>
/// Keeps very large windows smooth. While more changes than can be painted in time, it is painted with half the pixels each
/// way and stretched. Once that is over, all gets sharp again, a part in each frame.
/// </summary>
internal sealed class SoftFrames
{
    /// <summary>From the screen's pixels to the soft ones. Stretched, they lean to the right and down, for which this makes up.</summary>
    public static readonly Matrix ToSoft = Matrix.CreateScale(0.5f) * Matrix.CreateTranslation(0.25f, 0.25f);

    private const int MostPixels = 3_000_000;
    private const int PixelsOfPart = 1_000_000;

    /// <summary>So many frames must be small before anything gets sharp, or it would flicker.</summary>
    private const int Rest = 4;

    private static readonly Vector128<uint> Even = Vector128.Create(uint.MaxValue, 0, uint.MaxValue, 0);
    private static readonly Vector128<uint> FirstTwice = Vector128.Create(0u, 0, 1, 1);
    private static readonly Vector128<uint> LastTwice = Vector128.Create(2u, 2, 3, 3);

    private SKPixmap? _screen;
    private SKBitmap? _pixels;
    private int _smallFrames;
    private int _sharpRows;
    private int _rows;

    /// <summary>Whether the present frame is painted softly, all of it.</summary>
    public bool IsOn { get; private set; }

    /// <summary>Whether anything isn't sharp yet.</summary>
    public bool IsLeft => _sharpRows < _rows;

    /// <summary>Finds out how to paint what has changed, and adds what gets sharp now.</summary>
    public void Choose(ChangedPlaces changed, SKSizeI screen, bool mayBeSoft)
    {
        changed.RoundUp();
        IsOn = changed.Pixels > MostPixels && mayBeSoft;
        _rows = screen.Height;
        if (IsOn)
        {
            changed.AddAll();
            (_sharpRows, _smallFrames) = (0, 0);
        }
        else if (!mayBeSoft)
        {
            _sharpRows = _rows;
        }
        else if (IsLeft && ++_smallFrames > Rest)
        {
            var rows = PixelsOfPart / screen.Width;
            changed.Add(SKRect.Create(0, _sharpRows, screen.Width, rows));
            _sharpRows += rows;
        }
    }

    /// <summary>What to paint on instead of the screen.</summary>
    public SKPixmap PixelsFor(SKPixmap screen)
    {
        _screen = screen;
        var (width, height) = ((screen.Width + 1) / 2, (screen.Height + 1) / 2);
        if (_pixels?.Width != width || _pixels.Height != height)
        {
            _pixels?.Dispose();
            _pixels = new SKBitmap(screen.Info.WithSize(width, height));
        }

        return _pixels.PeekPixels();
    }

    /// <summary>
    /// Each pixel becomes four: itself and what lies between it and the next ones. Several threads may do it, each for its own
    /// rows of the screen. The graphics library takes twenty times as long.
    /// </summary>
    public void Stretch(SKRect rows)
    {
        for (var y = (int)rows.Top; y < (int)rows.Bottom; y++)
        {
            Stretch(Row(y / 2), Row(Math.Min((y + 1) / 2, _pixels!.Height - 1)), _screen!.GetPixelSpan<uint>(0, y)[.._screen.Width]);
        }
    }

    private static void Stretch(ReadOnlySpan<uint> upper, ReadOnlySpan<uint> lower, Span<uint> row)
    {
        var x = 0;
        for (; x + Vector128<uint>.Count < upper.Length; x += Vector128<uint>.Count)
        {
            var here = Between(Vector128.Create(upper[x..]), Vector128.Create(lower[x..]));
            var next = Between(here, Between(Vector128.Create(upper[(x + 1)..]), Vector128.Create(lower[(x + 1)..])));
            Vector128.ConditionalSelect(Even, Vector128.Shuffle(here, FirstTwice), Vector128.Shuffle(next, FirstTwice)).CopyTo(row[(2 * x)..]);
            Vector128.ConditionalSelect(Even, Vector128.Shuffle(here, LastTwice), Vector128.Shuffle(next, LastTwice)).CopyTo(row[(2 * x + 4)..]);
        }

        for (x *= 2; x < row.Length; x++)
        {
            row[x] = upper[x / 2];
        }
    }

    /// <summary>The middle of two colours, each of the four parts by itself.</summary>
    private static Vector128<uint> Between(Vector128<uint> one, Vector128<uint> other) =>
        (one & other) + (((one ^ other) & Vector128.Create(0xFEFEFEFE)) >>> 1);

    private ReadOnlySpan<uint> Row(int y) => MemoryMarshal.Cast<byte, uint>(_pixels!.GetPixelSpan(0, y))[.._pixels.Width];
}
