namespace Velmora.Managers;

/// <summary>The weekly league, the best players and the best clans.</summary>
public sealed class LeagueAndRankingsScreenManager : BaseScreenManager
{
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
                new TitleRibbon("clan_rankings_title"),
                new CloseButton(),
                tabs = new TabBar("rankings_league", "rankings_players", "rankings_clans")
                {
                    Left = 36, Right = 130, Top = 84, Changed = SwitchTo,
                },
                leagueTabManager = new LeagueTabManager { Left = 30, Right = 30, Top = 186, Bottom = 30 },
                leagueTopPlayers = new LeagueTopPlayersTabManager { Left = 30, Right = 30, Top = 186, Bottom = 30 },
                leagueTopClansTabManager = new LeagueTopClansTabManager { Left = 30, Right = 30, Top = 186, Bottom = 30 },
                loader = new Loader(),
            ],
        };
    }

    private static WeeklyLeagueSO League => SharedData.weeklyLeague;

    protected override void OnCreated() => WhileAlive(GameAPI.onWeeklyLeagueRankingsReceived, DisplayScreen);

    protected override void OnShown()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.mainMenu_rankings);
        LeagueShortcut.TurnOffArrows();
        tabs.Chosen = (int)League.SelectedTab;
        loader.IsActive = true;
        (leagueTabManager.IsActive, leagueTopPlayers.IsActive, leagueTopClansTabManager.IsActive) = (false, false, false);
        GameManager.API.LeagueRankings();
    }

    /// <summary>The player goes on where he was.</summary>
    protected override void OnReturned() { }

    private void SwitchTo(int p_tab)
    {
        League.SelectedTab = (E_RankingsTab)p_tab;
        if (!loader.IsActive)
        {
            DisplayScreen();
        }
    }

    private void DisplayScreen()
    {
        loader.IsActive = false;
        (leagueTabManager.IsActive, leagueTopPlayers.IsActive, leagueTopClansTabManager.IsActive) =
            (League.SelectedTab is E_RankingsTab.League, League.SelectedTab is E_RankingsTab.TopPlayers, League.SelectedTab is E_RankingsTab.TopClans);
        Action display = League.SelectedTab switch
        {
            E_RankingsTab.TopPlayers => leagueTopPlayers.Display,
            E_RankingsTab.TopClans => leagueTopClansTabManager.Display,
            _ => leagueTabManager.Display,
        };
        display();
    }
}
