using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>Jobs, raids, research, the workshop and the training camp.</summary>
internal static partial class DialogKinds
{
    private static DialogKind? OfWork(E_simpleDialogType p_type, Action? p_yes)
    {
        var kind = p_type switch
        {
            JobsReject => Ask("notification_title_jobs_reject", "notification_message_jobs_reject") with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
                IsDangerous = true,
            },
            JobsItem => Ask(
                "notification_title_jobs_item",
                "notification_message_jobs_item_new",
                ("{crime_building_name}", LocalizationManager.GetKeyValue($"{SharedData.jobsSelectedItemBuildingType}_building_name_capital"))) with
            {
                Yes = new("yes_button", CloseAll, MainMenuManager.Instance.OnCrimesSelected),
            },
            LootDepotLeaveAttack => Ask(
                "pvp_edit_team_dialogue_are_you_sure_title", "notification_message_depot_leave_attack") with
            {
                Yes = new("yes_button", Only(p_yes)),
                IsDangerous = true,
            },
            AssignGangsterConfirm => Ask(
                "chat_block_confirm_title",
                "are_you_sure_assign_gangster",
                ("{player_name}", LocalizationManager.Plain(SharedData.friends.usernameToAssign)),
                ("{building_name}", LocalizationManager.GetKeyValue("library_building_name"))) with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
            },

            ResearchNotPossible => Tell(
                "notification_title_research_not_possible", ScreensManager.Instance.Screen<ResearchInfoScreenManager>().ObstacleKey),
            NotEnoughBooks => Tell("notification_title_not_enough_books", "notification_message_not_enough_books"),
            WorkshopNotEnoughMaterials => Tell(
                "notification_title_not_workshop_enough_materials", "notification_message_not_workshop_enough_materials"),
            WorkshopCancelProduction => Ask(
                "notification_title_workshop_cancel",
                "notification_message_workshop_cancel",
                ("{booster_name}", SharedData.workshopData.Produced?.Title ?? "")) with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
                IsDangerous = true,
            },

            BossTrainingNotEnoughMaterial => Tell(
                "notification_title_not_workshop_enough_materials", "notification_msg_boss_training_no_materials"),
            BossTrainingNotEnoughBossCoins => Tell(
                "notification_title_boss_training_no_boss_coins", "notification_msg_boss_training_no_boss_coins"),
            BossTrainingCancelTraining => Ask(
                "are_you_sure_capital",
                "notification_msg_boss_training_cancel",
                ("{training_type}", SharedData.bossTrainingCamp.Produced?.Title ?? "")) with
            {
                Yes = new("yes_button", CloseThen(p_yes)),
                IsDangerous = true,
            },
            _ => null,
        };
        return kind is null ? null : kind with { Speaker = "leo" };
    }
}
