namespace Velmora.Server.WeeklyLeague;

internal static class WeeklyLeagueFeature
{
    /// <summary>To compare thirty people after everything that a player does would be too much.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(1);

    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("league_rankings", Rows.Show),
            new("league_rankings_search", Rows.Search),
            new("league_reward", Finals.Claim, CorvanePower, ResearchPoints),
            new("ranking", Rows.ShowPowerful),
            new(Finals.End, Finals.GoOn) { By = Asker.Clock },
        ],
        UserData = Greet,
        Watch = Watch,
        Begin = turn => Finals.GoOn(turn),
    };

    private static Json Greet(Turn turn)
    {
        TellPlace(turn, evenIfKnown: true);
        return new Json { ["league_rewards_available"] = Finals.Waiting(turn) };
    }

    private static void Watch(Turn turn, Happening happening)
    {
        if (turn.HasPlayer && happening.Who.Id == turn.Player.Id && turn.Now >= turn.Player.Contender.Told + Pause)
        {
            TellPlace(turn, evenIfKnown: false);
        }
    }

    private static void TellPlace(Turn turn, bool evenIfKnown)
    {
        var (contender, before) = (turn.Player.Contender, turn.Player.Contender.Group);
        var standings = turn.StandingsOf(turn.OwnGroup());
        var place = standings.FindIndex(one => one.Player == turn.Player.Id) + 1;
        if (!evenIfKnown && place == contender.Place)
        {
            return;
        }

        (contender.Place, contender.Told) = (place, turn.Now);
        turn.Push([turn.Player.Id], "league_position", new Json
        {
            ["position"] = place,
            ["new_league"] = contender.Group == before ? 0 : 1,
        });
        if (standings[place - 1].Score > 0)
        {
            turn.Happened(Deed.league_position, Rows.LevelsOf(place));
        }
    }
}
