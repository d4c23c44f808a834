namespace Velmora.Server.Shop;

/// <summary>
/// Takes pocket money for what would cost money elsewhere. A little comes every day, and a full pocket takes no more.
/// </summary>
internal static class Till
{
    private const string GoldPackName = "gold_pack";

    public static Json List(Turn turn)
    {
        var packs = turn.Economy.GoldPacks;
        return new Json
        {
            ["money"] = MoneyOf(turn),
            ["prices"] = Json.Of(packs.ToDictionary(pack => $"{GoldPackName}{pack.Key}", pack => pack.Value.Cents)),
            ["gold"] = Json.Of(packs.ToDictionary(pack => $"{GoldPackName}{pack.Key}", pack => pack.Value.Gold)),
        };
    }

    public static Json Buy(Turn turn)
    {
        var product = turn.Text("product");
        var isPack = int.TryParse(product.Replace(GoldPackName, ""), out var number);
        var pack = isPack ? turn.Economy.GoldPacks.GetValueOrDefault(number) : null;
        Refuse.If(pack is null, "not_for_sale");
        Pay(turn, pack.Cents);
        turn.Player.Purse.Earn(Gold, pack.Gold);
        turn.Tell(turn.Player, E_InboxMessageType.successful_order_gold, new Notice { Numbers = { ["amount"] = pack.Gold } });
        return new Json { ["till"] = List(turn) };
    }

    private static void Pay(Turn turn, int cents)
    {
        var left = MoneyOf(turn) - cents;
        Refuse.If(left < 0, "not_enough_money");
        turn.Player.Customer.Money = left;
    }

    private static int MoneyOf(Turn turn)
    {
        var (customer, rules) = (turn.Player.Customer, turn.Economy.PocketMoney);
        var days = customer.LastDay == default ? 1 : Math.Max(0, (turn.Now.Date - customer.LastDay).Days);
        if (days > 0)
        {
            customer.Money = Math.Min(rules["most"], customer.Money + days * rules["a_day"]);
            customer.LastDay = turn.Now.Date;
        }

        return customer.Money;
    }
}

/// <param name="Cents">In pocket money.</param>
public sealed record GoldPack(int Number, int Gold, int Cents)
{
    internal static GoldPack Read(Row row) =>
        new(row.Number("pack"), row.Number("gold", least: 1), row.Number("cents", least: 1));
}
