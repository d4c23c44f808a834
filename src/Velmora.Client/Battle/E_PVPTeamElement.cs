namespace Velmora;

/// <summary>What a team is made of.</summary>
public enum E_PVPTeamElement { Bosses, Weapons, Boosters }
