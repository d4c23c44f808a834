namespace Velmora.Managers;

/// <summary>The members by what they have done for the league, or for one goal.</summary>
public sealed class ClanMemberRankScroller() : CellList<ClanLeagueMemberRankData, ClanMemberRankCellview>(size: 158)
{
    private IReadOnlyList<ClanLeagueMemberRankData> _membersRankingList = [];

    public void UpdateData(IReadOnlyList<ClanLeagueMemberRankData> p_members)
    {
        _membersRankingList = p_members;
        Reload();
    }

    protected override IReadOnlyList<ClanLeagueMemberRankData> Items => _membersRankingList;
}
