namespace Velmora.Managers;

/// <summary>The shelves of the casino's shop, three things in a line.</summary>
public sealed class CasinoShopScroller : CellList
{
    private const double LINE_HEIGHT = 564;

    public CasinoShopScroller() => Columns = 3;

    private static IReadOnlyList<CasinoShopItemData> Data => SharedData.casinoData.shopItemList;

    protected override int GetNumberOfCells() => Data.Count;

    protected override double GetCellViewSize(int row) => LINE_HEIGHT;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<CasinoShopItemView>();
        cell.SetData(Data[row]);
        return cell;
    }
}
