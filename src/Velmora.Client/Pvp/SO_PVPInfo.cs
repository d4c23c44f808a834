namespace Velmora.Data;

/// <summary>What is known about attacks on other players, whatever screen is open.</summary>
public sealed class SO_PVPInfo
{
    public API_PVPOverviewResponse pvpOverviewResponse = new();
    public API_PVPResultResponse pvpResultResponse = new();

    /// <summary>Who is shown, and attacked next.</summary>
    public API_PVPOpponentResponse OpponentInfo = new();

    // Whether the last attack has brought the player into another league.
    public bool leagueHasChanged;
    public bool hasBeenPromoted;
    public E_LeagueType previousLeagueType;
    public E_LeagueType newLeagueType;

    /// <summary>The player's.</summary>
    public E_LeagueType League => pvpOverviewResponse.league;

    /// <summary>Takes over the league that an attack has led to.</summary>
    public void UpdateLeague(E_LeagueType p_league)
    {
        if (p_league is E_LeagueType.none || League is E_LeagueType.none || p_league == League)
        {
            return;
        }

        (leagueHasChanged, hasBeenPromoted) = (true, p_league > League);
        (previousLeagueType, newLeagueType) = (League, p_league);
        SharedData.playerData.selfPlayerData.currentLeague = pvpOverviewResponse.league = p_league;
    }
}
