using System.Text;

namespace Velmora.Balancing;

/// <summary>What many players with the same habits have in common: the middle one of them, for each number on its own.</summary>
internal static class Summary
{
    private static readonly int[] InterestingDays = [1, 2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 90];

    /// <summary>On which day something should be reached by an eager and by a casual player; null if not within 90 days.</summary>
    private static readonly (string Goal, int? Eager, int? Casual)[] Wanted =
    [
        ("research 1", 1, 2), ("area 1", 2, 5), ("casino", 2, 5), ("area 3", 7, 21), ("area 5", 20, 60), ("area 10", 90, null),
        ("HQ 10", 8, 25), ("HQ 15", 30, 80), ("HQ 20", 80, null), ("VIP 4", 4, 10), ("VIP 7", 18, 45),
        ("silver", 3, 10), ("gold", 12, 40), ("diamond", 60, null),
    ];

    /// <summary>What the residents' careers are made of, by its column there.</summary>
    private static readonly (string Career, string Column)[] Careers =
    [
        ("trophies", "trophies"), ("power", "power"), ("headquarter", "HQ"), ("vip", "VIP"), ("stages", "stages"),
        ("bosses", "bosses"), ("weapons", "weapons"), ("crimes", "crimes"), ("jobs", "jobs"), ("depots", "depots"),
        ("wins", "wins"), ("quests", "quests"), ("researches", "researches"), ("respect", "respect"),
    ];

    public static string WriteGoals(IReadOnlyList<Diary> eager, IReadOnlyList<Diary> casual)
    {
        var rows = new List<string[]> { new[] { "day reached", "eager", "wanted", "casual", "wanted" } };
        rows.AddRange(Wanted.Select(goal => new[]
        {
            goal.Goal, DayOf(eager, goal.Goal), Write(goal.Eager), DayOf(casual, goal.Goal), Write(goal.Casual),
        }));
        return TextTable.Write(rows, texts: 1);
    }

    public static string WriteDays(IReadOnlyList<Diary> players)
    {
        string[] names = ["day", .. Diary.Columns.Select(column => column.Name), "HQ waits for", "research waits for"];
        var days = players[0].Days.Count;
        var rows = InterestingDays.Where(day => day < days).Append(days).Select(day => (string[])
        [
            $"{day}",
            .. Diary.Columns.Select((_, column) => $"{Middle(players, day, column):N0}"),
            Usual(players.Select(player => player.Waits[day - 1].Headquarter)),
            Usual(players.Select(player => player.Waits[day - 1].Research)),
        ]);
        return TextTable.Write([names, .. rows]);
    }

    /// <summary>For the tables hour and careers, which follow from how people play.</summary>
    public static string WriteTables(IReadOnlyList<Diary> eager, IReadOnlyList<Diary> casual)
    {
        var hours = eager.Concat(casual).SelectMany(player => player.Income).Select(income => income.Headquarter).Distinct().Order()
            .Select(level => new[] { $"{level}", IncomeAt(eager, level), IncomeAt(casual, level) });
        var careers = InterestingDays.Where(day => day <= eager[0].Days.Count).Select(day => (string[])
        [
            $"{day}",
            .. Careers.Select(one => $"{Middle(eager, day, Array.FindIndex(Diary.Columns, column => column.Name == one.Column)):0}"),
        ]);
        return new StringBuilder()
            .AppendLine("An hour of the city's cash by the level of the headquarters: hour.txt lies between the two")
            .AppendLine(TextTable.Write([["HQ", "eager", "casual"], .. hours]))
            .AppendLine("Eager players, for careers.txt")
            .AppendLine(TextTable.Write([["day", .. Careers.Select(one => one.Career)], .. careers]))
            .ToString();
    }

    private static string Write(int? day) => day is { } wanted ? $"{wanted}" : "-";

    /// <summary>The middle one, and how far they lie apart.</summary>
    private static string DayOf(IReadOnlyList<Diary> players, string goal)
    {
        var days = players.Select(player => player.Reached.GetValueOrDefault(goal, double.MaxValue)).Order().ToList();
        return Text(days[days.Count / 2]) + (days.Count > 1 ? $" ({Text(days[0])} to {Text(days[^1])})" : "");

        static string Text(double day) => day == double.MaxValue ? "-" : $"{day:0.#}";
    }

    private static double Middle(IReadOnlyList<Diary> players, int day, int column) =>
        players.Select(player => player.Days[day - 1][column]).Order().ElementAt(players.Count / 2);

    private static string Usual(IEnumerable<string> words) => words.CountBy(word => word).MaxBy(word => word.Value).Key;

    private static string IncomeAt(IReadOnlyList<Diary> players, int headquarter)
    {
        var days = players.SelectMany(player => player.Income).Where(income => income.Headquarter == headquarter).ToList();
        return days.Count == 0 ? "-" : $"{days.Average(income => income.CashAnHour):N0}";
    }
}
