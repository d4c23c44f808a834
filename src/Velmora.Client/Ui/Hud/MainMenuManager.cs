namespace Velmora.Managers;

/// <summary>The menu at the bottom: it changes between the maps and opens the shop and the clans.</summary>
public sealed partial class MainMenuManager : Node
{
    private readonly Node activeButtonObject;
    private readonly MainMenuButton[] buttons;

    private Motion? activeButtonTween;

    public static MainMenuManager Instance { get; private set; } = null!;

    /// <summary>The one that is marked.</summary>
    public E_MainMenuButtonType ActiveButton { get; private set; }

    public void OnCampaignSelected()
    {
        // Who gets gold for a lost fight hasn't given it up.
        if (ScreensManager.Instance.IsScreenAtQueue(E_ScreenName.CampaignBattleResult))
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
        else
        {
            MoveTo(E_GameScenes.CampaignMap);
        }
    }

    public void OnCrimesSelected() =>
        ShowCrimes(WireWords.Read<E_CrimeBuildingType>(NotificationManager.InfoOf(E_NotificationZoneType.crime_unlocked)));

    /// <summary>The map, and on it this place, if it is there.</summary>
    public void ShowCrimes(E_CrimeBuildingType p_place)
    {
        SharedData.crimesPanningBuilding = p_place;
        E_NotificationZoneType[] seen =
        [
            E_NotificationZoneType.crime_unlocked, E_NotificationZoneType.crime_ready, E_NotificationZoneType.jail_free,
            E_NotificationZoneType.depot_spawned,
        ];
        Array.ForEach(seen, NotificationManager.NotificationHasBeenViewed);
        MoveTo(E_GameScenes.CrimesMap);
        if (p_place != E_CrimeBuildingType.none)
        {
            CrimesManager.Instance?.ShowWantedPlace();
        }
    }

    public void OnEmpireSelected() => MoveTo(E_GameScenes.EmpireMap);

    public void OnShopSelected() => Show(E_ScreenName.ShopBuildingTab);

    public void OnClansSelected()
    {
        if (ActiveButton != E_MainMenuButtonType.clans)
        {
            Show(SharedData.IsPlayerOnClan ? E_ScreenName.ClansOverviewLeague : E_ScreenName.ClansJoin);
        }
    }

    /// <summary>Marks one button; none or one that the menu doesn't have hides the mark.</summary>
    public void AnimateSelector(E_MainMenuButtonType p_selectedButton)
    {
        ActiveButton = p_selectedButton;
        Array.ForEach(buttons, button => button.Raise(button.type == p_selectedButton));
        var place = Array.FindIndex(buttons, button => button.type == p_selectedButton);
        activeButtonTween?.Stop();
        activeButtonTween = place < 0
            ? activeButtonObject.FadeTo(0, MainMenuButton.ANIMATION_TIME)
            : Together(
                activeButtonObject.FadeTo(1, MainMenuButton.ANIMATION_TIME),
                activeButtonObject.MoveXTo(SelectorPosition(place), MainMenuButton.ANIMATION_TIME, Ease.OutCubic));
    }

    protected override void OnCreated()
    {
        Instance = this;
        WhileAlive(ScreensManager.OnScreenOpened, MarkOpenScreen);
        WhileAlive(ScreensManager.OnScreenUncovered, MarkOpenScreen);
        WhileAlive(ScreensManager.OnMapShown, MarkMap);
        WhileAlive(GameSceneManager.onGameSceneChanged, _ =>
        {
            MarkMap();
            MarkOpenScreen();
        });
    }

    /// <summary>Full screens hide the marked button; pop-ups leave it.</summary>
    private void MarkOpenScreen()
    {
        if (ScreensManager.Instance.CurrentScreen is { CoversMap: true } screen)
        {
            AnimateSelector(ButtonOf(screen.cachedScreenName));
        }
    }

    private static E_MainMenuButtonType ButtonOf(E_ScreenName p_screenName) => p_screenName switch
    {
        E_ScreenName.ShopSpotlightTab or E_ScreenName.ShopSpotlightTabEnd or E_ScreenName.ShopBuildingTab
            or E_ScreenName.ShopGoldTab or E_ScreenName.ShopResourcesTab => E_MainMenuButtonType.shop,
        E_ScreenName.ClansJoin or E_ScreenName.ClansCreate or E_ScreenName.ClansOverviewLeague =>
            E_MainMenuButtonType.clans,
        E_ScreenName.PvpOverview => E_MainMenuButtonType.pvp,
        _ => E_MainMenuButtonType.none,
    };

    private static E_MainMenuButtonType ButtonOf(E_GameScenes p_scene) => p_scene switch
    {
        E_GameScenes.EmpireMap => E_MainMenuButtonType.empire,
        E_GameScenes.CrimesMap => E_MainMenuButtonType.crimes,
        E_GameScenes.CampaignMap => E_MainMenuButtonType.campaign,
        _ => E_MainMenuButtonType.none,
    };

    private void MarkMap() => AnimateSelector(ButtonOf(SharedData.currentScene));

    /// <summary>While one move is under way, no other begins. Whoever is on the map already comes back to its middle.</summary>
    private void MoveTo(E_GameScenes p_scene)
    {
        if (!GameSceneManager.Instance.IsMoving)
        {
            if (p_scene == SharedData.currentScene && ScreensManager.Instance.AreAllScreensClosed
                && !GameSceneManager.Instance.CurrentScene!.StepBack())
            {
                CameraManager.Current?.GoHome();
            }

            ScreensManager.Instance.CloseAllScreens();
            GameSceneManager.Instance.MoveToScene(p_scene);
            AnimateSelector(ButtonOf(p_scene));
        }
    }

    private static void Show(E_ScreenName p_screen)
    {
        if (!GameSceneManager.Instance.IsMoving)
        {
            ScreensManager.Instance.CloseAllScreens();
            ScreensManager.Instance.ShowScreen(p_screen);
        }
    }
}
