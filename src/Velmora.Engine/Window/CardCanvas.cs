using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The graphics card paints, which pays off with very many pixels.</summary>
internal sealed unsafe class CardCanvas : WindowCanvas
{
    private const uint Rgba8 = 0x8058;

    private readonly SDL_GLContextState* _gl;
    private readonly GRContext _card;
    private SKSurface? _window;
    private SKSurface? _stage;

    public CardCanvas(SDL_Window* window)
    {
        _gl = SDL_GL_CreateContext(window);

        // Some drivers give addresses for names of EGL, too, which crash when called.
        using var functions = _gl is null
            ? null
            : GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        _card = (functions is null ? null : GRContext.CreateGl(functions))
            ?? throw new WindowProblem($"Can't use the graphics card: {SDL_GetError()}. Start without --gl.");
        SDL_GL_SetSwapInterval(1);
    }

    /// <summary>To be called before the window is opened.</summary>
    public static void Choose()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
    }

    public override void Dispose()
    {
        DisposeSurfaces();
        _card.Dispose();
        SDL_GL_DestroyContext(_gl);
    }

    /// <summary>The card forgets a frame once it is shown, so all that is on it has a surface of its own.</summary>
    protected override void Present(SDL_Window* window, SKRegion? changed)
    {
        var canvas = _window!.Canvas;
        canvas.DrawSurface(_stage, 0, 0);
        _card.Flush();
        SDL_GL_SwapWindow(window);
    }

    protected override bool Draw(Stage stage, bool everything) => stage.Draw(_stage!.Canvas, everything);

    protected override bool Prepare(SDL_Window* window) => false;

    protected override void Arrange(SKSizeI window)
    {
        DisposeSurfaces();
        var frame = new GRGlFramebufferInfo(0, Rgba8);
        using var target = new GRBackendRenderTarget(window.Width, window.Height, sampleCount: 0, stencilBits: 8, frame);
        _window = SKSurface.Create(_card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        _stage = SKSurface.Create(_card, budgeted: false, new SKImageInfo(window.Width, window.Height));
    }

    private void DisposeSurfaces()
    {
        _stage?.Dispose();
        _window?.Dispose();
    }
}
