namespace Velmora;

/// <summary>What a place on the crimes map is for the player now.</summary>
public enum E_CrimeBuildingStatus
{
    /// <summary>He can go there.</summary>
    allowCrime,

    /// <summary>He is on his way to somewhere else.</summary>
    denyCrime,

    /// <summary>There he goes, or has arrived.</summary>
    targetCrime,

    /// <summary>He is inside.</summary>
    doingCrime,

    userAtJail,
}
