using System.Text.Json.Nodes;

namespace Velmora.Balancing;

/// <summary>How a player fares, in a table with a row for some of the days.</summary>
internal sealed class Diary
{
    private static readonly int[] InterestingDays = [1, 2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 90];

    /// <summary>The buildings whose levels are shown.</summary>
    private static readonly string[] Followed =
        ["headquarter", "weed_farm", "city_block", "concrete_factory", "steel_factory", "simple_house"];

    /// <summary>What they are called over their columns.</summary>
    public static readonly string[] LevelColumns = ["HQ", "farm", "block", "concrete", "steel", "houses"];

    private static readonly string[] Stops = ["builder", "cash", "concrete", "steel"];

    private readonly List<string[]> _rows;
    private readonly List<string> _stops = [];
    private readonly string _title;
    private string[] _state = [];
    private int _upgrades;
    private DateTimeOffset? _lastUpgrade;
    private TimeSpan _longestWait;

    public Diary(Habits habits)
    {
        _title = $"{habits.Name}: {habits.Hours.Length} visits a day, {habits.Length.TotalMinutes} minutes each";
        _rows =
        [
            [
                "day", .. LevelColumns, "lots full", "power", "cash", "upgrades",
                "longest wait", .. Stops.Select(stop => "stopped by " + stop),
            ],
        ];
    }

    public static IEnumerable<string> HighestLevels(IEnumerable<JsonNode> buildings)
    {
        var levels = buildings.ToLookup(building => (string)building["type"]!, building => (int)building["level"]!);
        return Followed.Select(type => $"{levels[type].Max()}");
    }

    public void NoteUpgrade(DateTimeOffset now)
    {
        _upgrades++;
        _longestWait = now - _lastUpgrade > _longestWait ? now - _lastUpgrade!.Value : _longestWait;
        _lastUpgrade = now;
    }

    public void EndVisit(DateTimeOffset now, string stop)
    {
        _lastUpgrade ??= now;
        _stops.Add(stop);
    }

    public void Note(IReadOnlyList<JsonNode> buildings, JsonNode player)
    {
        var built = buildings.Sum(building =>
            Math.Pow(Footprints.SizeOf(Enum.Parse<E_EmpireBuildingType>((string)building["type"]!)), 2));
        var land = CityPlan.Lots.Take(CityPlan.START_LOTS).Sum(lot => lot.width * lot.height);
        _state =
        [
            .. HighestLevels(buildings),
            $"{built / land:P0}",
            $"{player["corvane_power"]:N0}",
            $"{player["cash"]:N0}",
        ];
    }

    public void EndDay(int day, bool isLast)
    {
        if (!InterestingDays.Contains(day) && !isLast)
        {
            return;
        }

        var shares = Stops.Select(stop => $"{(double)_stops.Count(one => one == stop) / _stops.Count:P0}");
        _rows.Add([$"{day}", .. _state, $"{_upgrades}", $"{_longestWait.TotalHours:N0} h", .. shares]);
        _stops.Clear();
        (_upgrades, _longestWait) = (0, TimeSpan.Zero);
    }

    public override string ToString() => Write(_title, _rows);

    /// <summary>A table with its columns side by side.</summary>
    public static string Write(string title, IReadOnlyList<string[]> rows)
    {
        var widths = Enumerable.Range(0, rows[0].Length).Select(column => rows.Max(row => row[column].Length)).ToList();
        var lines = rows.Select(row => string.Join("  ", row.Select((cell, i) => cell.PadLeft(widths[i]))));
        return string.Join(Environment.NewLine, [title, .. lines, ""]);
    }
}
