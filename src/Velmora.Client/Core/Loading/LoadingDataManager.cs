namespace Velmora.Managers;

/// <summary>Takes the player from the start of the game to the city, behind a bar in six steps.</summary>
public sealed partial class LoadingDataManager : Scene
{
    private const int LOADING_STEPS_AMOUNT = 6;
    private const double BAR_SPEED = 14;

    private readonly Label loadingMessage_Label, loadingPercentage_Label;
    private readonly ProgressBar loadingBar;

    private int stepsReached;

    /// <summary>Without music: to make it takes much of the machine, which the game needs to start. It begins with the city.</summary>
    protected override void OnStarted() => Run(C_LoadGame());

    protected override void OnFrame()
    {
        var rest = (double)stepsReached / LOADING_STEPS_AMOUNT - loadingBar.Share;
        loadingBar.Share += rest * Math.Min(1, BAR_SPEED * Delta);
    }

    private async Routine C_LoadGame()
    {
        var api = GameManager.API;
        await Wait.Until(() => ServerAddress.IsKnown);
        api.InitializeConnection();
        await Wait.Until(() => api.IsInitialized);
        EventsManager.LoadingStep("initialize_connection");
        ReachStep();

        RestClient.GetLanguageData(LocalizationManager.LanguageToLoad);
        await Wait.Until(() => SharedData.languageDataLoaded);
        EventsManager.LoadingStep("loading_language_from_server");
        ReachStep();

        await Wait.Until(() => ServerAddress.IsOpen);
        if (!SharedData.UserDataExist)
        {
            api.RegisterNewUser();
            await Wait.Until(() => SharedData.userRegistrationFinished);
            EventsManager.LoadingStep("new_user_registered");
        }

        api.UserAuth();
        await Wait.Until(() => SharedData.userDataLoaded);
        EventsManager.LoadingStep("get_user_data_from_server");
        Say("loading_screen_loading_game_scene");
        await Wait.Frame;
        GameSceneManager.Instance.LoadFirst(SharedData.startScene);
        Say("loading_screen_game_scene_loaded");
        ReachStep();

        Say("loading_screen_get_user_inventory_data_from_server");
        api.GetUserInventory();
        await Wait.Until(() => SharedData.userInventoryDataLoaded);
        EventsManager.LoadingStep("get_user_inventory");
        ReachStep();

        Say("loading_screen_get_empire_expansion");
        api.UserAreas();
        EventsManager.LoadingStep("get_user_areas");
        ReachStep();

        Say("loading_screen_get_building_data_from_server");
        ReachStep();
        EventsManager.LoadingStep("activate_loaded_scene");
        EventsManager.GameStartLoadTime(Stage.Time);
        GameManager.Instance.EnterGame();
    }

    private void ReachStep() => loadingPercentage_Label.Text = $"{100.0 * ++stepsReached / LOADING_STEPS_AMOUNT:0} %";

    private void Say(string p_key) => loadingMessage_Label.Text = LocalizationManager.GetKeyValue(p_key);
}
