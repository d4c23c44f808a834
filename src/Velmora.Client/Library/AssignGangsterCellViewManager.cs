namespace Velmora.Managers;

/// <summary>A friend who could work for the player, or why not.</summary>
public sealed class AssignGangsterCellViewManager : TweenButton
{
    private readonly ProfileUIFrameViewManager profileUIFrame;
    private readonly UsernameAndClanDisplayer names;
    private readonly Label statusDescriptionLabel;
    private readonly Button assignToBuilding;

    private string username = "";

    public AssignGangsterCellViewManager()
    {
        (animationTargetScale, Tapped) = (0.98, () => PlayerProfileScreenManager.Open(username));
        Children =
        [
            new ListRow { Top = 6, Bottom = 6 },
            new Row
            {
                Left = 30,
                Right = 30,
                Gap = 24,
                Children =
                [
                    profileUIFrame = new ProfileUIFrameViewManager(p_width: 120) { IsTouchable = false },
                    names = new UsernameAndClanDisplayer { Grow = 1 },
                    statusDescriptionLabel = new Label("", Letters.Hint with { Size = 30 }) { Width = 330 },
                    assignToBuilding = new Button("assign_gangster", Tone.Green) { Width = 300, Height = 96 },
                ],
            },
        ];
    }

    public void SetData(RecruitedFriend p_friend, Action p_assign)
    {
        (Name, username) = (p_friend.username, p_friend.username);
        profileUIFrame.SetData(p_friend.avatar, p_friend.background, p_friend.avatar_frame);
        names.DisplayUsernameAndClan(p_friend.username, p_friend.clan_name);
        (assignToBuilding.IsActive, assignToBuilding.Tapped) = (p_friend.CanBeAssigned, p_assign);
        statusDescriptionLabel.IsActive = !p_friend.CanBeAssigned;
        statusDescriptionLabel.Text = LocalizationManager.GetMarkedValue(
            p_friend.assigned.Length > 0 ? "library_friend_already_assigned" : "assign_gangster_friend_not_reached_corvane_power",
            ("{corvane_power_amount}", AssignGangsterScreenManager.LeastPower));
    }
}
