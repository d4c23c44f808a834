namespace Velmora.Managers;

/// <summary>
/// Says that the server can't be reached. It closes by itself with the server's next word. The texts are kept, so it
/// speaks the player's language even when the connection fails before any text is loaded.
/// </summary>
public sealed partial class PopUp_TryingToReconnect : BaseScreenManager
{
    private static readonly (string Key, string English)[] Texts =
    [
        ("notification_title_connection_error", "CAN'T CONNECT TO THE SERVER"),
        ("notification_message_connection_error",
            "We are unable to connect to the server. Please check if you have a stable internet connection or try reloading the game."),
        ("reload_button", "Reload"),
    ];

    private readonly Label titleText, descText;
    private readonly Button reloadBtn;

    public static PopUp_TryingToReconnect Instance { get; private set; } = null!;

    public void ClosePopUpAfterReconnect()
    {
        if (isScreenOpen)
        {
            ShowScreen(false);
        }
    }

    protected override void OnCreated()
    {
        Instance = this;
        underlayImage.Tapped = null;
        underlayImage.StopsTouches = true;
        WhileAlive(LoadingDataManager.OnLanguageLoaded, SaveLastLocalizations);
    }

    protected override void OnShown() =>
        (titleText.Text, descText.Text, reloadBtn.Text) = (Read(0), Read(1), Read(2));

    private static string Read(int p_text)
    {
        var (key, english) = Texts[p_text];
        return SharedData.languageDataLoaded
            ? LocalizationManager.GetKeyValue(key)
            : Game.Device.Preferences.Get(key, english);
    }

    private static void SaveLastLocalizations()
    {
        foreach (var (key, _) in Texts)
        {
            Game.Device.Preferences.Set(key, LocalizationManager.GetKeyValue(key));
        }
    }

    private void Reload()
    {
        ShowScreen(false);
        GameManager.ReloadGame();
    }
}
