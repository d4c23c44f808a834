namespace Velmora.Managers;

/// <summary>Where everything is claimed that one wins, finds or buys. The player owns it already: claiming is the joy of it.</summary>
public sealed partial class RewardsScreenManager : BaseScreenManager
{
    private const int LEGENDARY = 5;
    private const double MOST_HEIGHT = 2100;
    private const double LEAST_WIDTH = 1194;
    private const double PANEL_EDGE = 82;

    private readonly ItemsRewardScroller itemRewardScroller;
    private readonly Image chestIconImage;
    private readonly TitleRibbon screenTitleLabel;
    private readonly Label screenMessageLabel, chestTierLabel;
    private readonly Node skipAnimationOverlay, itemsGroup;
    private readonly Button claimButton;
    private readonly RoutineHandle queueHandle = new();

    private RewardSource source = RewardSource.JobBox;
    private string claimedMessage = "";

    /// <summary>
    /// Bosses, weapons and legendary things come on stage first; then everything is here to be claimed. What is won meanwhile waits
    /// for its turn.
    /// </summary>
    /// <param name="p_source">What the player is told.</param>
    /// <param name="p_items">Already given to the player.</param>
    /// <param name="p_claimed">What comes after that, however the player leaves.</param>
    public void ShowRewards(RewardSource p_source, IReadOnlyList<SimpleItemData> p_items, Action? p_claimed = null) =>
        Run(C_ShowRewards(p_source, p_items, p_claimed), queueHandle, IfRunning.Queue);

    public override void Leave()
    {
        if (claimButton.IsInteractable)
        {
            base.Leave();
        }
        else
        {
            SkipAnimation();
        }
    }

    public override void Confirm() => Leave();

    protected override void OnCreated() => WhileAlive(Stage.MarginChanged, Fit);

    protected override void OnHidden()
    {
        SharedData.resourcesData.RunDelayedCorvanePower();
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(claimedMessage);
    }

    // Nothing is claimed by looking at something else.
    protected override void OnCovered() { }

    protected override void OnReturned() { }

    private async Routine C_ShowRewards(RewardSource p_source, IReadOnlyList<SimpleItemData> p_items, Action? p_claimed)
    {
        // The server may have taken its time, and the player gone on to something else.
        await Wait.Until(() => !ScreensManager.Instance.IsPlayerBusy);
        var isShown = false;
        ScreensManager.Instance.Screen<BossRevealScreenManager>().Reveal(StarsOf(p_source, p_items), p_done: () =>
        {
            SetScreenData(p_source, p_items);
            isShown = true;
        });
        await Wait.Until(() => isShown && !ScreensManager.Instance.queuedScreensList.Contains(this));
        p_claimed?.Invoke();
    }

    /// <summary>Those worth a stage of their own, the best at last.</summary>
    private static IReadOnlyList<SimpleItemData> StarsOf(RewardSource p_source, IReadOnlyList<SimpleItemData> p_items) =>
        p_source.AreAllOnStage
            ? p_items
            : [.. p_items.Where(item => item is ItemBossData or ItemWeaponData || item.itemRarity >= LEGENDARY).OrderBy(item => item.itemRarity)];

    private void SetScreenData(RewardSource p_source, IReadOnlyList<SimpleItemData> p_items)
    {
        (source, claimedMessage) = (p_source, p_source.ClaimedMessage(p_items.Count));
        (screenTitleLabel.Key, chestIconImage.Look) = (p_source.titleKey, Pictures.Icon(p_source.picture));
        (screenMessageLabel.Text, chestTierLabel.Text) = (p_source.Message, p_source.chestTier);
        ScreensManager.Instance.ShowScreen(p_source.screenName);
        (skipAnimationOverlay.IsActive, claimButton.IsInteractable) = (true, false);
        itemRewardScroller.StartItemsViewData(p_items, p_source.AreAllOnStage);
        Fit();
    }

    private void Fit()
    {
        itemRewardScroller.Top = LIST_TOP + MESSAGE_LINE * source.messageKeys.Length;
        var height = itemRewardScroller.Fit(2 * (Stage.Reach.X - PANEL_EDGE));
        itemsGroup.Height = itemRewardScroller.Top + itemRewardScroller.Bottom + height;
        itemsGroup.Width = Math.Max(LEAST_WIDTH, itemRewardScroller.Width + PANEL_EDGE);
        itemsGroup.Scale = Math.Min(1, MOST_HEIGHT / (CHEST_ROOM + itemsGroup.Height + BUTTON_ROOM));
    }

    private void AllowClaim() => (skipAnimationOverlay.IsActive, claimButton.IsInteractable) = (false, true);

    private void SkipAnimation() => itemRewardScroller.EndScrollerAnimation();

    private void ClaimButton()
    {
        claimButton.IsInteractable = false;
        ScreensManager.Instance.CloseCurrentScreen();
    }
}
