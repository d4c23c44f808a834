namespace Velmora.Managers;

/// <summary>Over the clan's chat: who would like to come in, one after the other.</summary>
public sealed class JoinRequestsDisplayer : Node
{
    private const double LEAST_HEIGHT = 220;

    private readonly Row content;
    private readonly ProfileUIFrameViewManager profileUIFrame;
    private readonly Label usernameText, trophiesText, messageText, requestsLeftText;

    private JoinRequest myJoinRequest = new();

    public JoinRequestsDisplayer() => Children =
    [
        new ListRow { IsChosen = true },
        content = new Row
        {
            Left = 0,
            Right = 0,
            Padding = (22, 18),
            Gap = 18,
            Children =
            [
                profileUIFrame = new ProfileUIFrameViewManager(p_width: 130)
                {
                    Tapped = () => PlayerProfileScreenManager.Open(myJoinRequest.username),
                },
                new Column
                {
                    Grow = 1,
                    Gap = 4,
                    Children =
                    [
                        usernameText = new WrittenLabel(Letters.Name),
                        messageText = new Label("", Letters.Sentence with { Size = 30 })
                        {
                            Left = 0, Right = 0, Align = Align.Left, IsPlain = true,
                        },
                        new Row
                        {
                            Left = 0,
                            Gap = 12,
                            Children =
                            [
                                new Image(Pictures.Icon("trophy")) { Width = 38 },
                                trophiesText = new Label("", Letters.Number with { Size = 30 }),
                                requestsLeftText = new Label("", Letters.Hint with { Size = 28 }),
                            ],
                        },
                    ],
                },
                new Column
                {
                    Gap = 8,
                    Width = 240,
                    Children =
                    [
                        new Button("accept_upper") { Width = 240, Height = 90, Asks = JoinAccept },
                        new Button("refuse_upper", Tone.Red) { Width = 240, Height = 90, Asks = JoinReject },
                    ],
                },
            ],
        },
    ];

    protected override bool DependsOnChildren => true;

    /// <param name="p_request">The first of them.</param>
    /// <param name="p_count">How many there are.</param>
    public void SetRequest(JoinRequest p_request, int p_count)
    {
        myJoinRequest = p_request;
        profileUIFrame.SetData(p_request.avatar, p_request.background, p_request.avatar_frame);
        (usernameText.Text, messageText.Text) = (p_request.username, p_request.message);
        messageText.IsActive = p_request.message.Length > 0;
        trophiesText.Text = $"x{Notation.SpacedNumber(p_request.trophies)}";
        requestsLeftText.Text = LocalizationManager.GetKeyValue(
            p_count > 1 ? "requests_left_plural" : "requests_left_singular", ("{num}", Notation.SpacedNumber(p_count)));
    }

    /// <summary>An officer reads all that somebody says for himself.</summary>
    protected override double? ContentHeight(double p_width) => Math.Max(LEAST_HEIGHT, content.WantedHeight(p_width) ?? 0);

    private WssRequest JoinAccept() => GameManager.API.ClanAccept(myJoinRequest.username);

    private WssRequest JoinReject() => GameManager.API.ClanReject(myJoinRequest.username);
}
