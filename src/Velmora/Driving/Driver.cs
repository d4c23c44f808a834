using SkiaSharp;
using Velmora.Engine;
using Velmora.Managers;

namespace Velmora.Driving;

/// <summary>
/// Plays a stage without hands, in its own time. What it can't do or find ends it with a <see cref="StepFailed"/> that
/// says what was on the screen.
/// </summary>
public sealed partial class Driver : IDisposable
{
    public const double FrameSeconds = 1 / 60.0;

    /// <summary>Nobody looks, but what can't be drawn is to be noticed.</summary>
    private const int FramesToEachDrawing = 60;

    private const double LoadingSeconds = 10;

    private readonly Stage _stage;
    private readonly string _pictures;
    private readonly DrivenClock? _clock;
    private readonly DrivenServer? _server;
    private readonly GameWindow? _window;
    private readonly SKSizeI _pixels;
    private readonly SKSurface _surface;

    /// <param name="stage">What it plays.</param>
    /// <param name="pictures">The folder for <see cref="Shot"/>.</param>
    /// <param name="clock">The machine's clock, if it is to go with the game.</param>
    /// <param name="server">The server that the game plays on, if it plays on any.</param>
    /// <param name="window">Where one can watch it, if anywhere.</param>
    public Driver(
        Stage stage,
        string pictures = ".",
        DrivenClock? clock = null,
        DrivenServer? server = null,
        GameWindow? window = null)
    {
        (_stage, _pictures, _clock, _server, _window) = (stage, pictures, clock, server, window);
        _pixels = stage.Pixels;
        Screen = new Screen(stage);
        _surface = SKSurface.Create(new SKImageInfo(_pixels.Width, _pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        Step();
    }

    public Screen Screen { get; }

    public DrivenServer Server => _server ?? throw new StepFailed("The game is playing without a server.");

    public void Wait(double seconds)
    {
        for (var end = _stage.Time + seconds; _stage.Time < end - FrameSeconds / 2;)
        {
            Step();
        }
    }

    public void Until(string text, double seconds = 5)
    {
        for (var end = _stage.Time + seconds; !Screen.Shows(text); Step())
        {
            Screen.Check(_stage.Time < end, $"'{text}' doesn't show within {seconds} seconds");
        }
    }

    public void See(string text) => Screen.Check(Screen.Shows(text), $"'{text}' doesn't show");

    public void Gone(string name) => Screen.Check(!Screen.Shows(name) && !Screen.HasNode(name), $"'{name}' still shows");

    public void Shot(string file)
    {
        // A window has a size of its own, and has shown all changes already.
        var window = _stage.Pixels;
        if (window != _pixels)
        {
            _stage.Fit(_pixels);
        }

        _stage.Draw(_surface.Canvas);

        // What has just come to rest is drawn once more, sharp, however long that takes.
        _stage.Draw(_surface.Canvas, everything: true);
        if (window != _pixels)
        {
            _stage.Fit(window);
        }

        using var image = _surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, quality: 100);
        using var stream = File.Create(Path.Combine(Directory.CreateDirectory(_pictures).FullName, file));
        data.SaveTo(stream);
    }

    /// <summary>Puts the game away, and comes back to it.</summary>
    public void Pause(double seconds)
    {
        _stage.IsPaused = true;
        _server?.SeeOff();
        _clock?.Advance(seconds);
        _stage.IsPaused = false;
    }

    /// <summary>Passes the loading screen.</summary>
    public void WaitForCity()
    {
        for (var end = _stage.Time + LoadingSeconds; !SharedData.gameDataLoaded; Step())
        {
            Screen.Check(_stage.Time < end, "The game doesn't get past the loading screen");
        }

        Wait(1);
    }

    /// <summary>Changes the player's state on the server, of which the game hears at once.</summary>
    public void SetPlayer(IEnumerable<string> values)
    {
        Server.SetPlayer(SharedData.userId, values);
        GameManager.API.GetUserData();
        GameManager.API.GetUserBuildingsData();
        GameManager.API.GetUserInventory();
        Step();
        Step();
    }

    public void Dispose() => _surface.Dispose();

    private void Step()
    {
        _server?.LetArrive();
        _clock?.Advance(FrameSeconds);
        _stage.Step(FrameSeconds);
        if (_window is not null)
        {
            ShowInWindow(_window);
        }
        else if (_stage.Frame % FramesToEachDrawing == 0)
        {
            _stage.Draw(_surface.Canvas);
        }
    }

    private void ShowInWindow(GameWindow window)
    {
        window.ShowFrame();
        if (_stage.HasEnded)
        {
            throw new StepFailed("The window was closed.");
        }
    }
}
