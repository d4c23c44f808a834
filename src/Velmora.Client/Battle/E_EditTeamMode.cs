namespace Velmora;

/// <summary>Which team is being put together.</summary>
public enum E_EditTeamMode
{
    /// <summary>The one for the next attack, with boosters.</summary>
    Regular,

    /// <summary>The one that stays at home.</summary>
    Defensive,
}
