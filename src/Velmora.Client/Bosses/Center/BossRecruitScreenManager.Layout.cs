using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class BossRecruitScreenManager
{
    private const double STAGE_TOP = 300;
    private const double STAGE_HEIGHT = 1340;

    public BossRecruitScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut, p_span: 2)
    {
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(BackRoom.View, "boss_center_title", new ResourceCounter(E_ResourceType.Gold, "gold") { Shop = E_ScreenName.ShopGoldTab }),
                stage = new Node
                {
                    Left = 24,
                    Right = 24,
                    Top = STAGE_TOP,
                    Height = STAGE_HEIGHT,
                    Children =
                    [
                        titleLabel = new Label("", Letters.Title with { Size = 84 }) { Top = 36, MaxWidth = 900, Shrinks = true },
                        messageLabel = new Label("", Letters.Sentence) { Top = 142, Width = 1000 },
                        new InfoButton { Name = "chances", Right = 44, Top = 48, Scale = 1.3, Tapped = ChanceRateButton },
                        showreelManager = new ShowreelManager { Left = 8, Right = 8, Top = 216, Changed = ChangeBossInfo },
                        rarityTag = new Node { Top = 1000, Width = 560, Height = 84, Children = [rarityLabel = new Label("", Letters.Name)] },
                        bossInfo = new Column
                        {
                            Top = 1102,
                            Gap = 6,
                            Children =
                            [
                                new LocalizeString("boss_recruit_at_best", Letters.Sentence with { Size = 36 }),
                                new Row
                                {
                                    Gap = 70,
                                    Children =
                                    [
                                        Value("power", out bossCorvanePowerLabel),
                                        Value("duel", out bossAttackLabel),
                                        Value("shield", out bossDefenseLabel),
                                    ],
                                },
                            ],
                        },
                        tagButton = new TweenButton
                        {
                            Top = 1240,
                            Height = 60,
                            Width = 700,
                            Tapped = BossTagTooltip,
                            Children = [tagLabel = new Tag(p_tone: Tone.Gold)],
                        },
                    ],
                },
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Top = STAGE_TOP + STAGE_HEIGHT + 56,
                    Gap = 34,
                    Children =
                    [
                        new Row
                        {
                            Gap = 50,
                            Children =
                            [
                                singleButton = new RecruitButton(p_amount: 1),
                                massiveButton = new RecruitButton(p_amount: 10),
                                claimFreeBossesButton = new Button("claim_five") { Width = 620, Height = 124, Asks = ClaimFreeBosses },
                            ],
                        },
                        thirtyButton = new RecruitButton(p_amount: 30),
                        hintLabel = new Label("", Letters.Hint with { Size = 38 }),
                    ],
                },
            ],
        };
        foreach (var button in Buttons)
        {
            button.Asks = () => Recruit(button);
        }
    }

    private static Row Value(string p_icon, out Label p_label) => new()
    {
        Gap = 14, Children = [new Image(Pictures.Icon(p_icon)) { Width = 64 }, p_label = new Label("", Letters.Number with { Size = 54 })],
    };
}
