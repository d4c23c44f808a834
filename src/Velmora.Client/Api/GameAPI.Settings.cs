namespace Velmora.API;

/// <summary>What the player chooses about the game. The server keeps it, so it is the same on every machine.</summary>
public sealed partial class GameAPI
{
    /// <param name="p_key">Such as "language" or "sound_music".</param>
    /// <param name="p_value">A switch is 1 or 0.</param>
    public WssRequest UpdateSettings(string p_key, string p_value) =>
        Ask("settings_update", WSS_UpdateSettingsCallback, (p_key, p_value));

    private static void WSS_UpdateSettingsCallback(JSONNode p_reply)
    {
        ApplyTotals(p_reply);
        if (p_reply["username"].Exists)
        {
            SharedData.username = p_reply["username"];
        }
        else if (p_reply["username_error"] == "already_exists")
        {
            SharedData.tempUsernameProposal = p_reply["username_suggestion"];
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.SettingsUsernameAlreadyInUse);
        }
        else if (p_reply["language"].Exists)
        {
            // Every text on the screen is in the old language, so the game starts over.
            LocalizationManager.SetPlayerLanguageByISOCode(p_reply["language"]);
            SharedData.languageDataLoaded = false;
            GameManager.ReloadGame();
        }
    }
}
