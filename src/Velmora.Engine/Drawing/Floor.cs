namespace Velmora.Engine;

/// <summary>
/// What lies still under all that moves, painted once. So a car that drives through a city at rest needs one picture under it
/// instead of twenty.
/// </summary>
internal sealed class Floor
{
    /// <summary>In frames: who lies still for so long belongs to it.</summary>
    private const int Rest = 120;

    private readonly ChangedPlaces _painted = new();
    private readonly ChangedPlaces _missing = new();
    private readonly Brush _brush = new();
    private readonly SKPaint _copy = new() { BlendMode = SKBlendMode.Src };
    private SKBitmap? _pixels;
    private SKCanvas? _canvas;
    private SKImage? _image;

    /// <summary>So many leaves lie in it, from the back.</summary>
    public int Count { get; private set; }

    /// <summary>This leaf looks different now, or isn't there any more.</summary>
    public void LetGo(int place)
    {
        if (place < Count)
        {
            Count = place;
            _painted.Clear();
        }
    }

    /// <summary>Takes in what has come to rest, if that is much more than it has.</summary>
    public void Grow(List<Leaf> leaves, long frame)
    {
        var resting = leaves.FindIndex(leaf => leaf.ChangedFrame > frame - Rest || leaf.IsInLayer);
        if (resting > 2 * Count)
        {
            Count = resting;
            _painted.Clear();
        }
    }

    /// <summary>Paints what it lacks there.</summary>
    public void Complete(ChangedPlaces places, SKPixmap screen, Action<Brush> paint)
    {
        if (_pixels?.Info != screen.Info)
        {
            Begin(screen.Info);
        }

        _missing.Become(places, without: _painted);
        if (!_missing.IsEmpty)
        {
            _canvas!.Save();
            _canvas.ClipRegion(_missing.ToRegion());
            _canvas.Clear(SKColors.Black);
            _brush.Begin(_canvas, SKRect.Create(screen.Width, screen.Height));
            paint(_brush);
            _canvas.Restore();
            _painted.Add(_missing);
        }
    }

    public void Draw(SKCanvas canvas) => canvas.DrawImage(_image, 0, 0, SKSamplingOptions.Default, _copy);

    private void Begin(SKImageInfo info)
    {
        _image?.Dispose();
        _canvas?.Dispose();
        _pixels?.Dispose();
        _pixels = new SKBitmap(info);
        _canvas = new SKCanvas(_pixels);
        _image = SKImage.FromPixels(_pixels.PeekPixels());
        _painted.Resize(info.Size);
        _missing.Resize(info.Size);
    }
}
