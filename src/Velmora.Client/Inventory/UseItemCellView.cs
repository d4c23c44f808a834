namespace Velmora.Managers;

/// <summary>A kind of thing that the player can use here.</summary>
public sealed class UseItemCellView : Node
{
    private readonly Image itemIconImage;
    private readonly Label itemNameLabel, itemDescriptionLabel, itemAmountLabel;
    private readonly Button useItemButton;

    public UseItemCellView()
    {
        (Left, Right, Height) = (0, 0, 230);
        Children =
        [
            new ListRow(),
            itemIconImage = new Image { Left = 24, Width = 160 },
            itemNameLabel = new Label("", Letters.Name) { Left = 210, Top = 28 },
            itemDescriptionLabel = new Label("", Letters.Hint with { Size = 30 }) { Left = 210, Top = 86, Width = 500, Align = Align.Left, MaxLines = 2 },
            itemAmountLabel = new Label("", Letters.SmallNumber with { Colour = Palette.PaleGold }) { Left = 210, Bottom = 22 },
            useItemButton = new Button("use_button") { Right = 28, Width = 260 },
        ];
    }

    public required Func<E_ItemType, WssRequest> Use { get; init; }

    public void SetData(ItemResourcesData p_item)
    {
        itemIconImage.Look = GameLocalDatabase.GetItemSprite(p_item.itemType);
        itemNameLabel.Text = p_item.itemName;
        itemDescriptionLabel.Text = LocalizationManager.GetItemDescription(p_item.itemType, E_DescriptionType.variantOne);
        itemAmountLabel.Text = $"{LocalizationManager.GetKeyValue("you_own")} {p_item.itemAmount}";
        useItemButton.Name = $"use_{WireWords.NameOf(p_item.itemType)}";
        useItemButton.Asks = () => Use(p_item.itemType);
    }
}
