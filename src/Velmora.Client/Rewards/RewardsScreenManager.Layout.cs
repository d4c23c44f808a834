using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class RewardsScreenManager
{
    private const double LIST_TOP = 84;
    private const double MESSAGE_LINE = 52;

    public RewardsScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Look = new SkinLook(new Skin.NightSky()),
            StopsTouches = true,
            Children =
            [
                itemsGroup = new Node
                {
                    Left = 24,
                    Right = 24,
                    Y = -10,
                    Children =
                    [
                        new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold)) { Top = -280, Opacity = 0.7 },
                        new Panel
                        {
                            Children =
                            [
                                screenTitleLabel = new TitleRibbon(),
                                screenMessageLabel = new Label("", Letters.Sentence with { Size = 40 }) { Left = 60, Right = 60, Top = 78, MaxLines = 2 },
                                itemRewardScroller = new ItemsRewardScroller { Top = LIST_TOP, Bottom = 26, Finished = AllowClaim },
                            ],
                        },
                        chestIconImage = new Image { Top = -350, Width = 300 },
                        claimButton = new Button("claim_rewards") { Bottom = -180, Width = 640, Height = 130, Tapped = ClaimButton },
                    ],
                },
                skipAnimationOverlay = new Node { Tapped = SkipAnimation },
            ],
        };
    }
}
