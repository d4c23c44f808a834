using System.Diagnostics;
using Velmora.Server;
using Velmora.Server.Players;
using Velmora.Server.Turns;
using Velmora.Server.WeeklyLeague;

namespace Velmora.Bench;

/// <summary>All rankings at once, as the game asks for them: among a hundred thousand players it may hardly take longer than among ten.</summary>
internal static class RankingSpeed
{
    private const int Times = 100;

    public static IEnumerable<Line> Measure()
    {
        yield return new("Rankings among ten players", MeasureAmong(10).GetAwaiter().GetResult(), "ms");
        yield return new("Rankings among 100 000 players", MeasureAmong(100_000).GetAwaiter().GetResult(), "ms", Limit: 5);
    }

    /// <summary>The median.</summary>
    private static async Task<double> MeasureAmong(int players)
    {
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        await using var server = await GameServer.Start(new ServerSettings { DataFolder = folder });
        var first = await server.Do(turn => Settle(turn, players));
        var times = new List<double>();
        for (var i = 0; i < Times; i++)
        {
            // The first time, each also needs rivals for the week.
            var player = first + i * 7919L % players;
            await server.Do(player, Rows.Show);
            times.Add(await server.Do(player, turn =>
            {
                var started = Stopwatch.GetTimestamp();
                Rows.Show(turn);
                return Stopwatch.GetElapsedTime(started).TotalMilliseconds;
            }));
        }

        return times.Order().ElementAt(Times / 2);
    }

    private static long Settle(Turn turn, int players)
    {
        var ids = Enumerable.Range(0, players).Select(_ => turn.NewId()).ToList();
        foreach (var (i, id) in ids.Index())
        {
            var account = turn.PlayerWith(id).Account;
            (account.Name, account.Trophies, account.Power, account.Country) = ($"Player_{i}", i * 7 % 3000, i * 13, i % 3 == 0 ? "GB" : "NL");
        }

        return ids[0];
    }
}
