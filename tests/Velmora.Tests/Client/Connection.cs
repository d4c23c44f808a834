using System.Diagnostics;
using Velmora.Managers;
using Velmora.Server.Players;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>The connection does its worst.</summary>
public sealed class Connection : IDisposable
{
    private const int Purchases = 200;
    private const int Gold = 1_000_000;

    private readonly Random _chance = new();
    private readonly OnlineGame _game = new();

    /// <summary>All are equal, and several are under way at once: only counting can tell which of them got lost.</summary>
    [Fact]
    public void EachPurchaseIsMadeOnceHoweverOftenTheConnectionBreaks()
    {
        _game.Driver.SetPlayer([$"gold={Gold}", "cash=0"]);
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
                _game.Server.Act("drop");
            }
            else if (stops.Contains(i))
            {
                _game.Server.Act("stop");
                _game.Server.Act("start");
            }

            if (_chance.Next(3) == 0)
            {
                _game.Driver.Wait(0.05);
            }
        }

        for (var end = _game.Stage.Time + 60; !requests.TrueForAll(request => request.IsOver) && _game.Stage.Time < end;)
        {
            _game.Driver.Wait(0.1);
        }

        var expected = (Gold - 10 * Purchases, 1000 * Purchases);
        Assert.Equal(expected, (SharedData.resourcesData.Gold, SharedData.resourcesData.Cash));
        Assert.Equal(expected, _game.Server.Read(
            SharedData.userId, player => (player.Purse[Total.Gold], player.Purse[Total.Cash])));
    }

    public void Dispose()
    {
        SharedData.ResetCurrencyExchangeValues();
        _game.Dispose();
    }

    /// <summary>Waits more exactly than a timer can.</summary>
    private static void SpinFor(TimeSpan time)
    {
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < time;)
        {
        }
    }
}
