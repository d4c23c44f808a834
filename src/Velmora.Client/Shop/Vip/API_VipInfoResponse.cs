namespace Velmora.API.VIP;

/// <summary>What the server tells of the player's VIP status. What the level gives is in per cent, but for the energy.</summary>
public sealed class API_VipInfoResponse
{
    public int points;

    /// <summary>With so many the next level begins; 0 if there is none.</summary>
    public int points_target;

    public int level;

    /// <summary>The days in a row before today.</summary>
    public int streak;

    /// <summary>Whether today's points and today's free chest still wait.</summary>
    public bool bonus;
    public bool chest;

    /// <summary>The levels whose golden chest can still be bought.</summary>
    public List<int> golden_chest = [];

    /// <summary>Until the next day.</summary>
    public int time_left;

    public int helicopter_speed;
    public int campaign_energy = -1;
    public int building_recovery_speed;
    public int headquarter_cash;
    public int simple_house_cash;
    public int simple_villa_cash;
}
