namespace Velmora.Managers;

public sealed partial class CampaignStageInfoScreenManager
{
    /// <summary>Of the five only the strongest show their faces.</summary>
    private const int PORTRAITS = 3;

    public CampaignStageInfoScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        strongestBossesDisplayers = [.. Enumerable.Range(0, PORTRAITS).Select(_ => new BossCard(p_width: 280) { IsTouchable = false })];
        screenRectangle = new FittedPanel
        {
            Width = 1080,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(56, 92, 56, 56),
                    Gap = 26,
                    Children =
                    [
                        subTitleText = new Label("", Letters.Title),
                        regularStageInfoContainer = new Column
                        {
                            Left = 0,
                            Right = 0,
                            Gap = 22,
                            Children =
                            [
                                new LocalizeString("campaign_stage_opponents", Letters.Heading),
                                new Row { Gap = 26, Children = strongestBossesDisplayers },
                            ],
                        },
                        bossStageInfoContainer = new Column
                        {
                            Left = 0,
                            Right = 0,
                            Gap = 22,
                            Children =
                            [
                                bossTankDisplayer = new BossTankDisplayer(),
                                bossBattleText = new Label("", Letters.Sentence with { Size = 38 }) { Width = 900 },
                                timeLeftText = new Label("", Letters.Title),
                            ],
                        },
                        new LocalizeString("pvp_possible_loot", Letters.Heading),
                        lootScroller = new Row { Height = 190, Gap = 24 },
                        requirementsText = new Label("", Letters.Number with { Size = 42 }),
                        nextButton = new Button("campaign_stage_next") { Width = 520, Height = 130, Tapped = NextButton },
                    ],
                },
                screenTitleText = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
