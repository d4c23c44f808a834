namespace Velmora.Managers;

/// <summary>The things of an offer, a line each.</summary>
public sealed class SpecialOfferScroller : CellList
{
    private const double CELL_HEIGHT = 126;

    private IReadOnlyList<ItemData> items = [];

    public void UpdateData(IReadOnlyList<ItemData> p_items)
    {
        items = p_items;
        Refresh();
    }

    protected override int GetNumberOfCells() => items.Count;

    protected override double GetCellViewSize(int row) => CELL_HEIGHT;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<SpecialOfferCellview>();
        cell.SetData(items[row]);
        return cell;
    }
}
