using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

public sealed partial class CasinoWheelOfFortuneScreenManager
{
    /// <summary>Two stand side by side: on the left what is free, on the right what costs chips. Neither ever takes the other's place.</summary>
    private const double SPIN_WIDTH = 470;

    private readonly FortuneWheelView wheel;
    private readonly CasinoLamps outterLights, innerLights;
    private readonly Node buttonsCanvasGroup, hint;
    private readonly Button spinForFreeButton, watchAdButton, spinForChipsButton;
    private readonly Label spinForFreeLabel, resultMessageLabel;

    public CasinoWheelOfFortuneScreenManager() => screenRectangle = new Node
    {
        Children =
        [
            .. Room(CasinoRoom.Wheel, "wheel_of_fortune_upper", ChipsCounter()),
            new Image(new CentredLook(FortuneWheel.Stand)) { Y = 174 },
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
                        Left = 40,
                        Right = 40,
                        Gap = 34,
                        Children =
                        [
                            new Row
                            {
                                Gap = 24,
                                Children =
                                [
                                    spinForFreeButton = new Button("casino_free_spin") { Width = SPIN_WIDTH, Height = 150, Tapped = SpinForFreeButton },
                                    watchAdButton = new Button("casino_bonus_spin") { Width = SPIN_WIDTH, Height = 150, Tapped = SpinWithAdAction },
                                    hint = new LocalizeString("casino_wheel_hint", Letters.Sentence with { Size = 44 }) { Width = SPIN_WIDTH },
                                    spinForChipsButton = new Button("casino_spin_for_chips", Tone.Gold)
                                    {
                                        Width = SPIN_WIDTH, Height = 150, Icon = "casino_chips", Tapped = SpinWithChipsButton,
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
