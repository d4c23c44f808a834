using static Velmora.E_simpleDialogType;

namespace Velmora.Managers;

/// <summary>Building, room, land, and what all of it costs.</summary>
internal static partial class DialogKinds
{
    private static DialogKind? OfCity(E_simpleDialogType p_type)
    {
        var kind = p_type switch
        {
            RequirementNotMet => Tell(
                "notification_title_requirement_not_met", "notification_message_requirement_not_met") with
            {
                Addition = List(Selected?.upgradeRequirementList.Where(need => !need.IsMet).Select(need => need.Message) ?? []),
            },
            ResourcesNotMet => OfExchange(),
            NotEnoughCash => Tell("notification_title_not_enough_cash", "notification_message_not_enough_cash"),

            BuilderNotAvailableUpgrade => OfBusyBuilders("notification_message_builder_not_available_new", NearestJob?.BuildingName),
            BuilderNotAvailableUnderConstruction => OfBusyBuilders("notification_builder_under_construction_new", NearestJob?.BuildingName),
            BuilderExpireTimeLessThanUpgrade => OfBusyBuilders("notification_message_builder_expires", WaitingForBuilder?.BuildingName),
            CancelUpgrade => Ask("notification_title_cancel_upgrade", "notification_message_cancel_upgrade") with
            {
                Yes = new("yes_button", Close, BuilderSystem.CancelCurrentUpgrade),
                IsDangerous = true,
            },
            RemoveBuilding => Ask(
                "notification_title_remove_building",
                "notification_message_remove_building_new",
                ("{building_sell_price}", Notation.SpacedNumber(Selected?.buildingSellPrice ?? 0)),
                ("{sell_currency}", LocalizationManager.GetKeyValue($"{Selected?.buildingSellCurrency ?? E_CurrencyType.cash}"))) with
            {
                Yes = new("yes_button", Close, BuilderSystem.RemoveSelectedBuilding),
                IsDangerous = true,
            },

            NotEnoughSpaceEmpire => Tell(
                "notification_title_not_enough_space_empire",
                "notification_message_not_enough_space_empire",
                ("{width}", ScreensManager.Instance.simpleDialogScreen.noSpaceBuildingSize.X),
                ("{height}", ScreensManager.Instance.simpleDialogScreen.noSpaceBuildingSize.Y)),
            NotEnoughBuildingPermits => Tell(
                "notification_title_not_building_permits", "notification_message_not_building_permits"),
            UnableToPurchaseLot => Tell("notification_title_unable_to_purchase", "notification_message_unable_to_purchase"),

            BossMansionNotBuilt => AskToBuild(
                "notification_title_no_boss_mansion_build", "notification_message_no_boss_mansion_build"),
            WeaponStorageNotBuilt => AskToBuild(
                "notification_title_no_weapon_storage_build", "notification_message_no_weapon_storage_build"),
            HospitalNotBuilt => AskToBuild("notification_title_no_hospital", "notification_message_no_hospital_built"),
            WeaponRepairShopNotBuilt => AskToBuild(
                "notification_title_no_repair_shop", "notification_message_no_repair_shop_built"),
            BossCenterMansionNotEnoughCapacity => Tell(
                "notification_title_not_enough_capacity", "notification_message_boss_mansion_not_capacity"),
            WeaponStorageNotEnoughCapacity => Tell(
                "notification_title_not_enough_capacity", "notification_message_weapon_storage_not_capacity"),
            _ => null,
        };
        return kind is null ? null : kind with { Speaker = "viktor" };
    }

    private static BaseBuilding? Selected => BuilderSystem.CurrentBuildingSelected;

    private static BaseBuilding? NearestJob => BuilderSystem.Instance.NearestJob;

    private static QueuedJob? WaitingForBuilder => BuilderSystem.Instance.queuedJob;

    private static string List(IEnumerable<string> p_lines) => string.Join('\n', p_lines.Select(line => $"- {line}"));

    /// <summary>What is missing, line by line, and the price as soon as the server has said it.</summary>
    private static DialogKind OfExchange()
    {
        var exchange = SharedData.resourceExchange ?? new ResourceExchange();
        var missing = exchange.Missing.Select(resource =>
            $"{LocalizationManager.GetKeyValue(resource.Name)} ({Notation.SpacedNumber(resource.Amount)})");
        return Ask("notification_title_resources_not_met", "notification_message_resources_not_met") with
        {
            Addition = List(missing),
            Pay = new("buy_missing", exchange.Buy) { Price = exchange.GoldPrice, IsWaiting = exchange.GoldPrice == 0 },
        };
    }

    /// <summary>The builder who is done first can be free at once, for gold.</summary>
    /// <param name="p_named">The building that the message names.</param>
    private static DialogKind OfBusyBuilders(string p_message, string? p_named)
    {
        var nearest = NearestJob;
        return new("notification_title_builder_not_available", p_message)
        {
            Values =
            [
                ("{building_name}", p_named ?? ""),
                ("{upgrade_time}", Notation.Duration(WaitingForBuilder?.Seconds ?? 0)),
                ("{expire_time}", Notation.ShortDate(SharedData.builderManagement.ContractLeft)),
            ],
            Pay = new("finish_now", () => BuilderSystem.Instance.StartBuildingUpgradeQueue(nearest))
            {
                Price = nearest?.UpgradeGoldCost ?? 0,
            },
            No = new("no_button", Close),
            Declined = BuilderSystem.Instance.CancelQueuedActions,
            IsAboutSelection = true,
        };
    }

    private static DialogKind AskToBuild(string p_title, string p_message) => Ask(p_title, p_message) with
    {
        Yes = new("yes_button", CloseAll, Open(E_ScreenName.ShopBuildingTab)),
    };
}
