namespace Velmora.Managers;

/// <summary>Everybody whom the player has or could have, or every weapon.</summary>
public sealed partial class CollectionScreenManager : BaseScreenManager
{
    private readonly TitleRibbon screenTitleText;
    private readonly TabBar filterTabs;
    private readonly ProgressBar collectedBar;
    private readonly Label sortingLabel;
    private readonly CollectionScroller scroller;
    private readonly Label emptyLabel;
    private readonly RequestLoader loadingDataBlocker;
    private readonly Button moreButton;

    private IReadOnlyList<string> newItems = [];
    private E_CollectionSorting sorting;

    private static SO_Collection Collection => SharedData.currentCollection;

    protected override void OnCreated() => WhileAlive(GameAPI.onCollectionReceived, _ => DisplayItems());

    protected override void OnShown()
    {
        SharedData.isWeaponCollectionOpen = cachedScreenName is E_ScreenName.WeaponCollection;
        screenTitleText.Key = SharedData.isWeaponCollectionOpen ? "weapon_collection_title" : "boss_collection_title";
        moreButton.Text = LocalizationManager.GetKeyValue(SharedData.isWeaponCollectionOpen ? "button_play_pvp" : "boss_upgrade_open_boss_center");
        newItems = Collection.NewItems;
        Collection.ClearNewItems();
        filterTabs.Chosen = (int)E_CollectionFilter.all;
        scroller.Clear();
        DisplayItems();
        loadingDataBlocker.Start();
    }

    /// <summary>Somebody may have grown or come meanwhile.</summary>
    protected override void OnReturned()
    {
        DisplayItems();
        loadingDataBlocker.Start();
    }

    /// <summary>Where one gets more of them.</summary>
    internal static void OpenSource()
    {
        ScreensManager.Instance.CloseAllScreens();
        ScreensManager.Instance.ShowScreen(SharedData.isWeaponCollectionOpen ? E_ScreenName.PvpOverview : E_ScreenName.BossCenter);
    }

    private void DisplayItems()
    {
        var (all, filter) = (Collection.Collection, (E_CollectionFilter)filterTabs.Chosen);
        var (owned, ready) = (all.Count(item => item.IsOwned), all.Count(item => item.IsIn(E_CollectionFilter.ready)));
        (collectedBar.Share, collectedBar.Text) = (owned / Math.Max(1.0, all.Count), $"{owned} / {all.Count}");
        filterTabs.ShowBadge((int)E_CollectionFilter.ready, ready > 0 ? $"{ready}" : null);
        sortingLabel.Text = LocalizationManager.GetKeyValue($"collection_sort_{sorting}");
        var shown = all.Arrange(filter, sorting);
        emptyLabel.Text = shown.Count > 0 || all.Count == 0 ? "" : LocalizationManager.GetKeyValue($"collection_none_{filter}");
        scroller.Display(shown, newItems);
    }

    private void SortDifferently()
    {
        sorting = (E_CollectionSorting)(((int)sorting + 1) % Enum.GetValues<E_CollectionSorting>().Length);
        DisplayItems();
    }

    /// <summary>Who is missing can't be looked at more closely, but found.</summary>
    private void SetSelectedItem(ItemCollected p_item)
    {
        if (p_item.IsOwned)
        {
            Collection.selectedItem = p_item;
            ScreensManager.Instance.ShowScreen(E_ScreenName.ItemInfo);
            return;
        }

        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
            LocalizationManager.GetKeyValue($"collection_found_{p_item.Source}", ("{name}", p_item.Title)));
    }
}
