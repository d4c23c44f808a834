namespace Velmora.Managers;

/// <summary>A pocket for a booster: with one in it, empty, or still to be earned by research.</summary>
public sealed class PVPBoosterSlotManager : Node
{
    private readonly ItemSlot slot;
    private readonly StarRow boosterStars;
    private readonly Image addIcon, lockIcon;

    public PVPBoosterSlotManager()
    {
        (Width, Height) = (200, 200);
        Children =
        [
            slot = new ItemSlot { Width = 200, Height = 200, Tapped = Touch },
            boosterStars = new StarRow { Width = 140, Height = 28, Bottom = -38, IsTouchable = false },
            addIcon = new Image(Pictures.Icon("plus")) { Height = 56, IsTouchable = false },
            lockIcon = new Image(Pictures.Icon("lock")) { Height = 80, IsTouchable = false },
        ];
        SetBoosterData(null, p_isLocked: true);
    }

    /// <summary>What a tap does, unless it is locked.</summary>
    public required Action boosterCallback { get; init; }

    private bool isLocked => lockIcon.IsActive;

    public void SetBoosterData(TeamOverviewBooster? p_booster, bool p_isLocked = false)
    {
        (lockIcon.IsActive, addIcon.IsActive) = (p_isLocked, !p_isLocked && p_booster is null);
        boosterStars.IsActive = p_booster is not null;
        slot.Icon = p_booster is null ? null : GameLocalDatabase.GetItemSprite(p_booster.Item);
        slot.Rarity = boosterStars.Earned = p_booster?.rarity ?? 0;
        slot.Opacity = p_isLocked ? 0.6 : 1;

        // Into a duel goes one of each.
        var battle = SharedData.battleData;
        slot.Amount = p_booster is null || battle.IsDuel
            ? ""
            : $"{p_booster.GetSelectedAmount(battle.battleType)}/{TeamOverviewBooster.CAMPAIGN_MAX_AMOUNT}";
    }

    private void Touch()
    {
        if (isLocked)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("team_overview_booster_locked"), p_showPosition: this);
        }
        else
        {
            boosterCallback();
        }
    }
}
