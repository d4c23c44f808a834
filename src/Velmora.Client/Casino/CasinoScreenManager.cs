namespace Velmora.Managers;

/// <summary>The lobby, from which one gets to the games and the shop. A badge says where something is free or new.</summary>
public sealed partial class CasinoScreenManager : CasinoGameScreenManager
{
    private const string LAST_VISIT = "CasinoShopRefreshDateTime";

    /// <summary>Whether the shop has got new things since the player was last here.</summary>
    private bool hasShopBeenRefreshed;

    protected override void OnCreated()
    {
        WhileAlive(CasinoSO.OnCasinoPrepareResponse, UpdateScreenData);

        // Then the player has seen them.
        WhileAlive(CasinoSO.OnCasinoShopResponse, () => hasShopBeenRefreshed = false);
    }

    protected override void OnShown()
    {
        base.OnShown();
        hasShopBeenRefreshed = IsFirstVisitToday();
        loader.Start();
        UpdateScreenData();
    }

    /// <summary>Back from a game, the day's first visit goes on.</summary>
    protected override void OnReturned()
    {
        base.OnShown();
        loader.Start();
    }

    private static bool IsFirstVisitToday()
    {
        var today = $"{Game.Device.Clock.GetUtcNow():yyyy-MM-dd}";
        var isFirst = Game.Device.Preferences.Get(LAST_VISIT) != today;
        Game.Device.Preferences.Set(LAST_VISIT, today);
        return isFirst;
    }

    private void UpdateScreenData()
    {
        screenContent.IsActive = casinoData.isCasinoInitialInfoLoaded;
        var isUnlocked = casinoData.IsHigherLowerUnlocked;
        wheelOfFortune.HasMarker = casinoData.HasWheelDailyFreeSpin;
        higherLower.IsLocked = !isUnlocked;
        higherLower.HasMarker = isUnlocked && casinoData.HasHigherLowerFreePlay;
        casinoShop.HasMarker = casinoData.HasShopFreeChipsAvailable || hasShopBeenRefreshed;
    }
}
