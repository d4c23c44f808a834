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
            ChatUnblock => Ask(
                "chat_unblock_title", "chat_unblock_message", ("{username}", Bold(Plain(SharedData.chat.playerToUnblock)))) with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
            },
            ChatTemporalBan => Tell(
                "you_are_banned_title",
                "you_are_banned_temporal",
                ("{time_left}", Bold(Notation.SingleLongDate(SharedData.chat.banTimeLeft)))),
            ChatLifetimeBan => Tell("you_are_banned_title", "you_are_banned_lifetime"),
            ChatFloodRestriction => Tell("please_wait_uppercase", "please_wait_dialog_content"),
            ChatLocked => Tell(
                "chat_locked_title", "chat_locked_message_new", ("{required_level}", SharedData.chat.HQLevelToUnlockChat)),
            NobodyCanCome => Tell("notification_title_nobody_can_come", "notification_message_nobody_can_come"),
            InvitedElsewhere => Tell("notification_title_invited_elsewhere", "notification_message_invited_elsewhere"),

            UserNotInClan => new("notification_title_not_in_clan", "notification_message_not_in_clan")
            {
                Yes = new("join_upper", CloseAll, Open(E_ScreenName.ClansJoin)),
                OtherYes = new("create", CloseAll, Open(E_ScreenName.ClansCreate)),
            },
            ClanJoined => Tell(
                "notification_title_clan_joined",
                "notification_message_clan_joined",
                ("{clan_name}", Bold(Plain(SharedData.clansData.clanJoinedName)))),
            ClanKicked => Tell("notification_title_clan_kicked", "notification_message_clan_kicked"),
            ClanRequestAccepted => Tell(
                "notification_title_clan_joined",
                "comm_inbox_msg_clan_accepted",
                ("{clan_name}", Bold(Plain(SharedData.playerData.selfPlayerData.clan.clan)))),
            ClanNameInUse => Tell(
                "notification_title_clan_name_in_use",
                "notification_message_clan_name_in_use",
                ("{clan_name}", Bold(Plain(SharedData.clansData.cachedClanCreateData.name)))),
            ClanCreated => new("notification_title_clan_created", "notification_message_clan_created")
            {
                Values = [("{username}", Bold(Plain(SharedData.username)))],
                Yes = new("im_ready", Close),
            },
            ClanLeave => new("notification_title_recover_confirmation")
            {
                Addition = SharedData.clansData.cachedLeaveClanDialogMesage,
                Yes = new("leave_upper", Only(p_yes)),
                No = new("cancel_upper", Close),
                IsDangerous = true,
            },
            ClanJoinRequest => new("notification_title_clan_join_request")
            {
                Input = new("notification_msg_clan_join_request")
                {
                    HasLines = true, MaxLength = ClanRules.MOST_CHARACTERS_OF_TEXT,
                },
                Yes = new("send_button", Only(p_yes)),
            },
            ClanPromoteConfirmation => AskMember(
                "are_you_sure_uppercase", "do_you_want_to_promote", "promote_uppercase", p_yes, p_steps: -1),
            ClanPromoteToLeaderConfimation => AskMember(
                "are_you_sure_uppercase", "do_you_want_to_promote", "promote_uppercase", p_yes, p_steps: -1) with
            {
                Addition = LocalizationManager.GetKeyValue("warning_you_will_be_demoted_to_co_leader"),
                IsDangerous = true,
            },
            ClanDemoteConfirmation => AskMember(
                "are_you_sure_uppercase", "do_you_want_to_demote", "demote_uppercase", p_yes, p_steps: 1) with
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
                "weekly_corvane_power_league_capital",
                "weekly_corvane_power_league_dialog_description",
                ("{gold}", LocalizationManager.GetKeyValue($"league_{SharedData.weeklyLeague.leagueRankingsResponse.rankings_league_type}"))),
            _ => null,
        };
        return kind is null ? null : kind with { Speaker = "amara" };
    }

    /// <summary>About the member whose profile is open. The dialog stays until the caller's action closes it.</summary>
    /// <param name="p_steps">How far the new rank is from the present one; the leader's is the lowest.</param>
    private static DialogKind AskMember(
        string p_title, string p_message, string p_yesKey, Action? p_yes, int p_steps = 0)
    {
        var member = SharedData.playerData.otherPlayerData;
        var role = (E_ClanRole)Math.Clamp(
            (int)member.clan.ClanRole + p_steps, (int)E_ClanRole.leader, (int)E_ClanRole.member);
        return new(p_title, p_message)
        {
            Values =
            [
                ("{username}", Plain(member.username)),
                ("{role}", LocalizationManager.GetKeyValue($"clan_role_{role}".Replace("co_", "co-"))),
            ],
            Yes = new(p_yesKey, Only(p_yes)),
            No = new("cancel_upper", Close),
        };
    }
}
