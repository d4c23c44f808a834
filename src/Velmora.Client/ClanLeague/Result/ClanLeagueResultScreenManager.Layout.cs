namespace Velmora.Managers;

public sealed partial class ClanLeagueResultScreenManager
{
    public ClanLeagueResultScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1160,
            Height = 1800,
            Children =
            [
                new TitleRibbon("clan_league_result_title"),
                closeButton = new CloseButton(),
                positionGroup = new PlaceMark(p_width: 150) { Top = 92 },
                clanInfoGroup = new Node
                {
                    Left = 50,
                    Right = 50,
                    Top = 296,
                    Height = 240,
                    Children =
                    [
                        new InnerPanel(),
                        emblem = new ClanEmblem(p_width: 190) { Left = 36 },
                        clanNameLabel = new Label("", Letters.Title)
                        {
                            Left = 260, Right = 36, Top = 40, Align = Align.Left, IsPlain = true, Shrinks = true,
                        },
                        new Image(Pictures.Icon("medal")) { Left = 260, Width = 70, Bottom = 50 },
                        clanMedalsLabel = new Label("", Letters.Number with { Size = 50 }) { Left = 346, Bottom = 52 },
                        clanMedalsEarnedLabel = new MedalsLabel { Left = 600, Bottom = 56 },
                    ],
                },
                divisionInfoGroup = new Node
                {
                    Left = 50,
                    Right = 50,
                    Top = 560,
                    Height = 470,
                    Children =
                    [
                        new InnerPanel(),
                        divisionSunray = new Node
                        {
                            Y = 40,
                            Width = CentredLook.BREADTH,
                            Height = CentredLook.BREADTH,
                            Look = Pictures.Part("reveal_rays"),
                            Opacity = 0.5,
                        },
                        oldDivisionBox = new DivisionBadge(p_height: 230) { Y = 36 },
                        newDivisionBox = new DivisionBadge(p_height: 230) { Y = 36 },
                        leaguePromotionLabel = new Label("", Letters.Name) { Bottom = 22 },
                    ],
                },
                rewardGroup = new Node
                {
                    Left = 50,
                    Right = 50,
                    Top = 1054,
                    Height = 420,
                    Children =
                    [
                        new InnerPanel(),
                        rewardContent = new Column
                        {
                            Gap = 16,
                            Children =
                            [
                                new Image(Pictures.Icon(RewardSource.ClanChest.picture)) { Height = 190 },
                                rewardChestTierLabel = new Label("", Letters.Name with { Colour = Palette.PaleGold }),
                                rewardItemsRow = new Row { Gap = 26 },
                            ],
                        },
                        noRewardGroup = new EmptyListHint("clan_league_no_reward", "chest"),
                    ],
                },
                finalStandingsButton = new Button("clan_final_standings", Tone.Blue)
                {
                    Width = 520, Height = 96, Bottom = 150, Tapped = FinalStandingsButton,
                },
                claimButton = new Button { Width = 560, Bottom = 30, Tapped = ClaimButton },
            ],
        };
    }
}
