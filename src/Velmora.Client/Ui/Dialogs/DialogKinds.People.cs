using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>Chat, friends, clans and leagues.</summary>
internal static partial class DialogKinds
{
    private static DialogKind? OfPeople(E_simpleDialogType p_type, Action? p_yes)
    {
        var kind = p_type switch
        {
            ChatBlock => Ask("chat_block_confirm_title", "chat_block_confirm_message") with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
                IsDangerous = true,
            },
            ChatReportMessage => Ask("chat_report_message_title", "chat_report_message_message") with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
            },
            ChatUnblock => Ask("chat_unblock_title", "chat_unblock_message") with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
            },
            ChatTemporalBan => Tell("you_are_banned_title", "you_are_banned_temporal"),
            ChatLifetimeBan => Tell("you_are_banned_title", "you_are_banned_lifetime"),
            ChatFloodRestriction => Tell("please_wait_uppercase", "please_wait_dialog_content"),
            ChatLocked => Tell("chat_locked_title", "chat_locked_message_new"),

            UserNotInClan => new("notification_title_not_in_clan", "notification_message_not_in_clan")
            {
                Yes = new("join_upper", CloseAll) { LeadsTo = E_ScreenName.ClansJoin },
                OtherYes = new("create", CloseAll) { LeadsTo = E_ScreenName.ClansCreate },
            },
            ClanJoined => Tell("notification_title_clan_joined", "notification_message_clan_joined"),
            ClanKicked => Tell("notification_title_clan_kicked", "notification_message_clan_kicked"),
            ClanRequestAccepted => Tell("notification_title_clan_joined", "comm_inbox_msg_clan_accepted"),
            ClanNameInUse => Tell("notification_title_clan_name_in_use", "notification_message_clan_name_in_use"),
            ClanCreated => new("notification_title_clan_created", "notification_message_clan_created")
            {
                Values = [("{username}", Bold(Plain(SharedData.username)))],
                Yes = new("im_ready", Close),
            },
            ClanLeave => AskMember("notification_title_recover_confirmation", "", "leave_upper", p_yes) with
            {
                IsDangerous = true,
            },
            ClanJoinRequest => new("notification_title_clan_join_request")
            {
                Input = new("", "notification_msg_clan_join_request"),
                Yes = new("send_button", Only(p_yes)),
            },
            ClanPromoteConfirmation or ClanPromoteToLeaderConfimation => AskMember(
                "are_you_sure_uppercase", "do_you_want_to_promote", "promote_uppercase", p_yes),
            ClanDemoteConfirmation => AskMember(
                "are_you_sure_uppercase", "do_you_want_to_demote", "demote_uppercase", p_yes) with
            {
                IsDangerous = true,
            },
            ClanKickConfirmation => AskMember(
                "are_you_sure_uppercase", "do_you_want_to_kick", "kick_uppercase", p_yes) with
            {
                IsDangerous = true,
            },

            HelpRequest => Tell("help_request", "help_request_dialog_description"),
            HelpRequestNotFound => Tell("help_request_not_found", "help_request_not_found_description"),
            WeeklyCorvanePowerLeague => Tell(
                "weekly_corvane_power_league_capital", "weekly_corvane_power_league_dialog_description"),
            _ => null,
        };
        return kind is null ? null : kind with { Speaker = "amara" };
    }

    /// <summary>The dialog stays until the caller's action closes it.</summary>
    private static DialogKind AskMember(string p_title, string p_message, string p_yesKey, Action? p_yes) =>
        new(p_title, p_message)
        {
            Yes = new(p_yesKey, Only(p_yes)),
            No = new("cancel_upper", Close),
        };
}
