using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class BossRecruitScreenManager
{
    public BossRecruitScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(BackRoom.View, "boss_center_title", new ResourceCounter(E_ResourceType.Gold, "gold") { Shop = E_ScreenName.ShopGoldTab }),
                new Node { Left = 30, Right = 30, Top = 540, Bottom = 40, Look = new SkinLook(new Skin.Panel()) },
                titleLabel = new Label("", Letters.Title) { Top = 590, MaxWidth = 900, Shrinks = true },
                new InfoButton { Name = "chances", Right = 80, Top = 600, Tapped = ChanceRateButton },
                messageLabel = new Label("", Letters.Sentence with { Size = 34 }) { Top = 676, Width = 1000 },
                showreelManager = new BossShowreel { Left = 40, Right = 40, Top = 750, Changed = ChangeBossInfo },
                bossInfo = new Row
                {
                    Top = 1480,
                    Gap = 60,
                    Children =
                    [
                        Value("power", out bossCorvanePowerLabel),
                        Value("duel", out bossAttackLabel),
                        Value("shield", out bossDefenseLabel),
                    ],
                },
                tagButton = new TweenButton
                {
                    Top = 1580,
                    Height = 60,
                    Width = 700,
                    Tapped = BossTagTooltip,
                    Children = [tagLabel = new Tag(tone: Tone.Gold)],
                },
                ticketsOwnedLabel = new Label("", Letters.Hint) { Top = 1664 },
                new Row
                {
                    Bottom = 230,
                    Gap = 50,
                    Children =
                    [
                        singleButton = new RecruitButton(p_amount: 1),
                        massiveButton = new RecruitButton(p_amount: 10),
                    ],
                },
                thirtyButton = new RecruitButton(p_amount: 30) { Bottom = 76 },
                freeTimeLabel = new Label("", Letters.Hint) { Bottom = 130 },
            ],
        };
        foreach (var button in Buttons)
        {
            button.Asks = () => Recruit(button);
        }
    }

    private static Row Value(string p_icon, out Label p_label) => new()
    {
        Gap = 14, Children = [new Image(Pictures.Icon(p_icon)) { Width = 56 }, p_label = new Label("", Letters.Number with { Size = 46 })],
    };
}
