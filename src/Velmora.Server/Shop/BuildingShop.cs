namespace Velmora.Server.Shop;

/// <summary>New buildings for the city.</summary>
internal static class BuildingShop
{
    /// <summary>How many the player's city can have.</summary>
    public static int MostOf(Turn turn, BuildingKind kind)
    {
        var boughtLots = turn.Player.City.Lots.Count - CityPlan.START_LOTS;
        var hasPermit = kind.Permit != default && turn.Player.Knowledge.Has(kind.Permit);
        return kind.Most + (kind.Lots > 0 ? boughtLots / kind.Lots : 0) + (hasPermit ? 1 : 0);
    }

    /// <summary>The client has chosen the place. A builder starts at once.</summary>
    public static Json Buy(Turn turn)
    {
        var city = turn.Player.City;
        var type = turn.One<E_EmpireBuildingType>("item");
        var kind = turn.Economy.Buildings.GetValueOrDefault(type);
        Refuse.If(kind is null or { Price: 0 }, "not_for_sale");
        Refuse.If(city.Buildings.Count(building => building.Type == type) >= MostOf(turn, kind), "too_many");

        var first = kind.Levels[1];
        var isOpen = turn.Meets(first.Requirements) && turn.Player.Knowledge.Has(kind.Research);
        Refuse.Unless(isOpen, "requirements_not_met");
        turn.Player.Purse.Pay(kind.Currency, kind.Price);

        var (x, y) = Places.Corner(turn);
        var building = city.Add(type, level: 0, x, y);
        building.Upgrade = turn.In(first.Time);
        Places.RefuseBadPlace(city, building);
        Refuse.Unless(turn.HasBuilders(), "no_free_builder");
        return new Json
        {
            ["building_id"] = building.Id,
            ["upgrade_time_left"] = building.Upgrade,
            ["sell_" + kind.Currency.WireName] = kind.SellPrice,
        };
    }
}
