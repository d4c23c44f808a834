namespace Velmora.Managers;

/// <summary>Who in the clan needs a hand.</summary>
public sealed class RequestHelpScreenManager : BaseScreenManager
{
    private readonly RequestHelpScroller requestHelpScroller;
    private readonly Node contentObject, loaderObject, noRequestsMessageObject;

    public RequestHelpScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("help_requests_title"),
                loaderObject = new Loader(),
                contentObject = new Node
                {
                    Left = 30,
                    Right = 30,
                    Top = 116,
                    Bottom = 24,
                    Children =
                    [
                        requestHelpScroller = new RequestHelpScroller(),
                        noRequestsMessageObject = new EmptyListHint("help_requests_none", "hammer"),
                    ],
                },
                new CloseButton(),
            ],
        };
    }

    public void SetScreenData(JSONNode p_reply)
    {
        noRequestsMessageObject.IsActive = p_reply["requests"].Count == 0;
        requestHelpScroller.UpdateData(p_reply["requests"]);
        (loaderObject.IsActive, contentObject.IsActive) = (false, true);
    }

    protected override void OnShown()
    {
        if (!SharedData.IsPlayerOnClan)
        {
            ScreensManager.Instance.CloseCurrentScreen();
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.UserNotInClan);
            return;
        }

        (loaderObject.IsActive, contentObject.IsActive) = (true, false);
        GameManager.API.AssemblyPointOverview();
    }
}

/// <summary>The latest first.</summary>
public sealed class RequestHelpScroller() : CellList<RequestHelpData, RequestHelpCellView>(size: RequestHelpCellView.HEIGHT)
{
    private IReadOnlyList<RequestHelpData> requestHelpList = [];

    public void UpdateData(JSONNode p_requests)
    {
        requestHelpList = [.. p_requests.Select(request => new RequestHelpData(ChatMessage.Read(request)))];
        Reload();
    }

    protected override IReadOnlyList<RequestHelpData> Items => requestHelpList;
}
