namespace Velmora.API.PVP;

/// <summary>Somebody whom the player can attack.</summary>
public sealed class API_PVPOpponentResponse
{
    /// <summary>What it costs in cash to look for somebody else.</summary>
    public int skip_cost;

    /// <summary>What the player has left after that; -1 if nothing was paid.</summary>
    public int cash = -1;
    public string username = "";
    public string clan = "";
    public int avatar;
    public int background;
    public bool avatar_frame;
    public int trophies;
    public List<OpponentBoss> bosses = [];
    public int corvane_power;
    public OpponentLoot loot = new();

    /// <summary>Empty if somebody was found, else "no_opponent_found".</summary>
    public string error = "";
}

public sealed class OpponentBoss
{
    public string name = "";
    public int rarity;
    public E_AttributeColor color;
}

/// <summary>What a victory takes.</summary>
public sealed class OpponentLoot
{
    public int cash;
    public int weed;
    public int steel;
    public int concrete;

    /// <summary>What a victory brings, then what a defeat costs.</summary>
    public List<int> trophies = [];
}
