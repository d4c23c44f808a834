using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

/// <summary>Chips for gold. The counters hear of them when they have flown there.</summary>
public sealed class CasinoPurchaseChipsScreenManager : CasinoGameScreenManager
{
    private const double FLIGHT_SECONDS = 1.5;

    /// <summary>The first pack is a stack, the others are piles.</summary>
    private static readonly (Tone Tone, double Size, (double X, double Y)[] Places)[] looks =
    [
        (Tone.Blue, 320, [(270, 5)]),
        (Tone.Violet, 250, [(270, 85), (180, -65), (365, -75)]),
        (Tone.Gold, 210, [(270, 145), (180, 25), (365, 20), (90, -105), (270, -120), (450, -110)]),
    ];

    private readonly ResourceCounter chips = new(E_ResourceType.CasinoChips, "casino_chips");
    private readonly Node packs;

    public CasinoPurchaseChipsScreenManager() => screenRectangle = new Node
    {
        Children = [.. Room(CasinoRoom.Lobby, "purchase_casino_chips", chips), packs = new Node()],
    };

    protected override void OnCreated() => WhileAlive(GameAPI.OnCasinoChipsPurchased, BuyedCasinoChipsHandle);

    protected override void OnShown()
    {
        base.OnShown();
        packs.Refill([.. casinoData.chipsPacks.Zip(looks, Pack).Select((pack, i) =>
        {
            pack.Top = 420 + i * 560;
            return pack;
        })]);
    }

    private static Node Pack(CasinoChipsPackData p_pack, (Tone Tone, double Size, (double X, double Y)[] Places) p_look) => new()
    {
        Left = 60,
        Right = 60,
        Height = 510,
        Look = new SkinLook(new Skin.Banner(p_look.Tone)),
        Children =
        [
            .. p_look.Places.Select(place => new Image(Pictures.Icon("casino_chips")) { Width = p_look.Size, X = place.X, Y = place.Y }),
            new Label(Notation.SpacedNumber(p_pack.chips), Letters.Name with { Size = 180, Edge = Palette.Ink.WithAlpha(100), EdgeWidth = 14 })
            {
                Left = 50, Top = 20,
            },
            new LocalizeString("casino_chips", Letters.Message) { Left = 54, Top = 220 },
            new Button(p_colour: Tone.Gold)
            {
                Name = $"chips_{p_pack.chips}", Left = 50, Top = 330, Width = 440, Height = 124, Price = p_pack.gold, Asks = () => Buy(p_pack),
            },
        ],
    };

    private static WssRequest? Buy(CasinoChipsPackData p_pack) =>
        resourcesData.CanPayGold(p_pack.gold) ? GameManager.API.PurchaseCasinoChips(p_pack.chips) : null;

    private void BuyedCasinoChipsHandle(int p_chips)
    {
        var icon = GameLocalDatabase.GetItemSprite(E_ItemType.item_casino_chips);
        ShowMessage(
            LocalizationManager.GetKeyValue(
                "amount_item_added_to_inventory",
                ("{amount}", Notation.SpacedNumber(p_chips)),
                ("{item}", LocalizationManager.Marked(LocalizationManager.GetKeyValue("casino_chips")))),
            E_ItemType.item_casino_chips);
        MasterCanvasManager.Instance.dynamicFlyingItems.ShowFlyingIconUI(icon, p_quantity: 3, p_showPosition: null, chips.target);
        After(FLIGHT_SECONDS, resourcesData.RunDelayedCasinoChips);
    }
}
