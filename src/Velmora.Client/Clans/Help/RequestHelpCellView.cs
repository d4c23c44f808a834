namespace Velmora;

/// <summary>Who needs help with what, and how many have given it.</summary>
public sealed class RequestHelpCellView : Node, ICell<RequestHelpData>
{
    public const double HEIGHT = 400;

    private readonly ProfileUIFrameViewManager profileUIFrame;
    private readonly Label profileUsernameLabel, userclanRoleLabel, requestMessageLabel;
    private readonly MessageAge timeAgoLabel;
    private readonly ProgressBar progressBar;
    private readonly Button helpButtonObject;

    private RequestHelpData? request;

    public RequestHelpCellView() => Children =
    [
        new InnerPanel { Top = 8, Bottom = 8 },
        new Row
        {
            Left = 36,
            Right = 36,
            Top = 34,
            Gap = 26,
            Children =
            [
                profileUIFrame = new ProfileUIFrameViewManager(p_width: 130) { Tapped = ShowPlayerProfile },
                new Column
                {
                    Grow = 1,
                    Gap = 4,
                    Children =
                    [
                        profileUsernameLabel = new WrittenLabel(Letters.Name),
                        userclanRoleLabel = new Label("", Letters.Hint) { Left = 0, Right = 0, Align = Align.Left },
                    ],
                },
                helpButtonObject = new Button("help_upper") { Width = 300, Asks = HelpButton },
            ],
        },
        requestMessageLabel = new Label("", Letters.Sentence with { Size = 38 }) { Left = 36, Right = 36, Top = 184, Align = Align.Left },
        progressBar = new ProgressBar(Palette.Cyan) { Left = 36, Right = 36, Bottom = 84, Height = 52 },
        timeAgoLabel = new MessageAge { Right = 36, Bottom = 34 },
        new InfoButton { Left = 36, Bottom = 24, Tapped = InfoButton },
    ];

    public void SetData(RequestHelpData p_request)
    {
        request = p_request;
        helpButtonObject.Name = $"help {p_request.profileUsername}";
        profileUIFrame.SetData(p_request.profileAvatarIndex, p_request.profileBackgroundIndex, p_request.avatar_frame);
        profileUsernameLabel.Text = p_request.profileUsername;
        userclanRoleLabel.Text = LocalizationManager.GetKeyValue($"clan_role_{p_request.clanRole}");
        requestMessageLabel.Text = LocalizationManager.GetKeyValue(
            "help_request_building_message",
            ("{value}", p_request.buildingLevel),
            ("{building}", LocalizationManager.GetKeyValue($"{p_request.building}_building_name_capital")));
        ShowProgress();
        timeAgoLabel.Since = p_request.timeAgoDateTime;
    }

    protected override void OnCreated()
    {
        WhileEnabled(GameAPI.onAssemblyPointHelpConfirmed, OnHelpConfirmed);
        WhileEnabled(GameAPI.onAssemblyPointHelpRequestNotFound, OnHelpRequestNotFound);
    }

    private WssRequest? HelpButton() => request is { isDone: false } ? GameManager.API.AssemblyPointHelp(request.requestId) : null;

    private void OnHelpConfirmed(int p_requestId)
    {
        if (request?.requestId == p_requestId)
        {
            request.currentProgressValue++;
            request.isDone = true;
            ShowProgress();
            MasterCanvasManager.Instance.flyingCash.ShowFlyingResourcesUI(5, helpButtonObject);
        }
    }

    private void OnHelpRequestNotFound(int p_requestId)
    {
        if (request?.requestId == p_requestId)
        {
            request.isDone = true;
            ShowProgress();
        }
    }

    private void ShowProgress()
    {
        if (request is not null)
        {
            progressBar.Share = (double)request.currentProgressValue / request.maxProgessValue;
            progressBar.Text = $"{request.currentProgressValue} / {request.maxProgessValue}";
            helpButtonObject.IsActive = !request.isDone && request.profileUsername != SharedData.username;
        }
    }

    private void ShowPlayerProfile() => PlayerProfileScreenManager.Open(profileUsernameLabel.Text);

    private void InfoButton() => ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.HelpRequest);
}
