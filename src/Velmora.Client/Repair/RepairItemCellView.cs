namespace Velmora.Managers;

/// <summary>A kind of repair pack that the player has.</summary>
public sealed class RepairItemCellView : Node
{
    private readonly Image itemIconImage;
    private readonly Label itemNameLabel, itemDescriptionLabel, itemAmountLabel;
    private readonly Button useItemButton;

    public RepairItemCellView()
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

    public void SetData(ItemResourcesData p_pack)
    {
        itemIconImage.Look = GameLocalDatabase.GetItemSprite(p_pack.itemType);
        (itemNameLabel.Text, itemDescriptionLabel.Text) = (p_pack.itemName, p_pack.itemDescription);
        itemAmountLabel.Text = $"{LocalizationManager.GetKeyValue("you_own")} {p_pack.itemAmount}";
        useItemButton.Name = $"use_{WireWords.NameOf(p_pack.itemType)}";
        useItemButton.Asks = () => Use(p_pack.itemType);
    }
}
