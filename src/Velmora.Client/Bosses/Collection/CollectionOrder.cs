namespace Velmora.Data;

/// <summary>Which part of a collection shows.</summary>
public enum E_CollectionFilter
{
    all,

    /// <summary>There is more than one of them.</summary>
    ready,
    missing,
}

public enum E_CollectionSorting { stars, power, level, colour }

public static class CollectionOrder
{
    public static bool IsIn(this ItemCollected p_item, E_CollectionFilter p_filter) => p_filter switch
    {
        E_CollectionFilter.ready => p_item.CanMerge,
        E_CollectionFilter.missing => !p_item.IsOwned,
        _ => true,
    };

    /// <summary>The player's own always come first, and of the same worth the rarer ones.</summary>
    public static IReadOnlyList<ItemCollected> Arrange(
        this IEnumerable<ItemCollected> p_items, E_CollectionFilter p_filter, E_CollectionSorting p_sorting) =>
    [
        .. p_items.Where(item => item.IsIn(p_filter))
            .OrderByDescending(item => item.IsOwned)
            .ThenByDescending(item => p_sorting switch
            {
                E_CollectionSorting.power => item.Power,
                E_CollectionSorting.level => item.level,
                E_CollectionSorting.colour => (int)item.color,
                _ => item.rarity,
            })
            .ThenByDescending(item => item.rarity)
            .ThenBy(item => LocalizationManager.SortingKey(item.Title), StringComparer.Ordinal),
    ];
}
