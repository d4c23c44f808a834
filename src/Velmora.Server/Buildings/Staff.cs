namespace Velmora.Server.Buildings;

/// <summary>Friends of the player, or people hired in town, who work in the library. Each finds a book more.</summary>
internal static class Staff
{
    extension(Turn turn)
    {
        /// <summary>What the library finds in a day.</summary>
        public int BooksOf(Building library) => turn.KindOf(library).At(library.Level) is { } level
            ? level[Yield.daily_books] + StaffOf(library).Count
            : 0;

        /// <summary>Where somebody works for the player, if he does.</summary>
        public Building? WorkplaceOf(long person) =>
            turn.Player.City.Buildings.Find(building => StaffOf(building).ContainsValue(person));

        /// <summary>Which of the places there is his.</summary>
        public int PlaceOf(long person) =>
            turn.WorkplaceOf(person) is { } workplace ? StaffOf(workplace).First(one => one.Value == person).Key : 0;
    }

    public static Json List(Turn turn) => new()
    {
        ["friends"] = [.. StaffOf(Library(turn)).Values.Select(person => Friendships.Describe(turn, turn.PlayerWith(person)))],
        ["hire_cost"] = Fee(turn),
    };

    /// <summary>Anybody from town who isn't busy with the player already.</summary>
    public static Json Hire(Turn turn)
    {
        var library = Library(turn);
        var place = FreePlace(turn, library);
        var people = turn.Get<Town>(0).Tenants.Values.Except(turn.Player.Circle.Friends).Except(StaffOf(library).Values).ToList();
        Refuse.If(people.Count == 0, "nobody_there");
        turn.Player.Purse.Pay(Gold, Fee(turn));
        return Employ(turn, library, place, turn.Chance.Draw(people));
    }

    public static Json Assign(Turn turn)
    {
        var (library, friend) = (Library(turn), turn.PlayerNamed(turn.Text("username")));
        Refuse.Unless(turn.Player.Circle.Knows(friend.Id), "no_friend");
        Refuse.If(turn.WorkplaceOf(friend.Id) is not null, "works_already");
        Refuse.If(friend.Account.Power < Workplaces.LEAST_CORVANE_POWER, "too_weak");
        return Employ(turn, library, FreePlace(turn, library), friend.Id);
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
        var (place, staff) = (turn.Number("position", least: 1, most: Workplaces.COUNT), StaffOf(library));
        Refuse.If(staff.ContainsKey(place), "position_taken");
        Refuse.If(Workplaces.Above(place) is { } above && !staff.ContainsKey(above), "position_locked");
        return place;
    }

    private static Json Employ(Turn turn, Building library, int place, long person)
    {
        (library.Staff ??= [])[place] = person;
        return Friendships.Describe(turn, turn.PlayerWith(person)).Add(new Json { ["daily_books"] = turn.BooksOf(library) });
    }
}
