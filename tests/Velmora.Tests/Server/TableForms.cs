using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Players;
using Velmora.Server.Tables;
using static Velmora.E_ItemType;
using Row = Velmora.Server.Tables.Row;

namespace Velmora.Tests;

/// <summary>How tables write amounts, and what they give.</summary>
public sealed class TableForms
{
    public static TheoryData<string, string> Mistakes => new()
    {
        { "gold:2h", "no city earns gold" },
        { "gold:many", "gold many isn't a whole number from 1 on" },
        { "meat:0", "meat 0 isn't a whole number from 1 on" },
        { "cash:1x", "cash 1x isn't a whole number from 1 on" },
        { "igloo:1", "item_igloo isn't any E_ItemType" },
    };

    [Fact]
    public void ThingsHaveAmountsThatAreNumbersOrTimes()
    {
        var row = new Row(["loot", "1", "20"], ["gold:1_500,cash:1h30m,meat", "-", "7"]);
        var cash = new Amount(0, TimeSpan.FromMinutes(90), Total.Cash);
        Assert.Equal([new(item_gold, new(1500)), new(item_cash, cash), new(item_meat, new(1))], row.Portions("loot"));
        Assert.Equal(new Dictionary<int, int> { [1] = 0, [20] = 7 }, row.Numbered());
        row.CheckThatAllIsRead();
    }

    [Theory]
    [MemberData(nameof(Mistakes))]
    public void MistakesAreNamed(string cell, string problem) =>
        Assert.Contains(problem, Assert.Throws<TableProblem>(() => new Row(["loot"], [cell]).Portions("loot")).Message);

    /// <summary>The next goal of a series that begins with 5, goes on by 10 and ends with 25.</summary>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(5, 15)]
    [InlineData(24, 25)]
    [InlineData(25, null)]
    public void GoalsOfASeriesLieAboveWhatIsReached(int reached, int? next) =>
        Assert.Equal(next, new SideQuest(E_QuestKey.jail, QuestKind.Goal, 1, "", new(5), More: 10, Last: 25, []).After(reached));

    [Fact]
    public async Task WhatIsGivenReachesWhereverItIsKept()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        var id = long.Parse(client.Id!);
        await world.Server.Do(id, turn =>
        {
            var player = turn.Player;
            (player.Purse[Total.Cash], player.City.Buildings[0].Level) = (1, 2);

            // An hour of a city with headquarters of level 2 brings 1 200.
            turn.Give(new Row(["it"], ["cash:1h,battery:3,boss_coins:9,vip_points:150"]).Portions("it"));
            Assert.Equal((1201, 3), (player.CountOf(item_cash), player.CountOf(item_battery)));
            Assert.Equal((1, 150), (player.Account.VipLevel, player.Account.VipPoints));

            // Without a training camp there is no safe for them.
            Assert.Equal(0, player.CountOf(item_boss_coins));
            return true;
        });
    }
}
