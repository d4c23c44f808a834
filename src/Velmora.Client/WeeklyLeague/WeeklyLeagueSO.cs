namespace Velmora.Data;

/// <summary>The rankings as last heard, how the player stands, and what the last week brought.</summary>
public sealed class WeeklyLeagueSO
{
    public readonly API_LeagueRankingsResponse leagueRankingsResponse = new();

    /// <summary>The place in the week that runs.</summary>
    public int position;

    /// <summary>The player has just come among new rivals.</summary>
    public bool new_league;

    /// <summary>What the clans were last searched for.</summary>
    public string TopClansSearchTerm = "";

    public E_RankingsTab SelectedTab { get; set; }

    public DateTimeTimer LeagueTimeLeft { get; } = new();

    public bool LeagueRewardsAvailable { get; private set; }

    /// <summary>For which place.</summary>
    public int EndOfLeaguePosition { get; private set; }

    /// <summary>How a week ended, once the player has asked for it.</summary>
    public API_LeagueRewardResponse EndOfLeague { get; private set; } = new();

    public IReadOnlyList<SimpleItemData> weeklyLeagueChestRewards { get; private set; } = [];

    public void UpdateLeagueRewardsAvailable(int p_position)
    {
        EndOfLeaguePosition = p_position > 0 ? p_position : EndOfLeaguePosition;
        LeagueRewardsAvailable = p_position > 0;
    }

    public void UpdateLeagueReward(API_LeagueRewardResponse p_reward, IReadOnlyList<SimpleItemData> p_content)
    {
        (EndOfLeague, weeklyLeagueChestRewards) = (p_reward, p_content);
        UpdateLeagueRewardsAvailable(p_reward.league_reward_available);
    }
}

public enum E_RankingsTab { League, TopPlayers, TopClans }
