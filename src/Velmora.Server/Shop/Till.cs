namespace Velmora.Server.Shop;

/// <summary>
/// Takes pocket money for what would cost money elsewhere. A little comes every day, and a full pocket takes no more.
/// </summary>
internal static class Till
{
    public static Json List(Turn turn) => new()
    {
        ["money"] = MoneyOf(turn),
        ["prices"] = Json.Of(Products(turn).Select(product => KeyValuePair.Create(product.Name, product.Cents)).Concat(turn.Economy.PricePoints)),
        ["gold"] = Json.Of(turn.Economy.GoldPacks.Values.Select(pack => KeyValuePair.Create(pack.Name, pack.Gold))),
    };

    public static Json Buy(Turn turn)
    {
        var name = turn.Text("product");
        var product = Products(turn).Concat(SpecialOffers.Products(turn)).FirstOrDefault(product => product.Name == name);
        Refuse.If(product is null, "not_for_sale");
        Pay(turn, product.Cents);
        var reply = product.Bring(turn);
        reply["till"] = List(turn);
        return reply;
    }

    private static IEnumerable<Product> Products(Turn turn) =>
    [
        .. turn.Economy.GoldPacks.Values.Select(pack => new Product(pack.Name, pack.Cents, turn => BringGold(turn, pack))),
        .. turn.Economy.VipChests.Values.Select(chests =>
            new Product($"vip_chest{chests.Level}", chests.Cents, turn => Vip.BuyGoldenChest(turn, chests.Level))),
    ];

    private static Json BringGold(Turn turn, GoldPack pack)
    {
        var gold = GoldSale.GoldIn(turn, pack);
        turn.Player.Purse.Earn(Gold, gold);
        turn.Tell(turn.Player, E_InboxMessageType.successful_order_gold, new Notice { Numbers = { ["amount"] = gold } });
        return new Json();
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
        var days = customer.LastDay == default ? 1 : Math.Max(0, (turn.Today - turn.DayOf(customer.LastDay)).Days);
        if (days > 0)
        {
            customer.Money = Math.Min(rules["most"], customer.Money + days * rules["a_day"]);
            customer.LastDay = turn.Now;
        }

        return customer.Money;
    }
}

/// <param name="Name">By which the client asks for it.</param>
/// <param name="Cents">In pocket money.</param>
/// <param name="Bring">Hands it over, and says what the client wants to know.</param>
internal sealed record Product(string Name, int Cents, Func<Turn, Json> Bring);

/// <param name="Cents">In pocket money.</param>
public sealed record GoldPack(int Number, int Gold, int Cents)
{
    public string Name => $"gold_pack{Number}";

    internal static GoldPack Read(Row row) =>
        new(row.Number("pack"), row.Number("gold", least: 1), row.Number("cents", least: 1));
}
