namespace Velmora.API;

/// <summary>What the server tells at every log-in: the player's whole state. A feature reads its own members here.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal OnUserDataReceived = new();

    public void GetUserData() => wssManager.Send(
        new WssRequest("user_data", WSS_GetUserDataCallback, WssRequest.BuildRequest("user_data")) { IsPartOfLogIn = true });

    private void WSS_GetUserDataCallback(JSONNode p_reply)
    {
        SharedData.username = p_reply["username"];
        SharedData.goldMachineCountdownTimer.SetTimerValue = p_reply["golden_machine_timer"];
        ApplyTotals(p_reply);
        SharedData.nextBossRecruitTimer.SetTimerValue = p_reply["next_boss_recruit"];
        SharedData.ShieldTimeLeft = p_reply["shield_left"];
        SharedData.builderManagement.thirdBuilderExpireTimer.SetTimerValue = p_reply["builder_contract_left"];
        SharedData.playerData.SetInitialProfileData(p_reply);
        ApplySettings(p_reply);
        ApplySale(p_reply["sale"]);
        if (p_reply["job_completed"] == 1)
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.jobs_center), "");
        }

        SharedData.lasVegasAreaCompleted = p_reply["campaign_completed"][0]["area"];
        SharedData.userDataLoaded = true;
        Log.Info($"[GameAPI] Connected as {SharedData.username} [ID: {SharedData.userId}]");
        OnUserDataReceived.Raise();
    }

    /// <summary>The texts are loaded again, for the player may have chosen another language on another machine.</summary>
    private void ApplySettings(JSONNode p_reply)
    {
        AudioManager.IsMusicAllowed = p_reply["sound_music"] == 1;
        AudioManager.IsSFXAllowed = p_reply["sound_sfx"] == 1;
        SharedData.privacySettingsData.FollowServer(p_reply);
        SharedData.pushNotificationsSettings.SetInitialSettings(p_reply);
        Stage.FrameRate = SharedData.privacySettingsData.fpsMode;
        LocalizationManager.SetPlayerLanguageByISOCode(p_reply["language"]);
        RestClient.GetLanguageData(LocalizationManager.LanguageToLoad);
    }

    private static void ApplySale(JSONNode p_sale)
    {
        SharedData.saleStartTimeSeconds.SetTimerValue = p_sale["starts_in"];
        SharedData.saleEndTimeSeconds.SetTimerValue = p_sale["ends_in"];
        if (p_sale.Exists)
        {
            SharedData.saleLocalizationKey = p_sale["sale_type"];
            SharedData.saleRatePercentage = p_sale["pct_extra"];
        }
    }
}
