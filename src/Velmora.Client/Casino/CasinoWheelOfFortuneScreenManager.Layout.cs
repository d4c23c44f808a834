using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

public sealed partial class CasinoWheelOfFortuneScreenManager
{
    private readonly FortuneWheelView wheel;
    private readonly CasinoLamps outterLights, innerLights;
    private readonly Node buttonsCanvasGroup, paidSpins;
    private readonly Button spinForFreeButton, watchAdButton, spinForChipsButton;
    private readonly Label spinForFreeLabel, resultMessageLabel;

    public CasinoWheelOfFortuneScreenManager() => screenRectangle = new Node
    {
        Children =
        [
            .. Room(CasinoRoom.Wheel, "wheel_of_fortune_upper", ChipsCounter()),
            new Node
            {
                Left = 121,
                Top = 430,
                Width = 1000,
                Height = 1000,
                Scale = 1.1,
                IsTouchable = false,
                Children =
                [
                    wheel = new FortuneWheelView { TopSpeed = 590 },
                    new Image(new CentredLook(FortuneWheel.Frame)),
                    outterLights = new CasinoLamps(FortuneWheel.OuterLamps, p_size: 1.2),
                    innerLights = new CasinoLamps(FortuneWheel.InnerLamps, p_size: 0.8),
                    new WheelPointer(wheel) { Y = FortuneWheel.Radius + 44 },
                ],
            },
            messagePlace,
            new Panel
            {
                Left = 90,
                Right = 90,
                Top = 1690,
                Height = 440,
                Children =
                [
                    resultMessageLabel = new Label("", Letters.Title with { Size = 110 })
                    {
                        Left = 60, Right = 60, Opacity = 0, Shrinks = true,
                    },
                    buttonsCanvasGroup = new Column
                    {
                        Left = 80,
                        Right = 80,
                        Gap = 34,
                        Children =
                        [
                            new LocalizeString("casino_wheel_hint", Letters.Sentence with { Size = 40 }),
                            spinForFreeButton = new Button("casino_free_spin")
                            {
                                Left = 0, Right = 0, Height = 132, Tapped = SpinForFreeButton,
                            },
                            paidSpins = new Row
                            {
                                Left = 0,
                                Right = 0,
                                Height = 132,
                                Gap = 24,
                                Children =
                                [
                                    watchAdButton = new Button("casino_bonus_spin") { Grow = 1, Height = 132, Tapped = SpinWithAdAction },
                                    spinForChipsButton = new Button("casino_spin_for_chips", Tone.Gold)
                                    {
                                        Grow = 1, Height = 132, Icon = "casino_chips", Tapped = SpinWithChipsButton,
                                    },
                                ],
                            },
                            spinForFreeLabel = new Label("", Letters.Hint with { Size = 38 }),
                        ],
                    },
                ],
            },
        ],
    };
}
