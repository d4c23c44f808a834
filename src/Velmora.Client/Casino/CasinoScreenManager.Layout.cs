using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

public sealed partial class CasinoScreenManager
{
    private readonly RequestLoader loader;
    private readonly Node screenContent;
    private readonly CasinoGameCard wheelOfFortune, higherLower, casinoShop;

    public CasinoScreenManager()
    {
        wheelOfFortune = new CasinoGameCard(
            "wheel_of_fortune_upper",
            Palette.Cyan,
            E_ScreenName.CasinoWheelOfFortune,
            Round(FortuneWheel.Disc),
            Round(FortuneWheel.Frame),
            new Image(new CentredLook(FortuneWheel.Pointer)) { Width = 98, Y = 24 + (FortuneWheel.Radius + 44) * 0.49 });
        higherLower = new CasinoGameCard(
            "higher_lower_title_upper",
            Palette.Green,
            E_ScreenName.CasinoHigherOrLower,
            new Image(Pictures.Icon("cards")) { Width = 440, Y = 42 });
        casinoShop = new CasinoGameCard(
            "casino_shop_upper",
            Palette.Gold,
            E_ScreenName.CasinoShop,
            new Image(GameLocalDatabase.GetLeagueChestSprite(E_LeagueChestType.golden)) { Width = 260, X = -97, Y = 92 },
            new Image(GameLocalDatabase.GetWeaponSprite(E_WeaponType.weapon_golden_hour)) { Width = 290, X = 87, Y = 112 },
            new Image(Pictures.Icon("casino_chips")) { Width = 300, X = 47, Y = -68 },
            new Image(Pictures.Icon("gold")) { Width = 200, X = -123, Y = -108 });
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(CasinoRoom.Lobby, "casino_upper", ChipsCounter()),
                new Node
                {
                    Top = 380,
                    Width = 690,
                    Height = 260,
                    IsTouchable = false,
                    Look = new SkinLook(new Skin.NeonText(LocalizationManager.GetKeyValue("casino_upper"), Palette.Pink)),
                },
                loader = new RequestLoader
                {
                    Ask = () => GameManager.API.CasinoPrepare(),
                    IsKnown = () => casinoData.isCasinoInitialInfoLoaded,
                },
                screenContent = new Node
                {
                    Children =
                    [
                        At(wheelOfFortune, p_column: 0, p_row: 0),
                        At(SlotMachineCard(), p_column: 1, p_row: 0),
                        At(higherLower, p_column: 0, p_row: 1),
                        At(casinoShop, p_column: 1, p_row: 1),
                        new Button("purchase_casino_chips", Tone.Gold)
                        {
                            Top = 2062,
                            Width = 600,
                            Icon = "casino_chips",
                            Tapped = OfferChips,
                        },
                    ],
                },
            ],
        };
    }

    private static Image Round(Art.Picture p_part) => new(new CentredLook(p_part)) { Width = 98, Y = 24 };

    private static CasinoGameCard At(CasinoGameCard p_card, int p_column, int p_row)
    {
        (p_card.Left, p_card.Top) = (44 + 588 * p_column, 666 + 690 * p_row);
        return p_card;
    }

    private static CasinoGameCard SlotMachineCard() => new(
        "slot_machine_upper",
        Palette.Pink,
        E_ScreenName.CasinoSlotMachine,
        [
            Part(SlotMachine.Cabinet),
            .. SlotMachine.Reels.Select(reel => new Image(SlotReel.Picture(E_SlotMachineItem.Seven))
            {
                Left = 8 + reel.MidX * 0.46 - 45, Top = 12 + reel.MidY * 0.46 - 45, Width = 90,
            }),
            Part(SlotMachine.Glass),
        ]);

    private static Image Part(Art.Picture p_picture) => new(new PictureLook(p_picture, (float)SlotMachine.Width, (float)SlotMachine.Height))
    {
        Left = 8, Top = 12, Width = SlotMachine.Width * 0.46,
    };
}
