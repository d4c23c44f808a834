namespace Velmora.Server.Shop;

/// <summary>Which special offers a player has, and what happens when one is bought.</summary>
internal static class SpecialOffers
{
    public static Value List(Turn turn) =>
        [.. turn.Economy.Offers.Where(offer => offer.When.IsNear(turn)).Select(offer => Describe(turn, offer))];

    /// <summary>Whether the one for newcomers can be bought now.</summary>
    public static bool HasStarterDeal(Turn turn) => turn.Economy.Offers.Any(offer =>
        offer.Type is E_SpecialOfferType.START && offer.When.IsOn(turn, turn.Now)
        && StockOf(turn, offer.Parts[0], TimeOf(turn, offer).Start) > 0);

    /// <summary>All that can be bought of them, in the order in which the client counts it.</summary>
    public static IEnumerable<Product> Products(Turn turn) => turn.Economy.Offers.SelectMany(offer => Enumerable
        .Range(0, offer.Type is E_SpecialOfferType.C ? offer.Parts[1].Content.Count : offer.Parts.Count)
        .Select(index => new Product(
            $"offer{offer.Number}_{index}",
            turn.Economy.PricePoints[PartOf(offer, index).Price],
            turn => Bring(turn, offer, index))));

    private static OfferPart PartOf(SpecialOffer offer, int index) =>
        offer.Parts[offer.Type is E_SpecialOfferType.B or E_SpecialOfferType.D ? index : 0];

    private static Json Bring(Turn turn, SpecialOffer offer, int index)
    {
        var (part, time) = (PartOf(offer, index), TimeOf(turn, offer));
        var now = turn.Now + Countdown.Slack;
        Refuse.If(now < offer.StartOf(part.Part, time) || turn.Now >= time.End, "offer_over");
        Refuse.If(StockOf(turn, part, time.Start) == 0, "sold_out");
        turn.Player.Customer.OffersBought.Add(NameOf(part, turn.DayOf(time.Start)));
        if (offer.Type is E_SpecialOfferType.START)
        {
            turn.Happened(Deed.starter_deal);
        }

        turn.Tell(turn.Player, E_InboxMessageType.successful_order_pack, new Notice { Words = { ["pack"] = $"{TextsOf(offer)}_title" } });
        var chosen = offer.Type is E_SpecialOfferType.C ? [offer.Parts[1].Content[index]] : Array.Empty<Portion>();
        return new Json { ["content"] = turn.Give([.. part.Content, .. chosen]), ["offers"] = List(turn) };
    }

    private static (DateTime Start, DateTime End) TimeOf(Turn turn, SpecialOffer offer) =>
        offer.When.Next(turn, turn.Now);

    private static string TextsOf(SpecialOffer offer) => $"special_offer_{offer.Number}";

    private static string NameOf(OfferPart part, DateTime day) => $"{day:yyyy-MM-dd} {part.Offer}.{part.Part}";

    /// <summary>If the server has travelled meanwhile, it may have begun on the day before or after.</summary>
    private static int StockOf(Turn turn, OfferPart part, DateTime start) => part.Stock
        - Enumerable.Range(-1, 3).Select(days => NameOf(part, turn.DayOf(start).AddDays(days)))
            .Sum(name => turn.Player.Customer.OffersBought.Count(bought => bought == name));

    private static Json Describe(Turn turn, SpecialOffer offer)
    {
        var (time, texts) = (TimeOf(turn, offer), TextsOf(offer));
        var json = new Json
        {
            ["offer_type"] = offer.Type,
            ["offer_id"] = offer.Number,
            ["animated_mascot"] = (int)offer.Look.Mascot,
            ["red_star"] = "",
            ["offer_title"] = $"{texts}_title",
            ["offer_subtitle"] = $"{texts}_subtitle",
            ["list_title"] = "special_offer_list",
            ["main_ui_title"] = $"{texts}_title",
            ["frame_color"] = offer.Look.Frame,
            ["deal_background"] = offer.Look.Background,
            ["starts_in"] = new Countdown(time.Start),
            ["ends_in"] = new Countdown(time.End),
        };
        foreach (var part in offer.ForSale)
        {
            var which = offer.Type switch
            {
                E_SpecialOfferType.B => part.Part == 1 ? "_small" : "_big",
                E_SpecialOfferType.D => $"_day{part.Part}",
                _ => "",
            };
            json["stock" + which] = StockOf(turn, part, time.Start);
            json["pricepoint" + which] = part.Price;
        }

        json["contents"] = offer.Type is E_SpecialOfferType.D
            ? [.. offer.Parts.Select(part => Describe(turn, part.Content))]
            : Describe(turn, offer.ForSale.SelectMany(part => part.Content));
        if (offer.Type is E_SpecialOfferType.C)
        {
            json["bonus_contents"] = Describe(turn, offer.Parts[1].Content);
        }

        return json;
    }

    private static Value Describe(Turn turn, IEnumerable<Portion> content) => [.. content.Select(portion =>
        new Json { ["item"] = WireWords.NameOf(portion.Item), ["amount"] = turn.Worth(portion.Amount) })];
}
