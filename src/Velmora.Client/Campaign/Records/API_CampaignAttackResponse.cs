namespace Velmora.API.Campaign;

/// <summary>A fight of the campaign that begins.</summary>
public sealed class API_CampaignAttackResponse
{
    public AttackOpponent opponent = new();

    /// <summary>Five from left to right, or one in a tank, and what they carry.</summary>
    public List<TeamOverviewItem> bosses = [];
    public List<TeamOverviewItem> weapons = [];
    public string campaign_id = "";

    /// <summary>Empty if it begins.</summary>
    public string error = "";

    /// <summary>How many boosters the computer may throw.</summary>
    public int boosters;

    /// <summary>How quick the computer is; at 0 it only stands there.</summary>
    public int ai_level;

    /// <summary>In so many seconds a boss deals his own attack.</summary>
    public int campaign_duration;

    /// <summary>The share that an earlier fight has left of the boss in the tank; 0 if he is fresh.</summary>
    public double boss_defence;

    /// <summary>What the player has left.</summary>
    public int gold;
}
