namespace Velmora.Managers;

/// <summary>The way to where a goal of the clan league can be worked on.</summary>
internal sealed record ClanGoalShortcut(string Icon, E_ScreenName Screen = default)
{
    private static readonly Dictionary<E_ClanGoalPlace, ClanGoalShortcut> all = new()
    {
        [E_ClanGoalPlace.pvp] = new("duel", E_ScreenName.PvpOverview),
        [E_ClanGoalPlace.crimes_map] = new("crimes") { Map = E_GameScenes.CrimesMap },
        [E_ClanGoalPlace.empire] = new("empire") { Map = E_GameScenes.EmpireMap },
        [E_ClanGoalPlace.campaign] = new("campaign") { Map = E_GameScenes.CampaignMap },
        [E_ClanGoalPlace.boss_center] = new("hat", E_ScreenName.BossCenter),
        [E_ClanGoalPlace.jobs] = new("phone", E_ScreenName.JobsOverview),
        [E_ClanGoalPlace.boss_collection] = new("hat", E_ScreenName.BossCollection) { Building = E_EmpireBuildingType.boss_mansion },
        [E_ClanGoalPlace.weapon_collection] = new("target", E_ScreenName.WeaponCollection)
        {
            Building = E_EmpireBuildingType.weapon_storage,
        },
        [E_ClanGoalPlace.friends] = new("gift", E_ScreenName.Communication) { Open = CommunicationScreenManager.OpenFriendsTab },
        [E_ClanGoalPlace.workshop] = new("hammer", E_ScreenName.Workshop) { Building = E_EmpireBuildingType.workshop },
        [E_ClanGoalPlace.hospital] = new("first_aid_kit", E_ScreenName.RepairHospital) { Building = E_EmpireBuildingType.hospital },
        [E_ClanGoalPlace.weapon_repair] = new("gear", E_ScreenName.RepairWeapon) { Building = E_EmpireBuildingType.weapon_repair_shop },
        [E_ClanGoalPlace.weekly_league] = new("trophy", E_ScreenName.LeagueAndRankings),
        [E_ClanGoalPlace.research] = new("research_points", E_ScreenName.ResearchLab) { Building = E_EmpireBuildingType.research_lab },
        [E_ClanGoalPlace.casino] = new("casino_chips", E_ScreenName.CasinoScreen) { Building = E_EmpireBuildingType.casino },
        [E_ClanGoalPlace.training_camp] = new("dumbbell", E_ScreenName.BossTrainingCamp)
        {
            Building = E_EmpireBuildingType.boss_training_camp,
        },
        [E_ClanGoalPlace.quests] = new("list", E_ScreenName.QuestsScreen),
        [E_ClanGoalPlace.library] = new("book_common", E_ScreenName.Library) { Building = E_EmpireBuildingType.library },
    };

    private E_GameScenes? Map { get; init; }

    /// <summary>Without it the way leads to the shop.</summary>
    private E_EmpireBuildingType? Building { get; init; }

    /// <summary>To a part of the screen.</summary>
    private Action? Open { get; init; }

    public static ClanGoalShortcut? To(E_ClanLeagueGoalType p_goal) => all.GetValueOrDefault(ClanGoals.PlaceOf(p_goal));

    public void Go()
    {
        switch (Map)
        {
            case null when Screen is E_ScreenName.LeagueAndRankings:
                LeagueShortcut.OnRankingSelected();
                break;
            case E_GameScenes.CrimesMap:
                MainMenuManager.Instance.OnCrimesSelected();
                break;
            case E_GameScenes.CampaignMap:
                MainMenuManager.Instance.OnCampaignSelected();
                break;
            case not null:
                MainMenuManager.Instance.OnEmpireSelected();
                break;
            case null when Open is not null:
                Open();
                break;
            default:
                var isBuilt = Building is not { } building || BuilderSystem.Instance.DoesBuildingExist(building);
                ScreensManager.Instance.ShowScreen(isBuilt ? Screen : E_ScreenName.ShopBuildingTab);
                break;
        }
    }
}
