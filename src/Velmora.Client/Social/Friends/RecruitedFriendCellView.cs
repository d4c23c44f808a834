using static Utility.Localization.LocalizationManager;

namespace Velmora.Utility.UI;

/// <summary>A friend. The mark at the end tells whether he works for the player, and why he may not.</summary>
public sealed class RecruitedFriendCellView : TweenButton, ICell<RecruitedFriend>
{
    private readonly ProfileUIFrameViewManager profileUIFrame;
    private readonly WrittenLabel usernameText, clannameText;
    private readonly Label corvanePowerValue;
    private readonly TweenButton assignedStatusImage, notAssignedStatusImage;

    private RecruitedFriend myRecruitedFriend = new();

    public RecruitedFriendCellView()
    {
        (animationTargetScale, Tapped) = (0.98, OpenRecruitedFriendProfile);
        Children =
        [
            new ListRow { Top = 6, Bottom = 6 },
            new Row
            {
                Left = 30,
                Right = 30,
                Gap = 26,
                Children =
                [
                    profileUIFrame = new ProfileUIFrameViewManager(p_width: 120) { IsTouchable = false },
                    new Column
                    {
                        Grow = 1,
                        Children = [usernameText = new WrittenLabel(Letters.Name), clannameText = new WrittenLabel(Letters.Hint)],
                    },
                    new Image(Pictures.Icon("power")) { Width = 60 },
                    corvanePowerValue = new Label("", Letters.Number),
                    assignedStatusImage = new SignButton("check") { Tapped = DisplayTooltip },
                    notAssignedStatusImage = new InfoButton { Width = 56, Height = 56, Tapped = DisplayTooltip },
                ],
            },
        ];
    }

    public void SetData(RecruitedFriend p_recruitedFriend)
    {
        myRecruitedFriend = p_recruitedFriend;
        profileUIFrame.SetData(p_recruitedFriend.avatar, p_recruitedFriend.background, p_useGoldenFrame: false);
        (Name, usernameText.Text, clannameText.Text) = ("friend", p_recruitedFriend.username, p_recruitedFriend.clan_name);
        clannameText.IsActive = p_recruitedFriend.clan_name.Length > 0;
        corvanePowerValue.Text = Notation.SpacedNumber(p_recruitedFriend.corvane_power);
        assignedStatusImage.IsActive = p_recruitedFriend.assigned.Length > 0;
        notAssignedStatusImage.IsActive = !assignedStatusImage.IsActive;
    }

    private void OpenRecruitedFriendProfile() => PlayerProfileScreenManager.Open(myRecruitedFriend.username);

    private void DisplayTooltip()
    {
        var works = myRecruitedFriend.assigned.Length > 0;
        TooltipManager.Instance.ShowTooltip(
            GetKeyValue(
                works ? "recruited_friend_assigned_tooltip" : "recruited_friend_not_assigned_tooltip",
                ("{username}", Marked(Plain(myRecruitedFriend.username))),
                ("{building_name}", Marked(GetKeyValue($"{myRecruitedFriend.assigned}_building_name_capital"))),
                ("{corvane_power_amount}", Notation.TrimNumber(Workplaces.LEAST_CORVANE_POWER, E_ValueTrimType.Over10k))),
            works ? assignedStatusImage : notAssignedStatusImage);
    }
}
