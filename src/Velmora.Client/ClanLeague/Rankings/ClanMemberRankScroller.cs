namespace Velmora.Managers;

/// <summary>The members by what they have done for the league, or for one goal.</summary>
public sealed class ClanMemberRankScroller() : CellList<ClanLeagueMemberRankData, ClanMemberRankCellview>(size: 158)
{
    private IReadOnlyList<ClanLeagueMemberRankData> membersRankingList = [];

    public void UpdateData(IReadOnlyList<ClanLeagueMemberRankData> p_members)
    {
        membersRankingList = p_members;
        Reload();
    }

    protected override IReadOnlyList<ClanLeagueMemberRankData> Items => membersRankingList;
}
