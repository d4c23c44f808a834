namespace Velmora;

/// <summary>In the clan's chat: who wanted to come in, and who said no.</summary>
public sealed class JoinRequestRejectedMessage : TweenButton
{
    private const double LEAST_HEIGHT = 200;

    private readonly Row content;

    private readonly ProfileUIFrameViewManager profileUIFrame;
    private readonly Label usernameText, messageText, trophiesText, joinRequestRejectedByText;
    private readonly MessageAge timeLabel;

    private ChatMessage myMessage = new();

    public JoinRequestRejectedMessage()
    {
        (Name, animationTargetScale, Tapped) = ("rejected", 0.98, OpenProfile);
        Children =
        [
            new InnerPanel { Left = 10, Right = 10, Top = 8, Bottom = 8 },
            content = new Row
            {
                Left = 0,
                Right = 0,
                Padding = new Sides(34, 24, 30, 24),
                Gap = 20,
                Children =
                [
                    profileUIFrame = new ProfileUIFrameViewManager(p_width: 120) { IsTouchable = false },
                    new Column
                    {
                        Grow = 1,
                        Gap = 2,
                        Children =
                        [
                            usernameText = new WrittenLabel(Letters.SmallName),
                            messageText = new Label("", Letters.Sentence with { Size = 28 })
                            {
                                Left = 0, Right = 0, Align = Align.Left, IsPlain = true,
                            },
                            joinRequestRejectedByText = new Label("", Letters.Sentence with { Size = 30 })
                            {
                                Left = 0, Right = 0, Align = Align.Left, Shrinks = true,
                            },
                        ],
                    },
                    new Column
                    {
                        Gap = 12,
                        Children =
                        [
                            new Row
                            {
                                Gap = 8,
                                Children =
                                [
                                    new Image(Pictures.Icon("trophy")) { Width = 34 },
                                    trophiesText = new Label("", Letters.Number with { Size = 30, Colour = Palette.PaleGold }),
                                ],
                            },
                            timeLabel = new MessageAge(),
                        ],
                    },
                ],
            },
        ];
    }

    protected override bool DependsOnChildren => true;

    protected override double? ContentHeight(double p_width) => Math.Max(LEAST_HEIGHT, content.WantedHeight(p_width) ?? 0);

    public void SetData(ChatMessage p_message)
    {
        myMessage = p_message;
        var applicant = p_message.data;
        profileUIFrame.SetData(applicant.avatar, applicant.background, applicant.avatar_frame);
        (usernameText.Text, messageText.Text) = (applicant.username, applicant.message);
        messageText.IsActive = applicant.message.Length > 0;
        trophiesText.Text = $"x{Notation.SpacedNumber(applicant.trophies)}";
        joinRequestRejectedByText.Text = LocalizationManager.GetKeyValue(
            "rejected_join_request_by",
            ("{open_color_tag}", "<color=#ff4a5f>"),
            ("{close_color_tag}", "</color>"),
            ("{username}", LocalizationManager.Marked(LocalizationManager.Plain(applicant.username2))));
        timeLabel.Since = p_message.messageDateTime;
    }

    private void OpenProfile() => PlayerProfileScreenManager.Open(myMessage.data.username);
}
