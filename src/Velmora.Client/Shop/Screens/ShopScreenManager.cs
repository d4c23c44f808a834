namespace Velmora.Managers;

public enum E_ShopTab { Spotlight, Buildings, Gold, Resources }

/// <summary>The shop with its four tabs. What it sells is asked for each time it opens.</summary>
public sealed partial class ShopScreenManager : BaseScreenManager
{
    private const double SLIDE_SECONDS = 0.2;
    private const double BETWEEN_TABS = 48;

    private readonly Node screensGroupObject, spotlightEmptyMessageObject;
    private readonly RequestLoader loader;
    private readonly TitleRibbon titleLabel;
    private readonly TabBar tabs;
    private readonly ShopSpotlightScroller spotlightScroller;
    private readonly ShopBuildingsScroller buildingsScroller;
    private readonly ShopGoldTabManager goldTabManager;
    private readonly ShopResourcesScroller resourcesScroller;
    private readonly Node[] tabScreensList;

    private E_ShopTab currentTab;

    /// <summary>Whether the player was led to what lies last in the window.</summary>
    private bool opensAtEnd;

    /// <summary>Paying with money leads out of the game.</summary>
    public override bool GoesOnOverPauses => currentTab == E_ShopTab.Gold;

    /// <summary>What the player can't pay for leads here.</summary>
    public void MoveToTabScreen(E_ShopTab p_tab)
    {
        tabs.Chosen = (int)p_tab;
        Activate(p_tab);
    }

    protected override void OnCreated()
    {
        WhileAlive(ShopData.OnShopUpdated, ShopUpdateHandle);
        WhileEnabled(GameManager.OnTimersUpdate, RenewWindow);
        WhileAlive(GameAPI.OnShopPackBuyed, bought =>
            ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(RewardSource.ShopPack(bought.Pack), bought.Content));
        WhileAlive(SideBarTopRightManager.OnSaleStarts, ShowTitle);
        WhileAlive(SideBarTopRightManager.OnSaleFinished, ShowTitle);
        WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, _ => ShowBadges());
        WhileAlive(NotificationManager.onNotificationDeleted, _ => ShowBadges());
    }

    protected override void OnShown()
    {
        var tab = cachedScreenName switch
        {
            E_ScreenName.ShopSpotlightTab or E_ScreenName.ShopSpotlightTabEnd => E_ShopTab.Spotlight,
            E_ScreenName.ShopGoldTab => E_ShopTab.Gold,
            E_ScreenName.ShopResourcesTab => E_ShopTab.Resources,
            _ => E_ShopTab.Buildings,
        };
        opensAtEnd = cachedScreenName == E_ScreenName.ShopSpotlightTabEnd;
        screensGroupObject.IsActive = false;
        currentTab = tab;
        MoveToTabScreen(tab);
        loader.Start();
        GameManager.API.TillOverview();
    }

    /// <summary>Whoever has bought something goes on where he was.</summary>
    protected override void OnReturned()
    {
        loader.Start();
        GameManager.API.TillOverview();
    }

    protected override void OnHidden()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.shop_buildings);
        ShopData.CleanNewBuildingsMarker();
    }

    /// <summary>Things come and go while the player looks.</summary>
    private void RenewWindow()
    {
        if (isScreenOpen && !loader.IsAsking && SharedData.shopData.IsWindowOld)
        {
            loader.Start();
        }
    }

    private void ShopUpdateHandle()
    {
        if (!isScreenOpen)
        {
            return;
        }

        if (screensGroupObject.IsActive)
        {
            spotlightScroller.Refresh();
        }
        else
        {
            spotlightScroller.Reload(opensAtEnd ? 1 : 0);
        }

        spotlightEmptyMessageObject.IsActive = SharedData.shopData.spotlightList.Count == 0;
        buildingsScroller.UpdateScrollerData();
        resourcesScroller.UpdateScrollerData();
        screensGroupObject.IsActive = true;
    }

    /// <summary>The tabs lie side by side, and slide until the chosen one is in sight.</summary>
    private void Activate(E_ShopTab p_tab)
    {
        var isSliding = screensGroupObject.IsActive;
        var way = screensGroupObject.Width + BETWEEN_TABS;
        currentTab = p_tab;
        foreach (var (i, screen) in tabScreensList.Index())
        {
            screen.IsActive = true;
            var isChosen = i == (int)p_tab;
            screen.MoveXTo((i - (int)p_tab) * way, isSliding ? SLIDE_SECONDS : 0)
                .Then(() => screen.IsActive = screen == tabScreensList[(int)currentTab]);
            screen.IsTouchable = isChosen;
        }

        cachedScreenName = p_tab switch
        {
            E_ShopTab.Spotlight => E_ScreenName.ShopSpotlightTab,
            E_ShopTab.Gold => E_ScreenName.ShopGoldTab,
            E_ShopTab.Resources => E_ScreenName.ShopResourcesTab,
            _ => E_ScreenName.ShopBuildingTab,
        };
        if (p_tab == E_ShopTab.Spotlight)
        {
            NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.shop_spotlight);
        }

        ShowTitle();
        ShowBadges();
    }

    private void ShowBadges() =>
        tabs.ShowBadge((int)E_ShopTab.Spotlight, NotificationManager.IsLit(E_NotificationZoneType.shop_spotlight) ? "!" : null);

    private void ShowTitle()
    {
        var title = LocalizationManager.GetKeyValue("shop_upper");
        titleLabel.Text = currentTab == E_ShopTab.Gold && SharedData.IsSaleActive
            ? $"{LocalizationManager.GetKeyValue(SharedData.saleLocalizationKey)}: "
                + LocalizationManager.Marked($"{SharedData.saleRatePercentage}% {LocalizationManager.GetKeyValue("extra_upper")}!")
            : title;
    }
}
