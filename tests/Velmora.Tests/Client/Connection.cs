using System.Globalization;
using Velmora.Data;
using Velmora.Managers;
using Velmora.Server.Players;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>
/// The connection does its worst, and so does whoever looks after the server. All chance has a seed, so a fault comes
/// again. For a long run: VELMORA_CUTS=1000 ./test FullyQualifiedName~Tests.Connection
/// </summary>
public sealed class Connection : IDisposable
{
    private const int Gold = 2_000_000;
    private const int CashForGold = 40;
    private const int CutsToAKill = 20;
    private const int LogIn = 2;

    private readonly Random _chance = new(1);
    private readonly List<WssRequest> _requests = [];
    private readonly BreakingLine _line;
    private readonly OnlineGame _game;

    private int _cuts = int.Parse(Environment.GetEnvironmentVariable("VELMORA_CUTS") ?? "60", CultureInfo.InvariantCulture);

    public Connection()
    {
        BreakingLine? line = null;
        _game = new OnlineGame(by: server => (line = new BreakingLine(server)).Address);
        _line = line!;
    }

    /// <summary>Many are equal, and several are under way at once: only counting can tell which of them got lost.</summary>
    [Fact]
    public void EachPurchaseIsMadeOnceWhateverBreaks()
    {
        _game.Driver.SetPlayer([$"gold={Gold}", "cash=0"]);
        _game.Server.Stop();
        int cash;
        using (var server = new ServerProcess(Game.Device.DataFolder, _game.Server.Address.Port))
        {
            cash = Buy(server);
        }

        _line.Plan = () => null;
        _game.Server.Start();
        var expected = (Gold - cash / CashForGold, cash);
        Assert.Equal(expected, (SharedData.resourcesData.Gold, SharedData.resourcesData.Cash));
        Assert.Equal(expected, _game.Server.Read(
            SharedData.userId, player => (player.Purse[Total.Gold], player.Purse[Total.Cash])));
    }

    public void Dispose()
    {
        _game.Dispose();
        _line.Dispose();
    }

    /// <returns>How much cash.</returns>
    private int Buy(ServerProcess server)
    {
        var (cash, kills) = (0, _cuts / CutsToAKill);
        _line.Plan = BreakAgain;
        while (_cuts > 0)
        {
            // Now and then so much that the game has to hold some back.
            var purchases = _chance.Next(10) == 0 ? 100 : _chance.Next(1, 6);
            _line.BreakAt(BreakDuring(purchases));
            for (var i = 0; i < purchases; i++)
            {
                var amount = _chance.Next(1, 3) * 1000;
                cash += amount;
                _requests.Add(GameManager.API.ResourcesExchange(new ResourceExchange(p_cash: amount)));
            }

            if (_cuts < kills * CutsToAKill)
            {
                kills--;
                RealTime.SpinFor(TimeSpan.FromMilliseconds(_chance.NextDouble()));
                server.KillAndStart();
            }

            RealTime.Until(() => _game.Driver.Wait(0.1), () => _requests.TrueForAll(request => request.IsOver) && IsLoggedIn);
            _requests.Clear();
        }

        return cash;
    }

    private static bool IsLoggedIn => GameManager.API.Connection.ArrivedMessages is not null;

    /// <summary>Mostly it breaks once more when the game is back, or while it comes.</summary>
    private BreakingLine.Break? BreakAgain()
    {
        var awaited = _requests.Count(request => !request.IsOver);
        return (_cuts > 0 ? _chance.Next(6) : 0) switch
        {
            0 or 1 => null,
            2 => Break(requests: 1, replies: 0),
            _ when awaited > 0 => BreakDuring(awaited, LogIn),
            _ => Break(requests: 2, replies: 1),
        };
    }

    /// <summary>Not all get through, or not all replies come back.</summary>
    private BreakingLine.Break BreakDuring(int requests, int before = 0)
    {
        var through = _chance.Next(Math.Min(requests, ReceivedMessages.MOST_AWAITED) + 1);
        return Break(before + through, before + _chance.Next(Math.Min(through + 1, requests)));
    }

    private BreakingLine.Break Break(int requests, int replies)
    {
        _cuts--;
        return new BreakingLine.Break(requests, replies);
    }
}
