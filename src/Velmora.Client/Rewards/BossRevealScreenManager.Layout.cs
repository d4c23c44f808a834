namespace Velmora.Managers;

public sealed partial class BossRevealScreenManager
{
    private const double CARD_WIDTH = 640;

    public BossRevealScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Tapped = Hurry,
            Children =
            [
                light = new RevealLight(),
                dataGroup = new Node
                {
                    IsTouchable = false,
                    Children =
                    [
                        card = new RevealCard(CARD_WIDTH) { Top = 520 },
                        amountLabel = new Label("", Letters.OnMap with { Size = 90, EdgeWidth = 18 }) { Top = 1240 },
                        rarityTag = new Node { Top = 1380, Width = 880, Height = 130, Children = [rarityLabel = new Label("", Letters.Name)] },
                        nameLabel = new Label("", Letters.Name with { Size = 150, Edge = Palette.Night, EdgeWidth = 18 })
                        {
                            Top = 1528, Width = 1130, Shrinks = true,
                        },
                        tagLabel = new Tag(p_tone: Tone.Gold) { Top = 1730, Scale = 1.4 },
                    ],
                },
                newBanner = new Node
                {
                    Top = 300,
                    Width = 720,
                    Height = 110,
                    Look = new SkinLook(new Skin.NewsRibbon(Tone.Green)),
                    Children = [newLabel = new Label("", Letters.Name with { Size = 72 })],
                },
                stepPlate = new TimePlate { Top = 182, Scale = 1.5 },
                tapLabel = new Label("", Letters.Hint with { Size = 42, Colour = Palette.Lavender }) { Top = 1876 },
            ],
        };
    }
}
