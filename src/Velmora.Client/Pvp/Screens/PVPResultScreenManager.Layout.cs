using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class PVPResultScreenManager
{
    public PVPResultScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Look = new SkinLook(new Skin.NightSky()),
            StopsTouches = true,
            Children =
            [
                sunrayGroup = new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold)) { Top = -120, Opacity = 0.7 },
                playerBox = new PVPResultFighter { Left = 70, Top = 220, ShowProfile = () => OpenProfile("") },
                opponentBox = new PVPResultFighter
                {
                    Right = 70, Top = 220, ShowProfile = () => OpenProfile(SharedData.pvpInfo.OpponentInfo.username),
                },
                versusMark = new Label("VS", Letters.Title with { Size = 120, Edge = Palette.Ink, EdgeWidth = 20 }) { Top = 370 },
                trophiesHolder = new Row
                {
                    Top = 720,
                    Gap = 24,
                    Children =
                    [
                        new Image(Pictures.Icon("trophy")) { Height = 150 },
                        trophiesText = new Label("", Letters.Title with { Size = 130 }),
                    ],
                },
                wonItems = new ItemsRewardScroller { Top = 960, Height = ItemsRewardScroller.HeightFor(4), Finished = ItemsFinished },
                noLootMessage = new LocalizeString("pvp_result_no_loot", Letters.Message) { Top = 1080, Width = 900 },
                proceedButton = new Button("pvp_result_proceed") { Bottom = 260, Width = 640, Height = 140, Tapped = ProceedButton },
                skipAnimationOverlay = new Node { Tapped = SkipAnimation },
            ],
        };
    }
}
