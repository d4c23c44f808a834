namespace Velmora.Server.Shop;

/// <summary>Several things for pocket money, which come to each player on certain days and go again.</summary>
public sealed record SpecialOffer(int Number, IReadOnlyList<OfferPart> Parts)
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    public E_SpecialOfferType Type => Parts[0].Type;

    public OfferLook Look => Parts[0].Look;

    /// <summary>What can be bought by itself. The others are only chosen from.</summary>
    public IEnumerable<OfferPart> ForSale => Parts.Where(part => part.Stock > 0);

    public Recurrence When => Parts[0].When;

    /// <summary>From when on a part of it can be bought. Of some there is one a day, the last one on the last day.</summary>
    public DateTime StartOf(int part, (DateTime Start, DateTime End) time) =>
        Type is E_SpecialOfferType.D && part > 1 ? time.End - (Parts.Count - part + 1) * Day : time.Start;
}

/// <param name="Offer">To which it belongs.</param>
/// <param name="Part">Its number there.</param>
/// <param name="Stock">How often it can be bought each time.</param>
/// <param name="Price">By its name in the table of prices.</param>
public sealed record OfferPart(
    int Offer, E_SpecialOfferType Type, int Part, Recurrence When, int Stock, string Price, IReadOnlyList<Portion> Content)
{
    public required OfferLook Look { get; init; }

    internal static OfferPart Read(Row row, IReadOnlyDictionary<int, OfferLook> looks, IReadOnlyDictionary<string, int> prices)
    {
        var (offer, stock, price) = (row.Number("offer"), row.Number("stock"), row.Text("price"));
        TableProblem.If(!looks.ContainsKey(offer), $"{offer} has no row in special_offer_looks");
        TableProblem.If(stock > 0 && !prices.ContainsKey(price), $"{price} isn't in price_points");
        return new OfferPart(
            offer,
            row.One<E_SpecialOfferType>("type"),
            row.Number("part", least: 1),
            Recurrence.Read(row),
            stock,
            price,
            row.Portions("content"))
        {
            Look = looks[offer],
        };
    }
}

public sealed record OfferLook(int Offer, E_AnimatedCharacter Mascot, E_GradientFrameType Frame, E_GradientBackgroundType Background)
{
    internal static OfferLook Read(Row row) => new(
        row.Number("offer"),
        row.One<E_AnimatedCharacter>("mascot"),
        row.One<E_GradientFrameType>("frame"),
        row.One<E_GradientBackgroundType>("background"));
}
