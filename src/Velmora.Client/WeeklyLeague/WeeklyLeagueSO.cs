namespace Velmora.Data;

/// <summary>The rankings as last heard, how the player stands, and what the last week brought.</summary>
public sealed class WeeklyLeagueSO
{
    public readonly API_LeagueRankingsResponse leagueRankingsResponse = new();

    /// <summary>The place in the week that runs.</summary>
    public int position;

    /// <summary>The player is among new rivals and hasn't looked at them yet.</summary>
    public bool new_league;

    /// <summary>What the clans were last searched for; empty while all are shown.</summary>
    public string TopClansSearchTerm = "";
    public IReadOnlyList<RankingsClanItem> TopClansSearchResult = [];

    public RankingsTab SelectedTab { get; set; }

    public DateTimeTimer LeagueTimeLeft { get; } = new();

    public bool LeagueRewardsAvailable { get; private set; }

    /// <summary>The place that the reward is for.</summary>
    public int EndOfLeaguePosition { get; private set; }

    /// <summary>How a week ended, once the player has asked for it.</summary>
    public API_LeagueRewardResponse EndOfLeague { get; private set; } = new();

    public IReadOnlyList<SimpleItemData> weeklyLeagueChestRewards { get; private set; } = [];

    public void UpdateLeagueRankings() => LeagueTimeLeft.SetTimerValue = leagueRankingsResponse.time_left;

    public void UpdateLeagueRewardsAvailable(int p_newValue)
    {
        EndOfLeaguePosition = p_newValue > 0 ? p_newValue : EndOfLeaguePosition;
        LeagueRewardsAvailable = p_newValue > 0;
    }

    public void UpdateLeagueReward(API_LeagueRewardResponse p_rewardResponse, IReadOnlyList<SimpleItemData> p_content)
    {
        (EndOfLeague, weeklyLeagueChestRewards) = (p_rewardResponse, p_content);
        leagueRankingsResponse.rankings_league_type = p_rewardResponse.rankings_league_type;
        UpdateLeagueRewardsAvailable(p_rewardResponse.league_reward_available);
    }
}
