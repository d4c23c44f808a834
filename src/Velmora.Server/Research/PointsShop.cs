namespace Velmora.Server.Research;

/// <summary>Research points for whoever can't wait. For cash they get dearer with each pack, until the next day.</summary>
internal static class PointsShop
{
    public static Value List(Turn turn) =>
        [.. turn.Economy.Research.Packs.Values.Select(pack => new Json
        {
            ["research_points"] = pack.ResearchPoints,
            [pack.Currency.WireName] = turn.PriceOf(pack),
        })];

    public static Json Buy(Turn turn)
    {
        var pack = turn.Economy.Research.Packs.GetValueOrDefault(turn.Text("item"));
        Refuse.If(pack is null, "not_for_sale");

        turn.Player.Purse.Pay(pack.Currency, turn.PriceOf(pack));
        turn.Player.Purse.Earn(ResearchPoints, pack.ResearchPoints);
        turn.Player.Knowledge.CountPack(turn, pack.Name);
        return new Json { ["pack1_price"] = turn.PriceOf(turn.Economy.Research.Packs["pack1"]) };
    }

    extension(Turn turn)
    {
        public int PriceOf(PointsPack pack)
        {
            var bought = turn.Player.Knowledge.PacksOf(turn, pack.Name);
            return (int)(turn.Worth(pack.Price) * Math.Pow(1 + pack.Dearer / 100.0, bought));
        }
    }
}
