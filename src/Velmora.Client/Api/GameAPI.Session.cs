namespace Velmora.API;

/// <summary>How a player comes into the game.</summary>
public sealed partial class GameAPI
{
    /// <summary>Only once, after this machine got an account.</summary>
    private bool hasToSendUserAgent;

    private readonly PlayerKeys keys = new(Game.Device.Credentials);

    /// <summary>Gets this machine an account.</summary>
    public void RegisterNewUser()
    {
        var message = WssRequest.BuildRequest(
            "user_register",
            ("device_id", Stage.Device.Id),
            ("platform", Stage.Device.OperatingSystem),
            ("language", LocalizationManager.GetOSLanguageISOCode()),
            ("app_version", Stage.Device.AppVersion));
        wssManager.Send(new WssRequest("user_register", WSS_RegisterNewUserCallback, message) { ForceNotAuth = true });
    }

    /// <summary>Finds the account that this machine has, if it has any.</summary>
    public void InitializePlayerCredentials() =>
        (SharedData.userId, SharedData.userAccessToken) = keys.Present;

    /// <summary>From now on this machine plays with this account.</summary>
    public void KeepPlayerCredentials(string p_userId, string p_accessToken)
    {
        keys.Use(new PlayerKey(p_userId, p_accessToken));
        InitializePlayerCredentials();
    }

    /// <summary>At the next start or reload the server gives a new account.</summary>
    public void PutPlayerCredentialsAside()
    {
        keys.PutAside();
        InitializePlayerCredentials();
    }

    /// <summary>Logs in. The user data follows by itself, now and after every loss of the connection.</summary>
    public void UserAuth() => wssManager.UserAuth(
        new PlayerCredentials(SharedData.userId, SharedData.userAccessToken, Stage.Device.AppVersion),
        reply =>
        {
            keys.Confirm();
            SharedData.communicationOverview.CheckAndUpdateLastNews(reply["last_news"]);
            GetUserData();
        });

    private void WSS_RegisterNewUserCallback(JSONNode p_reply)
    {
        KeepPlayerCredentials(p_reply["user_id"], p_reply["access_token"]);
        NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.jobs_center), "");
        hasToSendUserAgent = SharedData.userRegistrationFinished = true;
    }
}
