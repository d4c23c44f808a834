namespace Velmora.Managers;

/// <summary>How the last week ended.</summary>
public sealed class FinalStandingScreenManager : BaseScreenManager
{
    private readonly Label subtitleText;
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
                new Row
                {
                    Top = 84,
                    Gap = 18,
                    Children =
                    [
                        subtitleText = new Label("", Letters.Hint with { Size = 34 }),
                        new InfoButton { Tapped = () => ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.WeeklyCorvanePowerLeague) },
                    ],
                },
                leagueScroller = new PinnedList<LeaguePlayerItem, WeeklyRankingsCellView> { Left = 30, Right = 30, Top = 160, Bottom = 40 },
                new CloseButton(),
            ],
        };
    }

    protected override void OnShown()
    {
        subtitleText.Text = LocalizationManager.GetMarkedValue("final_standings_subtitle");
        leagueScroller.SetData(SharedData.weeklyLeague.EndOfLeague.rankings);
    }

    /// <summary>The player goes on where he was.</summary>
    protected override void OnReturned() { }
}
