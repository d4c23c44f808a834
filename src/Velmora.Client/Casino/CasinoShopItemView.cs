namespace Velmora.Managers;

/// <summary>A thing for chips, or a bundle of gold or cash.</summary>
public sealed class CasinoShopItemView : Node, ICell<CasinoShopItemData>
{
    private const int VIP_LEVEL_FOR_GOLD = 10;

    private readonly Label itemNameLabel, stockLabel;
    private readonly ItemSlot itemIcon;
    private readonly Button buyItemButton;
    private readonly Node lockedLayer;

    private CasinoShopItemData item = null!;

    public CasinoShopItemView() => Children =
    [
        new Node
        {
            Left = 10,
            Right = 10,
            Top = 0,
            Bottom = 24,
            Look = new SkinLook(new Skin.InnerPanel()),
            Children =
            [
                itemNameLabel = new Label("", Letters.SmallName) { Left = 16, Right = 16, Top = 18, Height = 54, Shrinks = true },
                itemIcon = new ItemSlot { Top = 84, Width = 270, Height = 260, IsTouchable = false },
                stockLabel = new Label("", Letters.Sentence with { Colour = Palette.Cyan }) { Top = 358 },
                buyItemButton = new Button(p_colour: Tone.Gold)
                {
                    Left = 26, Right = 26, Bottom = 30, Height = 92, Icon = "casino_chips", Asks = () => CasinoShopScreenManager.Buy(item),
                },
                lockedLayer = new Node
                {
                    Look = new Fill(Palette.Ink.WithAlpha(190)),
                    IsActive = false,
                    Tapped = LockedLayerButton,
                    Children =
                    [
                        new Image(Pictures.Icon("lock")) { Width = 130, Y = 40 },
                        new Label(LocalizationManager.GetKeyValue("vip_level", ("{level}", VIP_LEVEL_FOR_GOLD)), Letters.SmallName) { Y = -80 },
                    ],
                },
            ],
        },
    ];

    public void SetData(CasinoShopItemData p_item)
    {
        item = p_item;
        var name = LocalizationManager.GetKeyValue($"{p_item.itemType}");
        itemNameLabel.Text = p_item.IsBundle ? $"{Notation.SpacedNumber(p_item.amount)} {name}" : name;
        itemIcon.Icon = GameLocalDatabase.GetItemSprite(p_item.itemType);
        stockLabel.Text = p_item.IsBundle ? ""
            : p_item.IsSoldOut ? LocalizationManager.GetKeyValue("out_of_stock")
            : LocalizationManager.GetKeyValue("amount_left", ("{amount}", p_item.stock));
        (buyItemButton.Name, buyItemButton.Text) = ($"buy_{p_item.WireName}", Notation.SpacedNumber(p_item.chipsCost));
        buyItemButton.IsInteractable = !p_item.IsSoldOut;
        lockedLayer.IsActive = p_item.itemType == E_ItemType.item_gold && SharedData.vipInfo.vipInfoResponse.level < VIP_LEVEL_FOR_GOLD;
    }

    private static void LockedLayerButton() =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("casino_shop_gold_locked_message"));
}
