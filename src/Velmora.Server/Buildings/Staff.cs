namespace Velmora.Server.Buildings;

/// <summary>Other players' people who work in a library. Each finds a book more.</summary>
internal static class Staff
{
    extension(Turn turn)
    {
        /// <summary>What the library finds in a day.</summary>
        public int BooksOf(Building library) => turn.KindOf(library).At(library.Level) is { } level
            ? level[Yield.daily_books] + StaffOf(library).Count
            : 0;
    }

    public static Json List(Turn turn)
    {
        var library = Library(turn);
        return new Json
        {
            ["friends"] = [.. StaffOf(library).Select(one => Describe(turn, library, one.Key, turn.PlayerWith(one.Value)))],
            ["hire_cost"] = Fee(turn),
        };
    }

    /// <summary>Anybody from town who has nothing to do there yet.</summary>
    public static Json Hire(Turn turn)
    {
        var library = Library(turn);
        var place = FreePlace(turn, library);
        var people = turn.Get<Town>(0).Tenants.Values.Except(StaffOf(library).Values).ToList();
        Refuse.If(people.Count == 0, "nobody_there");
        turn.Player.Purse.Pay(Gold, Fee(turn));
        return Employ(turn, library, place, turn.PlayerWith(turn.Chance.Draw(people)));
    }

    private static int Fee(Turn turn) => turn.Economy.Favours["hire_gangster"].Amount.Pieces;

    private static Dictionary<int, long> StaffOf(Building building) => building.Staff ?? [];

    private static Building Library(Turn turn)
    {
        var building = turn.Building();
        Refuse.Unless(building is { Type: E_EmpireBuildingType.library, Level: > 0 }, "no_work_there");
        return building;
    }

    private static int FreePlace(Turn turn, Building library)
    {
        var place = turn.Number("position", least: 1, most: Workplaces.COUNT);
        var staff = StaffOf(library);
        Refuse.If(staff.ContainsKey(place), "position_taken");
        Refuse.If(Workplaces.Above(place) is { } above && !staff.ContainsKey(above), "position_locked");
        return place;
    }

    private static Json Employ(Turn turn, Building library, int place, Player player)
    {
        (library.Staff ??= [])[place] = player.Id;
        return Describe(turn, library, place, player).Add(new Json { ["daily_books"] = turn.BooksOf(library) });
    }

    private static Json Describe(Turn turn, Building library, int place, Player player) => turn.Introduce(player).Add(new Json
    {
        ["clan_name"] = player.Account.Clan is { } clan ? turn.Get<Clan>(clan).Name : "",
        ["assigned"] = library.Type,
        ["position"] = place,
        ["real_friend"] = Value.Boolean(player.Account.Home is null),
    });
}
