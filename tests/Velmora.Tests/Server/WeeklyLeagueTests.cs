using System.Text.Json.Nodes;
using Velmora.Server.Residents;
using Velmora.Server.Tables;
using Velmora.Server.Turns;
using Velmora.Server.WeeklyLeague;

namespace Velmora.Tests;

public sealed class WeeklyLeagueTests
{
    private const int Weeks = 12;

    /// <summary>
    /// Rivals are close enough to beat: eager people mostly come in among the first ten, and the last day changes something for
    /// many. They play by what is known of residents, who get on as players do.
    /// </summary>
    [Fact]
    public async Task LastsUntilSundayEvening()
    {
        await using var world = await OpenGame();
        await using var visitor = await Client.Join(world.Server.Address);
        var eager = await world.Server.Do(turn => turn.Get<Town>(0).Tenants.Values
            .Where(id => turn.ResidentOf(turn.PlayerWith(id)) is { Habit.Name: "eager", Leaves: > Weeks * 7 + 7, Born: > -30 })
            .Take(12).ToList());
        var places = new List<(int Saturday, int Sunday)>();
        world.Skip(await UntilMonday());
        for (var week = 0; week < Weeks; week++)
        {
            await ForAll(FindRivals);
            world.Skip(TimeSpan.FromDays(5.6));
            var saturday = await ForAll(PlaceOf);
            world.Skip(TimeSpan.FromDays(1));
            var sunday = await ForAll(PlaceOf);
            places.AddRange(saturday.Zip(sunday));
            world.Skip(await UntilMonday());
        }

        var final = places.Select(place => place.Sunday).Order().ToList();
        Assert.InRange(final[final.Count / 2], 1, 10);
        Assert.InRange(places.Count(place => place.Saturday != place.Sunday) / (double)places.Count, 0.3, 0.8);

        async Task<List<int>> ForAll(Func<Turn, int> look)
        {
            var all = new List<int>();
            foreach (var id in eager)
            {
                all.Add(await world.Server.Do(id, look));
            }

            return all;
        }

        Task<TimeSpan> UntilMonday() => world.Server.Do(turn => Week.EndOf(turn) - turn.Now + TimeSpan.FromHours(8));
    }

    /// <summary>Real players come first. And since others have been at it since Monday, it doesn't pay to come on Sunday.</summary>
    [Fact]
    public async Task BringsRealPlayersTogetherAndIsFair()
    {
        await using var world = await OpenGame();
        await using var early = await Client.Join(world.Server.Address);
        await using var late = await Client.Join(world.Server.Address);
        await world.Server.Do(turn => turn.PlayerWith(long.Parse(early.Id!)).Account.Name = "Early");
        await world.Server.Do(turn => turn.PlayerWith(long.Parse(late.Id!)).Account.Name = "Late");
        Assert.Equal(["0 Early", "0 Late"], (await RivalsOfLate()).TakeLast(2));

        world.Skip(await world.Server.Do(turn => Week.EndOf(turn).AddDays(6.8) - turn.Now));
        var rivals = await RivalsOfLate();
        Assert.Equal("0 Late", rivals[^1]);
        Assert.DoesNotContain(rivals[..10], rival => rival.StartsWith("0 "));

        async Task<List<string>> RivalsOfLate()
        {
            var rivals = (JsonArray)(await late.Ask("league_rankings"))["rankings_league"]!;
            Assert.Equal(WeeklyGroup.Places, rivals.Count);
            return [.. rivals.Select(rival => $"{rival!["score"]} {rival["username"]}")];
        }
    }

    /// <summary>The rest of the old week isn't another one, which would bring a second prize for some hours.</summary>
    [Fact]
    public async Task EndsOnceThoughTheServerFliesWest()
    {
        await using var world = await OpenGame();
        await using var client = await Client.Join(world.Server.Address);
        var left = (int)(await client.Ask("league_rankings"))["time_left"]!;
        world.ChangeZone(TimeSpan.FromHours(-9));
        world.Skip(TimeSpan.FromSeconds(left + 1));
        Assert.Equal(7 * 24 + 9, (int)(await client.Ask("league_rankings"))["time_left"]! / 3600 + 1);
    }

    private static Task<TestWorld> OpenGame() =>
        TestWorld.Open(change: settings => settings with { EconomyFolder = TableFolder.OfTheGame });

    private static int FindRivals(Turn turn)
    {
        // Nobody is to take the place of another one who is watched.
        turn.Get<Week>(0).Open.Clear();
        return turn.OwnGroup().Rivals.Count;
    }

    private static int PlaceOf(Turn turn)
    {
        var standings = turn.StandingsOf(turn.OwnGroup());
        var place = standings.FindIndex(one => one.Player == turn.Player.Id);
        (turn.Player.Contender.GainedLastWeek, turn.Player.Contender.Power) =
            (standings[place].Score, turn.ResidentOf(turn.Player)![Milestone.power]);
        return place + 1;
    }
}
