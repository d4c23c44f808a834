using Velmora.Server.Clans;
using Velmora.Server.Crimes;
using Velmora.Server.Guidance;
using Velmora.Server.Wire;

namespace Velmora.Tests;

/// <summary>What calls a player who comes back.</summary>
public sealed class MissedBadges
{
    [Fact]
    public async Task ABadgeOutlivesALineThatIsCutAtTheLogIn()
    {
        await using var world = await TestWorld.Open();
        var away = await Client.Join(world.Server.Address);
        await away.Leave(world);
        await world.Server.Do(long.Parse(away.Id!), turn =>
        {
            turn.ShowBadge(E_NotificationZoneType.jail_free);
            return true;
        });
        await using var client = await Client.Join(world.Server.Address, away.Id, away.Token);
        foreach (var (isNew, seconds) in new[] { (true, 5), (true, 10), (false, 0) })
        {
            Assert.Equal(isNew, (await BadgesOf(client, world)).Contains("jail_free"));
            await world.Pass(TimeSpan.FromSeconds(seconds));
            client.Cut();
        }
    }

    /// <summary>The chat only lights for what there is to read: not for blocked players, nor after a short cut for what was read before.</summary>
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public async Task WhatTheClanSaysIsNewForWhoWasAway(bool isAway, bool isBlocked, bool lights)
    {
        await using var world = await TestWorld.Open();
        await using var ben = await Client.Join(world.Server.Address);
        var anna = await Client.Join(world.Server.Address);
        await world.Server.Do(turn =>
        {
            var clan = turn.NewId();
            turn.Get<Clan>(clan).Name = "Lions";
            Membership.Enter(turn, clan, turn.PlayerWith(long.Parse(ben.Id!)), E_ClanRole.leader);
            Membership.Enter(turn, clan, turn.PlayerWith(long.Parse(anna.Id!)), E_ClanRole.member);
            return true;
        });
        if (isBlocked)
        {
            await anna.Ask("chat_block_add", ("username", $"Boss_{ben.Id}"));
        }

        if (isAway)
        {
            await anna.Leave(world);
        }

        world.Skip(TimeSpan.FromMinutes(1));
        await ben.Ask("chat_send", ("section", "clan"), ("message", "Anybody up?"));
        await using var back = await Client.Join(world.Server.Address, anna.Id, anna.Token);
        await anna.DisposeAsync();
        Assert.Equal(lights ? 1 : 0, (await BadgesOf(back, world)).Count(badge => badge is "chat_clan_received"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task NobodyIsCalledToADepotThatIsGone(bool isGone)
    {
        await using var world = await TestWorld.Open();
        var client = await Client.Join(world.Server.Address);
        var places = (await client.Ask("user_crimes"))["locations"]!.AsArray();
        await client.Ask("crime_prepare", ("location", places.First(place => place!["type"] is not null)!["location"]!));
        await client.Leave(world);
        await world.Pass(TimeSpan.FromMinutes(10));
        await world.Server.Do(turn => isGone && turn.Port.Depots.RemoveAll(_ => true) > 0);
        await using var back = await Client.Join(world.Server.Address, client.Id, client.Token);
        Assert.Equal(!isGone, (await BadgesOf(back, world)).Contains("crime_ready"));
    }

    /// <summary>Those that have come since the last time.</summary>
    private static async Task<List<string>> BadgesOf(Client client, TestWorld world)
    {
        // Whatever the log-in brings comes before this reply.
        await client.Ask("user_inventory");
        await world.Server.Do(turn =>
        {
            turn.Push([long.Parse(client.Id!)], "exclamation_mark", new Json { ["type"] = "last" });
            return true;
        });
        var badges = new List<string>();
        await client.Push("exclamation_mark", push =>
        {
            badges.Add((string)push["type"]!);
            return badges[^1] is "last";
        });
        return badges;
    }
}
