using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>Errors, leaving, reviews, messages of the system.</summary>
internal static partial class DialogKinds
{
    private static DialogKind? OfGame(E_simpleDialogType p_type, Action? p_yes, Action? p_no) => p_type switch
    {
        ServerError => Interrupt("notification_title_server_error", "notification_message_server_error"),
        ConnectionError => Interrupt("notification_title_connection_error", "notification_message_connection_error"),
        WrongServer => Interrupt("notification_title_wrong_server", "notification_message_wrong_server") with
        {
            Yes = new("quit_button", GameManager.QuitGame),
        },
        UpdateApp => Interrupt("notification_title_update_error", "notification_message_update_error"),
        UpdateServer => Interrupt("notification_title_update_server", "notification_message_update_server"),
        PlayedElsewhere => Interrupt("notification_title_played_elsewhere", "notification_message_played_elsewhere"),
        NotSaved => Interrupt("notification_title_not_saved", "notification_message_not_saved"),
        Quitgame => new("notification_title_quit_game", "notification_message_quit_game")
        {
            Yes = new("stay_button", Close),
            No = new("quit_button", GameManager.QuitGame),
        },
        AskForReviewStarsRate => new("notification_title_review_rate")
        {
            Speaker = "finn",
            AsksForStars = true,
            IsModal = true,
        },
        AskForReviewFeedback => new("notification_title_review_feedback")
        {
            Speaker = "finn",
            Input = new("notification_input_placeholder_review_feedback") { HasLines = true },
            Yes = new("send_button", SendReviewFeedbackValueButton),
            Closing = CloseAll,
            IsModal = true,
        },
        AskForReviewThanks => new("notification_title_review_thanks", "notification_message_review_thanks")
        {
            Speaker = "finn",
            Yes = new("ok_button", CloseAll),
            Closing = CloseAll,
            IsModal = true,
        },
        EnablePushNotificationsOnAppSettings => Tell(
            "push_notifications_enable_notifications_title", "push_notifications_enable_notifications_message"),
        RequestPushNotificationsPermission => new("push_notifications_request_title", "push_notifications_request_message")
        {
            Speaker = "finn",
            Yes = new("yes_button", CloseThen(p_yes)),
            No = new("no_button", Close),
            Declined = p_no,
            Closing = null,
            IsModal = true,
        },
        _ => null,
    };

    private static void SendReviewFeedbackValueButton()
    {
        if (ScreensManager.Instance.simpleDialogScreen.InputText.Trim() is { Length: > 0 } feedback)
        {
            GameManager.API.SendFeedbackReview(feedback);
        }

        ScreensManager.Instance.ShowSimpleDialog(AskForReviewThanks);
    }

    /// <summary>Play can't go on until the game is loaded anew.</summary>
    private static DialogKind Interrupt(string p_title, string p_message) => new(p_title, p_message)
    {
        Speaker = "kofi",
        Yes = new("reload_button", GameManager.ReloadGame),
        Closing = null,
        IsModal = true,
    };
}
