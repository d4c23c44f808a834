namespace Velmora.Managers;

/// <summary>Which screen each name opens.</summary>
public sealed partial class ScreensManager
{
    internal readonly Dictionary<E_ScreenName, Func<BaseScreenManager>> screensByName;

    private readonly List<BaseScreenManager> builtScreens = [];

    /// <summary>
    /// A new screen is a line here. Names with the same class open the same screen, unless one of them has <see cref="Another"/>.
    /// </summary>
    public ScreensManager() => screensByName = new()
    {
        [E_ScreenName.SimpleDialog] = Screen<SimpleDialogManager>,
        [E_ScreenName.CorvanePowerOverview] = Screen<CorvanePowerOverviewScreenManager>,
        [E_ScreenName.EmpireBuildingInfo] = Screen<EmpireBuildingInfoScreenManager>,
        [E_ScreenName.EmpireBuildingUpgrade] = Screen<EmpireBuildingUpgradeScreenManager>,
        [E_ScreenName.EmpireBuildingProduce] = Screen<EmpireBuildingProduceScreenManager>,
        [E_ScreenName.Inventory] = Screen<InventoryScreenManager>,
        [E_ScreenName.CrimeBuildingInfo] = Screen<CrimesBuildingInfoScreenManager>,
        [E_ScreenName.CrimeSuccessful] = Screen<CrimeSuccessfulScreenManager>,
        [E_ScreenName.CrimeFailed] = Screen<CrimeFailedScreenManager>,
        [E_ScreenName.LootPerLevel] = Screen<LootPerLevelScreenManager>,
        [E_ScreenName.CrimesLootDepotInfo] = Screen<CrimesLootDepotInfoScreenManager>,
        [E_ScreenName.DepotAttack] = Screen<DepotAttackScreenManager>,
        [E_ScreenName.QuestsScreen] = Screen<QuestsScreenManager>,
        [E_ScreenName.JobsOverview] = Screen<JobsOverviewScreenManager>,
        [E_ScreenName.JobCompleted] = Screen<JobCompletedScreenManager>,
        [E_ScreenName.Settings] = Screen<SettingsScreenManager>,
        [E_ScreenName.Language] = Screen<LanguageScreenManager>,
        [E_ScreenName.ShopSpotlightTab] = Screen<ShopScreenManager>,
        [E_ScreenName.ShopSpotlightTabEnd] = Screen<ShopScreenManager>,
        [E_ScreenName.ShopBuildingTab] = Screen<ShopScreenManager>,
        [E_ScreenName.ShopGoldTab] = Screen<ShopScreenManager>,
        [E_ScreenName.ShopResourcesTab] = Screen<ShopScreenManager>,
        [E_ScreenName.SpecialOfferTypeStarter] = Screen<SpecialOfferTypeListScreenManager>,
        [E_ScreenName.SpecialOfferTypeList] = Screen<SpecialOfferTypeListScreenManager>,
        [E_ScreenName.SpecialOfferTypeMultiple] = Screen<SpecialOfferTypeMultipleScreenManager>,
        [E_ScreenName.SpecialOfferTypeChoose] = Screen<SpecialOfferTypeChooseScreenManager>,
        [E_ScreenName.SpecialOfferTypeUnlock] = Screen<SpecialOfferTypeUnlockScreenManager>,
        [E_ScreenName.Vip] = Screen<VipScreenManager>,
        [E_ScreenName.VipLevelUp] = Screen<VipLevelUpScreenManager>,
        [E_ScreenName.VipPointsPurchase] = Screen<VipPointsPurchaseScreenManager>,
        [E_ScreenName.DailyVipPointRewards] = Screen<DailyVipPointRewardsScreenManager>,
        [E_ScreenName.ResearchLab] = Screen<ResearchLabScreenManager>,
        [E_ScreenName.ResearchInfo] = Screen<ResearchInfoScreenManager>,
        [E_ScreenName.PurchaseResearchPoints] = Screen<PurchaseResearchPointsScreenManager>,
        [E_ScreenName.RepairHospital] = Screen<RepairScreenManager>,
        [E_ScreenName.RepairWeapon] = Screen<RepairScreenManager>,
        [E_ScreenName.RepairUseItems] = Screen<RepairUseItemScreenManager>,
        [E_ScreenName.Library] = Screen<LibraryScreenManager>,
        [E_ScreenName.AssignGangster] = Screen<AssignGangsterScreenManager>,
        [E_ScreenName.Workshop] = Screen<WorkshopScreenManager>,
        [E_ScreenName.WorkshopProduce] = Screen<BenchProduceScreenManager>,
        [E_ScreenName.BossSingleTraining] = Screen<BenchProduceScreenManager>,
        [E_ScreenName.BossCenter] = Screen<BossCenterScreenManager>,
        [E_ScreenName.BossRecruit] = Screen<BossRecruitScreenManager>,
        [E_ScreenName.BossRecruitChanceRate] = Screen<BossRecruitChanceRateScreenManager>,
        [E_ScreenName.LegendaryRecruitChanceRates] = Screen<BossRecruitChanceRateScreenManager>,
        [E_ScreenName.WorldRecruitEventChanceRates] = Screen<BossRecruitChanceRateScreenManager>,
        [E_ScreenName.BossOfTheMonth] = Screen<BossOfTheMonthScreenManager>,
        [E_ScreenName.BossCollection] = Screen<CollectionScreenManager>,
        [E_ScreenName.WeaponCollection] = Screen<CollectionScreenManager>,
        [E_ScreenName.ItemInfo] = Screen<ItemInfoScreenManager>,
        [E_ScreenName.ItemUpgrade] = Screen<UpgradeCollectionItemScreenManager>,
        [E_ScreenName.ItemUpgradeAnimation] = Screen<UpgradeAnimationScreenManager>,
        [E_ScreenName.BossTrainingCamp] = Screen<BossTrainingCampScreenManager>,
        [E_ScreenName.EmpireLotInfo] = Screen<EmpireLotInfoScreenManager>,
        [E_ScreenName.BuildersManagement] = Screen<BuilderManagementScreenManager>,
        [E_ScreenName.BuilderOfferContract] = Screen<BuilderOfferContractScreenManager>,
        [E_ScreenName.ClansJoin] = Screen<ClansJoinCreateScreenManager>,
        [E_ScreenName.ClansCreate] = Screen<ClansJoinCreateScreenManager>,
        [E_ScreenName.ClanProfile] = Screen<ClanProfileScreenManager>,
        [E_ScreenName.ClanProfileFullScreen] = Screen<ClanProfileScreenManager>,
        [E_ScreenName.ClanSettings] = Screen<ClanSettingsScreenManager>,
        [E_ScreenName.ClanRecruitPopUp] = Screen<ClanRecruitPopUpScreenManager>,
        [E_ScreenName.ClansOverviewLeague] = Screen<ClansOverviewLeagueScreenManager>,
        [E_ScreenName.ClanLeagueRankings] = Screen<ClanLeagueRankingsScreenManager>,
        [E_ScreenName.ClanLeagueFinalStandings] = Screen<ClanLeagueFinalStandingsScreenManager>,
        [E_ScreenName.ClanLeagueRewards] = Screen<ClanLeagueRewardsScreenManager>,
        [E_ScreenName.ClanGoalRanking] = Screen<GoalRankingsScreenManager>,
        [E_ScreenName.ClanLeagueResult] = Screen<ClanLeagueResultScreenManager>,
        [E_ScreenName.LeagueAndRankings] = Screen<LeagueAndRankingsScreenManager>,
        [E_ScreenName.LeagueReward] = Screen<LeagueRewardScreenManager>,
        [E_ScreenName.FinalStanding] = Screen<FinalStandingScreenManager>,
        [E_ScreenName.Ranking] = Screen<RankingScreenManager>,
        [E_ScreenName.RequestHelp] = Screen<RequestHelpScreenManager>,
        [E_ScreenName.BossReveal] = Screen<BossRevealScreenManager>,
        [E_ScreenName.Rewards] = Screen<RewardsScreenManager>,
        [E_ScreenName.BossRecruitResume] = Screen<RewardsScreenManager>,
        [E_ScreenName.BossTrainingResult] = Screen<RewardsScreenManager>,
        [E_ScreenName.WorkshopProductionComplete] = Screen<RewardsScreenManager>,
        [E_ScreenName.Chat] = Screen<ChatScreenManager>,
        [E_ScreenName.Communication] = Screen<CommunicationScreenManager>,
        [E_ScreenName.News] = Screen<NewsScreenManager>,
        [E_ScreenName.NewsWithButton] = Screen<NewsScreenManager>,
        [E_ScreenName.RecruitedFriends] = Screen<RecruitedFriendsScreen>,
        [E_ScreenName.ChatBlockedPlayers] = Screen<ChatBlockedPlayersManager>,
        [E_ScreenName.PlayerProfile] = Screen<PlayerProfileScreenManager>,
        [E_ScreenName.PlayerProfileFullScreen] = Screen<PlayerProfileScreenManager>,
        [E_ScreenName.ChangeAvatar] = Screen<ChangeAvatarScreenManager>,
        [E_ScreenName.PvpOverview] = Screen<PVPOverviewScreen>,
        [E_ScreenName.PVPTeamOverview] = Screen<PVP_TeamOverviewScreen>,
        [E_ScreenName.PVPEditTeam] = Screen<PVPEditTeamScreenManager>,
        [E_ScreenName.PVPSearchOpponent] = Screen<PVP_SearchOpponentScreen>,
        [E_ScreenName.PVPLogs] = Screen<PVPLogsScreenManager>,
        [E_ScreenName.PVPViewRewardsPerLeague] = Screen<PVP_ViewRewardsPerLeague>,
        [E_ScreenName.PVPResultScreen] = Screen<PVPResultScreenManager>,
        [E_ScreenName.CampaignStageInfo] = Screen<CampaignStageInfoScreenManager>,
        [E_ScreenName.CampaignRefillEnergy] = Screen<CampaignRefillEnergyScreenManager>,
        [E_ScreenName.CampaignBattleResult] = Screen<CampaignBattleResultScreenManager>,
        [E_ScreenName.CasinoScreen] = Screen<CasinoScreenManager>,
        [E_ScreenName.PurchaseCasinoChips] = Screen<CasinoPurchaseChipsScreenManager>,
        [E_ScreenName.CasinoWheelOfFortune] = Screen<CasinoWheelOfFortuneScreenManager>,
        [E_ScreenName.CasinoHigherOrLower] = Screen<CasinoHigherOrLowerScreenManager>,
        [E_ScreenName.CasinoSlotMachine] = Screen<CasinoSlotMachineScreenManager>,
        [E_ScreenName.GoldenMachine] = Screen<GoldenMachineScreenManager>,
        [E_ScreenName.CasinoShop] = Screen<CasinoShopScreenManager>,
        [E_ScreenName.Jackpot] = Screen<JackpotScreenManager>,
        [E_ScreenName.CasinoSlotMachinePaytable] = Screen<CasinoSlotMachinePaytableScreenManager>,
    };

    public SimpleDialogManager simpleDialogScreen => Screen<SimpleDialogManager>();

    /// <summary>The one screen of this class. It is built when it is first asked for.</summary>
    public T Screen<T>()
        where T : BaseScreenManager, new()
    {
        if (builtScreens.OfType<T>().FirstOrDefault() is { } built)
        {
            return built;
        }

        var screen = Parent!.Add(new T());
        builtScreens.Add(screen);
        return screen;
    }

    /// <summary>A screen of a class that others have, too.</summary>
    internal Func<BaseScreenManager> Another(Func<BaseScreenManager> p_build)
    {
        BaseScreenManager? built = null;
        return () => built ??= Parent!.Add(p_build());
    }

    /// <summary>What a name does besides opening its screen.</summary>
    private static void RunSideEffects(E_ScreenName p_screenName)
    {
        switch (p_screenName)
        {
            case E_ScreenName.ShopSpotlightTab or E_ScreenName.ShopSpotlightTabEnd or E_ScreenName.ShopBuildingTab:
            case E_ScreenName.ShopGoldTab or E_ScreenName.ShopResourcesTab:
            case E_ScreenName.Ranking or E_ScreenName.Settings or E_ScreenName.Inventory or E_ScreenName.Communication:
            case E_ScreenName.BossCenter or E_ScreenName.PvpOverview or E_ScreenName.JobsOverview:
            case E_ScreenName.PlayerProfile or E_ScreenName.Chat or E_ScreenName.QuestsScreen:
            case E_ScreenName.RepairHospital or E_ScreenName.RepairWeapon or E_ScreenName.CasinoScreen:
                BuilderSystem.Deselect();
                break;
        }
    }
}
