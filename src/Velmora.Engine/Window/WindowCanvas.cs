using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>What a stage is painted on: the whole window.</summary>
internal abstract unsafe class WindowCanvas : IDisposable
{
    private SKSizeI _window;
    private bool _mustShow;

    /// <summary>The desktop has lost what it showed.</summary>
    public void Refresh() => _mustShow = true;

    /// <summary>Brings the window up to date. Tells whether it wasn't.</summary>
    public bool Show(Stage stage, SDL_Window* window)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        var isNew = new SKSizeI(width, height) != _window | Prepare(window);
        if (isNew)
        {
            _window = new SKSizeI(width, height);
            stage.Fit(_window);
            Arrange(_window);
        }

        var hasChanged = Draw(stage, everything: isNew);
        if (hasChanged || _mustShow)
        {
            Present(window, _mustShow || isNew ? null : stage.Painted);
            _mustShow = false;
        }

        return hasChanged;
    }

    public abstract void Dispose();

    /// <summary>Paints what has changed. Tells whether there was anything.</summary>
    protected abstract bool Draw(Stage stage, bool everything);

    /// <param name="window">Gets what was painted.</param>
    /// <param name="changed">Where it differs from what the window shows; everywhere, if there is nothing.</param>
    protected abstract void Present(SDL_Window* window, SKRegion? changed);

    /// <summary>Tells whether what the canvas held is lost.</summary>
    protected abstract bool Prepare(SDL_Window* window);

    protected abstract void Arrange(SKSizeI window);
}
