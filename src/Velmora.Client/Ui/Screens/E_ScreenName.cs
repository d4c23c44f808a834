namespace Velmora.Managers;

/// <summary>Every screen by the name that opens it.</summary>
public enum E_ScreenName
{
    None, SimpleDialog, ShopSpotlightTab, ShopSpotlightTabEnd, ShopBuildingTab, ShopGoldTab, ShopResourcesTab,
    Ranking, EmpireBuildingInfo, EmpireBuildingUpgrade, EmpireBuildingProduce, Settings, Language, GoldenMachine,
    Inventory, CorvanePowerOverview, Communication, NewsWithButton, News, CrimeBuildingInfo, CrimeSuccessful,
    CrimeFailed, LootPerLevel, BossCenter, BossRecruit, BossRecruitChanceRate, BossRecruitResume, BossReveal, PvpOverview,
    PVPTeamOverview, PVPEditTeam, PVPSearchOpponent, PVPLogs, PVPViewRewardsPerLeague, PVPResultScreen, JobsOverview,
    JobCompleted, Rewards, BossCollection, WeaponCollection, ItemInfo, ItemUpgrade, ItemUpgradeAnimation,
    EmpireLotInfo, PlayerProfile, PlayerProfileFullScreen, ChangeAvatar, RepairHospital, RepairWeapon, RepairUseItems,
    InventoryCrimesTab, InventoryResourcesTab, Chat, CrimesLootDepotInfo, DepotAttack, ChatBlockedPlayers,
    ResearchLab, ResearchInfo, PurchaseResearchPoints, Library, AssignGangster, RecruitedFriends, Workshop,
    WorkshopProductionComplete, WorkshopProduce, LeagueReward, LeagueAndRankings, FinalStanding, ClansJoin, ClansCreate, ClanProfile,
    ClanProfileFullScreen, ClanRecruitPopUp, ClanSettings, RequestHelp, ClansOverviewLeague, ClanLeagueRankings,
    ClanLeagueFinalStandings, ClanLeagueRewards, ClanGoalRanking, ClanLeagueResult, SpecialOfferTypeStarter,
    SpecialOfferTypeList, SpecialOfferTypeMultiple, SpecialOfferTypeChoose, SpecialOfferTypeUnlock, Vip,
    DailyVipPointRewards, VipLevelUp, VipPointsPurchase, BuildersManagement, BuilderOfferContract,
    CampaignRefillEnergy, CampaignStageInfo, CampaignBattleResult, BossTrainingCamp, BossTrainingResult,
    BossSingleTraining, BossOfTheMonth, CasinoScreen, PurchaseCasinoChips, CasinoWheelOfFortune,
    CasinoHigherOrLower, CasinoSlotMachine, CasinoSlotMachinePaytable, CasinoShop, Jackpot, QuestsScreen,
    LegendaryRecruitChanceRates, WorldRecruitEventChanceRates,
}
