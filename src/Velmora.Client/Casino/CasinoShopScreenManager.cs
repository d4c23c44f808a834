namespace Velmora.Managers;

/// <summary>What chips buy: a weapon of the day, things until they are sold out, gold and cash. A few chips are free.</summary>
public sealed partial class CasinoShopScreenManager : CasinoGameScreenManager
{
    /// <summary>New goods are asked for once. Who keeps them back isn't pressed.</summary>
    private bool hasAskedForStock;

    public static WssRequest? Buy(CasinoShopItemData p_item) =>
        CanPayChips(p_item.chipsCost) ? GameManager.API.CasinoShopBuy(p_item.WireName) : null;

    protected override void OnCreated()
    {
        WhileAlive(CasinoSO.OnCasinoShopResponse, UpdateScreenData);
        WhileEnabled(GameManager.OnTimersUpdate, UpdateTimers);
    }

    protected override void OnShown()
    {
        base.OnShown();
        dealer.ShowMascot(true);
        loader.Start();
        UpdateScreenData();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        dealer.ShowMascot(false);
    }

    private static WssRequest? BuyDailyWeaponButton() =>
        casinoData.shopWeaponData is { } weapon && ShopPurchase.HasPlaceForWeapons() && CanPayChips(weapon.chipsCost)
            ? GameManager.API.CasinoShopBuy($"{weapon.weaponType}"["weapon_".Length..])
            : null;

    private void FreeChipsButton() => WatchAd(E_AdPlacement.casino, casinoData.canCasinoSkipAds, p_earned: () =>
    {
        freeChipsButton.IsInteractable = false;
        Run(C_CollectFreeChips());
    });

    private async Routine C_CollectFreeChips()
    {
        var request = GameManager.API.CasinoCollectFreeChips();
        await Wait.Until(() => request.IsOver);
        freeChipsButton.IsInteractable = true;
        UpdateTimers();
    }

    private void UpdateScreenData()
    {
        screenContent.IsActive = casinoData.shopWeaponData is not null;
        if (casinoData.shopWeaponData is not { } weapon)
        {
            return;
        }

        dailyWeapon.Weapon = weapon.weaponType;
        dailyWeaponStars.Earned = weapon.rarity;
        dailyWeaponNameLabel.Text = LocalizationManager.GetKeyValue($"{weapon.weaponType}");
        dailyWeaponStockLabel.Text = weapon.stock < 1
            ? LocalizationManager.GetKeyValue("out_of_stock")
            : LocalizationManager.GetKeyValue("amount_left", ("{amount}", weapon.stock));
        dailyWeaponButton.Text = Notation.SpacedNumber(weapon.chipsCost);
        dailyWeaponButton.IsInteractable = weapon.stock > 0;
        shopItems.Refresh();
        UpdateTimers();
    }

    private void UpdateTimers()
    {
        var stockIn = casinoData.casinoShopRefreshTimer.AccurateTimeLeft;
        casinoRefreshTimerLabel.Text = Notation.ShortDate(stockIn);
        if (stockIn == 0 && !hasAskedForStock)
        {
            GameManager.API.CasinoShopItems();
        }

        hasAskedForStock = stockIn == 0;
        var isFree = casinoData.HasShopFreeChipsAvailable;
        (freeChipsButton.IsActive, freeChipsTimer.IsActive) = (isFree, !isFree);
        freeChipsTimerLabel.Text = Notation.ShortDate(casinoData.casinoShopFreeChipsTimer.AccurateTimeLeft);
    }
}
