namespace Velmora.Tests;

/// <summary>What belongs to a day or a month, at its edges.</summary>
public sealed class Days
{
    /// <summary>Else whoever plays at half past six one evening in New York, and at eight on the next, has missed a day.</summary>
    [Fact]
    public async Task BeginAtMidnightByTheClockOfTheServer()
    {
        await using var world = await TestWorld.Open();
        world.ChangeZone(TimeSpan.FromHours(-5));
        world.Skip(new TimeSpan(3, 30, 0));
        await using var client = await Client.Join(world.Server.Address);
        Assert.Equal(20, (int)(await client.Ask("vip_points_collect"))["points"]!);
        world.Skip(new TimeSpan(25, 40, 0));
        var second = await client.Ask("vip_points_collect");
        Assert.Equal((40, (3 * 60 + 50) * 60), ((int)second["points"]!, (int)second["time_left"]!));
    }

    /// <summary>They are the same days, though they have other dates.</summary>
    [Theory]
    [InlineData(-8, 9, 19)]
    [InlineData(9, -8, 12)]
    public async Task AreCountedOnAfterAFlight(int from, int to, int hoursUntilNext)
    {
        await using var world = await TestWorld.Open();
        world.ChangeZone(TimeSpan.FromHours(from));
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask("vip_points_collect");
        var price = await BuyPoints();

        world.ChangeZone(TimeSpan.FromHours(to));
        world.Skip(TimeSpan.FromHours(hoursUntilNext) - TimeSpan.FromMinutes(1));
        Assert.Equal("collected_already", (string?)(await client.Ask("vip_points_collect"))["error"]);
        Assert.True(await BuyPoints() > price);
        world.Skip(TimeSpan.FromMinutes(1));
        Assert.Equal(40, (int)(await client.Ask("vip_points_collect"))["points"]!);
        Assert.Equal(price, await BuyPoints());

        async Task<int> BuyPoints() => (int)(await client.Ask("research_buy_points", ("item", "pack1")))["pack1_price"]!;
    }

    [Fact]
    public async Task BringTheOffersAtMidnight()
    {
        await using var world = await TestWorld.Open();
        world.ChangeZone(TimeSpan.FromHours(-5));
        await using var client = await Client.Join(world.Server.Address);
        Assert.Equal(9 * 3600, (int)client.Data["offers"]![0]!["starts_in"]!);
    }

    [Fact]
    public async Task WhoPlaysOverMidnightWasThereOnBoth()
    {
        await using var world = await TestWorld.Open();
        world.Skip(TimeSpan.FromHours(3));
        var client = await Client.Join(world.Server.Address);
        await client.Ask("vip_points_collect");
        world.Skip(TimeSpan.FromHours(2));
        await client.Leave(world);
        world.Skip(TimeSpan.FromHours(42));
        await using var back = await Client.Join(world.Server.Address, client.Id, client.Token);
        Assert.Equal(60, (int)(await back.Ask("vip_points_collect"))["points"]!);
    }

    [Fact]
    public async Task WhoIsThereAllDayLongHasMissedNone()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask("user_data");
        await client.Ask("vip_points_collect");
        await world.Pass(TimeSpan.FromHours(48));
        Assert.Equal(60, (int)(await client.Ask("vip_points_collect"))["points"]!);
    }

    /// <summary>Half an hour for five stars would end with one.</summary>
    [Fact]
    public async Task LeaveWhatOneStaysFor()
    {
        await using var world = await TestWorld.Open();
        await world.Pass(TimeSpan.FromHours(3));
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask("user_data");
        foreach (var minutes in new[] { 0, 3, 7, 15, 20 })
        {
            await world.Pass(TimeSpan.FromMinutes(minutes));
            Assert.Null((await client.Ask("quests_claim_reward"))["error"]);
        }

        await world.Pass(TimeSpan.FromMinutes(30));
        Assert.Equal(5, (int)(await client.Ask("quests_overview"))["online_reward"]!["rarity"]!);
        await client.Ask("quests_claim_reward");
        Assert.Equal(1, (int)(await client.Ask("quests_overview"))["online_reward"]!["rarity"]!);
        Assert.Null((await client.Ask("quests_claim_reward"))["error"]);
    }

    [Theory]
    [InlineData(-5)]
    [InlineData(13)]
    public async Task BringTheBossOfTheMonthTogetherWithItsNewspaper(int hoursAhead)
    {
        await using var world = await TestWorld.Open();
        world.ChangeZone(TimeSpan.FromHours(hoursAhead));
        await using var client = await Client.Join(world.Server.Address);
        world.Skip(TimeSpan.FromHours(219.5 - hoursAhead));
        Assert.Equal((12, false), await Look());
        world.Skip(TimeSpan.FromHours(1));
        Assert.Equal((1, true), await Look());

        async Task<(int Month, bool IsInNews)> Look()
        {
            var news = (await client.Ask("communication_overview"))["news"]!.AsArray();
            return (
                (int)(await client.Ask("boss_center"))["botm"]!["month"]!,
                news.Any(article => $"{article!["title"]}" == "courier_boss_of_the_month_title"));
        }
    }
}
