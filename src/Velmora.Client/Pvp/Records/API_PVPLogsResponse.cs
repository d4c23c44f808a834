namespace Velmora.API.PVP;

public sealed class API_PVPLogsResponse
{
    public List<PVPLog> logs = [];
}

/// <summary>An attack by the player or on the player.</summary>
public sealed class PVPLog
{
    /// <summary>Whoever wants revenge names it.</summary>
    public string pvp_id = "";

    /// <summary>In seconds.</summary>
    public int time_ago;
    public string username = "";
    public string clan = "";
    public int avatar;
    public int background;
    public bool avatar_frame;

    /// <summary>"your_attack" if the player attacked.</summary>
    public string type = "";
    public int trophies;

    /// <summary>For the player.</summary>
    public E_BattleResult result = E_BattleResult.lose;
    public PVPLogLoot loot = new();
    public bool can_revenge;
}

public sealed class PVPLogLoot
{
    public int cash;
    public int weed;
    public int steel;
    public int concrete;
}
