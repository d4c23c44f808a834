using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class RewardsScreenManager
{
    private const double LIST_TOP = 84;
    private const double MESSAGE_LINE = 52;

    // What lies above the panel and below it.
    private const double CHEST_ROOM = 430;
    private const double BUTTON_ROOM = 200;

    public RewardsScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                itemsGroup = new Node
                {
                    Width = LEAST_WIDTH,
                    Y = (BUTTON_ROOM - CHEST_ROOM) / 2,
                    Children =
                    [
                        new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold)) { Top = 90 - CHEST_ROOM, Opacity = 0.7 },
                        new Panel
                        {
                            Children =
                            [
                                screenTitleLabel = new TitleRibbon(),
                                screenMessageLabel = new Label("", Letters.Sentence with { Size = 40 }) { Left = 60, Right = 60, Top = 78, MaxLines = 2 },
                                itemRewardScroller = new ItemsRewardScroller { Top = LIST_TOP, Bottom = 26, Finished = AllowClaim },
                            ],
                        },
                        chestIconImage = new Image { Top = -CHEST_ROOM, Width = 380 },
                        chestTierLabel = new Label("", Letters.OnMap with { Size = 56 }) { Top = -120 },
                        claimButton = new Button("claim_rewards") { Bottom = -BUTTON_ROOM, Width = 640, Height = 130, Tapped = ClaimButton },
                    ],
                },
                skipAnimationOverlay = new Node { Tapped = SkipAnimation },
            ],
        };
    }
}
