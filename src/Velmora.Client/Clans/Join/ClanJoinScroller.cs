namespace Velmora.Managers;

/// <summary>The clans that can be joined.</summary>
public sealed class ClanJoinScroller : CellList
{
    private const double ROW_HEIGHT = 158;

    private IReadOnlyList<ClanJoinListData> _dataList = [];

    public void UpdateData(IReadOnlyList<ClanJoinListData> p_clans)
    {
        _dataList = p_clans;
        Reload();
    }

    protected override int GetNumberOfCells() => _dataList.Count;

    protected override double GetCellViewSize(int row) => ROW_HEIGHT;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<ClanJoinInfoCellview>();
        cell.SetData(_dataList[row]);
        return cell;
    }
}
