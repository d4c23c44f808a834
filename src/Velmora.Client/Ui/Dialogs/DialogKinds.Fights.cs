using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>Attacks on other players, shields, and who is fit to fight.</summary>
internal static partial class DialogKinds
{
    private static DialogKind? OfFights(E_simpleDialogType p_type, Action? p_yes, Action? p_no)
    {
        var kind = p_type switch
        {
            PVPIncompleteTeam => Tell("team_overview_incomplete_team_title", "team_overview_incomplete_team_message"),
            PVPIncompleteDefensiveTeam => Tell("team_overview_incomplete_team_title", "defensive_team_incomplete_message"),
            PVPCannotPerformAutoSelect => Tell(
                "team_overview_not_enough_bosses_and_weapons_title", "team_overview_not_enough_bosses_and_weapons_messag"),
            PVPNotEnoughBossesAndWeapons => Tell(
                "team_overview_not_enough_bosses_and_weapons_title", "not_enough_bosses_and_weapons"),
            PVPTeamNotReady => new("pvp_edit_team_dialogue_are_you_sure_title", "pvp_edit_team_dialogue_are_you_sure_content")
            {
                // The team editor lies below.
                Yes = new("yes_button", Close, Close),
                No = new("no_button", p_no ?? Close),
                IsDangerous = true,
            },

            PVPNoNewOpponentAvailable => Tell(
                "search_opponent_no_new_opponent_available_title", "search_opponent_no_new_opponent_available_message"),
            CampaignAttackRefused => Tell("campaign_attack_refused_title", "campaign_attack_refused_message"),
            PVPAttackRefused => Tell("pvp_attack_refused_title", "pvp_attack_refused_message"),
            FightLeft => new("fight_left_title", "fight_left_message")
            {
                Yes = new("fight_left_go_back", CloseThen(p_yes)),
                No = new("fight_left_give_up", CloseThen(p_no)),
            },
            PVPNoTurnsandPVPTicket => Tell(
                "search_opponent_no_turns_and_pvp_ticket_title", "search_opponent_no_turns_and_pvp_ticket_message"),
            PVPUnableToAttackOpponentOnline => TellThen(
                p_yes, "search_opponent_opponent_online_title", "search_opponent_opponent_online_message"),
            PVPOpponentShieldActive => TellThen(
                p_yes, "search_opponent_opponent_shield_active_title", "search_opponent_opponent_shield_active_message"),
            PVPOpponentAlreadyAttacked => TellThen(
                p_yes, "search_opponent_opponent_already_attacked_title", "search_opponent_opponent_already_attacked_message"),
            PVPUnableToAttackRevengeOpponentOnline => Tell(
                "search_opponent_opponent_online_title", "search_opponent_revenge_online_message"),
            PVPOpponentRevengeShieldActive => Tell(
                "search_opponent_opponent_shield_active_title", "search_opponent_revenge_shield_active_message"),
            PVPCancelled => new("pvp_cancelled_title", "pvp_cancelled_message")
            {
                Yes = new("ok_button", Close, BattleArenaSceneManager.PVPCancelled),
                Closing = null,
                IsModal = true,
            },

            PVPPlayerShieldActive => Ask(
                "search_opponent_player_shield_active_title",
                "search_opponent_player_shield_active_message_new",
                ("{remain_time}", Notation.ShortDate(SharedData.ShieldTimeLeft))) with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
            },
            ShieldInfo => Tell(
                "notification_title_shield_info",
                "notification_message_shield_info_new",
                ("{time}", Notation.HoursLongDate(SharedData.shieldTimeBuyed))),
            ShieldCooldown => Tell(
                "notification_title_shield_cooldown",
                "notification_message_shield_cooldown_new",
                ("{time_left}", Notation.SingleLongDate(SharedData.shieldCooldownValue))),

            DamagedBoss => Ask("notification_title_damaged_boss", "notification_message_damaged_boss") with
            {
                Yes = new("yes_button", CloseAll, Open(E_ScreenName.RepairHospital)),
            },
            DamagedWeapon => Ask("notification_title_damaged_weapon", "notification_message_damaged_weapon") with
            {
                Yes = new("yes_button", CloseAll, Open(E_ScreenName.RepairWeapon)),
            },
            HospitalQueueFull => Tell(
                "notification_title_hospital_queue_full", "notification_message_hospital_queue_full"),
            WeaponRepairQueueFull => Tell(
                "notification_title_weapon_repair_queue_full", "notification_message_weapon_repair_queue_full"),
            _ => null,
        };
        return kind is null ? null : kind with { Speaker = "nadia" };
    }

    private static DialogKind TellThen(Action? p_next, string p_title, string p_message) =>
        new(p_title, p_message) { Yes = new("ok_button", CloseThen(p_next)) };
}
