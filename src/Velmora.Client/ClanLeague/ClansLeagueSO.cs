namespace Velmora.Data;

/// <summary>What is known of the league that the player's clan plays, or of the pause until the next one.</summary>
public sealed class ClansLeagueSO
{
    public static readonly Signal OnClanLeagueOverviewDataSet = new();
    public static readonly Signal OnClanLeagueGoalRankingsDataSet = new();

    /// <summary>One of them runs: the pause between two leagues, the league, or the wait for the clan's first one.</summary>
    public readonly DateTimeTimer cooldownTime = new();
    public readonly DateTimeTimer leagueTimeLeft = new();
    public readonly DateTimeTimer nextLeagueTimeLeft = new();

    public IReadOnlyList<ClanInLeagueData> clansInLeagueList = [];
    public IReadOnlyList<ClanLeagueRewardsPerLeagueData> leagueRewardsPerLeagueList = [];
    public IReadOnlyList<ClanLeagueMemberRankData> membersRankingList = [];
    public IReadOnlyList<ClanLeagueDayGoal> clanLeagueDayGoalList = [];

    /// <summary>The one whose ranking the player looks at.</summary>
    public ClanLeagueGoal? currentRequestedGoalType;
    public IReadOnlyList<ClanLeagueMemberRankData> goalRankingsMembersList = [];

    /// <summary>A finished league has something for the player.</summary>
    public bool isRewardAvailable;
    public ClanLeagueResultData clanLeagueResultData = new();
    public IReadOnlyList<ClanInLeagueData> clanLeagueFinalStandings = [];

    public E_ClanLeagueType currentClanLeagueDivision =>
        ClanDivisions.Of(clansInLeagueList.FirstOrDefault(clan => clan.IsOwn)?.clanMedals ?? 0);

    internal void SetClanLeagueOverviewData(JSONNode p_reply)
    {
        nextLeagueTimeLeft.SetTimerValue = p_reply["next_league"];
        cooldownTime.SetTimerValue = p_reply["cooldown"];
        leagueTimeLeft.SetTimerValue = p_reply["time_left"];
        if (p_reply["cooldown"].Exists)
        {
            isRewardAvailable = p_reply["clan_league_rewards_available"] == 1;
        }

        clansInLeagueList = [.. p_reply["clans"].Select(clan => new ClanInLeagueData(clan))];
        leagueRewardsPerLeagueList = [.. p_reply["league_rewards"].Select(division => new ClanLeagueRewardsPerLeagueData(division))];
        membersRankingList = ClanLeagueMemberRankData.Read(p_reply["rankings_member"]);
        clanLeagueDayGoalList = [.. p_reply["goals"].Members.Select(day => new ClanLeagueDayGoal(day.Name, day.Value))];
        OnClanLeagueOverviewDataSet.Raise();
    }

    internal void SetClanLeagueGoalRakingData(JSONNode p_reply)
    {
        goalRankingsMembersList = ClanLeagueMemberRankData.Read(p_reply["rankings"]);
        OnClanLeagueGoalRankingsDataSet.Raise();
    }

    internal void SetClanLeagueResultData(JSONNode p_reply)
    {
        clanLeagueResultData = new(p_reply);
        clanLeagueFinalStandings = [.. p_reply["rankings"].Select(clan => new ClanInLeagueData(clan))];
        isRewardAvailable = p_reply["clan_league_rewards_available"] == 1;
    }
}
