using Velmora.Art;
using static Velmora.E_QuestKey;

namespace Velmora.Managers;

/// <summary>What a quest looks like, and where it is done.</summary>
/// <param name="Icon">The name of its picture.</param>
/// <param name="Way">
/// What there is to tap, one after the other. If it begins with a building that the player doesn't have yet, he is led to buy it.
/// Without a way there is no go button.
/// </param>
internal sealed record QuestGuide(string Icon, params string[] Way)
{
    private const string BUILD = "build_";
    private const int LAST_AREA = 10;

    /// <summary>All but those that are about a building itself.</summary>
    private static readonly Dictionary<E_QuestKey, QuestGuide> all = new()
    {
        [area_buy] = new("building_permit"),
        [assembly_request] = new("clans"),
        [booster_boss] = new("grenade"),
        [booster_produce] = new("bandages", "workshop", "building_menu_workshop"),
        [boss_recruit] = new("recruit_ticket_general", "hat", "general_recruit"),
        [boss_recruit_legendary] = new("recruit_ticket_legendary", "hat", "legendary_recruit"),
        [boss_training] = new("dumbbell", "boss_training_camp", "building_menu_training"),
        [boss_upgrade] = new("hat", "boss_mansion", "building_menu_bosses"),
        [builder_hire] = new("builder_contract_2d", "builders_hut", "building_menu_builders", "builder_manager_hire"),
        [campaign_boss] = new("campaign"),
        [campaign_killer] = new("campaign"),
        [car_dealer_level] = Crime("car_dealer"),
        [casino_claim_chips] = new("casino_chips", $"{E_EmpireBuildingType.casino}", "chips"),
        [change_avatar] = new("colors", "profile", "change_avatar"),
        [change_username] = new("chat", "profile", "change_username"),
        [clan_join_create] = new("clans", "clans"),
        [collect_book] = new("book_common"),
        [collect_cash] = new("cash"),
        [collect_concrete] = new("concrete"),
        [collect_steel] = new("steel"),
        [collect_weed] = new("weed"),
        [crime_master] = Crime("liquor_shop", "jewelry"),
        [depot_boss] = Depot("hat", "depot_boss"),
        [depot_cash] = Depot("cash", "depot_cash"),
        [depot_gold] = Depot("gold", "depot_gold"),
        [depot_item] = Depot("crate", "depot_item"),
        [depot_loot] = Depot("tnt_depot_bomb", "depot_gold", "depot_boss", "depot_military", "depot_item", "depot_cash"),
        [depot_military] = Depot("explosives", "depot_military"),
        [electronic_shop_level] = Crime("electronic_shop"),
        [finish_tutorial] = new("info"),
        [gain_respect] = new("respect", "shop", "buy_flowerbed"),
        [golden_fountain] = Buy(E_EmpireBuildingType.golden_fountain),
        [golden_goat_statue] = Buy(E_EmpireBuildingType.golden_goat_statue),
        [golden_machine] = new("machine", "machine", "gold_machine_spin_button_spin"),
        [helicopter_fly] = Crime("liquor_shop", "jewelry") with { Icon = "copter" },
        [helpful] = new("check", "chat", "chat_clan_tab"),
        [hospital_recover] = new("heart", "hospital", "building_menu_hospital"),
        [jackpot_higher_lower] = Casino("cards", "CasinoHigherOrLower"),
        [jail] = new("lock", "crimes", "jail"),
        [jewelry_level] = Crime("jewelry"),
        [jobs_complete] = new("phone", "phone"),
        [las_vegas] = new("campaign"),
        [library] = Buy(E_EmpireBuildingType.library),
        [liquor_shop_level] = Crime("liquor_shop"),
        [pawn_shop_level] = Crime("pawn_shop"),
        [play_higher_lower] = Casino("cards", "CasinoHigherOrLower"),
        [player_profile] = new("list", "profile"),
        [pvp_attack] = Duel(),
        [pvp_auto_battle] = Duel("auto"),
        [pvp_chest] = new("chest_golden", "duel", "pvp chest"),
        [pvp_killer] = Duel(),
        [research_master] = new("research_points", "research_lab", "building_menu_research", "available"),
        [secure_account] = new("mail", "gear", "settings_button_secure_account"),
        [slot_machine] = Casino("slot_seven", "CasinoSlotMachine"),
        [starter_deal] = new("gift", "offer"),
        [vip_level] = new("crown", "crown", "vip_points", "collect_vip_points"),
        [vip_points_collect] = new("vip_points", "crown", "collect_vip_points"),
        [weapon_collect] = new("target"),
        [weapon_repair] = new("gear", "weapon_repair_shop", "building_menu_repair"),
        [weapon_upgrade] = new("target", "weapon_storage", "building_menu_weapons"),
        [wheel_of_fortune] = Casino("wheel", "CasinoWheelOfFortune"),
        [win_league_clan] = new("medal", "clans"),
        [win_league_weekly] = new("trophy", "trophy"),
    };

    public static Look PictureOf(E_QuestKey p_quest) =>
        BuildingOf(p_quest) is not E_EmpireBuildingType.none and var building ? new BuildingPortrait(Catalogue.FindBuilding($"{building}"))
        : Pictures.Icon(all.GetValueOrDefault(p_quest)?.Icon ?? "list");

    /// <summary>From the menu to the goal, as things stand now; empty if there is none.</summary>
    public static string[] WayOf(E_QuestKey p_quest)
    {
        var way = p_quest switch
        {
            area_buy => WayToLand,
            las_vegas or campaign_boss or campaign_killer => WayToStage,
            _ => (all.GetValueOrDefault(p_quest) ?? OfBuilding(p_quest)).Way,
        };
        var needed = WireWords.Read<E_EmpireBuildingType>(way.FirstOrDefault(""));
        return needed is E_EmpireBuildingType.none ? way
            : BuilderSystem.Instance.DoesBuildingExist(needed) ? ["empire", .. way]
            : Buy(needed).Way;
    }

    /// <summary>Research opens more of it.</summary>
    private static string[] WayToLand =>
        CityPlan.Lots.FirstOrDefault(lot => SharedData.userAreas.StatusOf(lot) is E_AreaStatus.purchaseable) is { } lot
            ? ["empire", $"lot {lot.id}", "lot_info_buy"]
            : WayOf(research_master);

    /// <summary>Which stage is next, is known once the player has been there.</summary>
    private static string[] WayToStage
    {
        get
        {
            var area = Math.Min(SharedData.lasVegasAreaCompleted, LAST_AREA - 1);
            var stage = SharedData.campaignInfo.AreasInfo.ElementAtOrDefault(area)?.levels.Find(one => one.status is not E_StageStatus.complete);
            string[] toStage = stage is null ? [] : [$"stage {stage.level}", "campaign_stage_next", "team_overview_auto_select"];
            return ["campaign", $"area {area + 1}", .. toStage];
        }
    }

    private static QuestGuide OfBuilding(E_QuestKey p_quest)
    {
        if (p_quest is none || $"{p_quest}".StartsWith(BUILD))
        {
            return p_quest is none ? new("") : Buy(BuildingOf(p_quest));
        }

        var building = FirstToUpgrade(BuildingOf(p_quest));
        return BuilderSystem.Instance.GetBuilding(building) is { IsUpgrading: true }
            ? new("", $"{building}")
            : new("", $"{building}", "building_menu_upgrade", "upgrade");
    }

    /// <summary>What a building waits for has to grow before it.</summary>
    private static E_EmpireBuildingType FirstToUpgrade(E_EmpireBuildingType p_building) =>
        (BuilderSystem.Instance.GetBuilding(p_building)?.upgradeRequirementList ?? [])
            .Where(need => !need.IsMet)
            .Select(need => WireWords.Read<E_EmpireBuildingType>(need.requirementName))
            .FirstOrDefault(needed => needed is not E_EmpireBuildingType.none, p_building);

    private static QuestGuide Buy(E_EmpireBuildingType p_building) => new("", "shop", $"buy_{p_building}");

    private static E_EmpireBuildingType BuildingOf(E_QuestKey p_quest) =>
        WireWords.Read<E_EmpireBuildingType>($"{p_quest}".Replace(BUILD, ""));

    private static QuestGuide Crime(params string[] p_places) => new("crimes", ["crimes", .. p_places, "crime_building_info_do_crime"]);

    private static QuestGuide Depot(string p_icon, params string[] p_depots) => new(p_icon, ["crimes", .. p_depots, "depot_info_travel"]);

    private static QuestGuide Casino(string p_icon, string p_game) =>
        new(p_icon, "casino", "building_menu_casino", p_game);

    private static QuestGuide Duel(params string[] p_more) => new(
        "duel",
        ["duel", "pvp_overview_prepare", "team_overview_auto_select", "team_overview_search_opponent", "pvp_attack", .. p_more]);
}
