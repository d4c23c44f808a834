namespace Velmora.Managers;

/// <summary>
/// Moves the player between the maps, in the dark between two fades. A map is built when it is first needed; left, it
/// stays as it is and only doesn't show, unless the caller is done with it.
/// </summary>
public sealed class GameSceneManager : Node
{
    /// <summary>Raised with the scene that was left, once the player is in the new one.</summary>
    public static readonly Signal<E_GameScenes> onGameSceneChanged = new();

    /// <summary>A new scene is a line here.</summary>
    public static readonly Dictionary<E_GameScenes, Func<BaseSceneManager>> scenes = new()
    {
        [E_GameScenes.EmpireMap] = () => new EmpireSceneManager(),
        [E_GameScenes.PlayerEmpireMap] = () => new PlayerEmpireSceneManager(),
        [E_GameScenes.PVPBattleArena] = () => new BattleArenaSceneManager(),
        [E_GameScenes.CrimesMap] = () => new CrimesSceneManager(),
        [E_GameScenes.CampaignMap] = () => new CampaignSceneManager(),
    };

    private readonly Dictionary<E_GameScenes, BaseSceneManager> loadedScenes = [];
    private readonly RoutineHandle loadSceneHandle = new();

    private E_GameScenes firstScene;

    public static GameSceneManager Instance { get; private set; } = null!;

    /// <summary>The scene that the player is in; none while the game is loading.</summary>
    public BaseSceneManager? CurrentScene => loadedScenes.GetValueOrDefault(SharedData.currentScene);

    public bool IsMoving => loadSceneHandle.IsRunning;

    /// <summary>
    /// Does nothing if the player is there already or on the way to anywhere. Only a fight, which has begun by then, comes after that.
    /// </summary>
    public void MoveToScene(E_GameScenes p_targetScene, bool p_unloadPreviousScene = false)
    {
        if (p_targetScene != SharedData.currentScene)
        {
            var ifMoving = p_targetScene is E_GameScenes.PVPBattleArena ? IfRunning.Queue : IfRunning.Keep;
            Run(C_MoveToScene(p_targetScene, p_unloadPreviousScene), loadSceneHandle, ifMoving);
        }
    }

    /// <summary>Leaves everything behind, also a move that is under way.</summary>
    public void ShowLoadingScreen()
    {
        loadSceneHandle.Stop();
        if (MasterCanvasManager.Current is { } canvas)
        {
            // What they have changed outside of themselves goes back with them.
            canvas.BlockInteraction(false);
            ScreensManager.Instance.CloseAllScreens();
        }

        SharedData.currentScene = E_GameScenes.Loading;
        Stage.Scenes.Replace(new LoadingDataManager());
    }

    /// <summary>Builds the first scene, which nobody sees yet.</summary>
    public void LoadFirst(E_GameScenes p_scene)
    {
        loadedScenes.Clear();
        (firstScene, loadedScenes[p_scene]) = (p_scene, scenes[p_scene]());
    }

    /// <summary>Shows the first scene in place of everything that was there.</summary>
    public void ShowFirst()
    {
        Stage.Scenes.Replace<Scene>(loadedScenes[firstScene]);
        Stage.Scenes.Add(new MasterCanvasManager());
        if (firstScene is not E_GameScenes.EmpireMap)
        {
            // Whoever comes back into a fight can be in the shop before he has seen his city, and much depends on what stands there.
            var city = scenes[E_GameScenes.EmpireMap]();
            city.IsActive = false;
            loadedScenes[E_GameScenes.EmpireMap] = Stage.Scenes.Add(city);
            GameManager.API.GetUserBuildingsData();
        }

        ChangeCurrentScene(firstScene);
    }

    protected override void OnCreated() => Instance = this;

    private async Routine C_MoveToScene(E_GameScenes p_targetScene, bool p_unloadPreviousScene)
    {
        await GameManager.screenTransition.C_Change(() =>
        {
            Leave(SharedData.currentScene, p_unloadPreviousScene);
            Show(p_targetScene);
            ChangeCurrentScene(p_targetScene);
        });
        await Wait.Seconds(ScreenTransitionManager.SECONDS);
    }

    private void Show(E_GameScenes p_scene)
    {
        if (loadedScenes.TryGetValue(p_scene, out var scene))
        {
            scene.IsActive = true;
        }
        else
        {
            loadedScenes[p_scene] = Stage.Scenes.Add(scenes[p_scene]());
        }
    }

    private void Leave(E_GameScenes p_scene, bool p_unload)
    {
        if (p_unload && loadedScenes.Remove(p_scene, out var unloaded))
        {
            unloaded.hudElements?.Destroy();
            Stage.Scenes.Close(unloaded);
        }
        else
        {
            loadedScenes[p_scene].IsActive = false;
        }
    }

    private void ChangeCurrentScene(E_GameScenes p_scene)
    {
        var left = SharedData.currentScene;
        SharedData.currentScene = p_scene;
        Stage.Scenes.Active = CurrentScene;
        AudioManager.ChangeBackgroundMusic(CurrentScene!.Music, p_fadeDuration: 1);
        onGameSceneChanged.Raise(left);
    }
}
