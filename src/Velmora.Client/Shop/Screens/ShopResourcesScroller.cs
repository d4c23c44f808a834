namespace Velmora.Managers;

/// <summary>The shelves: cash, boosters, shields and small things.</summary>
public sealed class ShopResourcesScroller : CellList<ShopItemData, ShopItemCellView>
{
    public ShopResourcesScroller()
        : base(size: 506) => ColumnWidth = 400;

    public void UpdateScrollerData() => Refresh();

    protected override IReadOnlyList<ShopItemData> Items => SharedData.shopData.resourcesItemList;

    protected override string GetCellName(int p_row) => Items[p_row].ItemName;
}
