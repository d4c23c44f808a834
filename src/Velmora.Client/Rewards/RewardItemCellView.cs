namespace Velmora.Managers;

/// <summary>A thing that falls into its place.</summary>
public sealed class RewardItemCellView : Node
{
    private const double FALL = 500;
    private const double SECONDS_TO_FALL = 0.4;
    private const double SECONDS_TO_COUNT = 0.5;

    private readonly BossCard card;
    private readonly Badge newLabel;

    private SimpleItemData item = new();

    public RewardItemCellView() => Children =
    [
        card = new BossCard(ItemsRewardScroller.CARD_WIDTH) { IsTouchable = false },
        newLabel = new Badge { Top = 14, Right = 10, Colour = Palette.Green },
    ];

    /// <param name="p_item">What it shows.</param>
    /// <param name="p_isRevealed">Whether its turn has come.</param>
    public void SetData(SimpleItemData p_item, bool p_isRevealed)
    {
        item = p_item;
        card.Display(p_item);
        IsVisible = p_isRevealed;
        var isNew = p_item is ItemBossData { isNewBoss: true } or ItemWeaponData { isNewWeapon: true };
        card.IsNew = isNew;
        newLabel.Text = isNew ? LocalizationManager.GetKeyValue("new_upper")
            : p_item.extraInfo == "first_time" ? LocalizationManager.GetKeyValue("first_time")
            : p_item.extraInfo;
    }

    public void PlayCellViewAnimation()
    {
        IsVisible = true;
        Together(
            card.MoveYFrom(FALL, SECONDS_TO_FALL, Ease.OutBounce),
            card.FadeFrom(0, 0.25),
            newLabel.ScaleFrom(0, 0.3, Ease.OutBack).Delayed(SECONDS_TO_FALL));
        if (item is ItemOfType { itemAmount: > 1 } counted)
        {
            card.Amount = 0;
            Animate(0, counted.itemAmount, SECONDS_TO_COUNT, value => ShowAmount(counted, (int)value)).Delayed(SECONDS_TO_FALL);
        }
    }

    /// <summary>Unless the cell shows something else by now.</summary>
    private void ShowAmount(ItemOfType p_counted, int p_amount)
    {
        if (item == p_counted)
        {
            card.Amount = p_amount;
        }
    }
}
