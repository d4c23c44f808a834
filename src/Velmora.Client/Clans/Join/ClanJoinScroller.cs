namespace Velmora.Managers;

/// <summary>The clans that can be joined.</summary>
public sealed class ClanJoinScroller() : CellList<ClanJoinListData, ClanJoinInfoCellview>(size: 158)
{
    private IReadOnlyList<ClanJoinListData> dataList = [];

    public void UpdateData(IReadOnlyList<ClanJoinListData> p_clans)
    {
        dataList = p_clans;
        Reload();
    }

    protected override IReadOnlyList<ClanJoinListData> Items => dataList;
}
