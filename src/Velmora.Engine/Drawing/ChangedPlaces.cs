namespace Velmora.Engine;

/// <summary>The places of the screen that must be painted again, in squares of a few pixels: a bit for each.</summary>
internal sealed class ChangedPlaces
{
    private const int Square = 16;
    private const int Bits = 64;

    private readonly SKRegion _region = new();
    private SKSizeI _pixels;
    private int _width;
    private int _height;
    private int _stride;
    private ulong[] _squares = [];

    public bool IsEmpty { get; private set; } = true;

    /// <summary>How many are to be painted, once <see cref="RoundUp"/> was called.</summary>
    public int Pixels { get; private set; }

    /// <summary>Whether everything is painted.</summary>
    private bool IsAlmostAll { get; set; }

    /// <summary>After it nothing is changed.</summary>
    public void Resize(SKSizeI pixels)
    {
        _pixels = pixels;
        _width = (pixels.Width + Square - 1) / Square;
        _height = (pixels.Height + Square - 1) / Square;
        _stride = (_width + Bits - 1) / Bits;
        _squares = new ulong[_stride * _height];
        (IsEmpty, IsAlmostAll) = (true, false);
    }

    public void Clear()
    {
        Array.Clear(_squares);
        (IsEmpty, IsAlmostAll) = (true, false);
    }

    public void Add(ChangedPlaces others)
    {
        for (var i = 0; i < _squares.Length; i++)
        {
            _squares[i] |= others._squares[i];
        }
    }

    /// <summary>Is the same as these, but for those.</summary>
    public void Become(ChangedPlaces places, ChangedPlaces without)
    {
        IsEmpty = true;
        for (var i = 0; i < _squares.Length; i++)
        {
            _squares[i] = places._squares[i] & ~without._squares[i];
            IsEmpty &= _squares[i] == 0;
        }
    }

    public void AddAll() => Add(SKRect.Create(_pixels.Width, _pixels.Height));

    public void Add(SKRect area)
    {
        if (area.IsEmpty || IsAlmostAll)
        {
            return;
        }

        var (left, top, right, bottom) = Squares(area);
        for (var y = top; y < bottom; y++)
        {
            for (var word = left / Bits; word * Bits < right; word++)
            {
                _squares[y * _stride + word] |= Between(left - word * Bits, right - word * Bits);
                IsEmpty = false;
            }
        }

        IsAlmostAll = right - left == _width && bottom - top == _height;
    }

    public bool Touch(SKRect area)
    {
        if (IsAlmostAll)
        {
            return true;
        }

        var (left, top, right, bottom) = Squares(area);
        for (var y = top; y < bottom; y++)
        {
            for (var word = left / Bits; word * Bits < right; word++)
            {
                if ((_squares[y * _stride + word] & Between(left - word * Bits, right - word * Bits)) != 0)
                {
                    return true;
                }
            }
        }

        return false;
    }

    /// <summary>To be called when all are added, before asking what they touch: most of the screen becomes all of it.</summary>
    public void RoundUp()
    {
        var count = 0;
        foreach (var word in _squares)
        {
            count += System.Numerics.BitOperations.PopCount(word);
        }

        IsAlmostAll |= count > _width * _height * 3 / 4;
        Pixels = (IsAlmostAll ? _width * _height : count) * Square * Square;
    }

    public SKRegion? ToRegion()
    {
        if (IsAlmostAll)
        {
            return null;
        }

        _region.SetEmpty();
        for (var y = 0; y < _height; y++)
        {
            for (var x = NextChanged(0, y); x < _width; x = NextChanged(x, y))
            {
                var start = x;
                while (x < _width && IsChanged(x, y))
                {
                    x++;
                }

                _region.Op(new SKRectI(start * Square, y * Square, x * Square, (y + 1) * Square), SKRegionOperation.Union);
            }
        }

        return _region;
    }

    /// <summary>The bits from one place to another, as far as they lie in this word.</summary>
    private static ulong Between(int start, int end) =>
        (ulong.MaxValue << Math.Max(start, 0)) & (ulong.MaxValue >> Math.Max(Bits - end, 0));

    /// <summary>The next one in this row, or its end. Most rows have none.</summary>
    private int NextChanged(int x, int y)
    {
        while (x < _width && !IsChanged(x, y))
        {
            var rest = _squares[y * _stride + x / Bits] >> (x % Bits);
            x += rest == 0 ? Bits - x % Bits : System.Numerics.BitOperations.TrailingZeroCount(rest);
        }

        return Math.Min(x, _width);
    }

    private bool IsChanged(int x, int y) => (_squares[y * _stride + x / Bits] >> (x % Bits) & 1) != 0;

    /// <summary>With a pixel round it, for soft edges.</summary>
    private (int Left, int Top, int Right, int Bottom) Squares(SKRect area) => (
        Math.Max((int)(area.Left - 1) / Square, 0),
        Math.Max((int)(area.Top - 1) / Square, 0),
        Math.Min((int)(area.Right + 1) / Square + 1, _width),
        Math.Min((int)(area.Bottom + 1) / Square + 1, _height));
}
