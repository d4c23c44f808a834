using System.Diagnostics;
using SkiaSharp;
using Velmora.Managers;
using Velmora.Server;

namespace Velmora.Bench;

/// <summary>From starting the program to the first frame, and to a city that can be played, the files being warm.</summary>
internal static class GameStart
{
    private const int Times = 5;

    /// <summary>As the first window on a screen of 1920 x 1080.</summary>
    private static readonly SKImageInfo Window = new(1664, 1040, SKColorType.Bgra8888, SKAlphaType.Opaque);

    public static IEnumerable<Line> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        yield return new("Start to the first frame", Start("first-frame", folder), "s", 0.6);
        yield return new("Start to playing, with the server's own start", Start("play", folder), "s", 2);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>It shows before the server is there.</summary>
    public static int ShowFirstFrame(string folder)
    {
        using var screen = new SKBitmap(Window);
        var stage = Open(folder, new TaskCompletionSource<Uri>().Task);
        return ShowFrame(stage, screen, 1 / 60.0) ? 0 : 1;
    }

    /// <summary>Ends when the city shows and nothing covers it any more.</summary>
    public static int Play(string folder)
    {
        using var screen = new SKBitmap(Window);
        var address = new TaskCompletionSource<Uri>();
        var server = Task.Run(() => GameServer.Start(new ServerSettings { DataFolder = folder, Listens = address.SetResult }));
        var stage = Open(folder, address.Task, server);
        for (var last = Stopwatch.GetTimestamp(); !SharedData.gameDataLoaded || GameManager.screenTransition.IsVisible;)
        {
            var now = Stopwatch.GetTimestamp();
            ShowFrame(stage, screen, Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            Thread.Sleep(1);
        }

        return 0;
    }

    private static Stage Open(string folder, Task<Uri> server, Task? world = null)
    {
        var stage = Game.Open(new Device(folder), p_scale: 1, server, world);
        stage.IsWatched = true;
        stage.Fit(Window.Size);
        return stage;
    }

    private static double Start(string what, string folder)
    {
        var times = new Times();
        for (var i = 0; i <= Times; i++)
        {
            times.Add(counts: i > 0, () =>
            {
                using var process = Process.Start(Environment.ProcessPath!, [what, folder]);
                process.WaitForExit();
                if (process.ExitCode != 0)
                {
                    throw new InvalidOperationException($"\"{what}\" has failed, so its time means nothing.");
                }
            });
        }

        return times.Median / 1000;
    }

    private static bool ShowFrame(Stage stage, SKBitmap screen, double seconds)
    {
        stage.Step(seconds);
        using var pixels = screen.PeekPixels();
        return stage.Draw(pixels);
    }
}
