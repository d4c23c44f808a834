namespace Velmora;

/// <summary>Somebody in a clan, and how much he has done for its league.</summary>
public sealed class ClanMemberRankCellview : ClanMemberRow, ICell<ClanLeagueMemberRankData>
{
    private readonly PointsLabel pointsLabel;

    public ClanMemberRankCellview()
        : this(new PointsLabel { Left = 0, Right = 0, Align = Align.Right })
    {
    }

    private ClanMemberRankCellview(PointsLabel p_points)
        : base(new PointsButton(p_points)) => pointsLabel = p_points;

    public void SetData(ClanLeagueMemberRankData p_member)
    {
        Show(
            p_member.rankPosition,
            p_member.username,
            p_member.clanRole,
            p_member.avatar,
            p_member.background,
            p_member.avatar_frame,
            p_member.trophies);
        pointsLabel.Points = p_member.points;
    }

    private sealed class PointsButton : TweenButton
    {
        public PointsButton(Label p_points)
        {
            (Width, Height, Children) = (240, 80, [p_points]);
            Tapped = () => TooltipManager.Instance.ShowTooltip(
                LocalizationManager.GetMarkedValue("clan_member_rank_points_tooltip"), this, p_width: 600);
        }
    }
}
