using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>Shows a stage on the desktop, in real time, and passes on what the player does.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    private readonly Stage _stage;
    private readonly SDL_Window* _window;
    private readonly WindowCanvas _canvas;
    private readonly WindowInput _input;
    private readonly FrameClock _clock;
    private readonly Calm _calm;

    /// <param name="title">What the desktop calls it.</param>
    /// <param name="stage">What it shows.</param>
    /// <param name="shape">The first time: its width by its height, if that isn't the layout's.</param>
    /// <param name="usesCard">Whether the graphics card paints.</param>
    /// <exception cref="WindowProblem">The machine can't show it.</exception>
    public GameWindow(string title, Stage stage, double? shape = null, bool usesCard = false)
    {
        (_stage, _clock, _calm) = (stage, new FrameClock(stage.Device.Clock), new Calm(stage));
        _stage.PlaysOnAfterFaults = _stage.IsWatched = true;

        // Text fields show themselves what an input method has so far.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        if (!OperatingSystem.IsMacOS())
        {
            // Whoever comes back from another window means what he clicks on. Only on a Mac that click just brings the window to the front.
            SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        }

        // A city that is left open keeps no screen from locking, and no machine from sleeping.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        if (OperatingSystem.IsLinux())
        {
            // Without its folder there is no Wayland, and whoever looks for it gets complaints that explain nothing.
            var canHaveWayland = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is not null;

            // Some Wayland desktops don't say when a window is minimised, but they also show those of X11, and tell them.
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, canHaveWayland ? "x11,wayland"u8 : "x11"u8);
        }

        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            throw new WindowProblem(
                "There is no display to show the game on. Start it on a desktop, or play a script with \"drive\".");
        }

        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (usesCard)
        {
            CardCanvas.Choose();
            flags |= SDL_WindowFlags.SDL_WINDOW_OPENGL;
        }

        var place = WindowPlace.Remembered(stage.Device.Preferences) ?? WindowPlace.AsLargeAsPossible(shape ?? stage.Width / stage.Height);
        _window = SDL_CreateWindow(title, place.Width, place.Height, flags);
        if (_window is null)
        {
            throw new WindowProblem($"Can't open a window: {SDL_GetError()}.");
        }

        SDL_SetWindowPosition(_window, place.X, place.Y);

        // A laptop that shows everything in twice its size has only 540 rows of these units, less its panels.
        SDL_SetWindowMinimumSize(_window, (int)stage.Width / 8, (int)stage.Height / 8);
        _canvas = usesCard ? new CardCanvas(_window) : new MemoryCanvas();
        _input = new WindowInput(_window, stage);
        stage.Keyboard.Interrupt = () =>
        {
            SDL_StopTextInput(_window);
            SDL_StartTextInput(_window);
        };
    }

    /// <summary>What the desktop shows for it.</summary>
    public SKImage Icon
    {
        init
        {
            using var pixels = new SKBitmap(value.Width, value.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
            value.ReadPixels(pixels.PeekPixels());
            var surface = SDL_CreateSurfaceFrom(
                pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
            SDL_SetWindowIcon(_window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>Plays until the player leaves.</summary>
    public void Run()
    {
        _clock.Restart();
        var self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&PlayWhileHeld, GCHandle.ToIntPtr(self));
        while (!_stage.HasEnded)
        {
            TakeEvents();
            if (_stage.IsPaused)
            {
                SDL_WaitEvent(null);
                _clock.Restart();
            }
            else
            {
                PlayFrame();
            }
        }

        SDL_RemoveEventWatch(&PlayWhileHeld, GCHandle.ToIntPtr(self));
        self.Free();
        RememberPlace();
    }

    /// <summary>Shows the stage as it is now, for as long as a frame takes: for those who step it themselves.</summary>
    public void ShowFrame()
    {
        TakeEvents();
        _canvas.Show(_stage, _window);
        _input.AskForText();
        Rest(TimeSpan.FromSeconds(1.0 / _stage.FrameRate));
    }

    public void Dispose()
    {
        _canvas.Dispose();
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>
    /// Some systems give no events while the player holds the edge or the title of the window. Then this is called again
    /// and again, so that the game doesn't stand still.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool PlayWhileHeld(nint self, SDL_Event* happened)
    {
        if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 == 1)
        {
            var window = (GameWindow)GCHandle.FromIntPtr(self).Target!;
            window._calm.End();
            window.PlayFrame();
        }

        return true;
    }

    private static void Rest(TimeSpan time)
    {
        if (time > TimeSpan.Zero)
        {
            SDL_DelayNS((ulong)time.TotalNanoseconds);
        }
    }

    private void PlayFrame()
    {
        if (_clock.HasSlept)
        {
            _stage.IsPaused = true;
            _stage.IsPaused = false;
        }

        _stage.Step(_clock.NextFrame());
        var isCovered = (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_OCCLUDED) != 0;
        var hasChanged = !isCovered && _canvas.Show(_stage, _window);

        _input.AskForText();
        if (_stage.Frame == 1)
        {
            var start = DateTime.Now - Process.GetCurrentProcess().StartTime;
            Log.Info($"[GameWindow] The first frame shows {start.TotalMilliseconds:f0} ms after the start.");
        }

        var isCalm = _calm.NextFrame(hasChanged) is var seconds && seconds > 1.0 / _stage.FrameRate;
        var rest = _clock.RestOfFrame(seconds);
        if (isCalm && rest > TimeSpan.Zero)
        {
            // Whoever touches the window isn't kept waiting.
            SDL_WaitEventTimeout(null, (int)Math.Ceiling(rest.TotalMilliseconds));
        }
        else
        {
            Rest(rest);
        }
    }

    private void TakeEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            _calm.End();
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    _stage.Quit();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                    _canvas.Refresh();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                    _stage.IsPaused = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                    _stage.IsPaused = false;
                    break;
                default:
                    _input.Take(happened);
                    break;
            }
        }
    }

    private void RememberPlace()
    {
        const SDL_WindowFlags Unusual =
            SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        if ((SDL_GetWindowFlags(_window) & Unusual) == 0)
        {
            WindowPlace.Of(_window).Remember(_stage.Device.Preferences);
        }
    }
}
