namespace Velmora.Server.ClanLeague;

internal static class ClanLeagueFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("clan_league", Standings.Show),
            new("clan_league_goal", Standings.ShowGoal),
            new("clan_league_reward", Results.Claim, CorvanePower),
            new(Seasons.Change, Seasons.GoOn) { By = Asker.Clock },
        ],
        UserData = Standings.Greet,
        Watch = Standings.Watch,
        Begin = turn => Seasons.GoOn(turn),
    };
}
