using System.Text.Json.Nodes;
using Velmora.Server;
using Velmora.Server.Buildings;

namespace Velmora.Balancing;

/// <summary>Somebody who looks in at certain hours, collects all that is ready and builds what is cheapest.</summary>
internal sealed class Visitor
{
    private static readonly TimeSpan Step = TimeSpan.FromMinutes(1);

    private readonly GameServer _server;
    private readonly JumpingClock _clock;
    private readonly Habits _habits;
    private readonly long _player;
    private readonly List<BuildingKind> _forSale;

    private Visitor(GameServer server, JumpingClock clock, Habits habits, long player, List<BuildingKind> forSale) =>
        (_server, _clock, _habits, _player, _forSale) = (server, clock, habits, player, forSale);

    public static async Task<Visitor> Register(GameServer server, JumpingClock clock, Habits habits)
    {
        var player = (string)(await server.Ask(player: null, "user_register"))["user_id"]!;
        var kinds = await server.Do(turn => turn.Economy.Buildings.Values.ToList());
        var forSale = kinds.Where(kind => kind.Price > 0 && !kind.Type.IsDecoration).OrderBy(kind => kind.Price).ToList();
        return new Visitor(server, clock, habits, long.Parse(player), forSale);
    }

    public async Task PlayADay(Diary diary)
    {
        var midnight = _clock.Now.Date;
        foreach (var hour in _habits.Hours)
        {
            var end = midnight + TimeSpan.FromHours(hour) + _habits.Length;
            var stop = "";
            for (_clock.Now = end - _habits.Length; _clock.Now <= end; _clock.Now += Step)
            {
                await DoAll(diary);
                stop = await DoAll(diary);
            }

            diary.EndVisit(_clock.Now, stop);
        }

        diary.Note(await Buildings(), await Ask("user_data"));
        _clock.Now = midnight.AddDays(1);
    }

    /// <summary>Does one thing after the other, as fast as a hand can.</summary>
    public async Task PlayFirstVisit(FirstVisit diary)
    {
        for (var end = _clock.Now + _habits.Length; _clock.Now < end; _clock.Now += FirstVisit.Step)
        {
            await diary.Note(await DoNext(), async () => (await Buildings(), await Ask("user_data")));
        }
    }

    /// <returns>What keeps the player from building more: the builder, or the first thing that is missing.</returns>
    private async Task<string> DoAll(Diary diary)
    {
        var stop = "";
        foreach (var wish in await Wishes())
        {
            var error = await Try(wish);
            if (error is null && wish.Request is "building_upgrade_confirm")
            {
                diary.NoteUpgrade(_clock.Now);
            }
            else if (error is "no_free_builder")
            {
                return "builder";
            }
            else if (stop.Length == 0 && error?.StartsWith("not_enough_") is true)
            {
                stop = error["not_enough_".Length..];
            }
        }

        return stop;
    }

    /// <returns>What it was; nothing if there is nothing to do.</returns>
    private async Task<string?> DoNext()
    {
        foreach (var wish in await Wishes())
        {
            if (await Try(wish) is null)
            {
                return wish.Request;
            }
        }

        return null;
    }

    /// <summary>What the player would do now, the most urgent first. The server refuses what isn't possible yet.</summary>
    private async Task<IEnumerable<Wish>> Wishes()
    {
        await Ask("city_block_sell");
        var (buildings, cash) = (await Buildings(), (int)(await Ask("user_data"))["cash"]!);
        return [.. Harvests(buildings), .. Productions(buildings), .. Upgrades(buildings), .. Purchases(buildings, cash)];
    }

    private static IEnumerable<Wish> Harvests(IEnumerable<JsonNode> buildings)
    {
        foreach (var building in buildings)
        {
            if ((int)building["upgrade_time_left"]! == 0)
            {
                yield return new("building_upgrade_confirm", ("building_id", building["id"]!));
            }

            if ((int)building["produce_time_left"]! == 0 || (string)building["type"]! == "city_block")
            {
                yield return new("building_produce_collect", ("building_id", building["id"]!));
            }
        }
    }

    /// <summary>Each works on what brings most until the player can collect it.</summary>
    private IEnumerable<Wish> Productions(IEnumerable<JsonNode> buildings)
    {
        const string Prefix = "produce_";
        foreach (var building in buildings.Where(building => (int)building["produce_time_left"]! < 0))
        {
            var choices = building["current_level"]!.AsObject()
                .Where(member => member.Key.StartsWith(Prefix))
                .Select(member => (Minutes: int.Parse(member.Key[Prefix.Length..]), Yield: (int)member.Value!))
                .ToList();
            if (choices.Count > 0)
            {
                var best = choices.MaxBy(choice => choice.Yield / HoursUntilCollected(choice.Minutes));
                yield return new("building_produce", ("building_id", building["id"]!), ("produce", best.Minutes));
            }
        }
    }

    private static IEnumerable<Wish> Upgrades(IEnumerable<JsonNode> buildings) => buildings
        .Where(building => (int)building["upgrade_time_left"]! < 0 && (int)building["current_level"]!["is_last_level"]! == 0)
        .OrderBy(building => (int)building["upgrade_info"]!["cash"]!)
        .Select(building => new Wish("building_upgrade", ("building_id", building["id"]!)));

    /// <summary>The kinds that the city has fewest of come first.</summary>
    private IEnumerable<Wish> Purchases(IReadOnlyList<JsonNode> buildings, int cash)
    {
        var owned = buildings.CountBy(building => (string)building["type"]!).ToDictionary();
        foreach (var kind in _forSale.Where(kind => kind.Price <= cash).OrderBy(kind => owned.GetValueOrDefault($"{kind.Type}")))
        {
            if (FindPlace(kind.Type, buildings) is var (x, y))
            {
                yield return new("shop_buy_building", ("item", kind.Type), ("x", x), ("y", y));
            }
        }
    }

    private double HoursUntilCollected(int minutes)
    {
        var ready = _clock.Now.AddMinutes(minutes);
        var visits =
            from day in Enumerable.Range(0, 3)
            from hour in _habits.Hours
            select new DateTimeOffset(_clock.Now.Date, TimeSpan.Zero).AddDays(day).AddHours(hour);
        var next = visits.First(visit => visit + _habits.Length >= ready);
        return ((next > ready ? next : ready) - _clock.Now).TotalHours;
    }

    private static (int X, int Y)? FindPlace(E_EmpireBuildingType type, IEnumerable<JsonNode> buildings)
    {
        var size = Footprints.SizeOf(type);
        var taken = buildings.SelectMany(CellsOf).ToHashSet();
        var lots = CityPlan.Lots.Take(CityPlan.START_LOTS).ToList();
        var corners =
            from lot in lots
            from x in Enumerable.Range(lot.x, lot.width)
            from y in Enumerable.Range(lot.y, lot.height)
            select (x, y);
        return corners.Where(IsFree).Select(corner => ((int, int)?)corner).FirstOrDefault();

        bool IsFree((int X, int Y) corner) => Cells(corner.X, corner.Y, size).All(cell =>
            !taken.Contains(cell) && lots.Exists(lot => lot.Holds(cell.X, cell.Y)));
    }

    private static IEnumerable<(int X, int Y)> CellsOf(JsonNode building)
    {
        var size = Footprints.SizeOf(Enum.Parse<E_EmpireBuildingType>((string)building["type"]!));
        return Cells((int)building["x"]!, (int)building["y"]!, size);
    }

    private static IEnumerable<(int X, int Y)> Cells(int left, int top, int size) =>
        from x in Enumerable.Range(left, size)
        from y in Enumerable.Range(top, size)
        select (x, y);

    private async Task<List<JsonNode>> Buildings() =>
        [.. (await Ask("user_buildings"))["buildings"]!.AsArray().OfType<JsonNode>()];

    private async Task<string?> Try(Wish wish) => (string?)(await Ask(wish.Request, wish.Members))["error"];

    private Task<JsonNode> Ask(string request, params (string, object)[] members) =>
        _server.Ask(_player, request, members);
}

/// <summary>Something that a player wants from the server.</summary>
internal sealed record Wish(string Request, params (string Name, object Value)[] Members);
