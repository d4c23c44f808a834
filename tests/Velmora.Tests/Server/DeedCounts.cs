using System.Text.RegularExpressions;
using Velmora.Driving;
using Velmora.Server.Guidance;

namespace Velmora.Tests;

public sealed partial class DeedCounts
{
    [Fact]
    public async Task WhatAPlayerDoesCountsUnderTheNamesOfQuestsAndGoals()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask("building_produce_collect", ("building_id", 2));
        await client.Ask("building_produce_collect", ("building_id", 1));
        await client.Ask("building_produce_collect", ("building_id", 1));
        await client.Ask("building_upgrade_instant", ("building_id", 2), ("time_left", 9999));
        Assert.Equal("2 25 1000 1", await Read("empire_collect", "collect_weed", "collect_cash", "building_upgrade"));

        await world.Server.Do(turn =>
        {
            turn.Happened(Deed.defeat_boss, "3 red", who: turn.PlayerWith(long.Parse(client.Id!)));
            turn.Happened(Deed.defeat_boss, "5 red", times: 2, who: turn.PlayerWith(long.Parse(client.Id!)));
            return true;
        });
        Assert.Equal("3 3 2 3", await Read("defeat_boss_any", "defeat_boss_red", "defeat_boss_5", "pvp_killer"));

        Task<string> Read(params string[] names) => world.Server.Do(turn =>
            string.Join(' ', names.Select(name => turn.PlayerWith(long.Parse(client.Id!)).Deeds[name])));
    }

    /// <summary>By then a number is full of all the cash that was ever collected.</summary>
    [Fact]
    public async Task AfterYearsThereIsStillWorkThatCanBeDone()
    {
        await using var world = await TestWorld.Open();
        await using var client = await Client.Join(world.Server.Address);
        await world.Server.Do(turn => turn.PlayerWith(long.Parse(client.Id!)).Deeds.Times["collect_cash"] = int.MaxValue - 10);
        await client.Ask("quests_overview");
        await client.Ask("building_produce_collect", ("building_id", 1));
        var work = (await client.Ask("quests_overview"))["quests"]!["side"]![0]!;
        Assert.Equal("collect_cash_4800 1000", $"{work["quest_id"]} {work["progress"]}");
    }

    /// <summary>Who has everything, and has done all that any feature tells, is further with every quest.</summary>
    [Fact]
    public async Task EveryQuestCanBeFulfilled()
    {
        await using var world = await TestWorld.Open(
            change: settings => settings with { EconomyFolder = Path.Combine(AppContext.BaseDirectory, "assets", "economy") });
        await using var client = await Client.Join(world.Server.Address);
        var told = SourceCode.FilesOf("Velmora.Server")
            .Where(file => !file.EndsWith("Happening.cs"))
            .SelectMany(file => ToldDeed().Matches(File.ReadAllText(file)))
            .Select(match => Enum.Parse<Deed>(match.Groups[1].Value))
            .ToHashSet();
        var stuck = await world.Server.Do(turn =>
        {
            var player = turn.PlayerWith(long.Parse(client.Id!));
            string[] owned = [.. Enum.GetNames<E_EmpireBuildingType>().Skip(1).Select(name => $"{name}=1"), "areas=1", "vip=1", "weapon_bat=1"];
            Array.ForEach(owned, value => PlayerValues.Set(player, value));
            foreach (var name in told.SelectMany(deed => new Happening(player, deed, "cash weed concrete steel 5 gold military item boss", 1).Names))
            {
                player.Deeds.Times[name] = 1;
            }

            var quests = turn.Economy.Quests;
            return quests.Main.Select(quest => quest.Key).Concat(quests.Side.Keys).Where(quest => QuestProgress.Of(turn, player, quest) == 0).ToList();
        });
        Assert.Empty(stuck);
    }

    [GeneratedRegex(@"\bDeed\.(\w+)")]
    private static partial Regex ToldDeed();
}
