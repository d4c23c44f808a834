using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>The player's name, and keeping or getting back an account.</summary>
internal static partial class DialogKinds
{
    private const int CODE_LENGTH = 4;

    private static DialogKind? OfAccount(E_simpleDialogType p_type, Action? p_yes) =>
        OfName(p_type, p_yes) ?? OfSecuring(p_type) ?? OfRecovering(p_type) ?? OfInvalidatedAccount(p_type);

    private static DialogKind? OfName(E_simpleDialogType p_type, Action? p_yes) => p_type switch
    {
        SettingsUsernameConfirm => AskForRename("notification_message_username_confirm") with
        {
            Yes = new("yes_button", CloseThen(p_yes)),
        },
        SettingsUsernameConfirmForGold => AskForRename("notification_message_username_confirm_for_gold") with
        {
            Pay = new("settings_button_change_username", CloseThen(p_yes)) { Price = NameRules.RENAME_PRICE },
        },
        SettingsUsernameInvalidUsername => Tell(
            "notification_title_invalid_username",
            "notification_message_invalid_username_new",
            ("{temp_username}", Plain(SharedData.tempUsername))) with
        {
            Addition = LocalizationManager.GetKeyValue("settings_username_rule"),
        },
        SettingsUsernameNotEnoughGold => Tell(
            "notification_title_not_enough_gold", "notification_message_not_enough_gold"),
        SettingsUsernameAlreadyInUse => ProposeUsername() with { Yes = new("yes_button", CloseThen(p_yes)) },
        SettingsUsernameAlreadyInUseForGold => ProposeUsername() with
        {
            Pay = new("yes_button", CloseThen(p_yes)) { Price = NameRules.RENAME_PRICE },
        },
        SettingsUsernameChanged => Tell(
            "notification_title_username_changed",
            "notification_message_username_changed_new",
            ("{temp_username}", Plain(SharedData.username))),
        _ => null,
    };

    private static DialogKind? OfSecuring(E_simpleDialogType p_type) => p_type switch
    {
        SettingsSecureAccount => AskForEmail(
            "notification_title_enter_email_address",
            "notification_message_enter_email_address",
            SettingsScreenManager.Account.Email) with
        {
            Yes = new("notification_button_send_email", SettingsScreenManager.SecureAccountSendEmail),
        },
        SettingsSecureEmailInUse => new("notification_title_email_in_use", "notification_message_email_in_use_new")
        {
            Values = [("{secured_related_username_account}", Plain(SharedData.securedRelatedUsernameAccount))],
            Yes = new("yes_button", Show(SettingsRecoverAccount)),
            No = new("no_button", Show(SettingsSecureAccount)),
        },
        SettingsSecureInvalidEmail => InvalidEmail(Show(SettingsSecureAccount)),
        SettingsSecureVerificationCode => AskForCode(
            "notification_title_enter_verification_code", SettingsScreenManager.Account.Email) with
        {
            Yes = new("notification_button_secure_account", SettingsScreenManager.SecureAccountCodeSubmit),
        },
        SettingsSecureInvalidCode => InvalidCode(Show(SettingsSecureVerificationCode)),
        SettingsSecureTryAgainLater or SettingsRecoverTryAgainLater => Tell(
            "notification_title_try_again_later", "notification_message_try_again_later"),
        SettingsSecureSuccess => new("notification_title_secured_account", "notification_message_account_secured")
        {
            Yes = new("notification_title_review_thanks", Close),
        },
        _ => null,
    };

    private static DialogKind? OfRecovering(E_simpleDialogType p_type) => p_type switch
    {
        SettingsRecoverAccount => AskForEmail(
            "notification_title_recover_account",
            "notification_message_recover_account",
            SettingsScreenManager.Account.Email) with
        {
            Yes = new("notification_button_send_email", SettingsScreenManager.RecoverAccountSendEmail),
        },
        SettingsRecoverNoAccountFound => new(
            "notification_title_account_not_found", "notification_message_account_not_found_new")
        {
            Values = [("{temp_recover_email}", Plain(SettingsScreenManager.Account.Email))],
            Yes = new("ok_button", Show(SettingsRecoverAccount)),
        },
        SettingsRecoverInvalidEmail => InvalidEmail(Show(SettingsRecoverAccount)),
        SettingsRecoverVerificationCode => AskForCode(
            "notification_title_recover_account", SettingsScreenManager.Account.Email) with
        {
            Yes = new("notification_button_recover_account", SettingsScreenManager.RecoverAccountCodeSubmit),
        },
        SettingsRecoverInvalidCode => InvalidCode(Show(SettingsRecoverVerificationCode)),
        SettingsRecoverConfirmation => Ask(
            "notification_title_recover_confirmation",
            "notification_message_recover_confirmation_new",
            ("{secured_related_username_account}", Plain(SharedData.securedRelatedUsernameAccount)),
            ("{temp_recover_email}", Plain(SettingsScreenManager.Account.Email))) with
        {
            Yes = new("yes_button", SettingsScreenManager.SendRecoverConfirmation),
        },
        _ => null,
    };

    /// <summary>Shown by the persistent dialog, before there is any game.</summary>
    private static DialogKind? OfInvalidatedAccount(E_simpleDialogType p_type)
    {
        var kind = p_type switch
        {
            AccountInvalidated => new("notification_title_account_invalidated", "notification_message_account_invalidated")
            {
                Yes = new("recover", AccountInvalidatedManager.StartAccountInvalidatedRecoverAccount),
                OtherYes = new("create", GameManager.CreateNewAccount),
            },
            AccountInvalidatedRecoverAccount => AskForEmail(
                "notification_title_recover_account",
                "notification_message_recover_account",
                AccountInvalidatedManager.Account.Email) with
            {
                Yes = new("notification_button_send_email", AccountInvalidatedManager.InvalidatedAccountSendEmail),
            },
            AccountInvalidatedRecoverNoAccountFound => new(
                "notification_title_account_not_found", "notification_message_account_not_found_new")
            {
                Values = [("{temp_recover_email}", Plain(AccountInvalidatedManager.Account.Email))],
                Yes = new("ok_button", ShowPersistent(AccountInvalidatedRecoverAccount)),
            },
            AccountInvalidatedRecoverInvalidEmail => InvalidEmail(ShowPersistent(AccountInvalidatedRecoverAccount)),
            AccountInvalidatedRecoverVerificationCode => AskForCode(
                "notification_title_recover_account", AccountInvalidatedManager.Account.Email) with
            {
                Yes = new("notification_button_recover_account", AccountInvalidatedManager.InvalidatedAccountCodeSubmit),
            },
            AccountInvalidatedRecoverInvalidCode => InvalidCode(ShowPersistent(AccountInvalidatedRecoverVerificationCode)),
            AccountInvalidatedRecoverTryAgainLater => new(
                "notification_title_try_again_later", "notification_message_try_again_later")
            {
                Yes = new("ok_button", GameManager.ReloadGame),
            },
            AccountInvalidatedRecoverConfirmation => new(
                "notification_title_recover_confirmation", "notification_message_recover_confirmation_new")
            {
                Values =
                [
                    ("{secured_related_username_account}", Plain(SharedData.securedRelatedUsernameAccount)),
                    ("{temp_recover_email}", Plain(AccountInvalidatedManager.Account.Email)),
                ],
                Yes = new("yes_button", AccountInvalidatedManager.ConfirmRecover),
                No = new("no_button", GameManager.ReloadGame),
            },
            _ => (DialogKind?)null,
        };
        return kind is null ? null : kind with
        {
            // Who has no address to name can still go the other way.
            Closing = p_type == AccountInvalidated ? null : AccountInvalidatedManager.StartOver,
            IsModal = true,
        };
    }

    private static DialogKind AskForRename(string p_message) => Ask(
        "notification_title_username_confirm",
        p_message,
        ("{temp_username}", Plain(SharedData.tempUsername)),
        ("{price}", NameRules.RENAME_PRICE));

    private static DialogKind ProposeUsername() => Ask(
        "notification_title_username_in_use",
        "notification_message_username_in_use_new",
        ("{temp_username}", Plain(SharedData.tempUsername)),
        ("{temp_username_proposal}", Plain(SharedData.tempUsernameProposal)));

    private static DialogKind InvalidEmail(Action p_tryAgain) =>
        new("notification_title_invalid_email", "notification_message_invalid_email") { Yes = new("ok_button", p_tryAgain) };

    private static DialogKind InvalidCode(Action p_tryAgain) =>
        new("notification_title_invalid_code", "notification_message_invalid_code") { Yes = new("ok_button", p_tryAgain) };

    private static DialogKind AskForEmail(string p_title, string p_message, string p_startText = "") =>
        new(p_title, p_message)
        {
            Input = new("notification_input_placeholder_enter_email_address", "notification_input_label_email_address")
            {
                StartText = p_startText,
            },
        };

    private static DialogKind AskForCode(string p_title, string p_email) => new(
        p_title, "notification_message_email_sent")
    {
        Addition = $"<b>{LocalizationManager.Marked(Plain(p_email))}</b>{WhereLettersLie()}",
        Input = new("notification_input_placeholder_enter_code", "notification_input_label_enter_code")
        {
            MaxLength = CODE_LENGTH,
            Allows = char.IsAsciiLetterOrDigit,
        },
    };

    /// <summary>Few servers have a mail carrier.</summary>
    private static string WhereLettersLie() =>
        SharedData.areLettersHeld ? "\n" + LocalizationManager.GetKeyValue("letters_held")
        : SharedData.lettersFolder is { Length: > 0 } folder
            ? "\n" + LocalizationManager.GetKeyValue("letters_lie_in", ("{folder}", Plain(folder)))
            : "";

    private static Action ShowPersistent(E_simpleDialogType p_type) =>
        () => GameManager.simpleDialogManager.ShowPersistentDialog(p_type);
}
