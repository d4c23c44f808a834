namespace Velmora.Managers;

/// <summary>Bosses or weapons, four in a line.</summary>
public sealed class CollectionScroller : CellList
{
    private const double LINE_HEIGHT = 386;

    private IReadOnlyList<ItemCollected> items = [];
    private IReadOnlyList<string> newItems = [];

    public CollectionScroller() => Columns = 4;

    public required Action<ItemCollected> Selected { get; init; }

    public void Display(IReadOnlyList<ItemCollected> p_items, IReadOnlyList<string> p_newItems, bool p_staysInPlace)
    {
        (items, newItems) = (p_items, p_newItems);
        if (p_staysInPlace)
        {
            Refresh();
        }
        else
        {
            Reload();
        }
    }

    protected override int GetNumberOfCells() => items.Count;

    protected override double GetCellViewSize(int row) => LINE_HEIGHT;

    protected override string GetCellName(int row) => items[row].Key;

    protected override Node GetCellView(int row)
    {
        var (cell, item) = (GetCell<ItemCollectionCard>(), items[row]);
        cell.SetData(item, newItems.Contains(item.name), () => Selected(item));
        return cell;
    }
}
