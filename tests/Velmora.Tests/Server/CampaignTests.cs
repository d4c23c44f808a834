using System.Text.Json;
using System.Text.Json.Nodes;
using Velmora.Driving;
using Velmora.Server.Turns;

namespace Velmora.Tests;

/// <summary>Fights for stages, as the server hears of them.</summary>
public sealed class CampaignTests : IAsyncLifetime
{
    private const string Bosses = "enzo,finn,earl,bruno,zuri", Weapons = "bat,golf_club,knuckles,katana,sabre";

    private TestWorld _world = null!;
    private Client _client = null!;

    public async Task InitializeAsync()
    {
        _world = await TestWorld.Open();
        _client = await Client.Join(_world.Server.Address);
        await Change(turn =>
        {
            Array.ForEach(Bosses.Split(','), boss => PlayerValues.Set(turn.Player, $"boss_{boss}=20"));
            Array.ForEach(Weapons.Split(','), weapon => PlayerValues.Set(turn.Player, $"weapon_{weapon}=20"));
        });
    }

    public async Task DisposeAsync()
    {
        await _client.DisposeAsync();
        await _world.DisposeAsync();
    }

    [Fact]
    public async Task AStageBringsMoreTheFirstTime()
    {
        var cash = (int)_client.Data["cash"]!;
        var first = await Fight(level: 1, E_BattleResult.win);
        Assert.Equal(["cash", "boss_coins", "clean_cloth", "meat", "world_recruit_token"], Rewards(first));
        Assert.True((int)first["cash"]! > cash);
        Assert.Equal("", (string)first["completion_reward"]!["item"]!);
        Assert.Equal(4, Rewards(await Fight(level: 1, E_BattleResult.win)).Count());

        var lost = await Fight(level: 2, E_BattleResult.lose);
        Assert.True((int)lost["possible_rewards"]!["cash"]! > 0);
        Assert.Null(lost["rewards"]);
        Assert.Equal(1, await Change(turn => turn.Player.Journey.StagesWon));
    }

    /// <summary>The guide shows a victory, as often as it takes, and a defeat. Whoever never lets him end pays for the rest.</summary>
    [Fact]
    public async Task FightsOfTheTutorialAreFreeOnce()
    {
        await Change(turn => PlayerValues.Set(turn.Player, "tutorial=20"));
        var energy = 15;
        foreach (var (level, result, cost) in new[]
        {
            (1, E_BattleResult.lose, 0), (1, E_BattleResult.win, 0), (1, E_BattleResult.win, 5),
            (2, E_BattleResult.lose, 0), (2, E_BattleResult.lose, 5),
        })
        {
            Assert.Equal(energy -= cost, (int)(await Fight(level, result, seconds: 30))["campaign_energy"]!);
        }
    }

    /// <summary>He keeps his wounds, but only those that can be true, and what he brings comes with the area's reward.</summary>
    [Fact]
    public async Task ABossIsWornDownAndBringsTheArea()
    {
        await Change(turn => turn.Player.Journey.StagesWon = 19);
        await Fight(level: 10, E_BattleResult.lose, bossLeft: 0.01, area: 2, seconds: 1);
        Assert.Equal(1, await Change(turn => turn.Player.Journey.Tanks[2].Left));
        var lost = await Fight(level: 10, E_BattleResult.lose, bossLeft: 0.4, area: 2);
        Assert.Equal(16 * 3600 - 121, (int)lost["boss_escapes_in"]!);
        Assert.Equal("research_points", (string)lost["possible_rewards"]!["completion_reward"]!["item"]!);
        await Change(turn => turn.Player.Gang.Bosses.Values.ToList().ForEach(boss => boss.Wound = 0.4));
        var attack = await Attack(level: 10, area: 2);
        Assert.Equal(0.4, (double)attack["boss_defence"]!, tolerance: 0.001);

        await _world.Pass(TimeSpan.FromMinutes(2));
        var points = await Change(turn => turn.Player.Purse[Velmora.Server.Players.Total.ResearchPoints]);
        var won = await Report(attack, E_BattleResult.win, bossLeft: 0);
        Assert.Equal(points + 200, (int)won["research_points"]!);
        Assert.Contains(won["rewards"]!.AsArray(), reward => (string?)reward!["name"] == "hugo");
        Assert.True((bool)won["full_team_recovery"]!);
        Assert.Equal(0, await Change(turn => turn.Player.Gang.Bosses.Values.Sum(boss => boss.Wound)));
        Assert.Equal((2, 0), await Change(turn => (turn.Player.Journey.Areas, turn.Player.Journey.Tanks.Count)));
    }

    private static IEnumerable<string> Rewards(JsonObject result) =>
        result["rewards"]!.AsArray().Select(reward => (string)reward!["item"]!);

    private async Task<JsonObject> Fight(int level, E_BattleResult result, double bossLeft = -1, int area = 1, int seconds = 120)
    {
        var attack = await Attack(level, area);
        await _world.Pass(TimeSpan.FromSeconds(seconds));
        return await Report(attack, result, bossLeft);
    }

    private async Task<JsonObject> Attack(int level, int area = 1)
    {
        var attack = await _client.Ask(
            "campaign_attack", ("location", "las_vegas"), ("area", area), ("level", level),
            ("bosses", Bosses), ("weapons", Weapons), ("boosters", ""));
        Assert.Equal("", (string)attack["error"]!);
        return attack;
    }

    private Task<JsonObject> Report(JsonObject attack, E_BattleResult result, double bossLeft)
    {
        var id = (string)attack["campaign_id"]!;
        var rivals = attack["bosses"]!.AsArray().Select(boss => (string)boss!["name"]!);
        return _client.Ask(
            "campaign_result",
            ("campaign_id", id),
            ("result", result),
            ("defeated_bosses", JsonSerializer.Serialize(rivals)),
            ("bosses", JsonSerializer.Serialize(Bosses.Split(',').Select(name => new { name, defence_percentage = 1 }))),
            ("verify", ResultDigest.Of(id, result)),
            ("boss_defence", bossLeft),
            ("boosters_left", 0));
    }

    private Task<T> Change<T>(Func<Turn, T> act) => _world.Server.Do(long.Parse(_client.Id!), act);

    private Task Change(Action<Turn> act) => Change(turn =>
    {
        act(turn);
        return true;
    });
}
