using System.Text.Json.Nodes;

namespace Velmora.Balancing;

/// <summary>Whether a new player always has something to do, in a table with a row for some minutes each.</summary>
internal sealed class FirstVisit
{
    /// <summary>What a hand needs for one thing.</summary>
    public static readonly TimeSpan Step = TimeSpan.FromSeconds(5);

    private static readonly TimeSpan Row = TimeSpan.FromMinutes(5);

    private static readonly (string Name, string Request)[] Columns =
    [
        ("collected", "building_produce_collect"), ("put to work", "building_produce"),
        ("raised", "building_upgrade_confirm"), ("bought", "shop_buy_building"),
    ];

    private static readonly string[] Purse = ["cash", "concrete", "steel"];

    private readonly List<string[]> _rows =
    [
        [
            "minute", .. Columns.Select(column => column.Name), "nothing to do", "longest", .. Diary.LevelColumns,
            .. Purse.Select(total => $"{total} left"),
        ],
    ];

    private readonly List<string?> _done = [];

    /// <param name="request">What the player has done, if there was anything.</param>
    /// <param name="look">How the player's buildings and purse are now.</param>
    public async Task Note(string? request, Func<Task<(List<JsonNode> Buildings, JsonNode Player)>> look)
    {
        _done.Add(request);
        if (_done.Count < Row / Step)
        {
            return;
        }

        var (buildings, player) = await look();
        var pauses = string.Concat(_done.Select(one => one is null ? '-' : ' ')).Split(' ');
        _rows.Add(
        [
            $"{_rows.Count * Row.TotalMinutes}",
            .. Columns.Select(column => $"{_done.Count(one => one == column.Request)}"),
            $"{_done.Count(one => one is null) / (double)_done.Count:P0}",
            $"{pauses.Max(pause => pause.Length) * Step.TotalSeconds} s",
            .. Diary.HighestLevels(buildings),
            .. Purse.Select(total => $"{player[total]:N0}"),
        ]);
        _done.Clear();
    }

    public override string ToString() => Diary.Write("Newcomer: the first hour, one thing after the other", _rows);
}
