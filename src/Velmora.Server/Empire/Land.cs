namespace Velmora.Server.Empire;

/// <summary>
/// The lots of a city. Each costs more than the one before, wherever it lies, and research says how many there may be.
/// Only land beside one's own is for sale, so that a city grows together.
/// </summary>
internal static class Land
{
    private const int LotsPerResearch = 3;
    private const string LandResearch = "land_explorer_";

    public static Json List(Turn turn)
    {
        var (owned, most) = (turn.Player.City.Lots, MostToBuy(turn));
        var price = NextPrice(turn);
        return new Json
        {
            ["areas"] = [.. CityPlan.Lots.Select(lot => new Json
            {
                ["area"] = lot.id,
                ["x"] = lot.x,
                ["y"] = lot.y,
                ["width"] = lot.width,
                ["height"] = lot.height,
                ["status"] = owned.Contains(lot.id) ? "owned" : most > 0 && IsForSale(turn, lot) ? "purchaseable" : "locked",
            })],
            ["next_area"] = new Json { ["cash"] = price.Cash, ["building_permit"] = price.Permits },
            ["max_areas"] = most,
        };
    }

    public static Json Buy(Turn turn)
    {
        var (city, number) = (turn.Player.City, turn.Number("area"));
        var lot = CityPlan.Lots.FirstOrDefault(lot => lot.id == number) ?? throw new Refusal("unknown_area");
        Refuse.If(city.Lots.Contains(number), "already_yours");
        Refuse.Unless(IsForSale(turn, lot), "not_for_sale");
        Refuse.If(city.Lots.Count - CityPlan.START_LOTS >= MostToBuy(turn), "research_needed");

        var price = NextPrice(turn);
        turn.Player.Purse.Pay(Cash, price.Cash);
        turn.Player.Bag.Use(E_ItemType.item_building_permit, price.Permits);
        city.Lots.Add(number);
        turn.Happened(Deed.area_buy);
        return new Json
        {
            ["area"] = number,
            ["building_permit"] = turn.Player.Bag.Items.GetValueOrDefault(E_ItemType.item_building_permit),
        };
    }

    /// <summary>How many lots the player may have bought.</summary>
    public static int MostToBuy(Turn turn) =>
        LotsPerResearch * turn.Player.Knowledge.Done.Count(research => $"{research}".StartsWith(LandResearch));

    public static LotPrice NextPrice(Turn turn) => turn.Economy.LotPrices.GetValueOrDefault(
        turn.Player.City.Lots.Count - CityPlan.START_LOTS + 1, new LotPrice(0, 0, 0));

    public static bool IsForSale(Turn turn, CityLot lot) =>
        CityPlan.Lots.Any(owned => turn.Player.City.Lots.Contains(owned.id) && lot.LiesBeside(owned));
}
