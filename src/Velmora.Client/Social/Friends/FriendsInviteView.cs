namespace Velmora.Managers;

/// <summary>How many friends the player has, what they are worth, and how to get more.</summary>
public sealed class FriendsInviteView : Node
{
    private readonly Label statsTitleText, rewardsScrollerText;
    private readonly Label recruitedValueText, poweredValueText, assignedValueText, friendsRewardGoldText;
    private readonly Button viewDetailsButton;
    private readonly SignButton socialPageButton;
    private readonly FriendsInviteScroller friendsInviteScroller;

    public FriendsInviteView() => Children =
    [
        new Column
        {
            Left = 0,
            Right = 0,
            Top = 0,
            Gap = 20,
            Children =
            [
                statsTitleText = new Label("", Letters.Sentence) { Left = 10, Right = 10 },
                new Row
                {
                    Left = 0,
                    Right = 0,
                    Gap = 14,
                    Children =
                    [
                        Count("heart", "friends_recruited", out recruitedValueText),
                        Count("power", "friends_powered", out poweredValueText),
                        Count("book_common", "friends_assigned", out assignedValueText),
                    ],
                },
                new Row
                {
                    Left = 0,
                    Right = 0,
                    Gap = 30,
                    Children =
                    [
                        new Image(Pictures.Icon("gold")) { Width = 76 },
                        friendsRewardGoldText = new Label("", Letters.Sentence) { Grow = 1, Align = Align.Left },
                        viewDetailsButton = new Button("friends_details", Tone.Violet)
                        {
                            Width = 400, Tapped = () => ScreensManager.Instance.ShowScreen(E_ScreenName.RecruitedFriends),
                        },
                    ],
                },
            ],
        },
        rewardsScrollerText = new Label("", Letters.Sentence) { Left = 10, Right = 10, Top = 492 },
        friendsInviteScroller = new FriendsInviteScroller { Left = 0, Right = 0, Top = 590, Bottom = 150 },
        new Row
        {
            Bottom = 10,
            Gap = 30,
            Children =
            [
                new Button("friends_invite") { Width = 700, Tapped = InviteLinks.Share },
                socialPageButton = new SignButton("link", Tone.Violet)
                {
                    Name = "SocialPage", Width = 96, Height = 96, Tapped = () => SharedData.OpenAddress(SharedData.socialAddress),
                },
            ],
        },
    ];

    public void DisplayFriendsInformation()
    {
        var (friends, status) = (SharedData.friends, SharedData.friends.FriendStatus);
        statsTitleText.Text = LocalizationManager.GetMarkedValue("friends_stats_title");
        rewardsScrollerText.Text = LocalizationManager.GetMarkedValue("friends_rewards_title");
        recruitedValueText.Text = Notation.SpacedNumber(status.recruited);
        poweredValueText.Text = Notation.SpacedNumber(status.powered);
        assignedValueText.Text = Notation.SpacedNumber(status.assigned);
        friendsRewardGoldText.Text = LocalizationManager.GetMarkedValue(
            "friends_gold_earned", ("{amount}", Notation.SpacedNumber(friends.FriendRewardGold)));
        socialPageButton.IsActive = SharedData.socialAddress.Length > 0;
        viewDetailsButton.IsInteractable = status.recruited > 0;
        friendsInviteScroller.Refresh();
    }

    private static Node Count(string p_icon, string p_key, out Label p_value) => new()
    {
        Grow = 1,
        Height = 210,
        Look = new SkinLook(new Skin.Well()),
        Children =
        [
            new Column
            {
                Left = 10,
                Right = 10,
                Gap = 2,
                Children =
                [
                    new Image(Pictures.Icon(p_icon)) { Width = 76 },
                    p_value = new Label("", Letters.Number with { Size = 50 }),
                    new LocalizeString(p_key, Letters.Hint) { Left = 0, Right = 0, Shrinks = true },
                ],
            },
        ],
    };
}
