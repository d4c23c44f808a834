using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>
/// The way over an e-mail and its code, by which an account is made safe or another one taken over. It goes from dialog to
/// dialog; whoever leaves comes back to where he was.
/// </summary>
public sealed partial class SettingsScreenManager
{
    private const string SECURE = "secure_account";
    private const string RECOVER = "recover_account";

    internal static AccountStep Account { get; } =
        new("CachedSecureRecoverCurrentStep", "CachedTempSecureRecoverEmail", "CachedSecureRecoverTime");

    private static SimpleDialogManager Dialog => ScreensManager.Instance.simpleDialogScreen;

    public static void SecureAccountSendEmail()
    {
        if (TakeEmail(SettingsSecureInvalidEmail))
        {
            Dialog.RestDuring(GameManager.API.SendSecureAccount(Account.Email, OnSecureAnswered));
        }
    }

    public static void SecureAccountCodeSubmit()
    {
        if (Dialog.InputText is { Length: > 0 } code)
        {
            Dialog.RestDuring(GameManager.API.SendSecureAccountVerify(Account.Email, code, OnSecureAnswered));
        }
    }

    public static void RecoverAccountSendEmail()
    {
        if (TakeEmail(SettingsRecoverInvalidEmail))
        {
            Dialog.RestDuring(GameManager.API.SendRecoverAccount(Account.Email, OnRecoverAnswered));
        }
    }

    public static void RecoverAccountCodeSubmit()
    {
        if (Dialog.InputText is { Length: > 0 } code)
        {
            SharedData.tempRecoverCode = code;
            SendRecoverCode(p_confirm: false);
        }
    }

    public static void SendRecoverConfirmation() => SendRecoverCode(p_confirm: true);

    private static void SendRecoverCode(bool p_confirm) => Dialog.RestDuring(GameManager.API.SendRecoverAccountVerify(
        Account.Email, SharedData.tempRecoverCode, p_confirm, OnRecoverAnswered));

    private static void SecureAccountButton() => GoOn(SettingsSecureAccount, SettingsSecureTryAgainLater);

    private static void RecoverAccountButton() => GoOn(SettingsRecoverAccount, SettingsRecoverTryAgainLater);

    private static void GoOn(E_simpleDialogType p_first, E_simpleDialogType p_tryAgainLater)
    {
        Account.CheckTimer();
        Show(Account.Step switch
        {
            SECURE => SettingsSecureVerificationCode,
            RECOVER => SettingsRecoverVerificationCode,
            AccountStep.TOO_MANY_FAILURES => p_tryAgainLater,
            _ => p_first,
        });
    }

    private static bool TakeEmail(E_simpleDialogType p_ifInvalid)
    {
        Account.Email = Dialog.InputText.Trim();
        if (!EmailAddress.IsValid(Account.Email))
        {
            Show(p_ifInvalid);
            return false;
        }

        return true;
    }

    private static void OnSecureAnswered(JSONNode p_reply)
    {
        switch ((string)p_reply["secure_ok"] + p_reply["secure_error"])
        {
            case "verification_sent":
                AwaitCode(SECURE, p_reply, SettingsSecureVerificationCode);
                break;
            case "secured":
                Account.Reset();
                GameManager.API.GetSettings();
                Show(SettingsSecureSuccess);
                break;
            case "email_in_use":
                SharedData.securedRelatedUsernameAccount = p_reply["username"];
                Show(SettingsSecureEmailInUse);
                break;
            case "email_invalid":
                Show(SettingsSecureInvalidEmail);
                break;
            case "invalid_code":
                Show(SettingsSecureInvalidCode);
                break;
            case AccountStep.TOO_MANY_FAILURES:
                LockOut(SettingsSecureTryAgainLater);
                break;
        }
    }

    private static void OnRecoverAnswered(JSONNode p_reply)
    {
        switch ((string)p_reply["recover_ok"] + p_reply["recover_error"])
        {
            case "verification_sent":
                AwaitCode(RECOVER, p_reply, SettingsRecoverVerificationCode);
                break;
            case "please_confirm":
                SharedData.securedRelatedUsernameAccount = p_reply["username"];
                Show(SettingsRecoverConfirmation);
                break;
            case "recovered":
                RecoverAccount(p_reply);
                break;
            case "email_not_found":
                Show(SettingsRecoverNoAccountFound);
                break;
            case "email_invalid":
                Show(SettingsRecoverInvalidEmail);
                break;
            case "invalid_code":
                Show(SettingsRecoverInvalidCode);
                break;
            case AccountStep.TOO_MANY_FAILURES:
                LockOut(SettingsRecoverTryAgainLater);
                break;
        }
    }

    private static void AwaitCode(string p_step, JSONNode p_reply, E_simpleDialogType p_dialog)
    {
        Account.AwaitCode(p_step, p_reply);
        Account.StartTime();
        Show(p_dialog);
    }

    private static void LockOut(E_simpleDialogType p_dialog)
    {
        if (Account.Step.Length == 0)
        {
            Account.StartTime();
        }

        Account.Step = AccountStep.TOO_MANY_FAILURES;
        Show(p_dialog);
    }

    /// <summary>Whatever this machine knew belonged to the account that is left.</summary>
    private static void RecoverAccount(JSONNode p_reply)
    {
        Game.Device.Preferences.DeleteAll();
        GameManager.API.KeepPlayerCredentials(p_reply["user_id"], p_reply["access_token"]);
        GameManager.ReloadGame();
    }

    private static void Show(E_simpleDialogType p_dialog) => ScreensManager.Instance.ShowSimpleDialog(p_dialog);
}
