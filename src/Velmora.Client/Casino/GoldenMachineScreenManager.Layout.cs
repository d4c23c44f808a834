using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

public sealed partial class GoldenMachineScreenManager
{
    private static readonly TextStyle prizeLetters = Letters.Number with
    {
        Size = 124, Colour = new SKColor(0xff7a2a10), Edge = new SKColor(0xfffff6cc), EdgeWidth = 12,
    };

    private const double CHEST_SIZE = 300;

    private readonly Drum drum;
    private readonly Label blankLabel, barDescriptionLabel;
    private readonly Button spinButton, openButton;
    private readonly ShineEffect shine;
    private readonly FillBar fillBar;
    private readonly Node chest;
    private readonly FlyingResourcesManager flyingGold;

    public GoldenMachineScreenManager()
    {
        var gold = new ResourceCounter(E_ResourceType.Gold, "gold");
        var window = GoldenMachine.Window;
        Node[] faces = [.. prizes.Select(Prize)];
        blankLabel = (Label)faces[0].Children[^1];
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(CasinoRoom.Shop, "golden_machine_upper", gold),
                new Node
                {
                    Left = 121,
                    Top = 370,
                    Width = GoldenMachine.Width,
                    Height = GoldenMachine.Height,
                    Children =
                    [
                        Part(GoldenMachine.Cabinet),
                        drum = new Drum(p_radius: 290, faces)
                        {
                            Left = window.Left,
                            Top = window.Top,
                            Width = window.Width,
                            Height = window.Height,
                            TopSpeed = 315,
                            NotchDistance = 360.0 / prizes.Length,
                        },
                        Part(GoldenMachine.Glass),
                        spinButton = new Button("gold_machine_spin_button_spin")
                        {
                            Top = 930, Width = 500, Height = 150, Tapped = SpinButton,
                        },
                    ],
                },
                messagePlace,
                new Panel
                {
                    Left = 60,
                    Right = 60,
                    Top = 1680,
                    Height = 440,
                    Children =
                    [
                        chest = new Node
                        {
                            Name = "BonusChest",
                            Left = 50,
                            Width = CHEST_SIZE,
                            Height = CHEST_SIZE,
                            Mask = Mask.Box,
                            Tapped = OpenBonusChestButtonClicked,
                            Children =
                            [
                                new Image(GameLocalDatabase.GetLeagueChestSprite(E_LeagueChestType.golden)) { Width = CHEST_SIZE },
                                shine = new ShineEffect { X = -CHEST_SIZE },
                            ],
                        },
                        barDescriptionLabel = new Label("", Letters.Sentence with { Size = 44 })
                        {
                            Left = 380, Right = 52, Top = 56, Align = Align.Left, Shrinks = true,
                        },
                        fillBar = new FillBar(Palette.Gold) { Left = 380, Right = 52, Top = 150, Height = 62 },
                        openButton = new Button("open_chest_upper", Tone.Gold)
                        {
                            Left = 380, Right = 52, Top = 254, Height = 116, IsInteractable = false, Tapped = OpenBonusChestButtonClicked,
                        },
                    ],
                },
                flyingGold = new FlyingResourcesManager(Pictures.Icon("gold"), "GoldCollect", gold.target),
            ],
        };
        fillBar.SetBarState(0, 0, GoldMachineData.MAX_BAR_POINTS, p_asInt: true);
    }

    private static Image Part(Art.Picture p_picture) =>
        new(new PictureLook(p_picture, (float)GoldenMachine.Width, (float)GoldenMachine.Height)) { Left = 0, Top = 0 };

    private static Node Prize(int p_gold) => new()
    {
        Width = 600,
        Height = 160,
        Children =
        [
            new Image(Pictures.Icon("gold")) { Width = 140, X = -130 },
            new Label($"{p_gold}", prizeLetters) { X = 66 },
        ],
    };
}
