using System.Diagnostics;
using Velmora.Driving;
using Velmora.Managers;
using Velmora.Server.Players;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>The whole game against a real server, while the connection does its worst.</summary>
public sealed class Connection : IDisposable
{
    private const int Purchases = 200;
    private const int Gold = 1_000_000;

    private readonly Random _chance = new();
    private readonly DrivenClock _clock = new(DrivenClock.Start);
    private readonly DrivenServer _server;
    private readonly Stage _stage;
    private readonly Driver _game;

    public Connection()
    {
        var device = new TestDevice { Clock = _clock };
        _server = new DrivenServer(device);
        _stage = Game.Open(device, scale: 0.1, Task.FromResult(_server.Address));
        _game = new Driver(_stage, clock: _clock, server: _server);
        _game.WaitForCity();
    }

    /// <summary>Many are equal, and several are under way at once: only counting can tell which of them got lost.</summary>
    [Fact]
    public void EachPurchaseIsMadeOnceHoweverOftenTheConnectionBreaks()
    {
        _game.SetPlayer([$"gold={Gold}", "cash=0"]);
        var order = Enumerable.Range(0, Purchases).ToArray();
        _chance.Shuffle(order);
        var (cuts, stops) = (order[..50].ToHashSet(), order[50..55].ToHashSet());
        (SharedData.cashExchangeValue, SharedData.goldExchangeValue) = (1000, 10);
        var requests = new List<WssRequest>();
        for (var i = 0; i < Purchases; i++)
        {
            requests.Add(GameManager.API.ResourcesExchange());
            SpinFor(TimeSpan.FromMilliseconds(_chance.NextDouble()));
            if (cuts.Contains(i))
            {
                _server.Act("drop");
            }
            else if (stops.Contains(i))
            {
                _server.Act("stop");
                _server.Act("start");
            }

            if (_chance.Next(3) == 0)
            {
                _game.Wait(0.05);
            }
        }

        for (var end = _stage.Time + 60; !requests.TrueForAll(request => request.IsOver) && _stage.Time < end;)
        {
            _game.Wait(0.1);
        }

        var (gold, cash) = (Gold - 10 * Purchases, 1000 * Purchases);
        Assert.Equal((gold, cash), (SharedData.resourcesData.Gold, SharedData.resourcesData.Cash));
        Assert.Equal((gold, cash), _server.Read(SharedData.userId, player => (player.Purse[Total.Gold], player.Purse[Total.Cash])));
    }

    /// <summary>Waits more exactly than a timer can.</summary>
    private static void SpinFor(TimeSpan time)
    {
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < time;)
        {
        }
    }

    public void Dispose()
    {
        _game.Dispose();
        _stage.Close();
        _server.Dispose();
    }
}
