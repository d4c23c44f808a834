namespace Velmora.Managers;

/// <summary>
/// Duplicates are merged into a boss or a weapon. After each choice the server says what would come of it; only the latest
/// answer counts.
/// </summary>
public sealed partial class UpgradeCollectionItemScreenManager : BaseScreenManager
{
    private const int MAX_ITEM_SELECTION = 10;
    private const double COUNTING_SECONDS = 0.8;

    private readonly TitleRibbon screenTitle;
    private readonly BossCard itemCard;
    private readonly ItemStats stats;
    private readonly Label screenSubtitle, noDuplicatesMessageText;
    private readonly DuplicatesScroller duplicatesScroller;
    private readonly Node noDuplicatesPanel;
    private readonly Button upgradeButton, noDuplicatesButton;
    private readonly HashSet<int> selectedItemsIds = [];
    private readonly RoutineHandle asking = new();

    private IReadOnlyList<ItemCollected> duplicateItems = [];
    private API_UpgradeCollectionItemResponse? calculation;
    private Motion? counting;
    private double shownCost;

    private static SO_Collection Collection => SharedData.currentCollection;

    private static ItemCollected Item => Collection.selectedItem;

    private static bool IsWeapon => Collection.Type is E_CollectionType.Weapons;

    private List<ItemCollected> Chosen => [.. selectedItemsIds.Order().Select(id => duplicateItems[id])];

    private List<string> ChosenNames => Chosen.ConvertAll(item => item.name);

    protected override void OnShown()
    {
        asking.Stop();
        selectedItemsIds.Clear();
        (duplicatesScroller.IsTouchable, upgradeButton.IsWaiting) = (true, false);
        screenTitle.Text = LocalizationManager.GetKeyValue("boss_upgrade_title_new", ("{boss_name}", Item.Title));
        itemCard.Display(Item.Face, Item.Title, Item.level, Item.rarity);
        duplicateItems =
        [
            .. Collection.Collection.SelectMany(item => Enumerable.Repeat(item, item.duplicates))
                .OrderByDescending(item => item.name == Item.name)
                .ThenByDescending(item => item.color == Item.color)
                .ThenByDescending(item => item.rarity)
                .ThenBy(item => item.name, StringComparer.Ordinal),
        ];
        duplicatesScroller.IsActive = upgradeButton.IsActive = duplicateItems.Count > 0;
        noDuplicatesPanel.IsActive = duplicateItems.Count == 0;
        duplicatesScroller.Display(duplicateItems);
        noDuplicatesMessageText.Text = LocalizationManager.GetKeyValue(
            IsWeapon ? "weapon_upgrade_no_duplicates_message" : "boss_upgrade_no_duplicates_message_new", ("{boss_name}", Item.Title));
        noDuplicatesButton.Text = LocalizationManager.GetKeyValue(IsWeapon ? "button_play_pvp" : "boss_upgrade_open_boss_center");
        DisplayPreview(null, p_seconds: 0);
    }

    private void Toggle(int p_id)
    {
        if (selectedItemsIds.Remove(p_id) || MayAdd())
        {
            duplicatesScroller.Refresh();
            Run(C_Calculate(), asking, IfRunning.Replace);
        }

        bool MayAdd()
        {
            var refusal = selectedItemsIds.Count >= MAX_ITEM_SELECTION
                ? LocalizationManager.GetKeyValue("duplicates_selection_maximum_reached_new", ("{max_num}", MAX_ITEM_SELECTION))
                : calculation is { level_up_exp: < 1 }
                    ? LocalizationManager.GetKeyValue("item_upgrade_item_will_reach_max_level_new", ("{item_name}", Item.Title))
                    : null;
            if (refusal is not null)
            {
                MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(refusal);
                return false;
            }

            return selectedItemsIds.Add(p_id);
        }
    }

    /// <summary>It begins anew with each choice, so an answer that comes late to an older one is never shown.</summary>
    private async Routine C_Calculate()
    {
        API_UpgradeCollectionItemResponse? answer = null;
        if (selectedItemsIds.Count > 0)
        {
            upgradeButton.IsInteractable = false;
            var request = GameManager.API.UpgradeSelected(Collection, ChosenNames, p_confirm: false, result => answer = result);
            await Wait.Until(() => request.IsOver);
            if (answer is null)
            {
                GiveUp();
            }
        }

        DisplayPreview(answer, COUNTING_SECONDS);
    }

    /// <param name="p_calculation">Nothing, if nothing is chosen.</param>
    /// <param name="p_seconds">How long it counts.</param>
    private void DisplayPreview(API_UpgradeCollectionItemResponse? p_calculation, double p_seconds)
    {
        calculation = p_calculation;
        var result = Item.Copy();
        p_calculation?.ApplyTo(result);
        stats.Display(Item, result, p_seconds);
        screenSubtitle.Text = duplicateItems.Count == 0 ? ""
            : selectedItemsIds.Count == 0 ? LocalizationManager.GetKeyValue("boss_upgrade_subtitle_new", ("{boss_name}", Item.Title))
            : LocalizationManager.GetKeyValue(
                "boss_upgrade_subtitle_selected_new", ("{duplicates_num}", selectedItemsIds.Count), ("{boss_name}", Item.Title));
        upgradeButton.IsInteractable = p_calculation is not null;
        counting?.Stop();
        counting = Animate(shownCost, p_calculation?.cost ?? 0, p_seconds, ShowCost, Ease.OutCirc);
    }

    private void ShowCost(double p_cost)
    {
        shownCost = p_cost;
        upgradeButton.Text = LocalizationManager.GetKeyValue("item_upgrade_confirm")
            + (p_cost < 1 ? "" : $"  {Notation.SpacedNumber((int)Math.Round(p_cost))}");
    }

    /// <summary>If cash is missing, gold can help out, and then it goes on.</summary>
    private void ProceedWithUpgrade()
    {
        var missing = calculation!.cost - SharedData.resourcesData.Cash;
        if (missing > 0)
        {
            new ResourceExchange(p_cash: missing) { Wanted = ConfirmUpgradeAction }.Offer();
        }
        else
        {
            ConfirmUpgradeAction();
        }
    }

    private void ConfirmUpgradeAction() => Run(C_Upgrade(), asking, IfRunning.Replace);

    private async Routine C_Upgrade()
    {
        var (merged, before) = (Chosen, Item.Copy());
        var isDone = false;
        duplicatesScroller.IsTouchable = false;
        upgradeButton.IsWaiting = true;
        var request = GameManager.API.UpgradeSelected(Collection, ChosenNames, p_confirm: true, _ => isDone = true);
        await Wait.Until(() => request.IsOver);
        upgradeButton.IsWaiting = false;
        duplicatesScroller.IsTouchable = true;
        if (isDone)
        {
            ScreensManager.Instance.Screen<UpgradeAnimationScreenManager>().Show(before, merged);
        }
        else
        {
            GiveUp();
            DisplayPreview(null, COUNTING_SECONDS);
        }
    }

    /// <summary>The server didn't want to, or can't be reached.</summary>
    private void GiveUp()
    {
        selectedItemsIds.Clear();
        duplicatesScroller.Refresh();
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("item_upgrade_failed"));
    }
}
