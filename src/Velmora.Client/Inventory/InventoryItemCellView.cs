namespace Velmora;

/// <summary>One kind of thing: its name, picture, rarity and number. A tap tells what it is good for.</summary>
public sealed class InventoryItemCellView : Node, ICell<ItemData>
{
    private readonly Label itemNameLabel, itemAmountLabel;
    private readonly Image itemIconImage;
    private readonly StarRow starsList;
    private readonly TweenButton itemContainer;

    private E_ItemType itemType;

    public InventoryItemCellView() => Children =
    [
        itemContainer = new TweenButton
        {
            Left = 10,
            Right = 10,
            Top = 10,
            Bottom = 10,
            animationTargetScale = 0.96,
            Tapped = OnInventoryItemClick,
            Children =
            [
                itemNameLabel = new Label("", Letters.SmallName) { Left = 20, Right = 20, Top = 22, MaxLines = 2 },
                itemIconImage = new Image { Width = 190, Y = -6 },
                starsList = new StarRow { Bottom = 74 },
                itemAmountLabel = new Label("", Letters.Number with { Size = 42, Colour = Palette.PaleGold })
                {
                    Left = 20, Right = 20, Bottom = 16, Shrinks = true,
                },
            ],
        },
    ];

    public void SetData(ItemData p_item)
    {
        itemType = p_item.itemType;
        itemContainer.Look = new SkinLook(new Skin.Slot(Skin.ToneColours.OfRarity(p_item.itemRarity)));
        (itemContainer.Name, itemNameLabel.Text) = (p_item.ItemName, p_item.ItemName);
        itemIconImage.Look = p_item.ItemSprite;
        starsList.Earned = p_item.itemRarity;
        itemAmountLabel.Text = $"x{Notation.SpacedNumber(p_item.itemAmount)}";
    }

    private void OnInventoryItemClick() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetItemDescription(itemType, p_highlightMainValue: true), itemIconImage);
}
