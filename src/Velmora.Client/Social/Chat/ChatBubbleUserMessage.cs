namespace Velmora.Utility.UI;

/// <summary>What a player has said, and who it was.</summary>
public sealed class ChatBubbleUserMessage : Node
{
    private const double MARGIN = 5;

    private readonly ListRow background;
    private readonly Row content;
    private readonly ProfileUIFrameViewManager profileUIFrame;
    private readonly Label usernameLabel, userClan, messageLabel, trophiesLabel;
    private readonly Node trophies;
    private readonly VipTag vipTag;
    private readonly MessageAge timeLabel;

    private ChatMessage message = new();
    private ChatTab tab;

    public ChatBubbleUserMessage() => Children =
    [
        background = new ListRow { Top = MARGIN, Bottom = MARGIN },
        content = new Row
        {
            Left = 0,
            Right = 0,
            Padding = (24, 24),
            Gap = 26,
            Children =
            [
                profileUIFrame = new ProfileUIFrameViewManager(p_width: 116) { Name = "sender", Tapped = DisplayPlayerOptions },
                new Column
                {
                    Grow = 1,
                    Gap = 2,
                    Children =
                    [
                        new Row
                        {
                            Left = 0,
                            Right = 0,
                            Height = 50,
                            Gap = 16,
                            Children =
                            [
                                usernameLabel = new Label("", Letters.SmallName)
                                {
                                    IsPlain = true, Shrinks = true, Align = Align.Left, Tapped = DisplayPlayerOptions,
                                },
                                vipTag = new VipTag(),
                                new Node { Grow = 1 },
                                trophies = new Row
                                {
                                    Gap = 6,
                                    Children =
                                    [
                                        new Image(Pictures.Icon("trophy")) { Width = 34 },
                                        trophiesLabel = new Label("", Letters.SmallNumber),
                                    ],
                                },
                                timeLabel = new MessageAge(),
                            ],
                        },
                        userClan = new Label("", Letters.Hint with { Size = 28, Colour = Palette.PaleGold })
                        {
                            Left = 0, Right = 0, Align = Align.Left, IsPlain = true, MaxLines = 1,
                        },
                        messageLabel = new Label("", Letters.Sentence with { Size = 36 })
                        {
                            Left = 0, Right = 0, Align = Align.Left, IsPlain = true,
                        },
                    ],
                },
            ],
        },
    ];

    protected override bool DependsOnChildren => true;

    private bool IsOwn => message.username == SharedData.username;

    public void SetData(ChatMessage p_data, ChatTab p_chatTab)
    {
        (message, tab) = (p_data, p_chatTab);
        background.IsChosen = IsOwn;
        usernameLabel.Text = p_data.username;
        messageLabel.Text = p_data.message;
        userClan.Text = p_chatTab == ChatTab.Global ? p_data.clan
            : p_data.role.Length > 0 ? LocalizationManager.GetKeyValue($"clan_role_{p_data.role}") : "";
        userClan.IsActive = userClan.Text.Length > 0;
        profileUIFrame.SetData(p_data.avatar, p_data.background, ProfileUIFrameViewManager.HasGoldenFrame(p_data.vip));
        vipTag.Level = p_data.vip;
        Opacity = p_data.hasBeenSent ? 1 : 0.85;
        trophies.IsActive = p_data.hasBeenSent;
        trophiesLabel.Text = Notation.SpacedNumber(p_data.trophies);
        timeLabel.Since = p_data.hasBeenSent ? p_data.messageDateTime : null;
    }

    protected override double? ContentHeight(double p_width) => content.WantedHeight(p_width);

    /// <summary>In a clan one knows each other: there the face leads to the profile at once.</summary>
    private void DisplayPlayerOptions()
    {
        if (IsOwn || tab == ChatTab.Clan)
        {
            OpenProfile();
            return;
        }

        var (screens, about) = (ScreensManager.Instance, message);
        List<TooltipButtonData> options =
        [
            Option("view_profile_upper", OpenProfile),
            Option("block_upper", () => screens.ShowSimpleDialog(
                E_simpleDialogType.ChatBlock, () => GameManager.API.ChatBlockAdd(about.username))),
        ];
        if (about.can_report)
        {
            options.Add(Option("report_upper", () => screens.ShowSimpleDialog(
                E_simpleDialogType.ChatReportMessage, () => GameManager.API.ChatReport(about.id))));
        }

        TooltipManager.Instance.ShowMultiButtonTooltip(options, profileUIFrame);
    }

    private void OpenProfile() => PlayerProfileScreenManager.Open(message.username);

    private static TooltipButtonData Option(string p_key, Action p_action) => new(LocalizationManager.GetKeyValue(p_key), p_action);
}
