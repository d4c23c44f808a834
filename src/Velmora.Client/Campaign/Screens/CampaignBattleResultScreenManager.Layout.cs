using Velmora.Art.Rooms;
namespace Velmora.Managers;

public sealed partial class CampaignBattleResultScreenManager
{
    public CampaignBattleResultScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                rays = new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold)) { Top = 160, Opacity = 0.6 },
                topBarImage = new Row
                {
                    Top = 90,
                    Gap = 24,
                    Children =
                    [
                        mapIcon = new Image(Pictures.Icon("campaign")) { Height = 130 },
                        stageInfoLabel = new Label("", Letters.Title with { Size = 76 }),
                    ],
                },
                verdict = new VerdictRibbon { Top = 280 },
                conqueror = new Finisher(face = new ProfileUIFrameViewManager(p_width: 300))
                {
                    Left = 0, Right = 0, Top = 180, Fanfare = "PvpPromote",
                },
                mascot = new AnimatedCharacterManager(E_AnimatedCharacter.guyInSuit)
                {
                    Width = 500, Bottom = 300,
                },
                itemRewardScroller = new ItemsRewardScroller { Finished = () => raycastBlocker!.IsActive = false },
                possibleRewardsPanel = new Panel
                {
                    Top = 700,
                    Width = 1060,
                    Height = 820,
                    Children =
                    [
                        new TitleRibbon("campaign_result_possible_title"),
                        new Row
                        {
                            Top = 130,
                            Gap = 60,
                            Children = [Possible("cash", out possibleCashLabel), Possible("boss_coins", out possibleBossCoinsLabel)],
                        },
                        hint = new Label("", Letters.Message) { Left = 80, Right = 80, Bottom = 70 },
                    ],
                },
                tankPanel = new Node { Top = 480, Width = 860, Height = 760, Children = [bossTankDisplayer = new BossTankDisplayer()] },
                tankInfo = new Panel
                {
                    Top = 1290,
                    Width = 980,
                    Height = 250,
                    Children =
                    [
                        defeatBossBeforScapesLabel = new Label("", Letters.Sentence with { Size = 40 }) { Left = 60, Right = 60, Top = 34 },
                        bossEscapesInTimerLabel = new Label("", Letters.Title) { Bottom = 30 },
                    ],
                },
                completionReward = new Row
                {
                    Top = 1580,
                    Gap = 22,
                    Children =
                    [
                        new LocalizeString("area_completion_reward", Letters.Heading),
                        completionRewardIconImage = new Image { Height = 110 },
                        completionRewardNameLabel = new Label("", Letters.Name),
                    ],
                },
                buttons = new Row
                {
                    Left = 60,
                    Right = 60,
                    Bottom = 150,
                    Height = 150,
                    Gap = 36,
                    Children =
                    [
                        againButton = Key("campaign_result_again", Tone.Blue, AgainButtonClicked),
                        nextButton = Key("pvp_result_proceed", Tone.Green, NextButtonClicked),
                        giveUpButton = Key("campaign_result_give_up", Tone.Blue, GiveUpButtonClicked),
                        payToAttackAgainButton = new Button("campaign_result_attack_again", Tone.Gold)
                        {
                            Grow = 1, Height = 150, Price = CampaignPrices.STAGE_ATTACK_AGAIN, Asks = PayToAttackAgainButtonClicked,
                        },
                        attackAgainButton = Key("campaign_result_attack_again", Tone.Red, AgainButtonClicked),
                    ],
                },
                raycastBlocker = new Node { Tapped = SkipRewardsAnimation },
            ],
        };
    }

    private static Button Key(string p_key, Tone p_tone, Action p_tapped) =>
        new(p_key, p_tone) { Grow = 1, Height = 150, Tapped = p_tapped };

    private static InnerPanel Possible(string p_icon, out Label p_amount) => new()
    {
        Width = 400,
        Height = 360,
        Children =
        [
            new Node { Width = 360, Height = 340, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
            new Image(Pictures.Icon(p_icon)) { Height = 200, Top = 34 },
            p_amount = new Label("", Letters.Number with { Size = 60 }) { Bottom = 34 },
        ],
    };
}
