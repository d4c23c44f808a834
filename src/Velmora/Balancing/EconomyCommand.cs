using Velmora.Commands;

namespace Velmora.Balancing;

/// <summary>velmora economy: shows how the tables in assets/economy play, so that somebody can tune them.</summary>
internal static class EconomyCommand
{
    private const string Help =
        """
        velmora economy [--days 100] [--players 4] [--tables FOLDER]

        Lets people play everything there is, with the game's own requests, tables and rules, and shows who reaches what when. A
        newcomer spends an hour in the city, doing one thing every five seconds. Then some players of two kinds go through the given
        number of days: eager ones look in eight times a day for ten minutes, casual ones twice for five. What is shown is the middle
        one of them, in brackets the first and the last.

          --tables FOLDER         has those tables that differ from the game's own
          --players 31            takes longer, but then luck no longer moves a goal by several days
          nothing to do           the share of the time with nothing to do in the city, and the longest pause
          strength                attack and defence of a boss with his weapon in the best team, on average
          HQ, research waits for  what was missing most often at the end of a visit
        """;

    public static int Run(Arguments arguments)
    {
        if (arguments.TakeFlag("--help"))
        {
            Console.WriteLine(Help);
            return 0;
        }

        var days = arguments.TakeNumber("--days", standard: 100, least: 1);
        var players = arguments.TakeNumber("--players", standard: 4, least: 1);
        var tables = arguments.TakeOption("--tables");
        arguments.RefuseOthers();
        if (tables is not null && !Directory.Exists(tables))
        {
            throw new WrongWords($"There is no folder {tables}.");
        }

        Console.WriteLine($"A newcomer's first hour in the city\n{PlayFirstVisit(tables)}");
        var lives = new[] { Habits.Eager, Habits.Casual }
            .SelectMany(habits => Enumerable.Range(1, players).Select(seed => (Habits: habits, Seed: seed)))
            .AsParallel().AsOrdered()
            .Select(life => Play(life.Habits, tables, life.Seed, days))
            .ToList();
        var (eager, casual) = (lives[..players], lives[players..]);
        Console.WriteLine(Summary.WriteGoals(eager, casual));
        Console.WriteLine($"Eager: {Describe(Habits.Eager)}\n{Summary.WriteDays(eager)}");
        Console.WriteLine($"Casual: {Describe(Habits.Casual)}\n{Summary.WriteDays(casual)}");
        Console.WriteLine(Summary.WriteTables(eager, casual));
        return 0;
    }

    private static string Describe(Habits habits) => $"{habits.Hours.Length} visits a day, {habits.Length.TotalMinutes} minutes each";

    private static FirstVisit PlayFirstVisit(string? tables)
    {
        var diary = new FirstVisit();
        using var life = new Life(Habits.Newcomer, tables, seed: 1);
        life.PlayFirstVisit(diary);
        return diary;
    }

    private static Diary Play(Habits habits, string? tables, int seed, int days)
    {
        var diary = new Diary();
        using var life = new Life(habits, tables, seed);
        for (var day = 1; day <= days; day++)
        {
            life.PlayADay();
            diary.EndDay(life);
            life.SleepUntilTomorrow();
        }

        return diary;
    }
}
