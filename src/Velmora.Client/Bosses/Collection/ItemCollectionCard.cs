namespace Velmora.Managers;

/// <summary>
/// A boss or weapon of the collection. Below stands how far it is to the next level, that it can be merged, or where to find it.
/// </summary>
public sealed class ItemCollectionCard : Node
{
    private const double WIDTH = 342;
    private const double SECONDS = 0.35;

    private static readonly Tint missing = Tint.Grey(0.85);

    private readonly Node content;
    private readonly BossCard card;
    private readonly Badge newItemText;
    private readonly ProgressBar experienceBar;
    private readonly Button upgradeButton;
    private readonly Label sourceLabel;

    private Motion? moving;

    public ItemCollectionCard() => Children =
    [
        content = new Node
        {
            Children =
            [
                card = new BossCard(WIDTH) { Top = 12 },
                newItemText = new Badge { Top = 66, Right = 14 },
                experienceBar = new ProgressBar(Palette.Blue) { Bottom = 46, Width = WIDTH, Height = 50 },
                upgradeButton = new Button("upgrade") { Bottom = 32, Width = WIDTH, Height = 78 },
                sourceLabel = new Label("", Letters.Hint with { Size = 32 }) { Bottom = 50, Width = WIDTH, Shrinks = true },
            ],
        },
    ];

    public string ItemKey { get; private set; } = "";

    /// <summary>Where one sees it, also on its way.</summary>
    public Point PlaceNow => content.ScreenPosition;

    public void SetData(ItemCollected p_item, bool p_isNew, Action p_tapped)
    {
        ItemKey = p_item.Key;
        card.Display(p_item.Face, p_item.Title, p_item.level, p_item.rarity);
        (card.Name, card.Tapped, upgradeButton.Tapped, card.Power) = (p_item.Key, p_tapped, p_tapped, p_item.Power);
        (card.Tint, card.Opacity) = p_item.IsOwned ? (null, 1) : (missing, 0.6);
        upgradeButton.IsActive = card.IsChosen = p_item.CanMerge;
        experienceBar.IsActive = p_item.IsOwned && !p_item.CanMerge;
        experienceBar.Colour = Skin.ToneColours.Of(Tones.Of(p_item.color)).Top;
        experienceBar.Share = p_item.NormalizedExperienceProgress;
        experienceBar.Text = p_item.IsAtLastLevel
            ? LocalizationManager.GetKeyValue("collection_last_level")
            : $"{p_item.level_up_exp - p_item.level_up_required} / {p_item.level_up_exp}";
        sourceLabel.Text = p_item.IsOwned ? "" : LocalizationManager.GetKeyValue($"collection_source_{p_item.Source}");
        var isSpare = p_item.duplicates > 0 && SharedData.currentCollection.CanAnybodyGrow;
        newItemText.Colour = isSpare ? Palette.Red : Palette.Green;
        newItemText.Text = isSpare ? $"+{p_item.duplicates}"
            : p_isNew && p_item.IsOwned ? LocalizationManager.GetKeyValue("new_upper")
            : "";
        card.IsNew = newItemText.Text.Length > 0;
        Settle();
    }

    /// <summary>It comes from where it was, or out of nowhere.</summary>
    public void MoveFrom(Point? p_before)
    {
        Settle();
        var way = p_before is { } before ? before - PlaceNow : default;
        moving = p_before is null
            ? Together(content.ScaleFrom(0.7, SECONDS, Ease.OutBack), content.FadeFrom(0, SECONDS))
            : Together(content.MoveXFrom(way.X, SECONDS, Ease.OutCubic), content.MoveYFrom(way.Y, SECONDS, Ease.OutCubic));
    }

    private void Settle()
    {
        moving?.Stop();
        (content.Position, content.Scale, content.Opacity) = ((0, 0), 1, 1);
    }
}
