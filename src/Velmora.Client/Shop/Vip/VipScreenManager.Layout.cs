using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class VipScreenManager
{
    private const double PANEL_TOP = 810;
    private const double CHESTS_HEIGHT = 580;

    public VipScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Lavender)) { Top = 330, Opacity = 0.5 },
                new TitleRibbon("vip_upper") { Top = 64 },
                new Column
                {
                    Left = 24,
                    Top = 380,
                    Width = 340,
                    Gap = 12,
                    Children =
                    [
                        todaysPointText = new Label("", Letters.Message with { Size = 38 }) { MaxWidth = 340 },
                        consecutiveLoginDaysText = new Label("", Letters.Message with { Size = 38 }) { MaxWidth = 340 },
                    ],
                },
                levelBadge = new Image { Width = 440, Top = 206 },
                new VIpPointsChest { Right = 84, Top = 340, Collect = PointsCollect },
                pointsBar = new VipPointsBar { Left = 121, Top = 690, Width = 760, Height = 70 },
                buyPointsButton = new Button("vip_points", Tone.Gold)
                {
                    Right = 58, Top = 676, Width = 270, Height = 100, Icon = "vip_points", Tapped = () => Screens.ShowScreen(E_ScreenName.VipPointsPurchase),
                },
                new Panel
                {
                    Left = 24,
                    Right = 24,
                    Top = PANEL_TOP,
                    Bottom = 32,
                    Children =
                    [
                        leftButton = Arrow(-1, p_isLeft: true),
                        benefitsTitleText = new Label("", Letters.Title with { Size = 58 }) { Top = 48, Width = 850, Shrinks = true },
                        rightButton = Arrow(1, p_isLeft: false),
                        new Node
                        {
                            Left = 32,
                            Right = 32,
                            Top = 150,
                            Bottom = CHESTS_HEIGHT + 80,
                            Children = [benefitsScroller = new BenefitsScroller()],
                        },
                        new Row
                        {
                            Left = 32,
                            Right = 32,
                            Bottom = 60,
                            Height = CHESTS_HEIGHT,
                            Gap = 26,
                            Children = [vipFreeChest = new VipFreeChest(), vipGoldChest = new VipGoldChest()],
                        },
                        new LocalizeString("pocket_money_hint", Letters.Hint with { Size = 28 }) { Bottom = 16 },
                    ],
                },
                new CloseButton { Top = 74, Right = 34 },
            ],
        };
        vipIconTarget = new FlyingTarget(levelBadge);
    }

    private SignButton Arrow(int p_step, bool p_isLeft)
    {
        var arrow = new SignButton("arrow", Tone.Blue)
        {
            Name = p_isLeft ? "lower" : "higher",
            Width = 92,
            Height = 92,
            Top = 36,
            IsMirrored = p_isLeft,
            Tapped = () => DisplayLevelInformation(levelDisplayed + p_step),
        };
        if (p_isLeft)
        {
            arrow.Left = 36;
        }
        else
        {
            arrow.Right = 36;
        }

        return arrow;
    }
}
