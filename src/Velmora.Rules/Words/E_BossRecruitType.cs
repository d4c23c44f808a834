namespace Velmora;

/// <summary>From where bosses are recruited.</summary>
public enum E_BossRecruitType { none, legendary, daily, general, world_recruit }
