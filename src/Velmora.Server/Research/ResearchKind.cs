namespace Velmora.Server.Research;

/// <param name="Needs">The research that has to be done before.</param>
/// <param name="Respect">What has to be there; all else is spent.</param>
/// <param name="Laboratory">The level that it needs.</param>
public sealed record ResearchKind(
    E_ResearchType Type,
    E_ResearchType Needs,
    int Respect,
    int Laboratory,
    IReadOnlyList<Portion> Price)
{
    private static readonly string[] Books = ["common", "uncommon", "rare", "epic", "legendary"];

    /// <param name="place">In the tree.</param>
    internal static ResearchKind Read(Row row, int place) => new(
        row.One<E_ResearchType>("research"),
        row.OneOrNone<E_ResearchType>("needs") ?? E_ResearchType.unknown,
        row.Number("respect"),
        ResearchTree.LaboratoryLevelOf(place),
        [
            new(E_ItemType.item_research_points, new(row.Number("points", least: 1))),
            new(E_ItemType.item_cash, new(row.Number("cash", least: 1))),
            .. Books.Select(book => new Portion(Enum.Parse<E_ItemType>($"item_book_{book}"), new(row.Number(book))))
                .Where(books => books.Amount.Pieces > 0),
        ]);
}
