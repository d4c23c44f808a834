using Velmora.Commands;
using Velmora.Server;

namespace Velmora.Balancing;

/// <summary>velmora economy: shows how the tables in assets/economy play, so that somebody can tune them.</summary>
internal static class EconomyCommand
{
    private const string Help =
        """
        velmora economy [--days 30] [--tables FOLDER]

        Simulates players in a few seconds, using the game's own requests. They collect everything, build what they can
        and leave the longest production that fits. A newcomer plays for an hour, doing one thing every five seconds:

          nothing to do           the share of the time with nothing to do, and the longest pause

        Two others play for the given number of days: one looks in every two hours, the other in the morning and in the evening.

          HQ ... houses           the levels of these buildings, the highest of each kind
          lots full               how much of the player's land is built on
          upgrades                how many were finished since the row above
          stopped by              the percentage of visits that ended because the builder was busy, or because cash,
                                  concrete or steel ran out
          longest wait            for an upgrade, since the row above
        """;

    private static readonly Habits Newcomer = new("Newcomer", Hours: [8], Length: TimeSpan.FromHours(1));

    private static readonly Habits[] Players =
    [
        new("Eager", Hours: [8, 10, 12, 14, 16, 18, 20, 22], Length: TimeSpan.FromMinutes(10)),
        new("Casual", Hours: [8, 20], Length: TimeSpan.FromMinutes(5)),
    ];

    public static int Run(Arguments arguments)
    {
        if (arguments.TakeFlag("--help"))
        {
            Console.WriteLine(Help);
            return 0;
        }

        var days = arguments.TakeNumber("--days", standard: 30, least: 1);
        var tables = arguments.TakeOption("--tables");
        arguments.RefuseOthers();
        Console.WriteLine(Play(Newcomer, tables, PlayFirstVisit).GetAwaiter().GetResult());
        foreach (var habits in Players)
        {
            Console.WriteLine(Play(habits, tables, player => PlayDays(player, habits, days)).GetAwaiter().GetResult());
        }

        return 0;
    }

    private static async Task<string> PlayFirstVisit(Visitor player)
    {
        var diary = new FirstVisit();
        await player.PlayFirstVisit(diary);
        return diary.ToString();
    }

    private static async Task<string> PlayDays(Visitor player, Habits habits, int days)
    {
        var diary = new Diary(habits);
        for (var day = 1; day <= days; day++)
        {
            await player.PlayADay(diary);
            diary.EndDay(day, isLast: day == days);
        }

        return diary.ToString();
    }

    private static async Task<string> Play(Habits habits, string? tables, Func<Visitor, Task<string>> play)
    {
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        try
        {
            var clock = new JumpingClock();
            var settings = new ServerSettings { DataFolder = folder, Clock = clock, Chance = new Random(1) };
            settings = tables is null ? settings : settings with { EconomyFolder = tables };
            await using var server = await GameServer.Start(settings);
            return await play(await Visitor.Register(server, clock, habits));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
