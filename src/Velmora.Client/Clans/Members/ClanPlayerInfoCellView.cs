namespace Velmora;

/// <summary>Somebody in a clan. A tap shows who it is.</summary>
public sealed class ClanPlayerInfoCellView : Node
{
    private readonly ListRow goldenBorder;
    private readonly PlaceMark positionImage;
    private readonly ProfileUIFrameViewManager profileUIManager;
    private readonly Label usernameLabel, roleLabel, trophiesLabel, corvanePowerLabel;
    private readonly TweenButton rowButton;

    private ClanMemberData _cachedClanMemberData = ClanMemberData.Nobody;

    public ClanPlayerInfoCellView() => Children =
    [
        rowButton = new TweenButton
        {
            Top = 5,
            Bottom = 5,
            animationTargetScale = 0.98,
            Tapped = () => PlayerProfileScreenManager.Open(_cachedClanMemberData.username),
            Children =
            [
                goldenBorder = new ListRow(),
                new Row
                {
                    Left = 22,
                    Right = 26,
                    Gap = 18,
                    Children =
                    [
                        positionImage = new PlaceMark(width: 62),
                        profileUIManager = new ProfileUIFrameViewManager(width: 104) { IsTouchable = false },
                        new Column
                        {
                            Grow = 1,
                            Gap = 2,
                            Children =
                            [
                                usernameLabel = new Label("", Letters.Name) { Left = 0, Right = 0, Align = Align.Left, IsPlain = true, Shrinks = true },
                                roleLabel = new Label("", Letters.Hint with { Size = 30 }) { Left = 0, Right = 0, Align = Align.Left },
                            ],
                        },
                        new Image(Pictures.Icon("trophy")) { Width = 46 },
                        trophiesLabel = new Label("", Letters.Number) { Width = 120, Align = Align.Left, Shrinks = true },
                        new Image(Pictures.Icon("power")) { Width = 46 },
                        corvanePowerLabel = new Label("", Letters.Number) { Width = 150, Align = Align.Left, Shrinks = true },
                    ],
                },
            ],
        },
    ];

    public void SetData(ClanMemberData p_member)
    {
        _cachedClanMemberData = p_member;
        rowButton.Name = p_member.username;
        positionImage.Place = p_member.position;
        profileUIManager.SetData(p_member.avatar, p_member.background, p_member.avatarFrame);
        (usernameLabel.Text, roleLabel.Text) = (p_member.username, p_member.clanRoleName);
        trophiesLabel.Text = $"x{Notation.SpacedNumber(p_member.trophies)}";
        corvanePowerLabel.Text = Notation.SpacedNumber(p_member.corvanePower);
        goldenBorder.IsChosen = p_member.username == SharedData.username;
    }
}
