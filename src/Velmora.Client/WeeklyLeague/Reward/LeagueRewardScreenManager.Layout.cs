namespace Velmora.Managers;

public sealed partial class LeagueRewardScreenManager
{
    public LeagueRewardScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                new CloseButton { Top = 100, Right = 40 },
                loaderIcon = new Loader(),
                screenContent = new Node
                {
                    Children =
                    [
                        new LocalizeString("weekly_league_title", Letters.Title) { Top = 110 },
                        finisher = new Finisher(face = new ProfileUIFrameViewManager(p_width: 300)) { Left = 0, Right = 0, Top = 230 },
                        descriptionText = new Label("", Letters.Message) { Left = 120, Right = 120, Top = 1040, MaxLines = 2 },
                        sunray = new Image(Pictures.Part("reveal_rays")) { Top = 1260, Width = CentredLook.BREADTH, Scale = 0.5, Opacity = 0.45 },
                        rewardIconImage = new Image { Top = 1180, Height = 360 },
                        rewardLabel = new Label("", Letters.Title) { Top = 1560 },
                        new Button("clan_final_standings", Tone.Blue)
                        {
                            Width = 560, Height = 110, Bottom = 330, Tapped = FinalStandingsButton,
                        },
                        proceedButton = new Button { Width = 640, Height = 140, Bottom = 150, Tapped = ClaimButton },
                    ],
                },
            ],
        };
    }
}
