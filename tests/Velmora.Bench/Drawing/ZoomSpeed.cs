using System.Diagnostics;
using System.Globalization;
using SkiaSharp;
using Velmora.Managers;

namespace Velmora.Bench;

/// <summary>
/// The first zooms over a city, in real time: other threads paint meanwhile what comes into sight. In a process that has just begun, as
/// for a player.
/// </summary>
internal static class ZoomSpeed
{
    private const double Second = 1 / 60.0;
    private const int Frames = 360;
    private const int Starts = 3;

    /// <summary>At first the city's music is made.</summary>
    private const int Quiet = 400;

    public static IEnumerable<Line> Measure()
    {
        var worst = Enumerable.Range(0, Starts).Select(_ => Start()).Order().ToArray();
        yield return new($"City zooms for the first time: worst frame, median of {Starts}", worst[Starts / 2], "ms", 1000 * Second);
    }

    /// <summary>In the process that the measurement starts.</summary>
    public static int ZoomHere()
    {
        var stage = Game.OpenCity(new Device(TemporaryFolder.Create()), p_scale: 0.5);
        stage.IsWatched = true;
        stage.Step(Second);
        CitySpeed.Build(size: 40);
        using var bitmap = new SKBitmap(new SKImageInfo(1664, 1040, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var screen = bitmap.PeekPixels();
        stage.Fit(bitmap.Info.Size);
        var (map, worst) = (CameraManager.Current!, 0.0);
        for (var frame = -Quiet; frame < Frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            map.Zoom = frame < 0 ? 1 : 1 + 0.6 * Math.Sin(frame * Second * Math.PI);
            stage.Step(Second);
            stage.Draw(screen);
            var time = Stopwatch.GetElapsedTime(start);
            worst = Math.Max(worst, frame < 0 ? 0 : time.TotalMilliseconds);
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, Second - time.TotalSeconds)));
        }

        stage.Close();
        Console.WriteLine(worst.ToString(CultureInfo.InvariantCulture));
        return 0;
    }

    private static double Start()
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["first-zoom"]) { RedirectStandardOutput = true })!;
        return double.Parse(process.StandardOutput.ReadToEnd(), CultureInfo.InvariantCulture);
    }
}
