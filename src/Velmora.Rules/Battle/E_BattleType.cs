namespace Velmora;

public enum E_BattleType { pvp, campaignStage, campaignBoss }
