namespace Velmora.Managers;

/// <summary>The members of a clan, the highest first.</summary>
public sealed class ClanMembersScroller : CellList
{
    private const double ROW_HEIGHT = 158;

    private IReadOnlyList<ClanMemberData> _dataList = [];

    /// <summary>What has changed in it doesn't move the list.</summary>
    public void UpdateData(IReadOnlyList<ClanMemberData> p_members)
    {
        _dataList = p_members;
        Refresh();
    }

    protected override int GetNumberOfCells() => _dataList.Count;

    protected override double GetCellViewSize(int row) => ROW_HEIGHT;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<ClanPlayerInfoCellView>();
        cell.SetData(_dataList[row]);
        return cell;
    }
}
