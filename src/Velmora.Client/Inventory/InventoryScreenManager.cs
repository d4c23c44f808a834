namespace Velmora.Managers;

/// <summary>The player's bag: what crimes brought in on one tab, everything else on the other.</summary>
public sealed partial class InventoryScreenManager : BaseScreenManager
{
    /// <summary>What is new on each tab.</summary>
    private static readonly E_NotificationZoneType[] zones =
        [E_NotificationZoneType.inventory_crimeItems, E_NotificationZoneType.inventory_resources];

    private readonly TabBar tabs;
    private readonly InventoryPage itemsScreen, resourcesScreen;

    protected override void OnCreated() => WhileAlive(InventoryDatabase.OnInventoryUpdated, UpdateInventoryScreenData);

    /// <summary>What is known shows at once, and is put right when the server has answered.</summary>
    protected override void OnShown()
    {
        UpdateInventoryScreenData();
        GameManager.API.GetUserInventory();
    }

    private void UpdateInventoryScreenData()
    {
        if (isScreenOpen)
        {
            itemsScreen.Display(SharedData.inventoryDatabase.crimesItemsList);
            resourcesScreen.Display(SharedData.inventoryDatabase.resourcesItemsList);
            ChangeTabScreen(tabs.Chosen);
        }
    }

    private void ChangeTabScreen(int p_tabIndex)
    {
        var isLoot = p_tabIndex == 0;
        (itemsScreen.IsActive, resourcesScreen.IsActive) = (isLoot, !isLoot);
        cachedScreenName = isLoot ? E_ScreenName.InventoryCrimesTab : E_ScreenName.InventoryResourcesTab;
        NotificationManager.NotificationHasBeenViewed(zones[p_tabIndex]);
        foreach (var (tab, zone) in zones.Index())
        {
            tabs.ShowBadge(tab, NotificationManager.IsLit(zone) ? "!" : null);
        }
    }
}
