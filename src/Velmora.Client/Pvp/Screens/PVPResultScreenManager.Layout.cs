using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class PVPResultScreenManager
{
    public PVPResultScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        var goldenRays = new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold);
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                sunrayGroup = new Image(goldenRays) { Top = 105, Opacity = 0.7 },
                verdict = new VerdictRibbon { Top = 130 },
                trophiesHolder = new Row
                {
                    Top = 930,
                    Gap = 24,
                    Children =
                    [
                        new Node
                        {
                            Width = 150,
                            Height = 150,
                            Children =
                            [
                                trophyRays = new Image(goldenRays) { Scale = 0.35, Opacity = 0.5 },
                                new Image(Pictures.Icon("trophy")) { Height = 150 },
                            ],
                        },
                        trophiesText = new Label("", Letters.Title with { Size = 130 }),
                    ],
                },
                playerBox = new PVPResultFighter { Left = 70, Top = 420, ShowProfile = () => OpenProfile("") },
                opponentBox = new PVPResultFighter
                {
                    Right = 70, Top = 420, ShowProfile = () => OpenProfile(SharedData.pvpInfo.OpponentInfo.username),
                },
                versusMark = new Label("VS", Letters.Title with { Size = 110, Edge = Palette.Ink, EdgeWidth = 20 }) { Top = 570 },
                wonItems = new ItemsRewardScroller { Top = 1190, Height = ItemsRewardScroller.HeightFor(4), Finished = ItemsFinished },
                noLootMessage = new LocalizeString("pvp_result_no_loot", Letters.Message) { Top = 1300, Width = 900 },
                proceedButton = new Button("pvp_result_proceed") { Bottom = 260, Width = 640, Height = 140, Tapped = ProceedButton },
                skipAnimationOverlay = new Node { Tapped = SkipAnimation },
            ],
        };
    }
}
