namespace Velmora.Server.Shop;

/// <summary>New buildings for the city.</summary>
internal static class BuildingShop
{
    /// <summary>The client has chosen the place. A builder starts at once.</summary>
    public static Json Buy(Turn turn)
    {
        var city = turn.Player.City;
        var type = turn.One<E_EmpireBuildingType>("item");
        var kind = turn.Economy.Buildings.GetValueOrDefault(type);
        Refuse.If(kind is null or { Price: 0 }, "not_for_sale");
        Refuse.If(city.Buildings.Count(building => building.Type == type) >= kind.Most, "too_many");

        var first = kind.Levels[1];
        Refuse.Unless(turn.Meets(first.Requirements), "requirements_not_met");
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
