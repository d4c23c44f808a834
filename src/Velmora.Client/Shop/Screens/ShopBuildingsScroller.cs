namespace Velmora.Managers;

/// <summary>All buildings, in the order in which the server lists them.</summary>
public sealed class ShopBuildingsScroller : CellList
{
    private const double CELL_HEIGHT = 640;

    private static List<BuildingItemData> Data => SharedData.shopData.buildingItemList;

    public ShopBuildingsScroller() => Columns = 2;

    /// <summary>It stays where the player has scrolled to.</summary>
    public void UpdateScrollerData() => Refresh();

    protected override int GetNumberOfCells() => Data.Count;

    protected override double GetCellViewSize(int row) => CELL_HEIGHT;

    protected override string GetCellName(int row) => $"buy_{Data[row].buildingType}";

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<ShopBuildingItemCellView>();
        cell.SetData(Data[row]);
        return cell;
    }
}
