namespace Velmora;

/// <summary>Starts the game on a stage of its own.</summary>
public static class Game
{
    /// <summary>The machine that the game runs on, for all that is no node.</summary>
    public static Device Device { get; private set; } = null!;

    /// <summary>Whether something is on its way to the game that a script should wait for.</summary>
    public static bool IsAwaitingNews => RestClient.IsAwaitingNews || GameManager.API.Connection.IsAwaitingNews;

    /// <summary>A stage without scenes, on which everything of the game can stand and be heard.</summary>
    public static Stage CreateStage(Device device, double scale, double height = FullScreen.Height)
    {
        Device = device;
        LocalizationManager.CurrentLanguageData = KeptTexts.Load();
        Label.FindPicture = Pictures.InText;
        Label.FindFont = Letters.InText;
        var stage = new Stage(device, FullScreen.Width, height, scale);
        stage.Scenes.Keep(new AudioManager());
        return stage;
    }

    /// <param name="server">Where it plays. The address may become known while the game is starting already.</param>
    public static Stage Open(Device device, double scale, Task<Uri> server)
    {
        SharedData.languageDataLoaded = false;
        ServerAddress.Set(server);
        var stage = OpenSession(device, scale);
        GameSceneManager.Instance.ShowLoadingScreen();
        return stage;
    }

    /// <summary>The city alone, without a server and at once, to try out and to measure what is in it.</summary>
    public static Stage OpenCity(Device device, double scale)
    {
        var stage = OpenSession(device, scale);
        GameSceneManager.Instance.LoadFirst(E_GameScenes.EmpireMap);
        GameSceneManager.Instance.ShowFirst();
        return stage;
    }

    private static Stage OpenSession(Device device, double scale)
    {
        SharedData.BeginSession();
        var stage = CreateStage(device, scale);
        stage.Scenes.Keep(new GameManager());
        return stage;
    }
}
