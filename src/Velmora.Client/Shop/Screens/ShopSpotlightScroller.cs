namespace Velmora.Managers;

/// <summary>The shop's window: packs, and under them the portraits of the day.</summary>
public sealed class ShopSpotlightScroller : CellList
{
    private const double PACK_HEIGHT = 566;
    private const double AVATARS_HEIGHT = 700;

    public ShopSpotlightScroller() => (ColumnWidth, IsLastLineCentred) = (1180, true);

    private static List<SpotlightData> Data => SharedData.shopData.spotlightList;

    protected override int GetNumberOfCells() => Data.Count;

    protected override double GetCellViewSize(int p_row) => Data[p_row] is ShopPackData ? PACK_HEIGHT : AVATARS_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        if (Data[p_row] is ShopPackData pack)
        {
            var cell = GetCell<ShopPacksCellView>();
            cell.SetData(pack);
            return cell;
        }

        var avatars = GetCell<ShopAvatarRowCellView>();
        avatars.SetData(((AvatarPackData)Data[p_row]).avatarDataList);
        return avatars;
    }
}
