namespace Velmora.Managers;

/// <summary>A material: how many there are, and how many a piece takes. A tap says where it comes from.</summary>
public sealed class MaterialCellView : TweenButton
{
    private readonly Image itemImage;
    private readonly Label availableAmountLabel;

    private BenchMaterial? material;

    public MaterialCellView()
    {
        (Width, Height, Tapped) = (172, 200, ShowTooltip);
        Children =
        [
            itemImage = new Image { Width = 116, Height = 116, Top = 18 },
            availableAmountLabel = new Label("", Letters.Number) { Left = 8, Right = 8, Bottom = 14, Shrinks = true },
        ];
    }

    public void SetData(BenchMaterial? p_material)
    {
        (material, IsActive) = (p_material, p_material is not null);
        if (p_material is null)
        {
            return;
        }

        Name = $"{p_material.itemType}";
        Look = new SkinLook(new Skin.Slot(p_material.IsMet ? Tone.Green : Tone.Red));
        itemImage.Look = GameLocalDatabase.GetItemSprite(p_material.itemType);
        availableAmountLabel.Text = $"{Notation.SpacedNumber(p_material.AvailableAmount)} / {p_material.requiredAmount}";
        availableAmountLabel.Style = Letters.Number with { Colour = p_material.IsMet ? Palette.Green : Palette.Red };
    }

    private void ShowTooltip() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetKeyValue(
            "workshop_required_item_tooltip",
            ("{item_name}", LocalizationManager.Marked(LocalizationManager.GetKeyValue($"{material!.itemType}")))),
        this,
        p_width: 600);
}
