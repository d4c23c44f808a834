namespace Velmora.API.PVP;

/// <summary>Where the player stands among those who attack each other.</summary>
public sealed class API_PVPOverviewResponse
{
    public E_LeagueType league;
    public LeaguesRewards rewards = new();
    public int trophies;

    /// <summary>How many attacks the player has.</summary>
    public int pvp_turns;

    /// <summary>In seconds.</summary>
    public int pvp_turn_next = -1;
    public DefensiveTeam defensive_team = new();
    public int boss_count;
    public int weapon_count;
}

/// <summary>How rare the weapons in each league's chest are.</summary>
public sealed class LeaguesRewards
{
    public LeagueRewards bronze = new();
    public LeagueRewards silver = new();
    public LeagueRewards gold = new();
    public LeagueRewards platinum = new();
    public LeagueRewards diamond = new();
}

/// <summary>The chance of each rarity, in per cent.</summary>
public sealed class LeagueRewards
{
    public double common;
    public double uncommon;
    public double rare;
    public double epic;
    public double legendary;
}

/// <summary>Who defends a city: names without "boss_" and "weapon_".</summary>
public sealed class DefensiveTeam
{
    public List<string> bosses = [];
    public List<string> weapons = [];
}
