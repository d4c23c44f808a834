namespace Velmora.Server.Shop;

/// <summary>
/// The packs in the shop's window. Each player finds others there, and each stays for some days. What luck decides about their content
/// follows from when they go, so it needn't be kept.
/// </summary>
internal static class ShopPacks
{
    private const int InWindow = 4;

    public static Value List(Turn turn)
    {
        Decorate(turn);
        return [.. turn.Player.Customer.Packs.Where(shown => StockOf(turn, shown) > 0).Select(shown =>
        {
            var pack = turn.Economy.ShopPacks[shown.Pack];
            return new Json
            {
                ["item"] = pack.Type,
                ["gold"] = pack.Gold,
                ["stock"] = StockOf(turn, shown),
                ["pack_type"] = pack.Kind,
                ["item_count"] = pack.Items,
                ["expires"] = new Countdown(shown.Ends),
                ["content"] = [.. ThingsIn(turn, pack, shown).Select(thing => (Value)thing.Describe(turn))],
            };
        })];
    }

    /// <summary>Until the next pack comes in place of another one, or the next portrait.</summary>
    public static Countdown NextNews(Turn turn) => new(turn.Player.Customer.Packs.Select(shown => shown.Ends).Append(turn.Tomorrow).Min());

    /// <summary>At the log-in: something new lies in the window, which the player hasn't seen since something went.</summary>
    public static void TellNews(Turn turn)
    {
        if (turn.Player.Customer.Packs.Count(shown => IsThere(turn, shown)) < InWindow)
        {
            turn.Player.Presence.Missed[E_NotificationZoneType.shop_spotlight] = "";
        }
    }

    public static Json Buy(Turn turn)
    {
        Decorate(turn);
        var type = turn.One<E_ShopPackType>("item");
        var shown = turn.Player.Customer.Packs.Find(shown => shown.Pack == type);
        Refuse.If(shown is null, "not_for_sale");
        Refuse.If(StockOf(turn, shown) == 0, "sold_out");
        var (pack, finishedJobs) = (turn.Economy.ShopPacks[type], turn.FinishedJobs());
        turn.Player.Purse.Pay(Gold, pack.Gold);
        shown.Sold++;
        var things = ThingsIn(turn, pack, shown);
        var chosen = pack.Kind is E_PackType.gamble
            ? Enumerable.Range(0, pack.Items).Select(_ => turn.Chance.Draw(things)).GroupBy(thing => thing).ToList()
            : [.. things.GroupBy(thing => thing)];
        return new Json
        {
            ["content"] = [.. chosen.SelectMany(thing => thing.Key.Give(turn, thing.Count())).Select(given => (Value)given)],
            ["job_completed"] = turn.FinishedJobs() > finishedJobs ? 1 : 0,
            ["new_items"] = chosen.Exists(thing => thing.Key.IsLoot(turn.Economy)) ? 1 : 0,
        }.Add(turn.DescribeMansion()).Add(turn.DescribeArmoury());
    }

    /// <summary>A pack can also go because the tables don't have it any more.</summary>
    private static bool IsThere(Turn turn, ShownPack shown) => shown.Ends > turn.Now && turn.Economy.ShopPacks.ContainsKey(shown.Pack);

    private static int StockOf(Turn turn, ShownPack shown) => turn.Economy.ShopPacks[shown.Pack].Stock - shown.Sold;

    /// <summary>What has gone is replaced by something else.</summary>
    private static void Decorate(Turn turn)
    {
        var shown = turn.Player.Customer.Packs;
        shown.RemoveAll(pack => !IsThere(turn, pack));
        while (shown.Count < InWindow)
        {
            var others = turn.Economy.ShopPacks.Values.Where(pack => !shown.Exists(one => one.Pack == pack.Type));
            var next = turn.Chance.Draw(others, pack => pack.Weight);
            shown.Add(new ShownPack { Pack = next.Type, Ends = turn.Now + next.Stays });
        }
    }

    private static List<PackThing> ThingsIn(Turn turn, ShopPack pack, ShownPack shown)
    {
        var chance = new Random((int)(shown.Ends.Ticks / TimeSpan.TicksPerSecond % int.MaxValue));
        return [.. pack.Content.Select(line => line.Pick(turn.Economy, chance))];
    }
}

/// <summary>A pack that a player finds in the window.</summary>
public sealed class ShownPack
{
    public E_ShopPackType Pack { get; set; }
    public DateTime Ends { get; set; }
    public int Sold { get; set; }
}

/// <param name="Items">How many things a gamble gives.</param>
/// <param name="Stays">In the window.</param>
/// <param name="Weight">How likely it comes, compared with the others.</param>
public sealed record ShopPack(E_ShopPackType Type, int Gold, int Stock, E_PackType Kind, int Items, TimeSpan Stays, int Weight)
{
    internal IReadOnlyList<PackLine> Content { get; private init; } = [];

    internal static ShopPack Read(Row row) => new(
        row.One<E_ShopPackType>("pack"),
        row.Number("gold", least: 1),
        row.Number("stock", least: 1),
        row.One<E_PackType>("kind"),
        row.Number("items"),
        row.Time("stays"),
        row.Number("weight", least: 1))
    {
        Content = [.. row.Parts("content").Select(PackLine.Read)],
    };
}
