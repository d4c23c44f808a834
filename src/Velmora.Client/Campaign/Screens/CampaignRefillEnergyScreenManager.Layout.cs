namespace Velmora.Managers;

public sealed partial class CampaignRefillEnergyScreenManager
{
    public CampaignRefillEnergyScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Node
        {
            Width = 1060,
            Height = 1420,
            Children =
            [
                animatedCharacter = new AnimatedCharacterManager(E_AnimatedCharacter.guyWithArmyPants)
                {
                    Width = 540, Top = 0,
                },
                new Panel
                {
                    Height = 860,
                    Bottom = 0,
                    Children =
                    [
                        new TitleRibbon("campaign_refill_title"),
                        new LocalizeString("campaign_refill_message", Letters.Message) { Left = 70, Right = 70, Top = 92 },
                        new Row
                        {
                            Left = 60,
                            Right = 60,
                            Top = 260,
                            Height = 300,
                            Gap = 36,
                            Children = [Offer(flask), Offer("energy")],
                        },
                        new Row
                        {
                            Left = 60,
                            Right = 60,
                            Bottom = 110,
                            Gap = 36,
                            Children =
                            [
                                useEnergyFlaskButton = new Button("campaign_refill_use_flask", Tone.Blue)
                                {
                                    Grow = 1, Height = 130, Asks = UseFlaskButtonClicked,
                                },
                                payGoldButton = new Button("campaign_refill_pay", Tone.Gold)
                                {
                                    Grow = 1, Height = 130, Price = CampaignPrices.REFILL_ENERGY, Asks = PayGoldButtonClicked,
                                },
                            ],
                        },
                        youOwnLabel = new Label("", Letters.Sentence) { Left = 60, Width = 452, Bottom = 48 },
                        new CloseButton(),
                    ],
                },
            ],
        };
    }

    private static InnerPanel Offer(string p_icon) => new()
    {
        Grow = 1,
        Height = 300,
        Children =
        [
            new Node { Width = 300, Height = 280, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
            new Image(Pictures.Icon(p_icon)) { Height = 220 },
        ],
    };
}
