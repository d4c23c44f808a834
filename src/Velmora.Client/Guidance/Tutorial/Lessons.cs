using Velmora.Managers.Crimes;
using static Velmora.E_CrimeBuildingType;
using static Velmora.E_EmpireBuildingType;

namespace Velmora.Managers;

/// <summary>All that players are shown. A new step is a line here: a screen only needs names for what there is to tap.</summary>
internal static class Lessons
{
    private const E_AnimatedCharacter SUIT = E_AnimatedCharacter.guyInSuit;
    private const E_AnimatedCharacter SOLDIER = E_AnimatedCharacter.guyWithArmyPants;
    private const E_AnimatedCharacter STUDENT = E_AnimatedCharacter.collegeGirl;
    private const E_AnimatedCharacter LADY = E_AnimatedCharacter.ladyLatina;
    private const string QUESTS = "list";
    private const string BEST_TEAM = "team_overview_auto_select";
    private const string DO_CRIME = "crime_building_info_do_crime";
    private const string THANKS = "crime_successful_thanks";

    public static readonly Lesson city = new(
        E_TutorialType.main,
        Texts: "main",
        LastStep: 76,
        IsHere: () => SharedData.gameDataLoaded,
        new(() => TutorialManager.HasHeard(3), Tell(1, SUIT), Tell(2, SUIT) with { Picture = "predecessor" }, Tell(3, SUIT)),
        new(() => !CanCollect(headquarter), Say(4, SUIT, "headquarter")),
        new(() => !CanCollect(weed_farm), Say(5, SUIT, "weed_farm") with { Text = 4 }),
        new(() => Stands(boss_mansion), Build(6, boss_mansion)),
        new(() => Stands(weapon_storage), Build(10, weapon_storage, SUIT)),
        new(() => Has(boss_mansion), Say(14, SUIT, "hat"), Tap(15, "general_recruit"), Tap(16, "claim_five", "claim_rewards")),
        new(() => Has(weapon_storage), Say(17, SUIT, "duel"), Tap(17, "pvp chest", "claim_rewards")),
        new(
            () => HasFought(1, p_mustWin: true),
            Say(18, STUDENT, "campaign"),
            Tap(19, "area 1"),
            Tap(20, "stage 1"),
            Tap(21, "campaign_stage_next"),
            Tap(22, BEST_TEAM),
            Tap(23, "campaign_attack") with { IsDue = () => SO_PVPInfo.IsTeamComplete },

            // A fight can end before there was time for words.
            Tap(23, "resume_upper", "pvp_result_proceed", "campaign_result_give_up"),
            Tell(24, SOLDIER) with { IsDue = () => IsFighting(5), Picture = "colors" },
            Say(25, SOLDIER, "left") with { IsOnce = true }),
        new(
            () => HasFought(2, p_mustWin: false),
            Tap(27, "campaign", "area 1", "stage 2"),
            Tap(28, "campaign_stage_next"),
            Tap(29, BEST_TEAM),
            Tap(30, "campaign_attack") with { IsDue = () => SO_PVPInfo.IsTeamComplete },
            Say(31, SOLDIER, "item_dynamite") with { IsDue = () => IsFighting(8), IsOnce = true },
            Tap(31, "resume_upper", "pvp_result_proceed", "campaign_result_give_up")),
        new(() => Stands(hospital), [Tap(32, "empire"), .. Build(32, hospital, SUIT)]),
        new(() => RoomsOf(hospital).IsEverybodyServed, Tap(36, "hospital", "building_menu_hospital"), Tap(37, "wounded")),
        new(() => Stands(weapon_repair_shop), Build(39, weapon_repair_shop, SUIT)),
        new(() => RoomsOf(weapon_repair_shop).IsEverybodyServed, Tap(43, "weapon_repair_shop", "building_menu_repair"), Tap(44, "wounded")),
        new(
            () => TutorialManager.HasHeard(47) && IsOnMap,
            Say(46, SUIT, "phone"),
            Tell(47, SUIT) with { IsDue = () => IsOpen(E_ScreenName.JobsOverview) },
            Tap(48, "Close")),
        new(
            () => HasRobbed(jewelry) && IsOnMap,
            Tap(49, "crimes"),
            Tell(50, SUIT) with { IsDue = () => SharedData.currentScene == E_GameScenes.CrimesMap },
            Tap(51, "jewelry") with { IsDue = () => !IsOnTheWay },
            Tap(52, DO_CRIME),
            Tap(53, "crime_status_fly_free"),
            Tap(54, "jewelry") with { IsDue = () => IsOnTheWay && !CrimesManager.Instance!.Helicopter.IsFlying },
            Tap(54, THANKS)),
        new(() => SharedData.jobBoxInfo.job_box_counter > 0 && IsOnMap, Tap(56, "phone"), Tap(57, "jobs_deliver"), Tap(58, THANKS)),
        new(() => IsOnTheWay, Tell(59, SUIT), Tap(60, "crimes", "liquor_shop"), Tap(61, DO_CRIME)),
        new(() => !BossCenterDatabase.IsFreeRecruitReady, Say(62, SOLDIER, "hat"), Tap(63, "daily_recruit"), Tap(64, "free_recruit", "claim_rewards")),
        new(() => TutorialManager.HasHeard(68) || Stands(boss_training_camp), Say(67, SUIT, QUESTS), Tap(68, "go first") with { IsOnce = true }),
        new(() => Stands(boss_training_camp), Build(69, boss_training_camp)),
        new(() => Quests.IsKnown && Quests.MainQuest?.Info.Key is not E_QuestKey.boss_training_camp, Tap(73, QUESTS), Tap(74, "claim quest")),
        new(() => IsOpen(E_ScreenName.QuestsScreen), Say(75, SUIT, QUESTS)));

    private static readonly Lesson laboratory = new(
        E_TutorialType.research_lab,
        Texts: "research",
        LastStep: 4,
        IsHere: () => IsOpen(E_ScreenName.ResearchLab),
        new(() => TutorialManager.HasHeard(1, E_TutorialType.research_lab), Tell(1, SUIT)),
        new(() => SharedData.researchLabSO.IsAnythingDone, Tap(2, "available"), Tap(3, "research_now")),
        new(() => TutorialManager.HasHeard(4, E_TutorialType.research_lab), Tell(4, SUIT)));

    private static readonly Lesson club = new(
        E_TutorialType.vip,
        Texts: "vip",
        LastStep: 5,
        IsHere: () => IsOpen(E_ScreenName.Vip),
        new(() => !SharedData.vipInfo.DailyVIPPointsAvailable, Say(1, LADY, "collect_vip_points")),
        new(() => !SharedData.vipInfo.FreeChestAvailable, Tap(2, THANKS), Say(3, LADY, "claim_free_chest"), Tap(4, "claim_rewards")),
        new(() => TutorialManager.HasHeard(5, E_TutorialType.vip), Tap(5, "chest_vip_golden") with { IsOnce = true }));

    private static readonly Lesson duel = new(
        E_TutorialType.battle,
        Texts: "pvp",
        LastStep: 1,
        IsHere: () => SharedData.battleData.IsDuel && IsFighting(0),
        new Errand(() => TutorialManager.HasHeard(1, E_TutorialType.battle), Tell(1, SOLDIER) with { Picture = "colors" }));

    /// <summary>The first of them that isn't over has its turn.</summary>
    public static readonly Lesson[] all = [city, club, laboratory, duel];

    private static bool IsOnMap => ScreensManager.Instance.AreAllScreensClosed;

    private static bool IsOpen(E_ScreenName p_screen) => ScreensManager.Instance.IsScreenAtQueue(p_screen);

    private static QuestsSO Quests => SharedData.quests;

    private static bool IsFighting(double p_seconds) =>
        SharedData.currentScene == E_GameScenes.PVPBattleArena && SharedData.battleData is { BattleFinished: false } fight && fight.secondsFought > p_seconds;

    /// <summary>For a stage of the first area.</summary>
    private static bool HasFought(int p_stage, bool p_mustWin) => SharedData.currentScene != E_GameScenes.PVPBattleArena
        && SharedData.battleData is { IsDuel: false, BattleFinished: true } fight && fight.battleStage == p_stage
        && (!p_mustWin || fight.LastBattleResult is E_BattleResult.win);

    private static RepairRooms RoomsOf(E_EmpireBuildingType p_type) => SharedData.repairBuildingData.RoomsOf(p_type);

    private static bool IsOnTheWay => CrimesManager.Instance?.IsCrimeInProgress is true;

    private static bool HasRobbed(E_CrimeBuildingType p_place) =>
        CrimesManager.Instance?.crimeBuildingsList.Find(place => place.buildingType == p_place) is { RecoveryTime: > 0 };

    private static bool CanCollect(E_EmpireBuildingType p_type) => BuilderSystem.Instance.GetBuilding(p_type)?.CanCollect is true;

    private static bool Stands(E_EmpireBuildingType p_type) => BuilderSystem.Instance.GetHighestLevel(p_type) > 0;

    /// <summary>Whether somebody lives there, or something lies there.</summary>
    private static bool Has(E_EmpireBuildingType p_home) => BuilderSystem.Instance.GetBuilding(p_home)?.collectedValue > 0;

    /// <summary>The hand says enough.</summary>
    private static TutorialStep Tap(int p_step, params string[] p_things) => new(p_step, p_things);

    /// <summary>A guide says what it is about, too.</summary>
    private static TutorialStep Say(int p_step, E_AnimatedCharacter p_guide, params string[] p_things) => new(p_step, p_things) { Guide = p_guide };

    /// <summary>There is nothing to tap, but something to understand.</summary>
    private static TutorialStep Tell(int p_step, E_AnimatedCharacter p_guide) => new(p_step) { Guide = p_guide };

    /// <summary>From the shop to the finished building. What has been bought isn't for sale any more.</summary>
    private static TutorialStep[] Build(int p_step, E_EmpireBuildingType p_type, E_AnimatedCharacter p_guide = E_AnimatedCharacter.none)
    {
        return
        [
            Say(p_step, p_guide, "shop") with { IsDue = () => !IsBought() },
            Tap(p_step + 1, $"buy_{p_type}") with { IsDue = () => !IsBought() },
            Tap(p_step + 2, "check"),
            Tap(p_step + 3, $"{p_type}", "building_menu_finish") with { IsDue = IsBought },
        ];

        bool IsBought() => BuilderSystem.Instance.DoesBuildingExist(p_type);
    }
}
