namespace Velmora;

public enum E_GameScenes
{
    Loading = 0,
    EmpireMap = 1,
    CrimesMap = 2,
    PVPBattleArena = 3,
    PlayerEmpireMap = 4,
    CampaignMap = 5,
    none = 6,
}
