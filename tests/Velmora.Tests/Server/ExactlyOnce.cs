using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Velmora.Server;
using Velmora.Server.Players;
using Velmora.Server.Turns;

namespace Velmora.Tests;

/// <summary>Whatever breaks at whatever moment, each purchase is made once.</summary>
public sealed class ExactlyOnce : IDisposable
{
    private const int Purchases = 200;
    private const int Gold = 1_000_000;

    private readonly Random _chance = new();
    private readonly string _folder = Directory.CreateTempSubdirectory("velmora").FullName;
    private readonly int _port = FreePort();

    [Fact]
    public async Task PurchasesSurviveCutsAndKills()
    {
        var (id, token) = await Register();
        var order = Enumerable.Range(0, Purchases).ToArray();
        _chance.Shuffle(order);
        var (cuts, kills) = (order[..50].ToHashSet(), order[50..60].ToHashSet());
        var server = StartServer();
        try
        {
            await using var client = await Client.Join(new Uri($"ws://127.0.0.1:{_port}"), id, token);
            for (var i = 0; i < Purchases; i++)
            {
                var reply = client.Ask("currency_exchange", ("cash", Amount(i)), ("gold", Price(i)));
                if (cuts.Contains(i) || kills.Contains(i))
                {
                    SpinFor(TimeSpan.FromMilliseconds(_chance.NextDouble()));
                }

                if (cuts.Contains(i))
                {
                    client.Cut();
                }
                else if (kills.Contains(i))
                {
                    Stop(server);
                    server = StartServer();
                }

                Assert.Null((await reply)["error"]);
            }

            var data = await client.Ask("user_data");
            Assert.Equal(Enumerable.Range(0, Purchases).Sum(Amount), (int)data["cash"]!);
            Assert.Equal(Gold - Enumerable.Range(0, Purchases).Sum(Price), (int)data["gold"]!);
        }
        finally
        {
            Stop(server);
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    // All are different, for a client gives requests no numbers: see the repeats table for equal ones.
    private static int Amount(int i) => 1000 + i;

    private static int Price(int i) => (Amount(i) + 99) / 100;

    private static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    /// <summary>Waits more exactly than a timer can.</summary>
    private static void SpinFor(TimeSpan time)
    {
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < time;)
        {
        }
    }

    private static void Stop(Process server)
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }

    private async Task<(string Id, string Token)> Register()
    {
        await using var world = await TestWorld.Open(_folder);
        await using var client = await Client.Join(world.Server.Address);
        await world.Server.Do(turn =>
        {
            var purse = turn.PlayerWith(long.Parse(client.Id!)).Purse;
            (purse[Total.Gold], purse[Total.Cash]) = (Gold, 0);
            return true;
        });
        return (client.Id!, client.Token!);
    }

    private Process StartServer()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "velmora");
        string[] arguments = ["server", "--data", _folder, "--port", $"{_port}"];
        var server = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        server.StandardOutput.ReadLine();
        return server;
    }
}
