using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class PVPResultScreenManager
{
    public PVPResultScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                sunrayGroup = new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold)) { Top = 105, Opacity = 0.7 },
                verdict = new VerdictRibbon { Top = 130 },
                playerBox = new PVPResultFighter { Left = 70, Top = 420, ShowProfile = () => OpenProfile("") },
                opponentBox = new PVPResultFighter
                {
                    Right = 70, Top = 420, ShowProfile = () => OpenProfile(SharedData.pvpInfo.OpponentInfo.username),
                },
                versusMark = new Label("VS", Letters.Title with { Size = 110, Edge = Palette.Ink, EdgeWidth = 20 }) { Top = 570 },
                trophyRays = new Image(Pictures.Part("reveal_rays"))
                {
                    Top = 1005 - CentredLook.BREADTH / 2, Width = CentredLook.BREADTH, Scale = 0.4, Opacity = 0.45,
                },
                trophiesHolder = new Row
                {
                    Top = 930,
                    Gap = 24,
                    Children =
                    [
                        new Image(Pictures.Icon("trophy")) { Height = 150 },
                        trophiesText = new Label("", Letters.Title with { Size = 130 }),
                    ],
                },
                wonItems = new ItemsRewardScroller { Top = 1190, Height = ItemsRewardScroller.HeightFor(4), Finished = ItemsFinished },
                noLootMessage = new LocalizeString("pvp_result_no_loot", Letters.Message) { Top = 1300, Width = 900 },
                proceedButton = new Button("pvp_result_proceed") { Bottom = 260, Width = 640, Height = 140, Tapped = ProceedButton },
                skipAnimationOverlay = new Node { Tapped = SkipAnimation },
            ],
        };
    }
}
