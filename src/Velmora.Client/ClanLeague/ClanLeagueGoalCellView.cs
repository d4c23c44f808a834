namespace Velmora;

/// <summary>A goal of the clan: how far it is, the player's share in it, and what it is worth.</summary>
public sealed class ClanLeagueGoalCellView : Node
{
    private static readonly SKColor doneColour = Palette.Green;

    private readonly TweenButton shortcutButton, userCountBox, clanCountBox;
    private readonly Image shortcutIcon, goalDoneObject;
    private readonly Label goalTitleLabel, goalPointsLabel, userCountLabel, earnedLabel;
    private readonly ProgressBar clanCountBar;

    private ClanLeagueGoal? cachedGoal;

    public ClanLeagueGoalCellView() => Children =
    [
        new InnerPanel
        {
            Top = 6,
            Bottom = 6,
            Children =
            [
                shortcutButton = new TweenButton
                {
                    Name = "shortcut",
                    Left = 22,
                    Width = 112,
                    Height = 112,
                    Children = [shortcutIcon = new Image { Width = 76 }],
                },
                goalTitleLabel = new Label("", Letters.Sentence with { Size = 38 })
                {
                    Left = 156, Right = 300, Top = 18, Align = Align.Left, Shrinks = true,
                },
                clanCountBox = new TweenButton
                {
                    Left = 156,
                    Right = 300,
                    Top = 70,
                    Height = 44,
                    Tapped = ClanCountBoxPressed,
                    Children = [clanCountBar = new ProgressBar(Palette.Cyan) { Left = 0, Right = 0, Height = 44 }],
                },
                userCountBox = new TweenButton
                {
                    Left = 156,
                    Right = 300,
                    Bottom = 12,
                    Height = 40,
                    Tapped = UserCountBoxPressed,
                    Children =
                    [
                        userCountLabel = new Label("", Letters.Hint with { Size = 30 })
                        {
                            Left = 0, Right = 0, Align = Align.Left, Shrinks = true,
                        },
                    ],
                },
                new TweenButton
                {
                    Name = "goal_ranking",
                    Right = 0,
                    Width = 290,
                    Tapped = OpenGoalRanking,
                    Children =
                    [
                        new Image(Pictures.Icon("xp")) { Left = 14, Width = 66, Y = 18 },
                        goalDoneObject = new Image(Pictures.Icon("check")) { Left = 100, Width = 66, Y = 18 },
                        goalPointsLabel = new Label("", Letters.Number with { Size = 42, Colour = Palette.PaleGold })
                        {
                            Left = 92, Right = 14, Y = 18, Align = Align.Left, Shrinks = true,
                        },
                        earnedLabel = new Label("", Letters.Hint with { Size = 28 }) { Left = 14, Right = 14, Bottom = 16, Shrinks = true },
                    ],
                },
            ],
        },
    ];

    /// <param name="p_goal">What it shows.</param>
    /// <param name="p_isRunning">Whether its day is.</param>
    public void SetData(ClanLeagueGoal p_goal, bool p_isRunning)
    {
        cachedGoal = p_goal;
        goalTitleLabel.Text = p_goal.goalDescription;
        goalTitleLabel.Style = goalTitleLabel.Style with { Colour = p_isRunning ? Palette.White : Skin.Glass.DimText };
        clanCountBar.Share = (double)p_goal.clanCount / Math.Max(1, p_goal.clanLimit);
        clanCountBar.Colour = p_goal.IsComplete ? doneColour : Palette.Cyan;
        clanCountBar.Text = $"{Notation.SpacedNumber(p_goal.clanCount)} / {Notation.SpacedNumber(p_goal.clanLimit)}";

        // For some only the clan counts; and what is complete needs nobody any more.
        userCountBox.IsActive = p_isRunning && p_goal is { userLimit: > 0, IsComplete: false };
        userCountLabel.Text = LocalizationManager.GetKeyValue(
            "clan_goal_user_count",
            ("{count}", Notation.SpacedNumber(p_goal.userCount)),
            ("{limit}", Notation.SpacedNumber(p_goal.userLimit)));
        goalDoneObject.IsActive = p_goal is { userLimit: > 0, IsComplete: true };
        goalPointsLabel.IsActive = !goalDoneObject.IsActive;
        goalPointsLabel.Text = p_goal.userLimit > 0 ? $"+{Notation.SpacedNumber(p_goal.points)}" : LocalizationManager.GetKeyValue("n_a");
        earnedLabel.Text = LocalizationManager.GetKeyValue(
            "clan_goal_earned", ("{own}", Notation.SpacedNumber(p_goal.userPoints)), ("{clan}", Notation.SpacedNumber(p_goal.clanPoints)));
        UpdateShorcutBehaviour(p_isRunning && (!p_goal.IsComplete || p_goal.userLimit == 0));
    }

    /// <summary>The picture always tells where it is done; it is a button while that makes sense.</summary>
    private void UpdateShorcutBehaviour(bool p_isAllowed)
    {
        var shortcut = ClanGoalShortcut.To(cachedGoal!.goalType);
        var isOpen = p_isAllowed && shortcut is not null;
        shortcutIcon.Look = shortcut is null ? null : Pictures.Icon(shortcut.Icon);
        (shortcutButton.Look, shortcutButton.IsTouchable) = (isOpen ? new SkinLook(new Skin.RoundKey()) : null, isOpen);
        shortcutButton.Tapped = isOpen ? shortcut!.Go : null;
    }

    private void UserCountBoxPressed() =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("clan_goal_user_count_tooltip"), userCountBox, p_width: 600);

    private void ClanCountBoxPressed() =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("clan_goal_clan_count_tooltip"), clanCountBox, p_width: 600);

    private void OpenGoalRanking()
    {
        SharedData.clansLeagueData.currentRequestedGoalType = cachedGoal;
        ScreensManager.Instance.ShowScreen(E_ScreenName.ClanGoalRanking);
    }
}
