namespace Velmora.Managers;

/// <summary>
/// Duplicates are merged into a boss or a weapon. After each choice the server says what would come of it; only the latest
/// answer counts.
/// </summary>
public sealed partial class UpgradeCollectionItemScreenManager : BaseScreenManager
{
    private const int MAX_ITEM_SELECTION = 10;

    private readonly TitleRibbon screenTitle;
    private readonly BossCard itemCard;
    private readonly GainLabel levelText, corvanePowerText, attackText, defenceText;
    private readonly ProgressBar experienceBar;
    private readonly Label screenSubtitle, noDuplicatesMessageText;
    private readonly DuplicatesScroller duplicatesScroller;
    private readonly Node noDuplicatesPanel;
    private readonly Button upgradeButton, noDuplicatesButton;
    private readonly HashSet<int> selectedItemsIds = [];

    private IReadOnlyList<ItemCollected> duplicateItems = [];
    private API_UpgradeCollectionItemResponse? calculation;
    private WssRequest? latest;

    private static SO_Collection Collection => SharedData.currentCollection;

    private static ItemCollected Item => Collection.selectedItem;

    private static bool IsWeapon => Collection.Type is E_CollectionType.Weapons;

    private IEnumerable<string> ChosenNames => selectedItemsIds.Order().Select(id => duplicateItems[id].name);

    protected override void OnShown()
    {
        selectedItemsIds.Clear();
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
        (duplicatesScroller.IsActive, noDuplicatesPanel.IsActive) = (duplicateItems.Count > 0, duplicateItems.Count == 0);
        duplicatesScroller.Display(duplicateItems, selectedItemsIds);
        noDuplicatesMessageText.Text = LocalizationManager.GetKeyValue(
            IsWeapon ? "weapon_upgrade_no_duplicates_message" : "boss_upgrade_no_duplicates_message_new", ("{boss_name}", Item.Title));
        noDuplicatesButton.Text = LocalizationManager.GetKeyValue(IsWeapon ? "button_play_pvp" : "boss_upgrade_open_boss_center");
        ShowCalculation(null, p_isCounted: false);
    }

    protected override void OnReturned() => OnShown();

    private static void NoDuplicatesActionButton()
    {
        ScreensManager.Instance.CloseAllScreens();
        ScreensManager.Instance.ShowScreen(IsWeapon ? E_ScreenName.PvpOverview : E_ScreenName.BossCenter);
    }

    private void Toggle(int p_id)
    {
        if (!selectedItemsIds.Remove(p_id) && !MayAdd())
        {
            return;
        }

        if (selectedItemsIds.Count > 0)
        {
            Ask();
        }
        else
        {
            latest = null;
            ShowCalculation(null, p_isCounted: true);
        }

        duplicatesScroller.Refresh();

        bool MayAdd()
        {
            var isFull = selectedItemsIds.Count >= MAX_ITEM_SELECTION;
            if (isFull || calculation is { level_up_exp: < 1 })
            {
                MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(isFull
                    ? LocalizationManager.GetKeyValue("duplicates_selection_maximum_reached_new", ("{max_num}", MAX_ITEM_SELECTION))
                    : LocalizationManager.GetKeyValue("item_upgrade_item_will_reach_max_level_new", ("{item_name}", Item.Title)));
                return false;
            }

            return selectedItemsIds.Add(p_id);
        }
    }

    private void Ask()
    {
        upgradeButton.IsInteractable = false;
        WssRequest? own = null;
        latest = own = GameManager.API.UpgradeSelected(Collection, ChosenNames, p_confirm: false, answer =>
        {
            if (own == latest && isScreenOpen)
            {
                ShowCalculation(answer, p_isCounted: true);
            }
        });
    }

    private void ShowCalculation(API_UpgradeCollectionItemResponse? p_calculation, bool p_isCounted)
    {
        calculation = p_calculation;
        var result = Item.Copy();
        p_calculation?.ApplyTo(result);
        levelText.Show(Item.level, result.level, p_isCounted);
        corvanePowerText.Show(Item.Power, result.Power, p_isCounted);
        attackText.Show(Item.attack, result.attack, p_isCounted);
        defenceText.Show(Item.defence, result.defence, p_isCounted);
        experienceBar.Share = result.NormalizedExperienceProgress;
        experienceBar.Text = result.IsAtLastLevel
            ? LocalizationManager.GetKeyValue("item_at_last_level", ("{name}", Item.Title))
            : $"{Notation.SpacedNumber(result.level_up_exp - result.level_up_required)} / {Notation.SpacedNumber(result.level_up_exp)}";
        screenSubtitle.Text = duplicateItems.Count == 0 ? ""
            : selectedItemsIds.Count == 0 ? LocalizationManager.GetKeyValue("boss_upgrade_subtitle_new", ("{boss_name}", Item.Title))
            : LocalizationManager.GetKeyValue(
                "boss_upgrade_subtitle_selected_new", ("{duplicates_num}", selectedItemsIds.Count), ("{boss_name}", Item.Title));
        upgradeButton.IsActive = duplicateItems.Count > 0;
        upgradeButton.IsInteractable = p_calculation is not null;
        upgradeButton.Text = p_calculation is null
            ? LocalizationManager.GetKeyValue("item_upgrade_confirm")
            : $"{LocalizationManager.GetKeyValue("item_upgrade_confirm")}  {Notation.SpacedNumber(p_calculation.cost)}";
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

    private void ConfirmUpgradeAction()
    {
        upgradeButton.IsInteractable = false;
        var merged = selectedItemsIds.Order().Select(id => duplicateItems[id]).ToList();
        latest = GameManager.API.UpgradeSelected(Collection, ChosenNames, p_confirm: true, result =>
        {
            var before = Item.Copy();
            result.ApplyTo(Item);
            merged.ForEach(duplicate => duplicate.duplicates--);
            ScreensManager.Instance.Screen<UpgradeAnimationScreenManager>().Show(before, merged);
        });
    }
}
