namespace Velmora.Server.Shop;

/// <summary>At times packs of gold hold more.</summary>
/// <param name="Name">Players read the text "gold_sale_" and this.</param>
/// <param name="Extra">How much more, in per cent.</param>
public sealed record GoldSale(string Name, Recurrence When, int Extra)
{
    internal static GoldSale Read(Row row) => new(row.Text("sale"), Recurrence.Read(row), row.Number("extra", least: 1));

    /// <summary>Players hear of one at a time, and have to get what it says.</summary>
    internal static void CheckPair(GoldSale sale, GoldSale earlier) =>
        TableProblem.If(sale.When.Meets(earlier.When), $"{sale.Name} and {earlier.Name} are sometimes there at the same time");

    /// <summary>The one that the player has or soon will have, if there is any.</summary>
    internal static Json Describe(Turn turn)
    {
        var sales = turn.Economy.GoldSales.Where(sale => sale.When.IsNear(turn));
        if (sales.MinBy(sale => sale.When.Next(turn, turn.Now)) is not { } sale)
        {
            return new Json();
        }

        var (start, end) = sale.When.Next(turn, turn.Now);
        return new Json
        {
            ["sale"] = new Json
            {
                ["starts_in"] = new Countdown(start),
                ["ends_in"] = new Countdown(end),
                ["sale_type"] = $"gold_sale_{sale.Name}",
                ["pct_extra"] = sale.Extra,
            },
        };
    }

    /// <summary>What stood on the button, also if it was tapped in the sale's last moment.</summary>
    internal static int GoldIn(Turn turn, GoldPack pack) => turn.Economy.GoldSales
        .Where(sale => sale.When.IsOn(turn, turn.Now) || sale.When.IsOn(turn, turn.Now - Countdown.Slack))
        .Select(sale => (int)Math.Round((1 + sale.Extra / 100.0) * pack.Gold))
        .FirstOrDefault(pack.Gold);
}
