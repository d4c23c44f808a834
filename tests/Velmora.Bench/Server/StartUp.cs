using System.Diagnostics;
using Velmora.Server;
using Velmora.Server.Players;
using Velmora.Server.Turns;

namespace Velmora.Bench;

/// <summary>From the call to the first client, in a process that has just begun.</summary>
internal static class StartUp
{
    public static void Measure()
    {
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        var times = Enumerable.Range(0, 9).Select(_ => Start(folder)).Order().ToArray();
        Directory.Delete(folder, recursive: true);
        Console.WriteLine($"Start-up: {times[4]} ms (worst of nine {times[^1]} ms)");
    }

    private static int Start(string folder)
    {
        var info = new ProcessStartInfo(Environment.ProcessPath!, ["start", folder]) { RedirectStandardOutput = true };
        using var process = Process.Start(info)!;
        var line = process.StandardOutput.ReadLine()!;
        process.WaitForExit();
        return int.Parse(line);
    }
}
