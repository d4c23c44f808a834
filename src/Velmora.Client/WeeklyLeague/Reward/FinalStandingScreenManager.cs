namespace Velmora.Managers;

/// <summary>How the last week ended.</summary>
public sealed class FinalStandingScreenManager : BaseScreenManager
{
    private readonly PinnedList<LeaguePlayerItem, WeeklyRankingsCellView> leagueScroller;

    public FinalStandingScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1194,
            Height = 1700,
            Children =
            [
                new TitleRibbon("clan_final_standings"),
                leagueScroller = new PinnedList<LeaguePlayerItem, WeeklyRankingsCellView> { Left = 30, Right = 30, Top = 124, Bottom = 40 },
                new CloseButton(),
            ],
        };
    }

    protected override void OnShown()
    {
        var standings = SharedData.weeklyLeague.EndOfLeague.rankings;
        leagueScroller.SetData(standings, standings.Find(player => player.IsOwn));
    }
}
