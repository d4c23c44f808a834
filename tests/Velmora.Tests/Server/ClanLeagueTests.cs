using System.Text.Json.Nodes;
using Velmora.Server.ClanLeague;
using Velmora.Server.Guidance;

namespace Velmora.Tests;

public sealed class ClanLeagueTests
{
    /// <summary>A new clan waits from Tuesday to Friday evening, and plays until Monday.</summary>
    [Fact]
    public async Task IsPlayedFromItsFirstDayToTheReward()
    {
        await using var world = await OpenGame();
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask(
            "clan_create",
            [
                ("clan", "Lions"), ("description", "We roar."), ("emblem_pattern", 1), ("emblem_symbol", 1), ("clan_type", "open"),
                ("req_trophies", 0), ("language", "en"),
            ]);
        Assert.Equal(70 * 3600, Number(await client.Ask("clan_league"), "next_league"));

        await world.Pass(TimeSpan.FromHours(72));
        var league = await client.Ask("clan_league");
        Assert.Equal((3 * 24 - 2) * 3600, Number(league, "time_left"));
        Assert.Equal(5, league["clans"]!.AsArray().Count);
        Assert.Equal(["1-2", "1", "2", "3"], league["goals"]!.AsObject().Select(list => list.Key));
        Assert.All(league["goals"]!.AsObject(), list => Assert.Equal(6, list.Value!["goals"]!.AsArray().Count));
        Assert.Equal(16, league["league_rewards"]!.AsArray().Count);

        // What the player does counts up to his share; the goals of tomorrow don't count yet.
        var (today, tomorrow) = (GoalOf(league, "1"), GoalOf(league, "2"));
        await Do(world, client, today, times: 1000);
        await Do(world, client, tomorrow, times: 1);
        league = await client.Ask("clan_league");
        Assert.Equal(Number(today, "user_limit"), Number(GoalOf(league, "1"), "user_count"));
        Assert.Equal(0, Number(GoalOf(league, "2"), "user_count"));
        var ranking = await client.Ask("clan_league_goal", ("goal", $"{today["goal"]}"));
        Assert.Equal(Number(today, "user_limit") * Number(today, "points"), Number(ranking["rankings"]![0]!, "score"));

        // Who joins meanwhile takes part in it by doing something.
        await using var late = await Client.Join(world.Server.Address);
        await using var idle = await Client.Join(world.Server.Address);
        await late.Ask("clan_join", ("clan", "Lions"));
        await idle.Ask("clan_join", ("clan", "Lions"));
        await Do(world, late, league["goals"]!["1"]!["goals"]![1]!, times: 1);
        await world.Pass(TimeSpan.FromDays(3));
        Assert.Equal(1, Number(await late.Ask("clan_league"), "clan_league_rewards_available"));
        Assert.Equal(0, Number(await idle.Ask("clan_league"), "clan_league_rewards_available"));
        var pause = await client.Ask("clan_league");
        Assert.Equal(10 * 3600, Number(pause, "cooldown"));
        Assert.Equal(1, Number(pause, "clan_league_rewards_available"));
        var chat = (await client.Ask("chat_overview"))["clan"]!.AsArray();
        var best = chat.Last(line => $"{line!["message"]}" == "clan_league_finished")!["data"]!["best_players"]!.AsArray();
        Assert.Equal([1, 2, 3], best.Select(player => Number(player!, "position")));
        Assert.Equal(best.OrderByDescending(player => Number(player!, "score")), best);
        var result = await client.Ask("clan_league_reward");
        Assert.Equal("Lions", (string?)result["clan"]);
        Assert.Equal(5, result["rankings"]!.AsArray().Count);
        Assert.Equal(0, Number(result, "clan_league_rewards_available"));
        Assert.Equal(Number(result, "new_medals"), Number(result["reward"]!, "medals"));
        Assert.Equal("no_reward", (string?)(await client.Ask("clan_league_reward"))["error"]);

        // The next one comes by itself, and begins from nothing.
        await world.Pass(TimeSpan.FromHours(11));
        league = await client.Ask("clan_league");
        Assert.All(league["goals"]!["1"]!["goals"]!.AsArray(), goal => Assert.Equal(0, Number(goal!, "user_count")));
    }

    /// <summary>
    /// When summer time ends, or the server flies west, all that was done would be gone, or another one of an hour would follow. Far
    /// in the east the next one has begun before the end, and would never come.
    /// </summary>
    [Theory]
    [InlineData(-1, "cooldown", 13)]
    [InlineData(13, "time_left", 71)]
    public async Task ComesOnceWhereverTheServerIs(int hoursAhead, string next, int hours)
    {
        await using var world = await OpenGame();
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask("clan_join", ("clan", "Sunday Gardeners"));
        await world.Pass(TimeSpan.FromHours(72));
        await Do(world, client, GoalOf(await client.Ask("clan_league"), "1"), times: 1);

        world.ChangeZone(TimeSpan.FromHours(hoursAhead));
        await world.Server.Do(Seasons.GoOn);
        Assert.Equal(1, Number(GoalOf(await client.Ask("clan_league"), "1"), "user_count"));
        await world.Pass(TimeSpan.FromHours(70));
        Assert.Equal(hours * 3600, Number(await client.Ask("clan_league"), next));
    }

    /// <summary>Nothing that is shown ever goes back, whoever comes, goes or does something.</summary>
    [Fact]
    public async Task ScoresOnlyGrow()
    {
        await using var world = await OpenGame();
        await using var client = await Client.Join(world.Server.Address);
        await using var friend = await Client.Join(world.Server.Address);
        await client.Ask("clan_join", ("clan", "Sunday Gardeners"));
        var before = new Dictionary<string, int>();

        // It has run since six in the morning, and now it is eight in the evening.
        for (var hours = 20; hours < 72; hours += 6)
        {
            await world.Pass(TimeSpan.FromHours(6));
            var league = await client.Ask("clan_league");
            await Do(world, client, GoalOf(league, $"{1 + (hours / 24)}"), times: 3);
            await friend.Ask(hours % 12 == 8 ? "clan_join" : "clan_leave", ("clan", "Sunday Gardeners"));
            league = await client.Ask("clan_league");
            foreach (var clan in league["clans"]!.AsArray())
            {
                Assert.True(Number(clan!, "score") >= before.GetValueOrDefault($"{clan!["clan"]}"), $"{clan["clan"]} lost points.");
                before[$"{clan["clan"]}"] = Number(clan, "score");
            }
        }

        Assert.All(before.Values, score => Assert.True(score > 0));
    }

    private static Task<TestWorld> OpenGame() => TestWorld.Open(
        change: settings => settings with { EconomyFolder = Path.Combine(AppContext.BaseDirectory, "assets", "economy") });

    private static int Number(JsonNode node, string member) =>
        (int)(node[member] ?? throw new InvalidOperationException($"No {member} in {node}"));

    private static JsonNode GoalOf(JsonNode league, string day) => league["goals"]![day]!["goals"]![0]!;

    private static Task<bool> Do(TestWorld world, Client client, JsonNode goal, int times) => world.Server.Do(turn =>
    {
        // A deed whose name is that of the goal, as if its feature told of it.
        var (name, who) = ($"{goal["goal"]}", turn.PlayerWith(long.Parse(client.Id!)));
        var deed = Enum.GetValues<Deed>().Where(deed => name.StartsWith($"{deed}")).MaxBy(deed => $"{deed}".Length);
        turn.Happened(deed, name[$"{deed}".Length..].Trim('_') is var kind && kind is "any" ? "x" : kind, times, who);
        return true;
    });
}
