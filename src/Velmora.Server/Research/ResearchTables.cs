namespace Velmora.Server.Research;

/// <summary>What the tables say about research, the workshop and the library.</summary>
public sealed class ResearchTables
{
    private readonly IReadOnlyDictionary<E_ItemType, int> _books;

    internal ResearchTables(TableFolder tables)
    {
        var place = 0;
        Tree = tables.Read("researches", row => ResearchKind.Read(row, place++), research => research.Type);
        Packs = tables.Read("research_packs", PointsPack.Read, pack => pack.Name);
        Recipes = tables.Read("recipes", Recipe.Read, recipe => recipe.Booster);
        _books = tables.ReadNumbers<E_ItemType>("library_books", "book", "chance", prefix: "item_");
    }

    /// <summary>In the order of the tree, which never changes.</summary>
    public IReadOnlyDictionary<E_ResearchType, ResearchKind> Tree { get; }
    public IReadOnlyDictionary<string, PointsPack> Packs { get; }
    public IReadOnlyDictionary<E_ItemType, Recipe> Recipes { get; }

    /// <summary>One of those that the library finishes.</summary>
    public E_ItemType DrawBook(Random chance) => chance.Draw(_books, book => book.Value).Key;
}
