namespace Velmora.API;

/// <summary>What the player chooses about the game. The server keeps it, so it is the same on every machine.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal<JSONNode> OnSettingsReceived = new();

    /// <summary>The reply to a change of the name, also when it was refused.</summary>
    public static readonly Signal<JSONNode> OnUsernameAnswered = new();

    public WssRequest GetSettings() => Ask("settings_get", reply =>
    {
        SharedData.pushNotificationsSettings.SetInitialSettings(reply);
        OnSettingsReceived.Raise(reply);
    });

    /// <param name="p_key">Such as "language" or "sound_music".</param>
    /// <param name="p_value">A switch is 1 or 0.</param>
    public WssRequest UpdateSettings(string p_key, string p_value) =>
        Ask("settings_update", WSS_UpdateSettingsCallback, (p_key, p_value));

    public WssRequest UpdateSettings(string p_key, bool p_state) => UpdateSettings(p_key, p_state ? "1" : "0");

    /// <summary>The texts are loaded again, for the player may have chosen another language on another machine.</summary>
    private void ReadSettings(JSONNode p_userData)
    {
        AudioManager.IsMusicAllowed = p_userData["sound_music"] == 1;
        AudioManager.IsSFXAllowed = p_userData["sound_sfx"] == 1;
        SharedData.privacySettingsData.showVipInfo = p_userData["show_my_vip"] == 1;
        SharedData.pushNotificationsSettings.SetInitialSettings(p_userData);
        LocalizationManager.SetPlayerLanguageByISOCode(p_userData["language"]);
        RestClient.GetLanguageData(LocalizationManager.LanguageToLoad);
    }

    private static void WSS_UpdateSettingsCallback(JSONNode p_reply)
    {
        ApplyTotals(p_reply);
        if (p_reply["username"].Exists || p_reply["username_error"].Exists || p_reply["error"].Exists)
        {
            WSS_UpdateUsernameCallback(p_reply);
        }
        else if (p_reply["language"].Exists)
        {
            // Every text on the screen is in the old language, so the game starts over.
            LocalizationManager.SetPlayerLanguageByISOCode(p_reply["language"]);
            SharedData.languageDataLoaded = false;
            GameManager.ReloadGame();
        }
        else if (p_reply["push_token"].Exists)
        {
            SharedData.pushNotificationsSettings.SetPushToken(p_reply["push_token"]);
        }
    }

    private static void WSS_UpdateUsernameCallback(JSONNode p_reply)
    {
        if (p_reply["username"].Exists)
        {
            SharedData.username = p_reply["username"];
            (SharedData.tempUsername, SharedData.tempUsernameProposal) = ("", "");
        }
        else if (p_reply["username_error"] == "already_exists")
        {
            SharedData.tempUsernameProposal = p_reply["username_suggestion"];
        }

        OnUsernameAnswered.Raise(p_reply);
    }
}
