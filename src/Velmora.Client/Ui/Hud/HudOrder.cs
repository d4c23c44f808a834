namespace Velmora.Managers;

/// <summary>Which lies in front of which on the canvas.</summary>
public static class HudOrder
{
    public const double BEHIND = 0;
    public const double COUNTERS = 4;
    public const double OVER_COUNTERS = 6;
    public const double HUD = 10;
    public const double ABOVE = 20;
    public const double FLYING = 30;
    public const double TOOLTIP = 35;
    public const double BLOCKER = 40;
}
