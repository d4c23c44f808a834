using System.Diagnostics;
using Velmora.Server;

namespace Velmora.Bench;

/// <summary>From the call to the first client, in a process that has just begun.</summary>
internal static class StartUp
{
    public static IEnumerable<Line> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        var times = Enumerable.Range(0, 9).Select(_ => Start(folder)).Order().ToArray();
        Directory.Delete(folder, recursive: true);
        yield return new("Server: start", times[4], "ms");
        yield return new("Server: worst start of nine", times[^1], "ms");
    }

    /// <summary>In the process that the measurement starts.</summary>
    public static async Task<int> StartHere(string folder)
    {
        var watch = Stopwatch.StartNew();
        await using var server = await GameServer.Start(new ServerSettings { DataFolder = folder });
        Console.WriteLine(watch.ElapsedMilliseconds);
        return 0;
    }

    private static int Start(string folder)
    {
        var info = new ProcessStartInfo(Environment.ProcessPath!, ["serve-once", folder]) { RedirectStandardOutput = true };
        using var process = Process.Start(info)!;
        var line = process.StandardOutput.ReadLine()!;
        process.WaitForExit();
        return int.Parse(line);
    }
}
