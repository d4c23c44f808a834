using Velmora.Art;
using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

public sealed partial class CasinoShopScreenManager
{
    private readonly AnimatedCharacterManager dealer;
    private readonly RequestLoader loader;
    private readonly Node screenContent, freeChipsTimer;
    private readonly WeaponSlot dailyWeapon;
    private readonly StarRow dailyWeaponStars;
    private readonly Label dailyWeaponNameLabel, dailyWeaponStockLabel;
    private readonly Button dailyWeaponButton, freeChipsButton;
    private readonly TimePlate casinoRefreshTimerLabel, freeChipsTimerLabel;
    private readonly CasinoShopScroller shopItems;

    public CasinoShopScreenManager()
        : base(p_span: 2)
    {
        dealer = new AnimatedCharacterManager(E_AnimatedCharacter.stripteaseGirl)
        {
            Left = 640, Top = 240, Scale = 0.9,
        };
        dealer.Tapped = dealer.TriggerShakeAnim;
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(CasinoRoom.Shop, "casino_shop_upper", ChipsCounter()),
                new Node { Width = FullScreen.Width, Top = 0, Bottom = 0, Children = [dealer] },
                loader = new RequestLoader
                {
                    Ask = () => GameManager.API.CasinoShopItems(), IsKnown = () => casinoData.shopWeaponData is not null,
                },
                screenContent = new Node
                {
                    Children =
                    [
                        new Panel
                        {
                            X = -246,
                            Top = 300,
                            Width = 690,
                            Height = 560,
                            Children =
                            [
                                new LocalizeString("casino_weapon_of_the_day", Letters.Heading) { Left = 40, Top = 26 },
                                dailyWeapon = new WeaponSlot { Left = 40, Top = 92, Width = 610, Height = 232, IsTouchable = false },
                                dailyWeaponStars = new StarRow { Left = 52, Top = 278 },
                                dailyWeaponNameLabel = new Label("", Letters.Name) { Left = 40, Top = 346, Width = 420, Align = Align.Left, Shrinks = true },
                                dailyWeaponStockLabel = new Label("", Letters.Sentence with { Colour = Palette.Cyan }) { Right = 50, Top = 352 },
                                dailyWeaponButton = new Button(p_colour: Tone.Gold)
                                {
                                    Name = "WeaponOfTheDay",
                                    Left = 40,
                                    Right = 40,
                                    Bottom = 40,
                                    Height = 104,
                                    Icon = "casino_chips",
                                    Asks = BuyDailyWeaponButton,
                                },
                            ],
                        },
                        new Panel
                        {
                            Left = 24,
                            Right = 24,
                            Top = 880,
                            Height = 1300,
                            Children =
                            [
                                new Row
                                {
                                    Left = 42,
                                    Top = 34,
                                    Height = 60,
                                    Gap = 14,
                                    Children =
                                    [
                                        new LocalizeString("casino_shop_refresh_message", Letters.Hint), casinoRefreshTimerLabel = new TimePlate(),
                                    ],
                                },
                                freeChipsButton = new Button("casino_free_chips")
                                {
                                    Right = 38, Top = 22, Width = 380, Height = 90, Icon = "casino_chips", Tapped = FreeChipsButton,
                                },
                                freeChipsTimer = new Row
                                {
                                    Right = 42,
                                    Top = 34,
                                    Height = 60,
                                    Gap = 14,
                                    Children = [new LocalizeString("casino_free_chips_in", Letters.Hint), freeChipsTimerLabel = new TimePlate()],
                                },
                                shopItems = new CasinoShopScroller { Left = 18, Right = 18, Top = 136, Bottom = 20 },
                            ],
                        },
                    ],
                },
            ],
        };
    }
}
