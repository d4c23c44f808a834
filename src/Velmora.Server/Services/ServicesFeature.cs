namespace Velmora.Server.Services;

internal static class ServicesFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("settings_get", Settings.Get),
            new("settings_update", Settings.Update),

            new("account_secure", AccountRecovery.Secure),
            new("account_secure_verify", AccountRecovery.VerifySecuring),
            new("account_recover", AccountRecovery.Recover) { By = Asker.Anybody },
            new("account_recover_verify", AccountRecovery.VerifyRecovery) { By = Asker.Anybody },
            new("player_feedback", AccountRecovery.TakeFeedback),

            // Clients report their browser and who advertised the game to them. It isn't needed here.
            new("user_idfa", _ => new Json()),
            new("user_kochava", _ => new Json()) { By = Asker.Anybody },
        ],
        UserData = Settings.Describe,
    };
}
