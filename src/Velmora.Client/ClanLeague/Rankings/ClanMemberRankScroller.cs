namespace Velmora.Managers;

/// <summary>The members by what they have done for the league, or for one goal.</summary>
public sealed class ClanMemberRankScroller : CellList
{
    private const double ROW_HEIGHT = 158;

    private IReadOnlyList<ClanLeagueMemberRankData> _membersRankingList = [];

    public void UpdateData(IReadOnlyList<ClanLeagueMemberRankData> p_members)
    {
        _membersRankingList = p_members;
        Reload();
    }

    protected override int GetNumberOfCells() => _membersRankingList.Count;

    protected override double GetCellViewSize(int row) => ROW_HEIGHT;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<ClanMemberRankCellview>();
        cell.SetData(_membersRankingList[row]);
        return cell;
    }
}
