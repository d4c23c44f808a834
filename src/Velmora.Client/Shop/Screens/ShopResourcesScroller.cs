namespace Velmora.Managers;

/// <summary>The shelves: cash, boosters, shields and small things, three in a line.</summary>
public sealed class ShopResourcesScroller : CellList
{
    private const double LINE_HEIGHT = 506;

    public ShopResourcesScroller() => Columns = 3;

    private static List<ShopItemData> Data => SharedData.shopData.resourcesItemList;

    public void UpdateScrollerData() => Refresh();

    protected override int GetNumberOfCells() => Data.Count;

    protected override double GetCellViewSize(int row) => LINE_HEIGHT;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<ShopItemCellView>();
        cell.SetData(Data[row]);
        return cell;
    }
}
