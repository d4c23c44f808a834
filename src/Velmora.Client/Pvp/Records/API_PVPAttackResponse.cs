namespace Velmora.API.PVP;

/// <summary>An attack that begins.</summary>
public sealed class API_PVPAttackResponse
{
    public AttackOpponent opponent = new();

    /// <summary>From left to right, like the weapons that they carry.</summary>
    public List<TeamOverviewItem> bosses = [];
    public List<TeamOverviewItem> weapons = [];
    public List<TeamOverviewBooster> boosters = [];

    /// <summary>In so many seconds a boss deals his own attack.</summary>
    public int pvp_duration;
    public string pvp_id = "";

    // What the player has left after paying for it; -1 if it wasn't paid with these.
    public int pvp_ticket = -1;
    public int pvp_turns = -1;
    public int pvp_turn_next = -1;

    /// <summary>How many attacks the player has made.</summary>
    public int pvp_battles;

    /// <summary>Empty if it begins, else "opponent_is_online", "opponent_has_shield" or "opponent_already_attacked".</summary>
    public string error = "";
}

public sealed class AttackOpponent
{
    public string username = "";
    public int avatar;
    public int background;
    public bool avatar_frame;
}
