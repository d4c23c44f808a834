using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>
/// What a stage is painted on. The stage keeps its proportions and stands in the middle; what is left of the window shows
/// the background.
/// </summary>
internal abstract unsafe class WindowCanvas(Look background) : IDisposable
{
    private SKSizeI _window;
    private bool _mustShow;

    /// <summary>Where the stage stands, in pixels of the window.</summary>
    public SKRectI Area { get; private set; }

    /// <summary>The desktop has lost what it showed.</summary>
    public void Refresh() => _mustShow = true;

    /// <summary>Brings the window up to date.</summary>
    public void Show(Stage stage, SDL_Window* window)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        var isNew = new SKSizeI(width, height) != _window | Prepare(window);
        if (isNew)
        {
            _window = new SKSizeI(width, height);
            stage.Scale = Math.Min(width / stage.Width, height / stage.Height);
            var (stageWidth, stageHeight) = ((int)(stage.Width * stage.Scale), (int)(stage.Height * stage.Scale));
            Area = SKRectI.Create((width - stageWidth) / 2, (height - stageHeight) / 2, stageWidth, stageHeight);
            Arrange(_window, Area);
        }

        if (Draw(stage, everything: isNew) || _mustShow)
        {
            Present(window);
            _mustShow = false;
        }
    }

    public abstract void Dispose();

    /// <summary>Paints what has changed in the stage's area. Tells whether there was anything.</summary>
    protected abstract bool Draw(Stage stage, bool everything);

    protected abstract void Present(SDL_Window* window);

    /// <summary>Tells whether what the canvas held is lost.</summary>
    protected abstract bool Prepare(SDL_Window* window);

    protected abstract void Arrange(SKSizeI window, SKRectI area);

    protected void PaintBackground(SKCanvas canvas, SKSizeI window) =>
        background.Paint(canvas, SKRect.Create(window.Width, window.Height));
}
