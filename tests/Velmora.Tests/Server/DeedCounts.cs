using Velmora.Server.Guidance;

namespace Velmora.Tests;

public sealed class DeedCounts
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

    /// <summary>A quest that counts something else than how things stand is done by a deed of that name.</summary>
    [Fact]
    public void NamesAreThoseOfQuests()
    {
        var names = Enum.GetValues<Deed>()
            .SelectMany(deed => new Happening(null!, deed, "cash weed concrete steel 5 gold military item boss", 1).Names).ToHashSet();
        string[] quests = ["crime_master", "collect_steel", "depot_boss", "boss_recruit_legendary", "jail", "booster_boss"];
        Assert.All(quests, quest => Assert.Contains(quest, names));
    }
}
