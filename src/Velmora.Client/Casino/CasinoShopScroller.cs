namespace Velmora.Managers;

/// <summary>The shelves of the casino's shop, three things in a line.</summary>
public sealed class CasinoShopScroller : CellList<CasinoShopItemData, CasinoShopItemView>
{
    public CasinoShopScroller()
        : base(size: 564) => Columns = 3;

    protected override IReadOnlyList<CasinoShopItemData> Items => SharedData.casinoData.shopItemList;
}
