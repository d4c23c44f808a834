namespace Velmora.Server.WeeklyLeague;

/// <summary>Keeps players up to date about their place in the week.</summary>
internal static class Positions
{
    /// <summary>To compare thirty people after everything that a player does would be too much.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(1);

    public static void Watch(Turn turn, Happening happening)
    {
        if (turn.HasPlayer && happening.Who.Id == turn.Player.Id && turn.Now >= turn.Player.Contender.Compared + Pause)
        {
            Tell(turn);
        }
    }

    /// <param name="turn">The turn.</param>
    /// <param name="evenIfKnown">The player's game has just begun and knows nothing.</param>
    public static void Tell(Turn turn, bool evenIfKnown = false)
    {
        var (group, contender) = (turn.OwnGroup(), turn.Player.Contender);
        var standings = turn.StandingsOf(group);
        var place = standings.FindIndex(one => one.Player == turn.Player.Id) + 1;
        contender.Compared = turn.Now;
        if (!evenIfKnown && place == contender.Place)
        {
            return;
        }

        contender.Place = place;
        turn.Push([turn.Player.Id], "league_position", new Json
        {
            ["position"] = place,
            ["new_league"] = contender.Seen == contender.Group ? 0 : 1,
        });
        if (standings[place - 1].Score > 0)
        {
            turn.Happened(Deed.league_position, LevelsOf(place));
        }
    }

    /// <summary>Quests ask for being within the first of them: 1, 5 or 10.</summary>
    public static string LevelsOf(int place) => string.Join(' ', new[] { 10, 5, 1 }.Where(level => place <= level));
}
