namespace Velmora.Managers;

/// <summary>A boss or weapon of the collection. What the player doesn't have is grey.</summary>
public sealed class ItemCollectionCard : Node
{
    public const double WIDTH = 262;

    private static readonly Tint missing = Tint.Grey(0.6);

    private readonly BossCard card;
    private readonly Badge newItemText;

    public ItemCollectionCard() => Children =
    [
        card = new BossCard(WIDTH),
        newItemText = new Badge { Top = 56, Right = 4 },
    ];

    public void SetData(ItemCollected p_item, bool p_isNew, Action p_tapped)
    {
        card.Display(p_item.Face, p_item.Title, p_item.level, p_item.rarity);
        (card.Name, card.Tapped, card.Power) = (p_item.Key, p_tapped, p_item.Power);
        (card.Tint, card.Opacity) = p_item.IsOwned ? (null, 1) : (missing, 0.6);
        newItemText.Colour = p_item.duplicates > 0 ? Palette.Red : Palette.Green;
        newItemText.Text = p_item.duplicates > 0 ? $"+{p_item.duplicates}"
            : p_isNew && p_item.IsOwned ? LocalizationManager.GetKeyValue("new_upper")
            : "";
    }
}
