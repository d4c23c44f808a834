namespace Velmora.Managers;

/// <summary>The player's thirty of this week, what each place is worth, and how long it still takes.</summary>
public sealed class LeagueTabManager : Node
{
    private readonly Image leagueIcon;
    private readonly Label leagueName, subtitleText;
    private readonly TimePlate timerText;
    private readonly PinnedList<LeaguePlayerItem, WeeklyRankingsCellView> leagueScroller;

    public LeagueTabManager() => Children =
    [
        leagueIcon = new Image { Left = 10, Top = 0, Height = 110 },
        new Row
        {
            Left = 140,
            Top = 4,
            Gap = 18,
            Children =
            [
                leagueName = new Label("", Letters.Heading),
                new InfoButton { Tapped = () => ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.WeeklyCorvanePowerLeague) },
            ],
        },
        subtitleText = new Label("", Letters.Hint with { Size = 32 }) { Left = 140, Right = 250, Top = 64, Align = Align.Left, Shrinks = true },
        timerText = new TimePlate { Right = 14, Top = 30 },
        leagueScroller = new PinnedList<LeaguePlayerItem, WeeklyRankingsCellView> { Top = 124 },
    ];

    private static WeeklyLeagueSO League => SharedData.weeklyLeague;

    public void Display()
    {
        var rankings = League.leagueRankingsResponse;
        leagueIcon.Look = Pictures.Icon($"league_{rankings.rankings_league_type}");
        leagueName.Text = LocalizationManager.GetKeyValue(
            "rankings_league_name", ("{league}", LocalizationManager.GetKeyValue($"league_{rankings.rankings_league_type}")));
        subtitleText.Text = LocalizationManager.GetMarkedValue("weekly_league_subtitle");
        leagueScroller.SetData(rankings.rankings_league);
        ShowTimeLeft();
    }

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowTimeLeft);

    private void ShowTimeLeft() => timerText.Text = Notation.ShortDate(League.LeagueTimeLeft.AccurateTimeLeft);
}
