namespace Velmora.Managers;

/// <summary>All buildings, in the order in which the server lists them.</summary>
public sealed class ShopBuildingsScroller : CellList<BuildingItemData, ShopBuildingItemCellView>
{
    public ShopBuildingsScroller()
        : base(size: 640) => ColumnWidth = 600;

    /// <summary>It stays where the player has scrolled to.</summary>
    public void UpdateScrollerData() => Refresh();

    protected override IReadOnlyList<BuildingItemData> Items => SharedData.shopData.buildingItemList;

    protected override string GetCellName(int p_row) => $"buy_{Items[p_row].buildingType}";
}
