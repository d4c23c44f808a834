namespace Velmora;

/// <summary>The chests of the leagues, the poorest first.</summary>
public enum E_LeagueChestTier { none, T1, T2, T3, T4, T5, T6, T7, T8, T9, T10, T11, T12 }
