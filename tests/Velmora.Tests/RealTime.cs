using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Velmora.Tests;

/// <summary>For the few tests that talk to something outside of the game's own time.</summary>
internal static class RealTime
{
    /// <summary>How long a test waits for what never takes long: a busy machine isn't a fault.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    /// <summary>Goes on until it holds, or fails.</summary>
    public static void Until(Action goOn, Func<bool> holds)
    {
        for (var watch = Stopwatch.StartNew(); !holds(); Thread.Sleep(1))
        {
            Assert.True(watch.Elapsed < Patience, "It takes too long.");
            goOn();
        }
    }

    /// <summary>Waits more exactly than a timer can.</summary>
    public static void SpinFor(TimeSpan time)
    {
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < time;)
        {
        }
    }

    public static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
