using Velmora.Data;
using Velmora.Managers;
using Velmora.Server.Players;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>The connection does its worst, and so does whoever looks after the server.</summary>
public sealed class Connection : IDisposable
{
    private const int Purchases = 200;
    private const int Cuts = 50;
    private const int Kills = 3;
    private const int Gold = 1_000_000;

    private readonly Random _chance = new();
    private readonly OnlineGame _game = new();

    /// <summary>All are equal, and several are under way at once: only counting can tell which of them got lost.</summary>
    [Fact]
    public void EachPurchaseIsMadeOnceWhateverBreaks()
    {
        _game.Driver.SetPlayer([$"gold={Gold}", "cash=0"]);
        _game.Server.Stop();
        using (var server = new ServerProcess(Game.Device.DataFolder, _game.Server.Address.Port))
        {
            Buy(server);
        }

        _game.Server.Start();
        var expected = (Gold - 25 * Purchases, 1000 * Purchases);
        Assert.Equal(expected, (SharedData.resourcesData.Gold, SharedData.resourcesData.Cash));
        Assert.Equal(expected, _game.Server.Read(
            SharedData.userId, player => (player.Purse[Total.Gold], player.Purse[Total.Cash])));
    }

    public void Dispose() => _game.Dispose();

    private void Buy(ServerProcess server)
    {
        var purchase = new ResourceExchange(p_cash: 1000);
        var order = Enumerable.Range(0, Purchases).ToArray();
        _chance.Shuffle(order);
        var requests = new List<WssRequest>();
        foreach (var place in order)
        {
            requests.Add(GameManager.API.ResourcesExchange(purchase));
            RealTime.SpinFor(TimeSpan.FromMilliseconds(_chance.NextDouble()));
            if (place < Kills)
            {
                server.KillAndStart();
            }
            else if (place < Kills + Cuts)
            {
                _game.Server.Drop();
            }

            if (_chance.Next(3) == 0)
            {
                _game.Driver.Wait(0.05);
            }
        }

        RealTime.Until(() => _game.Driver.Wait(0.1), () => requests.TrueForAll(request => request.IsOver));
    }
}
