namespace Velmora.Managers;

public sealed partial class UpgradeAnimationScreenManager
{
    private const double CARD_WIDTH = 520;

    public UpgradeAnimationScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Tapped = SkipAnimation,
            Children =
            [
                light = new RevealLight(),
                card = new BossCard(CARD_WIDTH) { Y = RevealLight.MIDDLE, IsTouchable = false },
                mergeableItem = new BossCard(CARD_WIDTH * 0.7) { IsTouchable = false },
                shineExplosion = new Image(Pictures.Part("effect_flare")) { Y = RevealLight.MIDDLE, Width = 560, Scale = 0, IsTouchable = false },
                banner = new Node
                {
                    Top = 300,
                    Width = 1120,
                    Height = 130,
                    Look = new SkinLook(new Skin.NewsRibbon(Tone.Gold)),
                    Children = [bannerLabel = new Label("", Letters.OnKey(Tone.Gold) with { Size = 76 }) { Width = 840, Shrinks = true }],
                },
                statsPanel = new Panel
                {
                    Width = 820,
                    Height = 500,
                    Top = 1350,
                    Children = [stats = new ItemStats { Left = 60, Right = 60, Top = 40 }],
                },
                proceedButton = new Button("proceed_upper") { Bottom = 130, Width = 560, Height = 130, Tapped = ProceedButtonClicked },
            ],
        };
    }
}
