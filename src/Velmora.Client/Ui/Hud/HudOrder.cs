namespace Velmora.Managers;

/// <summary>Which lies in front of which on the canvas.</summary>
public static class HudOrder
{
    public const double Behind = 0;
    public const double Counters = 4;
    public const double OverCounters = 6;
    public const double Hud = 10;
    public const double Above = 20;
    public const double Flying = 30;
    public const double Tooltip = 35;
    public const double Blocker = 40;
}
