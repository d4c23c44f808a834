namespace Velmora.API;

/// <summary>The weekly league and the rankings.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onWeeklyLeagueRankingsReceived = new();
    public static readonly Signal onLeagueRewardReceived = new();
    public static readonly Signal onTopClansSearchReceived = new();

    /// <summary>The player has another place, or heard again which it is.</summary>
    public static readonly Signal onLeagueRankingChanged = new();
    public static readonly Signal onLeagueRewardAvailable = new();

    public WssRequest LeagueRankings() => AskFor("league_rankings", reply =>
    {
        var league = SharedData.weeklyLeague;
        reply.Fill(league.leagueRankingsResponse);
        league.UpdateLeagueRankings();
        onWeeklyLeagueRankingsReceived.Raise();
    });

    public WssRequest LeagueRankingsSearch(string p_clan) => AskFor(
        "league_rankings_search",
        reply =>
        {
            var (league, found) = (SharedData.weeklyLeague, new API_LeagueRankingsSearchResponse());
            reply.Fill(found);
            found.rankings_clans.ForEach(clan => clan.isSearchResult = true);
            (league.TopClansSearchTerm, league.TopClansSearchResult) = (p_clan, found.rankings_clans);
            onTopClansSearchReceived.Raise();
        },
        ("clan", p_clan));

    /// <summary>What the last week was worth. It is the player's from then on.</summary>
    public WssRequest LeagueReward() => AskFor(
        "league_reward",
        reply =>
        {
            var (reward, resources) = (new API_LeagueRewardResponse(), SharedData.resourcesData);
            reply.Fill(reward);
            SharedData.weeklyLeague.UpdateLeagueReward(reward, ItemDataParser.ParseJsonList(reply["content"], p_updateLocalData: true));
            ReadStorage(reply);
            resources.ModifyDelayedCorvanePower(reply["corvane_power"]);
            resources.ModifyResearchPointsRoll(reward.research_points);
            onLeagueRewardReceived.Raise();
        },
        p_refused: _ =>
        {
            // It was taken on another machine.
            SharedData.weeklyLeague.UpdateLeagueRewardsAvailable(0);
            if (ScreensManager.Instance.CurrentScreen is LeagueRewardScreenManager)
            {
                LeagueShortcut.OnRankingSelected();
            }
        });

    public WssRequest GetRankingValues(Action<JSONNode> p_answered) => AskFor("ranking", p_answered);

    private static void OnLeaguePositionAsync(JSONNode p_push)
    {
        var league = SharedData.weeklyLeague;
        league.position = p_push["position"].Exists ? p_push["position"] : league.position;
        league.new_league = p_push["new_league"].Exists ? p_push["new_league"] == 1 : league.new_league;
        onLeagueRankingChanged.Raise();
    }

    /// <summary>Also comes with the log-in.</summary>
    private static void ReadLeagueReward(JSONNode p_message) =>
        SharedData.weeklyLeague.UpdateLeagueRewardsAvailable(p_message["league_rewards_available"]);

    private static void OnLeagueRewardsAvailableAsync(JSONNode p_push)
    {
        ReadLeagueReward(p_push);
        onLeagueRewardAvailable.Raise();
    }
}
