namespace Velmora.Managers;

/// <summary>What every recipe shows: what comes of it, how many the player has, and what it is good for.</summary>
public sealed class BenchCard : Node
{
    public const double TEXT_LEFT = 262;

    private static readonly Tint locked = Tint.Grey(0.7);

    private readonly ItemSlot itemImage;
    private readonly Label itemNameLabel, itemDescriptionLabel;

    public BenchCard()
    {
        Look = new SkinLook(new Skin.InnerPanel());
        Children =
        [
            itemImage = new ItemSlot { Left = 26, Width = 210, Height = 210, IsTouchable = false },
            itemNameLabel = new Label("", Letters.Name) { Left = TEXT_LEFT, Top = 26, MaxWidth = 520, Align = Align.Left, Shrinks = true },
            itemDescriptionLabel = new Label("", Letters.Hint with { Size = 30 })
            {
                Left = TEXT_LEFT, Top = 86, Width = 500, Align = Align.Left, MaxLines = 3,
            },
        ];
    }

    public void SetData(BenchRecipe p_recipe, bool p_isLocked)
    {
        itemImage.Icon = p_recipe.Picture;
        itemImage.Look = new SkinLook(new Skin.Slot(p_isLocked ? Tone.Grey : p_recipe.Tone));
        itemImage.Tint = p_isLocked ? locked : null;
        itemImage.Amount = p_isLocked ? "" : p_recipe.Owned;
        itemNameLabel.Text = p_recipe.Title;
        itemDescriptionLabel.Text = p_recipe.Description;
    }
}
