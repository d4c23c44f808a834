namespace Velmora.Managers;

/// <summary>The most powerful players in one list.</summary>
public sealed class RankingScreenManager : BaseScreenManager
{
    private readonly Node loadingDataBlocker;
    private readonly PinnedList<LeaguePlayerItem, TopPlayersCellView> scroller;

    public RankingScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("ranking_title"),
                scroller = new PinnedList<LeaguePlayerItem, TopPlayersCellView> { Left = 30, Right = 30, Top = 116, Bottom = 30 },
                loadingDataBlocker = new Loader(),
                new CloseButton(),
            ],
        };
    }

    protected override void OnShown()
    {
        (loadingDataBlocker.IsActive, scroller.IsActive) = (true, false);
        GameManager.API.GetRankingValues(FillRankingObjects);
    }

    /// <summary>The player goes on where he was.</summary>
    protected override void OnReturned() { }

    private void FillRankingObjects(JSONNode p_reply)
    {
        var players = p_reply["ranking"].Select(one =>
        {
            var player = new LeaguePlayerItem();
            one.Fill(player);
            return player;
        }).ToList();
        (loadingDataBlocker.IsActive, scroller.IsActive) = (false, true);
        scroller.SetData(players, p_isCentred: true);
    }
}
