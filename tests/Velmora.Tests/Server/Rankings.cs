using Velmora.Server.Players;
using Velmora.Server.Storage;
using Velmora.Server.Turns;

namespace Velmora.Tests;

public sealed class Rankings
{
    private static readonly SortedBy<Account> ByTrophiesAndLanguage = new(nameof(Account.Trophies), nameof(Account.Language));

    [Fact]
    public async Task FindTheBestAPlaceAndTheNeighbours()
    {
        await using var world = await TestWorld.Open();
        var first = await world.Server.Do(turn => Settle(turn, (5, "nl"), (30, "en"), (20, "en"), (30, "nl"), (25, "nl"), (22, "nl")));

        Assert.Equal("1 3 4", await Ask(turn => turn.Top(Account.ByTrophies, 3)));
        Assert.Equal("3 4 5 0", await Ask(turn => turn.Top(ByTrophiesAndLanguage, 4, "nl")));
        Assert.Equal("5 4 2", await Ask(turn => turn.Near(Account.ByTrophies, 10_023, 3)));
        Assert.Equal("4 3", await Ask(turn => turn.Near(ByTrophiesAndLanguage, 10_026, 2, "nl")));
        Assert.Equal((2, 5), await world.Server.Do(turn => (
            turn.PlaceOf(Account.ByTrophies, first + 3), turn.PlaceOf(Account.ByTrophies, first + 2))));
        Assert.Equal(2, await world.Server.Do(turn => turn.PlaceOf(ByTrophiesAndLanguage, first + 4)));
        Assert.Equal("1 4", await Ask(turn => turn.Search<Account>("R1", 2).Concat(turn.Search<Account>("player4", 2))));

        Task<string> Ask(Func<Turn, IEnumerable<long>> ask) =>
            world.Server.Do(turn => string.Join(' ', ask(turn).Select(id => id - first)));
    }

    /// <summary>There it counts from where it has counted to before.</summary>
    [Fact]
    public async Task KnowAPlaceFarDown()
    {
        const int Players = 3000;
        await using var world = await TestWorld.Open();
        var first = await world.Server.Do(turn => Settle(turn, [.. Enumerable.Range(0, Players).Select(i => (Players - i / 2, i % 2 == 0 ? "en" : "nl"))]));
        foreach (var place in new[] { 2900, 2950, 1500, 1499, 2901, 20, 3000 })
        {
            Assert.Equal(place, await world.Server.Do(turn => turn.PlaceOf(Account.ByTrophies, first + place - 1)));
            Assert.Equal((place + 1) / 2, await world.Server.Do(turn => turn.PlaceOf(ByTrophiesAndLanguage, first + place - 1)));
        }
    }

    [Fact]
    public async Task ATurnWhoseNameIsTakenChangesNothing()
    {
        await using var world = await TestWorld.Open();
        var first = await world.Server.Do(turn => Settle(turn, (1, "en"), (2, "en")));
        foreach (var name in new[] { "PLAYER1", "Somebody" })
        {
            await Assert.ThrowsAsync<Refusal>(() => world.Server.Do(turn =>
            {
                (turn.PlayerWith(first).Account.Name, turn.PlayerWith(first).Purse[Total.Gold]) = (name, 100);
                return turn.PlayerWith(first + 2).Account.Name = name;
            }));
            Assert.Equal(("player0", 0), await world.Server.Do(turn =>
                (turn.PlayerWith(first).Account.Name, turn.PlayerWith(first).Purse[Total.Gold])));
        }
    }

    /// <summary>Their names count from player0, their trophies from 10 000: no resident has as many.</summary>
    /// <returns>The first one's number.</returns>
    private static long Settle(Turn turn, params (int Trophies, string Language)[] players)
    {
        var ids = players.Select(_ => turn.NewId()).ToArray();
        foreach (var (index, (trophies, language)) in players.Index())
        {
            var account = turn.PlayerWith(ids[index]).Account;
            (account.Name, account.Trophies, account.Language) = ($"player{index}", 10_000 + trophies, language);
        }

        return ids[0];
    }
}
