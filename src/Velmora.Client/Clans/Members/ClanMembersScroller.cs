namespace Velmora.Managers;

/// <summary>The members of a clan, the highest first.</summary>
public sealed class ClanMembersScroller() : CellList<ClanMemberData, ClanPlayerInfoCellView>(size: 158)
{
    private IReadOnlyList<ClanMemberData> dataList = [];

    /// <summary>What has changed in it doesn't move the list.</summary>
    public void UpdateData(IReadOnlyList<ClanMemberData> p_members)
    {
        dataList = p_members;
        Refresh();
    }

    protected override IReadOnlyList<ClanMemberData> Items => dataList;
}
