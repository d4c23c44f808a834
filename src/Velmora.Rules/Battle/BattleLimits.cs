namespace Velmora;

/// <summary>How long a fight may take, in seconds from the attack on.</summary>
public static class BattleLimits
{
    /// <summary>Then the game gives it up.</summary>
    public const int PVP_DURATION = 900;

    /// <summary>Then the server does, if it has heard of no result.</summary>
    public const int SERVER_TIME_OUT = 960;
}
