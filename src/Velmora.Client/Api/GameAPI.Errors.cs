namespace Velmora.API;

/// <summary>
/// What the server says when play can't go on. An ordinary refusal is no such error: it comes as the reply of its
/// request, with a word of its own.
/// </summary>
public sealed partial class GameAPI
{
    private void ErrorChecker(JSONNode p_message)
    {
        string error = p_message["error"];
        switch (error)
        {
            case "account_invalidated" when p_message["taken_elsewhere"] != 1 && keys.TryNext():
                Log.Warning("[GameAPI] This world doesn't know the account, so an older one is tried.");
                LogInAnew();
                break;
            case "account_invalidated":
                AccountInvalidatedManager.CheckAccountInvalidatedCurrentStep();
                break;
            case "app_needs_update":
                ShowPersistentDialog(E_simpleDialogType.UpdateApp);
                break;
            case "server_needs_update":
                ShowPersistentDialog(E_simpleDialogType.UpdateServer);
                break;
            case "played_elsewhere":
                // Whoever comes back by himself would push the other off, and so on for ever.
                ShowPersistentDialog(E_simpleDialogType.PlayedElsewhere);
                wssManager.Close();
                break;
            case "not_saved":
                ShowPersistentDialog(E_simpleDialogType.NotSaved);
                wssManager.Close();
                break;
            default:
                Log.Error($"[GameAPI] Server error: {error}");
                ShowPersistentDialog(E_simpleDialogType.ServerError);
                wssManager.Close();
                break;
        }
    }

    /// <summary>Another player has another city, so nothing may stay of the present one.</summary>
    private void LogInAnew()
    {
        InitializePlayerCredentials();
        if (SharedData.gameDataLoaded)
        {
            GameManager.ReloadGame();
        }
        else
        {
            UserAuth();
        }
    }

    private static void ShowPersistentDialog(E_simpleDialogType p_type) =>
        GameManager.simpleDialogManager.ShowPersistentDialog(p_type);
}
