using System.Diagnostics;
using SkiaSharp;
using Velmora.Managers;

namespace Velmora.Bench;

/// <summary>The same city in a narrow and in a wide window, by turns: what a frame costs shall grow with the area alone.</summary>
internal static class WideSpeed
{
    private const double Second = 1 / 60.0;
    private const int Rounds = 4;

    private static readonly SKSizeI Narrow = new(608, 1080);
    private static readonly SKSizeI Wide = new(1920, 1080);
    private static readonly SKSizeI Largest = new(3840, 2160);

    public static IEnumerable<Line> Measure()
    {
        var stage = Game.OpenCity(new Device(TemporaryFolder.Create()), p_scale: 0.5);
        stage.IsWatched = true;
        stage.Step(Second);
        CitySpeed.Build();
        var (moving, resting) = (new Dictionary<SKSizeI, List<double>>(), new Dictionary<SKSizeI, List<double>>());
        foreach (var size in Enumerable.Repeat<SKSizeI[]>([Narrow, Wide, Largest], Rounds).SelectMany(sizes => sizes))
        {
            using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
            using var screen = bitmap.PeekPixels();
            stage.Fit(size);
            Play(stage, screen, frames: 240, isMoving: true);
            moving.TryAdd(size, []);
            moving[size].Add(Play(stage, screen, frames: 300, isMoving: true));
            Play(stage, screen, frames: 120, isMoving: false);
            var start = Process.GetCurrentProcess().TotalProcessorTime;
            Play(stage, screen, frames: 600, isMoving: false);
            resting.TryAdd(size, []);
            resting[size].Add((Process.GetCurrentProcess().TotalProcessorTime - start).TotalSeconds * 10);
        }

        foreach (var size in new[] { Narrow, Wide, Largest })
        {
            yield return new($"City moves at {size.Width} x {size.Height}: a frame", Median(moving[size]), "ms", 1000 * Second);
            yield return new($"City at rest at {size.Width} x {size.Height}: share of a core", Median(resting[size]), "%");
        }

        yield return new("City moves: wide against narrow, for 3.16 times the area", Median(moving[Wide]) / Median(moving[Narrow]), "times");
        yield return new("City at rest: wide against narrow", Median(resting[Wide]) / Median(resting[Narrow]), "times");
        stage.Close();
    }

    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);

    /// <summary>The median of its frames, in milliseconds.</summary>
    private static double Play(Stage stage, SKPixmap screen, int frames, bool isMoving)
    {
        var (times, map) = (new Times(), CameraManager.Current!);
        for (var frame = 0; frame < frames; frame++)
        {
            if (isMoving)
            {
                var (x, y, zoom) = Plan.Camera(frame);
                (map.Zoom, map.Centre) = (0.8 * zoom, (x * 4, y * 4 - 400));
            }

            times.Add(true, () =>
            {
                stage.Step(Second);
                stage.Draw(screen);
            });
        }

        return times.Median;
    }
}
