namespace Velmora.Server.Crimes;

/// <summary>Something that is found at a place.</summary>
public sealed record CrimeLoot(E_ItemType Item, E_CrimeBuildingType Place, IReadOnlyDictionary<int, int> Chances)
{
    /// <summary>In per cent. Between the levels that the table names it changes evenly.</summary>
    public double ChanceAt(int level)
    {
        var (below, above) = (Chances.Last(chance => chance.Key <= level), Chances.First(chance => chance.Key >= level));
        var share = above.Key == below.Key ? 0 : (double)(level - below.Key) / (above.Key - below.Key);
        return below.Value + (above.Value - below.Value) * share;
    }

    internal static CrimeLoot Read(Row row)
    {
        var loot = new CrimeLoot(row.One<E_ItemType>("item", prefix: "item_"), row.One<E_CrimeBuildingType>("place"), row.Numbered());
        TableProblem.If(loot.Item.CrimeBuilding != loot.Place, $"{loot.Item} belongs to {loot.Item.CrimeBuilding}");
        return loot;
    }
}
