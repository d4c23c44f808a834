namespace Velmora.Managers;

public sealed partial class LeagueRewardScreenManager
{
    public LeagueRewardScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1060,
            Height = 1420,
            Children =
            [
                new TitleRibbon("league_reward_screen_title"),
                new CloseButton(),
                loaderIcon = new Loader(),
                screenContent = new Node
                {
                    Children =
                    [
                        rankLevel = new PlaceMark(p_width: 170) { Top = 110 },
                        descriptionText = new Label("", Letters.Message) { Left = 90, Right = 90, Top = 336, MaxLines = 3 },
                        sunray = new Node
                        {
                            Top = 760,
                            Width = CentredLook.BREADTH,
                            Height = CentredLook.BREADTH,
                            Scale = 0.55,
                            Look = Pictures.Part("reveal_rays"),
                            Opacity = 0.45,
                        },
                        rewardIconImage = new Image { Top = 560, Height = 380 },
                        rewardLabel = new Label("", Letters.Title) { Top = 960 },
                        new Button("clan_final_standings", Tone.Blue)
                        {
                            Width = 520, Height = 96, Bottom = 176, Tapped = FinalStandingsButton,
                        },
                        proceedButton = new Button { Width = 520, Bottom = 44, Tapped = ClaimButton },
                    ],
                },
            ],
        };
    }
}
