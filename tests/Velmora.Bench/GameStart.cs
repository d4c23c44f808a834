using System.Diagnostics;
using SkiaSharp;

namespace Velmora.Bench;

/// <summary>From starting the program to the first frame of the game, the files being warm.</summary>
internal static class GameStart
{
    private const int Times = 5;

    public static IEnumerable<Line> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        var times = new Times();
        for (var i = 0; i <= Times; i++)
        {
            times.Add(counts: i > 0, () =>
            {
                using var process = Process.Start(Environment.ProcessPath!, ["first-frame", folder]);
                process.WaitForExit();
            });
        }

        Directory.Delete(folder, recursive: true);
        yield return new("Start to the first frame", times.Median / 1000, "s", 0.6);
    }

    public static int ShowFirstFrame(string folder)
    {
        using var screen = SKSurface.Create(new SKImageInfo(621, 1104, SKColorType.Bgra8888, SKAlphaType.Premul));
        var stage = Game.Open(new Device(folder), scale: 0.5);
        stage.Step(1 / 60.0);
        using var pixels = screen.PeekPixels();
        return stage.Draw(pixels) ? 0 : 1;
    }
}
