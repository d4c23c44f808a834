namespace Velmora.Managers;

/// <summary>One thing on the shelf. The picture explains it, the key buys it.</summary>
public sealed class ShopItemCellView : Node, ICell<ShopItemData>
{
    private readonly Label itemNameLabel;
    private readonly TextPlate shieldTimeLabel;
    private readonly Image itemIcon;
    private readonly Button goldButton;

    private ShopItemData item = null!;

    public ShopItemCellView() => Children =
    [
        new TweenButton
        {
            Left = 8,
            Right = 8,
            Top = 8,
            Bottom = 8,
            animationTargetScale = 0.97,
            Look = new SkinLook(new Skin.Slot(Tone.Violet)),
            Tapped = () => item.Explain(),
            Children =
            [
                itemNameLabel = new Label("", Letters.SmallName) { Left = 16, Right = 16, Top = 20, MaxLines = 2 },
                itemIcon = new Image { Width = 210, Y = 20 },
                shieldTimeLabel = new TimePlate { Bottom = 150 },
                goldButton = new Button(p_colour: Tone.Gold) { Left = 20, Right = 20, Bottom = 24, Asks = Buy },
            ],
        },
    ];

    public void SetData(ShopItemData p_item)
    {
        item = p_item;
        itemNameLabel.Text = goldButton.Name = p_item.ItemName;
        itemIcon.Look = p_item.ItemSprite;
        shieldTimeLabel.Text = p_item.Tag;
        goldButton.Price = p_item.itemGoldCost;
    }

    private WssRequest? Buy() => SharedData.resourcesData.CanPayGold(item.itemGoldCost) ? item.Buy() : null;
}
