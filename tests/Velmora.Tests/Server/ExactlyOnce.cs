using System.Globalization;
using Velmora.Server.Players;
using Xunit.Abstractions;

namespace Velmora.Tests;

/// <summary>
/// Whatever breaks at whatever moment, each purchase is made once. For a long run: VELMORA_CUTS=1000 ./test ExactlyOnce
/// </summary>
public sealed class ExactlyOnce(ITestOutputHelper output) : IDisposable
{
    private const int CutsToAKill = 20;
    private const int Gold = 1_000_000;

    private static readonly int Cuts = Setting("VELMORA_CUTS") ?? 100;

    private readonly int _seed = Setting("VELMORA_SEED") ?? Random.Shared.Next();
    private readonly string _folder = Directory.CreateTempSubdirectory("velmora").FullName;
    private readonly int _port = RealTime.FreePort();
    private ServerProcess _server = null!;

    [Fact]
    public async Task PurchasesSurviveCutsAndKills()
    {
        output.WriteLine($"To break it at the same places again: VELMORA_SEED={_seed} ./test ExactlyOnce");
        var (greedy, stranger) = (await Register(), await Register());
        using var server = _server = new ServerProcess(_folder, _port);

        // Ours buys the very same again and again. One that doesn't count messages may not do that so quickly.
        await Task.WhenAll(
            Buy(greedy, new Random(_seed), counts: true, amount: _ => 1000, kills: Cuts / CutsToAKill),
            Buy(stranger, new Random(~_seed), counts: false, amount: i => 1000 + i, kills: 0));
        Assert.Equal(0, server.Stop());
    }

    [Fact]
    public async Task LineBreaksBetweenRepeatedRequests()
    {
        const int LogIn = 2;
        var player = await Register();
        await using var world = await TestWorld.Open(_folder);
        var breaks = new Queue<BreakingLine.Break>([new(LogIn + 3, LogIn), new(LogIn + 1, LogIn), new(LogIn + 2, LogIn)]);
        using var line = new BreakingLine(world.Server.Address) { Plan = () => breaks.TryDequeue(out var next) ? next : null };
        await using var client = await Client.Join(line.Address, player.Id, player.Token);

        // The first can only be paid when it is repeated, and is then done after those behind it.
        var replies = await Task.WhenAll(
            client.Ask("building_upgrade", ("building_id", 4)),
            client.Ask("currency_exchange", ("cash", 300), ("gold", 3)),
            client.Ask("currency_exchange", ("cash", 300), ("gold", 3)));
        Assert.All(replies, reply => Assert.Null(reply["error"]));
        Assert.Equal(4, client.LogIns);
        var data = await client.Ask("user_data");
        Assert.Equal((300, Gold - 6), ((int)data["cash"]!, (int)data["gold"]!));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private static int? Setting(string name) =>
        Environment.GetEnvironmentVariable(name) is { } value ? int.Parse(value, CultureInfo.InvariantCulture) : null;

    private static int Price(int amount) => (amount + 39) / 40;

    private async Task Buy((string Id, string Token) player, Random chance, bool counts, Func<int, int> amount, int kills)
    {
        // Each of the two has half of the cuts, and some purchases in peace.
        var (cuts, purchases) = (Cuts / 2, Cuts * 2);
        var order = Enumerable.Range(0, purchases).ToArray();
        chance.Shuffle(order);
        var address = new Uri($"ws://127.0.0.1:{_port}");
        await using var client = await Client.Join(address, player.Id, player.Token, counts);
        for (var i = 0; i < purchases; i++)
        {
            var reply = client.Ask("currency_exchange", ("cash", amount(i)), ("gold", Price(amount(i))));
            if (order[i] < kills + cuts)
            {
                RealTime.SpinFor(TimeSpan.FromMilliseconds(chance.NextDouble()));
                BreakSomething(client, kills: order[i] < kills);
            }

            Assert.Null((await reply)["error"]);
        }

        var data = await client.Ask("user_data");
        var bought = Enumerable.Range(0, purchases).Select(amount).ToList();
        Assert.Equal((bought.Sum(), Gold - bought.Sum(Price)), ((int)data["cash"]!, (int)data["gold"]!));
    }

    private void BreakSomething(Client client, bool kills)
    {
        if (kills)
        {
            _server.KillAndStart();
        }
        else
        {
            client.Cut();
        }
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
}
