namespace Velmora.API;

public sealed partial class GameAPI
{
    public WssRequest ClanLeagueOverview() =>
        AskFor("clan_league", reply => SharedData.clansLeagueData.SetClanLeagueOverviewData(reply));

    /// <summary>Who has done how much for a goal.</summary>
    public WssRequest ClanLeagueGoal(E_ClanLeagueGoalType p_goal) => AskFor(
        "clan_league_goal",
        reply => SharedData.clansLeagueData.SetClanLeagueGoalRakingData(reply),
        ("goal", p_goal));

    /// <summary>Shows how the last league came out, and what it brings.</summary>
    public WssRequest ClanLeagueReward() => AskFor(
        "clan_league_reward",
        reply =>
        {
            SharedData.clansLeagueData.SetClanLeagueResultData(reply);
            ReadStorage(reply);
            ApplyTotals(reply);
            ScreensManager.Instance.ShowUnaskedScreen(
                E_ScreenName.ClanLeagueResult, p_about: ScreensManager.Instance.Screen<ClansOverviewLeagueScreenManager>());
        },
        _ => SharedData.clansLeagueData.isRewardAvailable = false);

    /// <summary>Also comes with the log-in.</summary>
    private static void ReadClanLeagueReward(JSONNode p_message) =>
        SharedData.clansLeagueData.isRewardAvailable = p_message["clan_league_rewards_available"] == 1;
}
