namespace Velmora.Managers;

/// <summary>The badges that say where something new waits. They stay over a restart until the player has looked.</summary>
public static class NotificationManager
{
    public static readonly Signal<E_NotificationZoneType> onExclamationMarkAsyncReceived = new();
    public static readonly Signal<E_NotificationZoneType> onNotificationDeleted = new();

    private static readonly BadgeZone simple = new();
    private static readonly BadgeZone onCrimesMap = new() { IsSeen = () => SharedData.currentScene == E_GameScenes.CrimesMap };

    private static readonly Dictionary<E_NotificationZoneType, BadgeZone> zones = new()
    {
        [E_NotificationZoneType.mainMenu_empire] = new() { IsSeen = () => SharedData.currentScene == E_GameScenes.EmpireMap },
        [E_NotificationZoneType.boss_center] = new() { IsDue = () => SharedData.bossCenterDatabase.IsAnybodyWaiting },
        [E_NotificationZoneType.pvp_turns] = On(E_ScreenName.PvpOverview),
        [E_NotificationZoneType.pvp_logs] = On(E_ScreenName.PVPLogs),
        [E_NotificationZoneType.mainMenu_pvp] = At(E_MainMenuButtonType.pvp) with
        {
            IsDue = () => SharedData.pvpBoxInfo.IsReady,
            Children = [E_NotificationZoneType.pvp_turns, E_NotificationZoneType.pvp_logs],
        },
        [E_NotificationZoneType.shop_spotlight] = On(E_ScreenName.ShopSpotlightTab),
        [E_NotificationZoneType.shop_buildings] = On(E_ScreenName.ShopBuildingTab),
        [E_NotificationZoneType.mainMenu_shop] = At(E_MainMenuButtonType.shop) with
        {
            Children = [E_NotificationZoneType.shop_spotlight, E_NotificationZoneType.shop_buildings],
        },
        [E_NotificationZoneType.inventory_crimeItems] = On(E_ScreenName.InventoryCrimesTab),
        [E_NotificationZoneType.inventory_resources] = On(E_ScreenName.InventoryResourcesTab),
        [E_NotificationZoneType.mainMenu_inventory] = new()
        {
            Children = [E_NotificationZoneType.inventory_crimeItems, E_NotificationZoneType.inventory_resources],
        },
        [E_NotificationZoneType.mainMenu_rankings] = On(E_ScreenName.LeagueAndRankings),
        [E_NotificationZoneType.vip] = new() { IsDue = () => SharedData.vipInfo.HasNews },
        [E_NotificationZoneType.jobs_center] = new() { IsDue = () => SharedData.jobsDatabase.jobsDataList.Any(job => job.IsFinished) },
        [E_NotificationZoneType.crime_ready] = onCrimesMap,
        [E_NotificationZoneType.crime_unlocked] = onCrimesMap,
        [E_NotificationZoneType.jail_free] = onCrimesMap,
        [E_NotificationZoneType.depot_spawned] = onCrimesMap,
        [E_NotificationZoneType.mainMenu_crimes] = onCrimesMap with
        {
            Children =
            [
                E_NotificationZoneType.crime_unlocked, E_NotificationZoneType.crime_ready, E_NotificationZoneType.jail_free,
                E_NotificationZoneType.depot_spawned,
            ],
        },
        [E_NotificationZoneType.chat_clan_received] = new()
        {
            IsSeen = () => IsOpen(E_ScreenName.Chat) && SharedData.chat.SelectedTab is ChatTab.Clan,
        },
        [E_NotificationZoneType.mainMenu_clans] = At(E_MainMenuButtonType.clans) with
        {
            Children = [E_NotificationZoneType.chat_clan_received, E_NotificationZoneType.clan_new_league],
        },
        [E_NotificationZoneType.campaign_energy_full] = At(E_MainMenuButtonType.campaign),
        [E_NotificationZoneType.quests_completed] = On(E_ScreenName.QuestsScreen) with
        {
            IsDue = () => SharedData.quests.IsAnythingReady,
        },
    };

    /// <summary>Lights a badge by the name of its zone, which may come from the server; unknown names do nothing.</summary>
    public static void EnableExclamationMark(string p_exclamationMarkType, string p_extraInfo)
    {
        var zone = WireWords.Read<E_NotificationZoneType>(p_exclamationMarkType);
        if (zone != E_NotificationZoneType.None && !Zone(zone).IsSeen())
        {
            Game.Device.Preferences.Set(Key(zone), p_extraInfo);
            onExclamationMarkAsyncReceived.Raise(zone);
        }
    }

    public static void NotificationHasBeenViewed(E_NotificationZoneType p_notificationType)
    {
        if (IsTold(p_notificationType))
        {
            Game.Device.Preferences.Delete(Key(p_notificationType));
            onNotificationDeleted.Raise(p_notificationType);
        }
    }

    /// <summary>What was told with it.</summary>
    public static string InfoOf(E_NotificationZoneType p_notificationType) =>
        Game.Device.Preferences.Get(Key(p_notificationType), "");

    /// <summary>The one rule for every badge, whenever it looks.</summary>
    public static bool IsLit(E_NotificationZoneType p_notificationType) =>
        TutorialManager.isMainTutorialCompleted
        && Zone(p_notificationType) is var zone
        && !zone.IsSeen()
        && (IsTold(p_notificationType) || zone.IsDue() || zone.Children.Any(IsLit));

    private static BadgeZone On(E_ScreenName p_screen) => new() { IsSeen = () => IsOpen(p_screen) };

    private static BadgeZone At(E_MainMenuButtonType p_button) => new() { IsSeen = () => MainMenuManager.Instance?.ActiveButton == p_button };

    private static bool IsOpen(E_ScreenName p_screen) => ScreensManager.Instance?.currentScreenName == p_screen;

    private static bool IsTold(E_NotificationZoneType p_zone) => Game.Device.Preferences.Has(Key(p_zone));

    private static BadgeZone Zone(E_NotificationZoneType p_zone) => zones.GetValueOrDefault(p_zone, simple);

    private static string Key(E_NotificationZoneType p_zone) => $"badge_{p_zone}";
}
