using System.Text.Json.Nodes;
using Velmora.Server.Crimes;
using Velmora.Server.Crimes.Depots;

namespace Velmora.Tests;

/// <summary>Depots that several open together.</summary>
public sealed class Raids
{
    [Fact]
    public async Task TwoPlayersAndAResidentShareADepot()
    {
        await using var world = await TestWorld.Open();
        await using var anna = await Fly(world);
        await using var ben = await Fly(world);
        var gathering = await anna.Ask("crime_depot_attack");
        Assert.Equal((55, 3, 1), ((int)gathering["success_rate"]!, (int)gathering["slot_count"]!, gathering["slots"]!.AsArray().Count));
        gathering = await ben.Ask("crime_depot_attack");
        Assert.Equal(70, (int)gathering["success_rate"]!);
        Assert.Equal("join", (string?)(await anna.Push("crime_depot_update", _ => true))["action"]);

        // Who comes back is still there.
        Assert.Equal(2, (await anna.Ask("crime_depot_attack"))["slots"]!.AsArray().Count);

        while (await world.Server.Do(turn => turn.Port.Standing.Any()))
        {
            await world.Pass(TimeSpan.FromSeconds(1));
        }

        Assert.Equal(85, (int)(await anna.Push("crime_depot_update", push => Is(push, "full")))["success_rate"]!);
        Assert.Equal("too_late", (string?)(await ben.Ask("crime_depot_cancel"))["result"]);

        await world.Pass(Raid.Attack);
        foreach (var player in (Client[])[anna, ben])
        {
            var result = await player.Push("crime_depot_update", push => Is(push, "result"));
            var map = await player.Ask("user_crimes");
            Assert.Equal((string?)result["result"] is "jail", map["user"]!["jail_time"] is not null);
            Assert.Equal((string?)result["result"] is "success", result["content"]?[0]?["item"]?.ToString() is "cash");
            Assert.DoesNotContain(map["locations"]!.AsArray(), place => place!["type"] is not null);
        }
    }

    [Fact]
    public async Task NobodyWaitsForWhoHasLeft()
    {
        await using var world = await TestWorld.Open();
        await using var anna = await Fly(world);
        await anna.Ask("crime_depot_attack");
        Assert.Equal("cancelled", (string?)(await anna.Ask("crime_depot_cancel"))["result"]);
        await world.Pass(TimeSpan.FromMinutes(5));
        Assert.Empty(await world.Server.Do(turn => turn.Port.Standing.First().Raiders));
        Assert.Equal("no_raid", (string?)(await anna.Ask("crime_depot_tnt"))["error"]);

        // He stands there, and can begin anew.
        Assert.Equal(0, (int)(await anna.Ask("crime_info", ("location", await DepotOf(anna))))["travel_time"]!);
    }

    /// <summary>It ends for him as for the others, and only once.</summary>
    [Fact]
    public async Task WhoIsAwayGetsHisShareToo()
    {
        await using var world = await TestWorld.Open();
        var anna = await Fly(world);
        await anna.Ask("crime_depot_attack");
        await world.Server.Do(turn => turn.Port.Standing.First().Bombs = 10);
        var cash = await Cash();
        await anna.DisposeAsync();
        await world.Pass(TimeSpan.FromMinutes(3));
        var won = await Cash();
        Assert.True(won > cash);
        await world.Pass(TimeSpan.FromMinutes(3));
        Assert.Equal(won, await Cash());
        Assert.Null(await world.Server.Do(turn => turn.PlayerWith(long.Parse(anna.Id!)).Record.Trip));

        Task<int> Cash() => world.Server.Do(turn => turn.PlayerWith(long.Parse(anna.Id!)).Purse[Velmora.Server.Players.Total.Cash]);
    }

    private static bool Is(JsonNode push, string action) => (string?)push["action"] == action;

    private static async Task<string> DepotOf(Client player) =>
        (string)(await player.Ask("user_crimes"))["locations"]!.AsArray().First(place => place!["type"] is not null)!["location"]!;

    /// <summary>Somebody who has just arrived at the depot.</summary>
    private static async Task<Client> Fly(TestWorld world)
    {
        var player = await Client.Join(world.Server.Address);
        await player.Ask("crime_prepare", ("location", await DepotOf(player)));
        Assert.Null((await player.Ask("crime_travel_instant", ("time_left", 0)))["error"]);
        return player;
    }
}
