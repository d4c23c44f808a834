namespace Velmora;

/// <summary>What the server says of the fight that the player has left.</summary>
public enum E_ResumeBattleStatus
{
    /// <summary>There is none, or a new one begins.</summary>
    None,

    /// <summary>It can go on.</summary>
    Active,

    /// <summary>It took too long and is lost.</summary>
    Finished,
}
