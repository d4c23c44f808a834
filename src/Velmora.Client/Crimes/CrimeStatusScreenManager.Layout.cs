namespace Velmora.Managers.Crimes;

public sealed partial class CrimeStatusScreenManager
{
    public CrimeStatusScreenManager(HelicopterManager p_helicopter)
    {
        helicopter = p_helicopter;
        (Left, Right, Bottom, Height) = (24, 24, 216, 306);
        Children =
        [
            panel = new Panel
            {
                IsActive = false,
                Children =
                [
                    icon = new Image { Left = 30, Top = 24, Width = 112 },
                    title = new Label("", Letters.SmallName with { Colour = Palette.PaleGold })
                    {
                        Left = 160, Top = 30, Right = 250, Height = 50, Align = Align.Left, Shrinks = true,
                    },
                    bar = new ProgressBar(Palette.Cyan) { Left = 160, Right = 250, Top = 92 },
                    cancelTravelButton = new Button("cancel_button", Tone.Red)
                    {
                        Right = 28, Top = 34, Width = 200, Height = 96, Tapped = CancelTravelButton,
                    },
                    new Row
                    {
                        Left = 28,
                        Right = 28,
                        Bottom = 36,
                        Gap = 26,
                        Children =
                        [
                            instantGoldButton = new Button("", Tone.Gold) { Grow = 1, Height = 104, Tapped = PayGold },
                            depotFlyFreeButton = new Button("crime_status_fly_free") { Grow = 1, Height = 104, Tapped = FlyFree },
                            flyPassButton = Pass(E_ItemType.item_instant_fly_pass, () => GameManager.API.CrimeTravelPass()),
                            jailTokenButton = Pass(E_ItemType.item_free_jail_token, () => GameManager.API.JailLeavePass()),
                            watchAdBreakfreeButton = new Button("crime_status_watch_ad")
                            {
                                Grow = 1, Height = 104, Tapped = WatchAd,
                            },
                        ],
                    },
                ],
            },
        ];
    }

    private Button Pass(E_ItemType p_item, Func<WssRequest> p_use) => new()
    {
        Grow = 1, Height = 104, Icon = WireWords.NameOf(p_item), Tapped = () => Ask(p_use()),
    };
}
