using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The processor paints straight into the memory that the window shows.</summary>
internal sealed unsafe class MemoryCanvas : WindowCanvas
{
    private readonly List<SDL_Rect> _changed = [];
    private SDL_Surface* _surface;
    private nint _pixels;
    private SKPixmap? _stage;

    public MemoryCanvas()
    {
        // On X11 the window takes the memory as it is. Otherwise it would go through the graphics card and back.
        if (SDL_GetCurrentVideoDriver() == "x11")
        {
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        }
    }

    public override void Dispose() => _stage?.Dispose();

    /// <summary>To show a car that drives, a large window needn't be copied.</summary>
    protected override void Present(SDL_Window* window, SKRegion? changed)
    {
        if (changed is null)
        {
            SDL_UpdateWindowSurface(window);
            return;
        }

        _changed.Clear();
        using var places = changed.CreateRectIterator();
        while (places.Next(out var place))
        {
            _changed.Add(new SDL_Rect { x = place.Left, y = place.Top, w = place.Width, h = place.Height });
        }

        fixed (SDL_Rect* first = CollectionsMarshal.AsSpan(_changed))
        {
            SDL_UpdateWindowSurfaceRects(window, first, _changed.Count);
        }
    }

    protected override bool Draw(Stage stage, bool everything) => stage.Draw(_stage!, everything);

    protected override bool Prepare(SDL_Window* window)
    {
        _surface = SDL_GetWindowSurface(window);
        if (_surface is null)
        {
            throw new InvalidOperationException($"The window has no surface: {SDL_GetError()}");
        }

        var isNew = _surface->pixels != _pixels;
        _pixels = _surface->pixels;
        return isNew;
    }

    protected override void Arrange(SKSizeI window)
    {
        var colours = _surface->format is SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888
            or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888
            ? SKColorType.Rgba8888
            : SKColorType.Bgra8888;
        _stage?.Dispose();
        _stage = new SKPixmap(new SKImageInfo(window.Width, window.Height, colours, SKAlphaType.Opaque), _pixels, _surface->pitch);
    }
}
