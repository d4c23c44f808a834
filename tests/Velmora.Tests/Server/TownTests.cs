using Velmora.Driving;
using Velmora.Server.Clans;
using Velmora.Server.Empire;
using Velmora.Server.Guidance;
using Velmora.Server.Players;
using Velmora.Server.Residents;
using Velmora.Server.Social;
using Velmora.Server.Turns;

namespace Velmora.Tests;

public sealed class TownTests
{
    [Fact]
    public async Task ResidentsGetOnAndTheSameChanceMakesTheSameTown()
    {
        var first = await LiveForAWeek(seed: 7);
        Assert.Equal(first, await LiveForAWeek(seed: 7));
        Assert.NotEqual(first, await LiveForAWeek(seed: 8));
    }

    /// <summary>While the game is closed nothing runs, yet everybody is as far as if it had been open.</summary>
    [Fact]
    public async Task NothingHasToBeMadeUpFor()
    {
        await using var open = await TestWorld.Open();
        await using var closed = await TestWorld.Open();
        closed.Skip(TimeSpan.FromDays(20));
        await open.Pass(TimeSpan.FromDays(20));
        Assert.Equal(await open.Server.Do(DescribeProgress), await closed.Server.Do(DescribeProgress));

        static string DescribeProgress(Turn turn) =>
            string.Join('\n', Everybody(turn).Select(one => $"{one.Avatar} {one.Trophies} {one.Power} {one.VipLevel} {one.LastSeen}"));
    }

    [Fact]
    public async Task SomebodyIsThereAndSpeaks()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        var online = new HashSet<string>();
        for (var hour = 0; hour < 24; hour++)
        {
            await world.Pass(TimeSpan.FromHours(1));
            online.UnionWith(await world.Server.Do(turn => turn.ResidentsOnline().Select(one => one.Account.Name).ToList()));
        }

        Assert.InRange(online.Count, 3, 12);
        await world.Server.Do(turn =>
        {
            PlayerValues.Set(turn.PlayerWith(long.Parse(client.Id!)), "headquarter=5");
            return true;
        });
        await client.Ask("chat_send", ("section", "global"), ("message", "Good evening!"));
        await world.Pass(TimeSpan.FromSeconds(10));
        var lines = await world.Server.Do(turn => turn.Get<ChatRoom>(ChatRoom.Everybody).Lines.ConvertAll(line => line.Text));
        Assert.Contains("Steel prices are a joke.", lines);
        Assert.StartsWith("Hello Boss_", lines[^1]);
    }

    [Fact]
    public async Task WhoNeverClosesTheGameStaysInHisClan()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        await world.Server.Do(turn => turn.PlayerWith(long.Parse(client.Id!)).Purse[Total.Gold] = 50);
        await client.Ask(
            "clan_create",
            ("clan", "Insomniacs"),
            ("description", "We don't."),
            ("emblem_pattern", 1),
            ("emblem_symbol", 1),
            ("clan_type", "invite"),
            ("req_trophies", 0),
            ("language", "en"));
        world.Skip(TimeSpan.FromDays(40));
        Assert.Equal("Insomniacs", (string?)(await client.Ask("clan_overview"))["clan"]);
    }

    [Fact]
    public async Task ResidentsJoinWhoeverFoundsAClan()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        var clan = await world.Server.Do(turn =>
        {
            var (id, player) = (turn.NewId(), turn.PlayerWith(long.Parse(client.Id!)));
            turn.Get<Clan>(id).Name = "Newcomers";
            Membership.Enter(turn, id, player, E_ClanRole.leader);
            turn.Happened(Deed.clan_join_create, who: player);
            return id;
        });
        foreach (var (minutes, members) in new[] { (2, 1), (4, 2), (10, 2), (10, 3), (60, 3) })
        {
            await world.Pass(TimeSpan.FromMinutes(minutes));
            Assert.Equal(members, await world.Server.Do(turn => turn.Get<Clan>(clan).Members.Count));
        }
    }

    /// <summary>They stand where a player's could, too.</summary>
    [Fact]
    public async Task EveryResidentHasACity()
    {
        var real = Path.Combine(AppContext.BaseDirectory, "assets", "economy");
        await using var world = await TestWorld.Open(change: settings => settings with { EconomyFolder = real });
        var sizes = await world.Server.Do(turn => Everybody(turn).Select(one => turn.PlayerNamed(one.Name).City).Select(city =>
        {
            city.Buildings.ForEach(building => Places.RefuseBadPlace(city, building));
            return city.Buildings.Count;
        }).ToList());
        Assert.True(sizes.Min() > 20 && sizes.Max() > 60, $"From {sizes.Min()} to {sizes.Max()} buildings.");
    }

    private static async Task<string> LiveForAWeek(int seed)
    {
        await using var world = await TestWorld.Open(seed: seed);
        var before = await world.Server.Do(turn => Everybody(turn).Sum(one => one.Trophies));
        await world.Pass(TimeSpan.FromDays(7));
        Assert.NotEqual(before, await world.Server.Do(turn => Everybody(turn).Sum(one => one.Trophies)));
        return await world.Server.Do(Describe);
    }

    private static string Describe(Turn turn) => string.Join('\n', Everybody(turn).Select(one =>
        $"{one.Name} {one.Avatar} {one.Trophies} {one.Power} {one.VipLevel} {one.LastSeen} {one.Clan}"));

    private static List<Account> Everybody(Turn turn)
    {
        Moving.GoOn(turn);
        return turn.Get<Town>(0).Tenants.Values.Select(id => turn.PlayerWith(id).Account).ToList();
    }
}
