namespace Velmora.Server.WeeklyLeague;

internal static class WeeklyLeagueFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("league_rankings", Rows.Show) { CanBeAskedAgain = true },
            new("league_rankings_search", Rows.Search),
            new("league_reward", Finals.Claim, CorvanePower, ResearchPoints),
            new("ranking", Rows.ShowNeighbours),
            new(Finals.End, Finals.Ring) { By = Asker.Clock },
        ],
        UserData = Greet,
        Watch = Positions.Watch,
    };

    private static Json Greet(Turn turn)
    {
        Positions.Tell(turn, evenIfKnown: true);
        return new Json { ["league_rewards_available"] = Finals.Waiting(turn) };
    }
}
