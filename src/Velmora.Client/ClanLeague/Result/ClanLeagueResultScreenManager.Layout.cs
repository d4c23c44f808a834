namespace Velmora.Managers;

public sealed partial class ClanLeagueResultScreenManager
{
    public ClanLeagueResultScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                new LocalizeString("clan_league_result_title", Letters.Title) { Top = 70 },
                closeButton = new CloseButton { Top = 60, Right = 40 },
                finisher = new Finisher(emblem = new ClanEmblem(p_width: 320)) { Left = 0, Right = 0, Top = 150 },
                clanInfoGroup = new Node
                {
                    Left = 0,
                    Right = 0,
                    Top = 930,
                    Height = 90,
                    Children =
                    [
                        new Row
                        {
                            Gap = 24,
                            Children =
                            [
                                new Image(Pictures.Icon("medal")) { Width = 84 },
                                clanMedalsLabel = new Label("", Letters.Number with { Size = 60 }),
                                clanMedalsEarnedLabel = new MedalsLabel(),
                            ],
                        },
                    ],
                },
                divisionInfoGroup = new Node
                {
                    Left = 60,
                    Right = 60,
                    Top = 1040,
                    Height = 380,
                    Children =
                    [
                        divisionSunray = new Node
                        {
                            Y = 40,
                            Width = CentredLook.BREADTH,
                            Height = CentredLook.BREADTH,
                            Look = Pictures.Part("reveal_rays"),
                            Opacity = 0.5,
                        },
                        oldDivisionBox = new DivisionBadge(p_height: 210),
                        newDivisionBox = new DivisionBadge(p_height: 210),
                        leaguePromotionLabel = new Label("", Letters.Name) { Bottom = 0 },
                    ],
                },
                rewardGroup = new Node
                {
                    Left = 60,
                    Right = 60,
                    Top = 1450,
                    Height = 380,
                    Children =
                    [
                        new InnerPanel(),
                        rewardContent = new Row
                        {
                            Gap = 70,
                            Children =
                            [
                                new Column
                                {
                                    Gap = 6,
                                    Children =
                                    [
                                        new Image(Pictures.Icon(RewardSource.ClanChest.picture)) { Height = 270 },
                                        rewardChestTierLabel = new Label("", Letters.Name with { Colour = Palette.PaleGold }),
                                    ],
                                },
                                rewardItemsRow = new Row { Gap = 26 },
                            ],
                        },
                        noRewardGroup = new EmptyListHint("clan_league_no_reward", "chest"),
                    ],
                },
                new Row
                {
                    Left = 60,
                    Right = 60,
                    Bottom = 150,
                    Height = 140,
                    Gap = 36,
                    Children =
                    [
                        finalStandingsButton = new Button("clan_final_standings", Tone.Blue)
                        {
                            Grow = 1, Height = 140, Tapped = FinalStandingsButton,
                        },
                        claimButton = new Button { Grow = 1, Height = 140, Tapped = ClaimButton },
                    ],
                },
            ],
        };
    }
}
