namespace Velmora.Server.Residents;

/// <summary>What somebody has reached after so many days of eager play.</summary>
public sealed record Career(int Day, IReadOnlyDictionary<Milestone, int> Reached)
{
    internal static Career Read(Row row) =>
        new(row.Number("day"), Enum.GetValues<Milestone>().ToDictionary(one => one, one => row.Number($"{one}")));

    /// <summary>Between two rows the numbers grow evenly.</summary>
    internal static int At(IReadOnlyList<Career> careers, double day, Milestone what)
    {
        var next = Math.Max(1, careers.TakeWhile(career => career.Day <= day).Count());
        var (from, to) = (careers[next - 1], careers[Math.Min(next, careers.Count - 1)]);
        var share = to == from ? 0 : Math.Clamp((day - from.Day) / (to.Day - from.Day), 0, 1);
        return (int)Math.Round(from.Reached[what] + (to.Reached[what] - from.Reached[what]) * share);
    }
}

/// <summary>How far somebody can have come, by the names in the table.</summary>
public enum Milestone
{
    trophies, power, headquarter, vip, stages, bosses, weapons, crimes, jobs, depots, wins, quests, researches, respect,
}
