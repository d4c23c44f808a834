using Velmora.Balancing;

namespace Velmora.Tests;

/// <summary>The players by whom the economy is tuned.</summary>
public sealed class BalancingTests
{
    [Fact]
    public void TheyPlayEverySystemAndDoTheSameAgain()
    {
        var (first, again) = (Live(seed: 3), Live(seed: 3));
        Assert.Equal(first.Days, again.Days);
        Assert.NotEqual(first.Days, Live(seed: 4).Days);

        string[] systems = ["researches", "bosses", "trophies", "stages", "wins", "crimes", "jobs", "quests"];
        Assert.All(systems, system => Assert.True(Column(first.Days[^1], system) > 0, system));
        Assert.True(Column(first.Days[^1], "HQ") > Column(first.Days[0], "HQ"), "The city doesn't grow.");
    }

    private static double Column(double[] day, string name) => day[Array.FindIndex(Diary.Columns, column => column.Name == name)];

    private static Diary Live(int seed)
    {
        var diary = new Diary();
        using var life = new Life(Habits.Eager, tables: null, seed);
        for (var day = 0; day < 2; day++)
        {
            life.PlayADay();
            diary.EndDay(life);
            life.SleepUntilTomorrow();
        }

        return diary;
    }
}
