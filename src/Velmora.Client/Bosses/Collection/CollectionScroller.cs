namespace Velmora.Managers;

/// <summary>Bosses or weapons. Sorted anew, those who stay in sight walk to their new places.</summary>
public sealed class CollectionScroller : CellList
{
    private const double LINE_HEIGHT = 586;

    private IReadOnlyList<ItemCollected> items = [];
    private IReadOnlyList<string> newItems = [];

    public CollectionScroller() => ColumnWidth = 380;

    public required Action<ItemCollected> Selected { get; init; }

    private IEnumerable<ItemCollectionCard> Cards => Cells.Select(entry => (ItemCollectionCard)entry.Cell);

    /// <summary>For another collection: nobody walks over from the last one.</summary>
    public void Clear() => Display([], []);

    public void Display(IReadOnlyList<ItemCollected> p_items, IReadOnlyList<string> p_newItems)
    {
        var isSameOrder = p_items.Select(item => item.Key).SequenceEqual(items.Select(item => item.Key));

        // In a window of another size others may be in sight.
        _ = CellAt(0);
        var places = Cards.ToDictionary(card => card.ItemKey, card => card.PlaceNow);
        (items, newItems) = (p_items, p_newItems);
        if (isSameOrder)
        {
            Refresh();
            return;
        }

        Reload();

        // Whoever asks for a cell has all of them put in their places.
        _ = CellAt(0);
        foreach (var card in Cards.Where(_ => places.Count > 0))
        {
            card.MoveFrom(places.TryGetValue(card.ItemKey, out var place) ? place : null);
        }
    }

    protected override int GetNumberOfCells() => items.Count;

    protected override double GetCellViewSize(int p_row) => LINE_HEIGHT;

    protected override string GetCellName(int p_row) => $"card_{items[p_row].Key}";

    protected override Node GetCellView(int p_row)
    {
        var (cell, item) = (GetCell<ItemCollectionCard>(), items[p_row]);
        cell.SetData(item, newItems.Contains(item.name), () => Selected(item));
        return cell;
    }
}
