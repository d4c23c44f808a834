using System.Diagnostics;

namespace Velmora.Tests;

/// <summary>The server in a process of its own, for tests that kill it.</summary>
public sealed class ServerProcess : IDisposable
{
    private readonly ProcessStartInfo _start;
    private Process _process;

    public ServerProcess(string folder, int port)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "velmora");
        string[] arguments = ["server", "--data", folder, "--port", $"{port}"];
        _start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true };
        _process = Start();
    }

    /// <summary>Kills it in the middle of whatever it does, and starts it again.</summary>
    public void KillAndStart()
    {
        Dispose();
        _process = Start();
    }

    /// <summary>Asks it to end, as service managers do.</summary>
    /// <returns>What it says of how it went.</returns>
    public int Stop()
    {
        // The shell's own: not every machine has a program of that name.
        Process.Start("sh", ["-c", $"kill {_process.Id}"]).WaitForExit();
        _process.WaitForExit(RealTime.Patience);
        return _process.ExitCode;
    }

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }

    /// <summary>Returns when it listens.</summary>
    private Process Start()
    {
        var process = Process.Start(_start)!;
        process.StandardOutput.ReadLine();
        return process;
    }
}
