namespace Velmora;

/// <summary>How much somebody has done for the clan.</summary>
public sealed class ClanMemberRankCellview : Node
{
    private readonly TweenButton row, pointsButton;
    private readonly ListRow goldenBorderObject;
    private readonly PlaceMark rankPositionBoxImage;
    private readonly ProfileUIFrameViewManager profileManager;
    private readonly Label memberUsernameLabel, memberClanRoleLabel, trophiesLabel, pointsLabel;

    private string username = "";

    public ClanMemberRankCellview() => Children =
    [
        row = new TweenButton
        {
            Top = 5,
            Bottom = 5,
            animationTargetScale = 0.98,
            Tapped = () => PlayerProfileScreenManager.Open(username),
            Children =
            [
                goldenBorderObject = new ListRow(),
                new Row
                {
                    Left = 22,
                    Right = 26,
                    Gap = 18,
                    Children =
                    [
                        rankPositionBoxImage = new PlaceMark(width: 62),
                        profileManager = new ProfileUIFrameViewManager(width: 104) { IsTouchable = false },
                        new Column
                        {
                            Grow = 1,
                            Gap = 2,
                            Children =
                            [
                                memberUsernameLabel = new Label("", Letters.Name) { Left = 0, Right = 0, Align = Align.Left, IsPlain = true, Shrinks = true },
                                memberClanRoleLabel = new Label("", Letters.Hint with { Size = 30 }) { Left = 0, Right = 0, Align = Align.Left },
                            ],
                        },
                        new Image(Pictures.Icon("trophy")) { Width = 46 },
                        trophiesLabel = new Label("", Letters.Number) { Width = 120, Align = Align.Left, Shrinks = true },
                        pointsButton = new TweenButton
                        {
                            Width = 240,
                            Height = 80,
                            Tapped = ShowClanPointsTooltip,
                            Children = [pointsLabel = new Label("", Letters.Number with { Colour = Palette.PaleGold }) { Left = 0, Right = 0, Align = Align.Right, Shrinks = true }],
                        },
                    ],
                },
            ],
        },
    ];

    public void SetData(ClanLeagueMemberRankData p_member)
    {
        username = row.Name = memberUsernameLabel.Text = p_member.username;
        goldenBorderObject.IsChosen = p_member.username == SharedData.username;
        rankPositionBoxImage.Place = p_member.rankPosition;
        profileManager.SetData(p_member.avatar, p_member.background, p_member.avatar_frame);
        memberClanRoleLabel.Text = p_member.clanRole;
        trophiesLabel.Text = $"x{Notation.SpacedNumber(p_member.trophies)}";
        pointsLabel.Text = LocalizationManager.GetKeyValue("points_value_upper", ("{points_value}", Notation.SpacedNumber(p_member.points)));
    }

    private void ShowClanPointsTooltip() =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("clan_member_rank_points_tooltip"), pointsButton, p_width: 600);
}
