using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>
/// When this machine's account is no longer valid: the player starts anew or gets an account back by e-mail, before there is
/// any game. Whoever closes the game meanwhile comes back to the same question.
/// </summary>
internal static class AccountInvalidatedManager
{
    private const string RECOVER = "recover_account";
    private const string CODE = "recover_account_code_request";

    public static AccountStep Account { get; } =
        new("CachedCurrentAccountInvalidatedStep", "CachedAccountInvalidatedEmail", "CachedAccountInvalidatedTime");

    private static SimpleDialogManager Dialog => GameManager.simpleDialogManager;

    public static void CheckAccountInvalidatedCurrentStep()
    {
        Account.CheckTimer();
        Show(Account.Step switch
        {
            "" => AccountInvalidated,
            CODE => AccountInvalidatedRecoverVerificationCode,
            AccountStep.TOO_MANY_FAILURES => AccountInvalidatedRecoverTryAgainLater,
            _ => AccountInvalidatedRecoverAccount,
        });
    }

    /// <summary>Back to the first question. The address needn't be written again.</summary>
    public static void StartOver()
    {
        Account.Step = "";
        Show(AccountInvalidated);
    }

    public static void StartAccountInvalidatedRecoverAccount()
    {
        Account.Step = RECOVER;
        Account.StartTime();
        Show(AccountInvalidatedRecoverAccount);
    }

    public static void InvalidatedAccountSendEmail()
    {
        Account.Email = Dialog.InputText.Trim();
        if (EmailAddress.IsValid(Account.Email))
        {
            Dialog.RestDuring(GameManager.API.SendRecoverAccount(Account.Email, OnEmailAnswered));
        }
        else
        {
            Show(AccountInvalidatedRecoverInvalidEmail);
        }
    }

    public static void InvalidatedAccountCodeSubmit()
    {
        if (Dialog.InputText is { Length: > 0 } code)
        {
            SharedData.tempRecoverCode = code;
            SendCode(p_confirm: false);
        }
    }

    public static void ConfirmRecover() => SendCode(p_confirm: true);

    private static void SendCode(bool p_confirm) => Dialog.RestDuring(GameManager.API.SendRecoverAccountVerify(
        Account.Email, SharedData.tempRecoverCode, p_confirm, OnCodeAnswered));

    private static void OnEmailAnswered(JSONNode p_reply)
    {
        switch ((string)p_reply["recover_ok"] + p_reply["recover_error"])
        {
            case "verification_sent":
                Account.AwaitCode(CODE, p_reply);
                Show(AccountInvalidatedRecoverVerificationCode);
                break;
            case "email_not_found":
                Show(AccountInvalidatedRecoverNoAccountFound);
                break;
            case AccountStep.TOO_MANY_FAILURES:
                LockOut();
                break;
            default:
                Show(AccountInvalidatedRecoverInvalidEmail);
                break;
        }
    }

    private static void OnCodeAnswered(JSONNode p_reply)
    {
        switch ((string)p_reply["recover_ok"] + p_reply["recover_error"])
        {
            case "please_confirm":
                SharedData.securedRelatedUsernameAccount = p_reply["username"];
                Show(AccountInvalidatedRecoverConfirmation);
                break;
            case "recovered":
                Account.Reset();
                GameManager.API.KeepPlayerCredentials(p_reply["user_id"], p_reply["access_token"]);
                GameManager.ReloadGame();
                break;
            case "invalid_code":
                Show(AccountInvalidatedRecoverInvalidCode);
                break;
            case AccountStep.TOO_MANY_FAILURES:
                LockOut();
                break;
        }
    }

    private static void LockOut()
    {
        Account.Step = AccountStep.TOO_MANY_FAILURES;
        Show(AccountInvalidatedRecoverTryAgainLater);
    }

    private static void Show(E_simpleDialogType p_type) => Dialog.ShowPersistentDialog(p_type);
}
