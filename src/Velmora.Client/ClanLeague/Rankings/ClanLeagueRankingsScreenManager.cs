namespace Velmora.Managers;

/// <summary>The clans of the league on one tab, the members of the own one on the other.</summary>
public sealed class ClanLeagueRankingsScreenManager : BaseScreenManager
{
    private readonly TabBar tabs;
    private readonly TimePlate timeLeftLabel;
    private readonly ClanEventRankList clanEventRankList;
    private readonly ClanMemberRankScroller clanMemberRankScroller;

    public ClanLeagueRankingsScreenManager()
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
                tabs = new TabBar("clan_rankings_clans", "clan_rankings_members")
                {
                    Left = 36, Right = 130, Top = 84, Changed = ChangeTabScreen,
                },
                clanEventRankList = new ClanEventRankList { Left = 30, Right = 30, Top = 180, Bottom = 140 },
                clanMemberRankScroller = new ClanMemberRankScroller { Left = 30, Right = 30, Top = 180, Bottom = 140 },
                timeLeftLabel = new TimePlate { Left = 50, Bottom = 56 },
                new Button("clan_rewards_upper", Tone.Gold)
                {
                    Right = 36, Bottom = 24, Width = 520, Height = 100, Tapped = ViewClanLeagueRewardsButton,
                },
            ],
        };
    }

    public static void Open(int p_tab)
    {
        ScreensManager.Instance.Screen<ClanLeagueRankingsScreenManager>().tabs.Chosen = p_tab;
        ScreensManager.Instance.ShowScreen(E_ScreenName.ClanLeagueRankings);
    }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowTimeLeft);

    protected override void OnShown()
    {
        clanEventRankList.SetData(SharedData.clansLeagueData.clansInLeagueList);
        clanMemberRankScroller.UpdateData(SharedData.clansLeagueData.membersRankingList);
        ChangeTabScreen(tabs.Chosen);
        ShowTimeLeft();
    }

    /// <summary>The player goes on where he was.</summary>
    protected override void OnReturned() { }

    private void ChangeTabScreen(int p_tab) => (clanEventRankList.IsActive, clanMemberRankScroller.IsActive) = (p_tab == 0, p_tab != 0);

    private void ShowTimeLeft()
    {
        var left = SharedData.clansLeagueData.leagueTimeLeft.AccurateTimeLeft;
        timeLeftLabel.Text = left > 0 ? Notation.ShortDate(left) : LocalizationManager.GetKeyValue("finished_upper");
    }

    private static void ViewClanLeagueRewardsButton() => ScreensManager.Instance.ShowScreen(E_ScreenName.ClanLeagueRewards);
}
