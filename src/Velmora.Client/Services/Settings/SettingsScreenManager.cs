namespace Velmora.Managers;

/// <summary>
/// How the game sounds and runs, what it may report, the player's name, and the ways to language, account and help. The
/// switches are shown once the server has said how they stand; a flip counts at once and is told to the server.
/// </summary>
public sealed partial class SettingsScreenManager : BaseScreenManager
{
    private const int TAPS_FOR_RECORDER = 7;

    public static readonly Signal OnGoldenFrameSettingHasChanged = new();

    private readonly Loader loader;
    private readonly ScrollArea scrollRect;
    private readonly Node screenContent, secureAccountSecuredInfoLabel;
    private readonly UsernameSection usernameSection;
    private readonly PushSection pushSection;
    private readonly SettingsSwitch musicSwitch, sfxSwitch, playIn30Or60Switch, showVipInfoSwitch, eventsSwitch;
    private readonly SettingsHeading secureAccountTitleLabel;
    private readonly Button secureAccountSecureButton, secureAccountRecoverButton, currentLanguageButton, supportButton;

    private int logsActivationCounter;

    protected override void OnCreated() => WhileAlive(GameAPI.OnSettingsReceived, InitSettings);

    protected override void OnShown()
    {
        (loader.IsActive, screenContent.IsActive) = (true, false);
        (scrollRect.NormalizedPosition, logsActivationCounter) = (0, 0);
        GameManager.API.GetSettings();
    }

    private static string Text(string p_key) => LocalizationManager.GetKeyValue(p_key);

    private static void Tell(string p_setting, bool p_state)
    {
        AudioManager.PlaySound("OpenDialogue");
        GameManager.API.UpdateSettings(p_setting, p_state);
    }

    private void InitSettings(JSONNode p_settings)
    {
        SharedData.isAccountSecured = p_settings["secured_account"] == 1;
        var language = Text($"language_{LocalizationManager.LanguageToLoad}");
        currentLanguageButton.Text = $"{Text("dialog_language_upper")}: {language}";
        UpdateSecureAccountSettingsSection();
        (musicSwitch.IsOn, sfxSwitch.IsOn) = (AudioManager.IsMusicAllowed, AudioManager.IsSFXAllowed);
        showVipInfoSwitch.IsOn = SharedData.privacySettingsData.showVipInfo;
        playIn30Or60Switch.IsOn = SharedData.privacySettingsData.fpsMode != 30;
        eventsSwitch.IsOn = EventsManager.IsOn;
        supportButton.IsActive = SharedData.logsRecordState || SharedData.supportAddress.Length > 0;
        pushSection.InitPushNotificationsSettings();
        usernameSection.UpdateChangeUsernameSection(p_settings);
        (loader.IsActive, screenContent.IsActive) = (false, true);
    }

    private void UpdateSecureAccountSettingsSection()
    {
        var isSecured = SharedData.isAccountSecured;
        secureAccountTitleLabel.Text = Text(isSecured ? "settings_title_secure_account" : "settings_title_unsecure_account");
        secureAccountTitleLabel.IsAlert = !isSecured;
        (secureAccountSecuredInfoLabel.IsActive, secureAccountSecureButton.IsActive) = (isSecured, !isSecured);
        secureAccountRecoverButton.Text =
            Text(isSecured ? "settings_button_recover_other_account" : "settings_button_recover_existing_account");
    }

    private void SwitchMusicBehaviour(bool p_state)
    {
        AudioManager.IsMusicAllowed = p_state;
        Tell("sound_music", p_state);
    }

    private void SwitchSFXBehaviour(bool p_state)
    {
        AudioManager.IsSFXAllowed = p_state;
        Tell("sound_sfx", p_state);
    }

    private void SwitchShowVipLevel(bool p_state)
    {
        SharedData.privacySettingsData.showVipInfo = p_state;
        Tell("show_my_vip", p_state);
        OnGoldenFrameSettingHasChanged.Raise();
    }

    private void SwitchFpsMode(bool p_isSmooth)
    {
        Stage.FrameRate = SharedData.privacySettingsData.fpsMode = p_isSmooth ? 60 : 30;
        Stage.Device.Preferences.Save();
        AudioManager.PlaySound("OpenDialogue");
        GameManager.API.UpdateSettings("fps_mode", $"{Stage.FrameRate}");
    }

    /// <summary>Whoever records the log is asked for it; the others get a page to read.</summary>
    private static void AskForSupportButton()
    {
        if (SharedData.logsRecordState)
        {
            LogsRecorder.Instance.SendSessionLogs();
        }
        else
        {
            SharedData.OpenAddress(SharedData.supportAddress);
        }
    }

    private void LanguageSelectButton() => ScreensManager.Instance.ShowScreen(E_ScreenName.Language);

    /// <summary>Nobody finds this by chance: seven taps on the title.</summary>
    private void ActivateLogsRecorederButton()
    {
        if (++logsActivationCounter == TAPS_FOR_RECORDER)
        {
            SharedData.logsRecordState = !SharedData.logsRecordState;
            SharedData.SavePersistentConfigs();
            Run(C_Restart());
        }
    }

    private static async Routine C_Restart()
    {
        string[] words = [$"LOGS RECORDER :: Status > {(SharedData.logsRecordState ? "true" : "false")}", "", "RESTART REQUIRED in", "3", "2", "1"];
        foreach (var word in words)
        {
            if (word.Length > 0)
            {
                MasterCanvasManager.Instance.floatingTextTwo.ShowFloatingText(word);
            }

            await Wait.Seconds(1);
        }

        GameManager.QuitGame();
    }
}
