using Velmora.Art.Rooms;
namespace Velmora.Managers;

public sealed partial class VipLevelUpScreenManager
{
    public VipLevelUpScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new QuietStage(),
                rays = new Image(new ShadedLook(new CentredLook(RevealStage.Rays), Palette.Gold)) { Top = 560 },
                new Node
                {
                    Left = 20,
                    Top = 250,
                    Width = 600,
                    Height = 800,
                    Mask = Mask.Box,
                    Children =
                    [
                        animatedMasacotManager = new AnimatedCharacterManager(E_AnimatedCharacter.ladyWithRedDress)
                        {
                            Width = 560, Top = 40,
                        },
                        shinyEffect = new ShineEffect { Left = -130 },
                    ],
                },
                titleLabel = new LocalizeString("vip_level_up_title", Letters.Title with { Size = 150, Edge = Palette.Night, EdgeWidth = 18 })
                {
                    Top = 90,
                },
                levelBadge = new Node
                {
                    Right = 70,
                    Top = 360,
                    Width = 520,
                    Height = 620,
                    Children =
                    [
                        badgePicture = new Image { Width = 520, Top = 0 },
                        levelLabelText = new Label("", Letters.Title) { Bottom = 0 },
                    ],
                },
                news = new FittedPanel
                {
                    Left = 40,
                    Right = 40,
                    Top = 980,
                    Children =
                    [
                        new Column
                        {
                            Left = 0,
                            Right = 0,
                            Padding = new Sides(34, 30, 34, 18),
                            Gap = 24,
                            Children =
                            [
                                new LocalizeString("vip_level_up_description", Letters.Message),
                                benefits = new Column { Left = 0, Right = 0 },
                            ],
                        },
                    ],
                },
                proceedButton = new Button("proceed_upper") { Bottom = 80, Width = 560, Height = 130, Tapped = Leave },
                new CloseButton { Top = 74, Right = 34 },
            ],
        };
    }
}
