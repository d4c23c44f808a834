namespace Velmora.Managers;

/// <summary>The shelves of the casino's shop.</summary>
public sealed class CasinoShopScroller : CellList<CasinoShopItemData, CasinoShopItemView>
{
    public CasinoShopScroller()
        : base(size: 564) => ColumnWidth = 380;

    protected override IReadOnlyList<CasinoShopItemData> Items => SharedData.casinoData.shopItemList;
}
