namespace Velmora.API.WeeklyLeague;

/// <summary>All lists of the rankings.</summary>
public sealed class API_LeagueRankingsResponse
{
    /// <summary>Seconds until the week ends.</summary>
    public int time_left;

    /// <summary>The player's own thirty, the first first.</summary>
    public List<LeaguePlayerItem> rankings_league = [];
    public E_LeagueType rankings_league_type;
    public bool league_rewards_available;

    public List<LeaguePlayerItem> rankings_power_global = [];
    public List<LeaguePlayerItem> rankings_power_national = [];
    public List<LeaguePlayerItem> rankings_trophies_global = [];
    public List<LeaguePlayerItem> rankings_trophies_national = [];

    /// <summary>The player's, by its two letters.</summary>
    public string country = "";
    public List<RankingsClanItem> rankings_clans = [];
}

public sealed class API_LeagueRankingsSearchResponse
{
    public List<RankingsClanItem> rankings_clans = [];
}

/// <summary>How a week ended for the player.</summary>
public sealed class API_LeagueRewardResponse
{
    public int position;
    public LeagueItemReward reward = new();

    /// <summary>The player's total with them.</summary>
    public int research_points;

    /// <summary>The place that another reward waits for; 0 for none.</summary>
    public int league_reward_available;
    public E_LeagueType rankings_league_type;
    public List<LeaguePlayerItem> rankings = [];
}

/// <summary>Somebody in a ranking.</summary>
public interface IRanked
{
    /// <summary>It is the player, or the player's clan.</summary>
    bool IsOwn { get; }
}

public sealed class LeaguePlayerItem : IRanked
{
    /// <summary>Below 1 if nobody knows it.</summary>
    public int pos;
    public string username = "";
    public string clan = "";
    public int avatar;
    public int background;
    public bool avatar_frame;

    /// <summary>The power gained in the week.</summary>
    public int score;
    public int corvane_power;
    public int trophies;
    public LeagueItemReward reward = new();

    public bool IsOwn => username == SharedData.username;
}

public sealed class LeagueItemReward
{
    /// <summary>Its tier, from T1 to T12; empty for none.</summary>
    public string chest = "";
    public int research_points;

    public int Tier => int.TryParse(chest.TrimStart('T'), out var tier) ? tier : 0;

    /// <summary>The better the tier, the finer the metal.</summary>
    public string ChestPicture => Tier switch
    {
        <= 3 => "chest_wooden",
        <= 6 => "chest_bronze",
        <= 9 => "chest_silver",
        _ => "chest_golden",
    };
}

public sealed class RankingsClanItem : IRanked
{
    public int pos;
    public string clan = "";
    public string leader = "";
    public int emblem_pattern;
    public int emblem_symbol;
    public int members;
    public int members_max;
    public int medals;

    /// <summary>Found by its name, among others that follow no order.</summary>
    public bool isSearchResult;

    public bool IsOwn => clan.Length > 0 && clan == SharedData.playerData.selfPlayerData.clan.clan;
}
