using Velmora.Server.Guidance;
using Velmora.Server.Players;
using Velmora.Server.Shop;
using Velmora.Server.Social.Friends;

namespace Velmora.Tests;

/// <summary>What players had before the program was renewed.</summary>
public sealed class OlderWorlds
{
    /// <summary>Only the day of the last visit was known, by Greenwich's clock.</summary>
    [Theory]
    [InlineData(-5)]
    [InlineData(0)]
    [InlineData(9)]
    public async Task NobodyMissesADay(int hoursAhead)
    {
        var old = """{"last_visit":"2026-12-21T00:00:00Z","streak":3,"points_day":"2026-12-21T00:00:00Z"}"""u8.ToArray();
        await using var world = await TestWorld.Open();
        world.ChangeZone(TimeSpan.FromHours(hoursAhead));
        await using var client = await Client.Join(world.Server.Address);
        await world.Server.Do(long.Parse(client.Id!), turn =>
        {
            var (customer, before) = (turn.Player.Customer, Customer.Kind.Renew(old, version: 0));
            (customer.LastVisit, customer.Streak, customer.PointsDay) = (before.LastVisit, before.Streak, before.PointsDay);
            return true;
        });
        Assert.Equal(100, (int)(await client.Ask("vip_points_collect"))["points"]!);
    }

    [Fact]
    public void WhoWasThereBeforeDaysCountedCanComeBack() => Assert.Equal(40, Customer.Kind.Renew("""{"money":40}"""u8.ToArray(), version: 0).Money);

    /// <summary>A member that the program doesn't know would keep him out.</summary>
    [Fact]
    public void WhatWasGivenUpSoonKeepsNobodyOut()
    {
        Assert.Equal(40, Customer.Kind.Renew("""{"money":40,"first_visit":"2026-12-23T00:00:00Z"}"""u8.ToArray(), version: 0).Money);
        Assert.Equal(2, Presence.Kind.Renew("""{"taken":2,"awaited":"2026-12-24T00:00:00Z"}"""u8.ToArray(), version: 0).Taken);
        Assert.Equal("Ann", Account.Kind.Renew("""{"name":"Ann","played_from":"192.168.0.7"}"""u8.ToArray(), version: 0).Name);
    }

    [Theory]
    [InlineData("""{"friends":[5],"invited_by":7}""", new long[] { 7, 5 })]
    [InlineData("""{"friends":[5,7],"invited_by":7}""", new long[] { 5, 7 })]
    [InlineData("""{"friends":[],"invited_by":null}""", new long[] { })]
    [InlineData("""{"friends":[{"id":5,"position":0},{"id":6,"building":9,"position":2}],"invited_by":null}""", new long[] { 5, 6 })]
    public void FriendsAreKeptAndWhoWasInvitedHasOne(string old, long[] friends) =>
        Assert.Equal(friends, Circle.Kind.Renew(System.Text.Encoding.UTF8.GetBytes(old), version: 0).Friends);
}
