using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

public sealed partial class CasinoSlotMachineScreenManager
{
    private static readonly TextStyle resultLetters = Letters.Title with
    {
        Size = 84, BottomColour = null, Edge = Palette.Night, EdgeWidth = 12,
    };

    private readonly SlotReel[] reels = [.. SlotMachine.Reels.Select(NewReel)];

    private readonly CasinoLamps[] lights =
    [
        .. new[] { SlotMachine.TopLamps, SlotMachine.LeftLamps, SlotMachine.RightLamps }
            .Select(places => new CasinoLamps(places, p_size: 1.3, p_corner: true)),
    ];

    private readonly ItemSlot[] currencySlots;
    private readonly Label slotMessageLabel, resultMessageLabel, betAmountLabel;
    private readonly Button spinButton;
    private readonly Node betPanel;

    public CasinoSlotMachineScreenManager()
    {
        currencySlots = [.. SlotBet.All.Select((one, i) => new ItemSlot
        {
            Name = $"bet_{one.Currency}",
            Width = 156,
            Height = 156,
            Icon = GameLocalDatabase.GetItemSprite(one.Item),
            tapSound = "SlotMachine_Select",
            Tapped = () => PlayWithResourceButton(i),
        })];
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(
                    CasinoRoom.Slots,
                    "slot_machine_upper",
                    ChipsCounter(),
                    new ResourceCounter(E_ResourceType.Cash, "cash"),
                    new ResourceCounter(E_ResourceType.Gold, "gold")),
                new Node
                {
                    Left = 44,
                    Top = 300,
                    Width = SlotMachine.Width,
                    Height = SlotMachine.Height,
                    IsTouchable = false,
                    Children =
                    [
                        Part(SlotMachine.Cabinet),
                        .. reels,
                        Part(SlotMachine.Glass),
                        .. lights,
                        new Node
                        {
                            Left = SlotMachine.Marquee.Left + 10,
                            Top = SlotMachine.Marquee.Top,
                            Width = SlotMachine.Marquee.Width - 20,
                            Height = SlotMachine.Marquee.Height,
                            Mask = Mask.Box,
                            Children =
                            [
                                slotMessageLabel = new Label("", Letters.Name with { Size = 58, Colour = Palette.Gold })
                                {
                                    Left = 0, Width = 2000, Align = Align.Left, X = 30,
                                },
                            ],
                        },
                        resultMessageLabel = new Label("", resultLetters)
                        {
                            Left = 90, Right = 90, Top = 1046, Height = 110, Shrinks = true,
                        },
                    ],
                },
                messagePlace,
                new Panel
                {
                    Left = 60,
                    Right = 60,
                    Top = 1600,
                    Height = 550,
                    Children =
                    [
                        betPanel = new Node
                        {
                            Left = 48,
                            Right = 48,
                            Top = 50,
                            Height = 160,
                            Children =
                            [
                                new Row { Left = 0, Gap = 20, Children = currencySlots },
                                new LocalizeString("casino_your_bet", Letters.Heading) { Left = 582, Top = 0 },
                                new SignButton("minus", Tone.Blue)
                                {
                                    Left = 582,
                                    Top = 62,
                                    Width = 96,
                                    Height = 96,
                                    tapSound = "SlotMachine_RemoveCredit",
                                    Tapped = BetMinusButton,
                                },
                                new Well { Left = 694, Top = 62, Width = 220, Height = 96 },
                                betAmountLabel = new Label("", Letters.Number with { Size = 56, Colour = Palette.PaleGold })
                                {
                                    Left = 694, Top = 76, Width = 220,
                                },
                                new SignButton("plus", Tone.Blue)
                                {
                                    Left = 930,
                                    Top = 62,
                                    Width = 96,
                                    Height = 96,
                                    tapSound = "SlotMachine_AddCredit",
                                    Tapped = BetPlusButton,
                                },
                            ],
                        },
                        spinButton = new Button("casino_spin")
                        {
                            Left = 48, Width = 700, Top = 260, Height = 200, tapSound = "", Tapped = SpinButton,
                        },
                        new Button("casino_slot_wins", Tone.Violet)
                        {
                            Right = 48,
                            Width = 296,
                            Top = 260,
                            Height = 200,
                            Tapped = () => ScreensManager.Instance.ShowScreen(E_ScreenName.CasinoSlotMachinePaytable),
                        },
                    ],
                },
            ],
        };
    }

    private static Image Part(Art.Picture p_picture) =>
        new(new PictureLook(p_picture, (float)SlotMachine.Width, (float)SlotMachine.Height)) { Left = 0, Top = 0 };

    private static SlotReel NewReel(SKRect p_place, int p_index) => new(p_order: 2 * p_index + 1)
    {
        Left = p_place.Left,
        Top = p_place.Top,
        Width = p_place.Width,
        Height = p_place.Height,
        TopSpeed = 1060,
    };
}
