using Velmora.Server.Players;
using Velmora.Server.Turns;
using static Velmora.E_EmpireBuildingType;

namespace Velmora.Balancing;

/// <summary>Whether a new player always has something to do in the city, in a table with a row for some minutes each.</summary>
internal sealed class FirstVisit
{
    /// <summary>What a hand needs for one thing.</summary>
    public static readonly TimeSpan Step = TimeSpan.FromSeconds(5);

    private static readonly TimeSpan Row = TimeSpan.FromMinutes(5);

    private static readonly (string Name, string Request)[] Done =
    [
        ("collected", "building_produce_collect"), ("put to work", "building_produce"),
        ("raised", "building_upgrade_confirm"), ("bought", "shop_buy_building"),
    ];

    private static readonly (string Name, E_EmpireBuildingType Type)[] Levels =
    [
        ("HQ", headquarter), ("farm", weed_farm), ("block", city_block), ("concrete", concrete_factory), ("steel", steel_factory),
        ("houses", simple_house),
    ];

    private static readonly Total[] Purse = [Total.Cash, Total.Concrete, Total.Steel];

    private readonly List<string[]> _rows =
    [
        [
            "minute", .. Done.Select(column => column.Name), "nothing to do", "longest", .. Levels.Select(level => level.Name),
            .. Purse.Select(total => $"{total} left".ToLowerInvariant()),
        ],
    ];

    private readonly List<string?> _done = [];

    /// <param name="request">What the player has done, if there was anything.</param>
    public void Note(string? request, Life life)
    {
        _done.Add(request);
        if (_done.Count >= Row / Step)
        {
            _rows.Add(life.Look(Describe));
            _done.Clear();
        }
    }

    public override string ToString() => TextTable.Write(_rows);

    private string[] Describe(Turn turn)
    {
        var pauses = string.Concat(_done.Select(one => one is null ? '-' : ' ')).Split(' ');
        return
        [
            $"{_rows.Count * Row.TotalMinutes}",
            .. Done.Select(column => $"{_done.Count(one => one == column.Request)}"),
            $"{_done.Count(one => one is null) / (double)_done.Count:P0}",
            $"{pauses.Max(pause => pause.Length) * Step.TotalSeconds} s",
            .. Levels.Select(level => $"{turn.Player.City.HighestLevel(level.Type)}"),
            .. Purse.Select(total => $"{turn.Player.Purse[total]:N0}"),
        ];
    }
}
