namespace Velmora;

/// <summary>Starts the game on a stage of its own.</summary>
public static class Game
{
    /// <summary>The machine that the game runs on, for all that is no node.</summary>
    public static Device Device { get; private set; } = null!;

    /// <summary>Whether something is on its way to the game that a script should wait for.</summary>
    public static bool IsAwaitingNews => RestClient.IsAwaitingNews || GameManager.API.Connection.IsAwaitingNews;

    /// <summary>A stage without scenes, on which everything of the game can stand and be heard.</summary>
    public static Stage CreateStage(Device p_device, double p_scale, double p_height = FullScreen.Height)
    {
        Device = p_device;
        LocalizationManager.CurrentLanguageData = KeptTexts.Load();
        Label.FindPicture = Pictures.InText;
        Label.FindFont = Letters.InText;
        var stage = new Stage(p_device, FullScreen.Width, p_height, p_scale);
        stage.Scenes.Keep(new AudioManager());
        return stage;
    }

    /// <param name="p_server">Where it plays. The address may become known while the game is starting already.</param>
    /// <param name="p_world">Ends when the game's own server answers requests.</param>
    public static Stage Open(Device p_device, double p_scale, Task<Uri> p_server, Task? p_world = null)
    {
        SharedData.languageDataLoaded = false;
        ServerAddress.Set(p_server, p_world);
        var stage = OpenSession(p_device, p_scale);
        GameSceneManager.Instance.ShowLoadingScreen();
        return stage;
    }

    /// <summary>The city alone, without a server and at once, to try out and to measure what is in it.</summary>
    public static Stage OpenCity(Device p_device, double p_scale)
    {
        var stage = OpenSession(p_device, p_scale);
        GameSceneManager.Instance.LoadFirst(E_GameScenes.EmpireMap);
        GameSceneManager.Instance.ShowFirst();
        return stage;
    }

    private static Stage OpenSession(Device p_device, double p_scale)
    {
        SharedData.BeginSession();
        var stage = CreateStage(p_device, p_scale);
        stage.Scenes.Keep(new GameManager());
        return stage;
    }
}
