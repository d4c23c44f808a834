namespace Velmora.Managers;

/// <summary>The weekly league, the best players and the best clans.</summary>
public sealed class LeagueAndRankingsScreenManager : BaseScreenManager
{
    private static readonly string[] titles = ["weekly_league_title", "top_players_title", "top_clans_title"];

    private readonly TitleRibbon screenTitle;
    private readonly Node loader;
    private readonly TabBar tabs;
    private readonly LeagueTabManager leagueTabManager;
    private readonly LeagueTopPlayersTabManager leagueTopPlayers;
    private readonly LeagueTopClansTabManager leagueTopClansTabManager;

    public LeagueAndRankingsScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                screenTitle = new TitleRibbon(titles[0]),
                new CloseButton(),
                tabs = new TabBar("rankings_league", "rankings_players", "rankings_clans")
                {
                    Left = 36, Right = 130, Top = 84, Changed = tab => SwitchTo((RankingsTab)tab),
                },
                leagueTabManager = new LeagueTabManager { Left = 30, Right = 30, Top = 186, Bottom = 30 },
                leagueTopPlayers = new LeagueTopPlayersTabManager { Left = 30, Right = 30, Top = 186, Bottom = 30 },
                leagueTopClansTabManager = new LeagueTopClansTabManager { Left = 30, Right = 30, Top = 186, Bottom = 30 },
                loader = new Loader(),
            ],
        };
    }

    private static WeeklyLeagueSO League => SharedData.weeklyLeague;

    protected override void OnCreated() => WhileAlive(GameAPI.onWeeklyLeagueRankingsReceived, SwitchToSelectedTab);

    protected override void OnShown()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.mainMenu_rankings);
        LeagueShortcut.TurnOffArrows();
        League.TopClansSearchTerm = League.SelectedTab is RankingsTab.TopClans ? League.TopClansSearchTerm : "";
        ShowTab(null);
        GameManager.API.LeagueRankings();
    }

    protected override void OnHidden() => LeagueShortcut.TurnOffArrows();

    /// <summary>The player goes on where he was.</summary>
    protected override void OnReturned() { }

    private void SwitchToSelectedTab() => SwitchTo(League.SelectedTab);

    private void SwitchTo(RankingsTab p_rankingTab)
    {
        League.SelectedTab = p_rankingTab;
        ShowTab(p_rankingTab);
        switch (p_rankingTab)
        {
            case RankingsTab.League:
                leagueTabManager.Display();
                break;
            case RankingsTab.TopPlayers:
                leagueTopPlayers.Display();
                break;
            default:
                leagueTopClansTabManager.Display();
                break;
        }
    }

    /// <param name="p_tab">None as long as the rankings are on their way. Until then no other can be chosen.</param>
    private void ShowTab(RankingsTab? p_tab)
    {
        (tabs.Chosen, screenTitle.Key) = ((int)League.SelectedTab, titles[(int)League.SelectedTab]);
        loader.IsActive = p_tab is null;
        if (p_tab is null)
        {
            tabs.DeactivateOthers();
        }

        leagueTabManager.IsActive = p_tab is RankingsTab.League;
        leagueTopPlayers.IsActive = p_tab is RankingsTab.TopPlayers;
        leagueTopClansTabManager.IsActive = p_tab is RankingsTab.TopClans;
    }
}
