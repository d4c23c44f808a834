namespace Velmora.Data;

/// <summary>What is known about attacks on other players, whatever screen is open.</summary>
public sealed class SO_PVPInfo
{
    public API_PVPOverviewResponse pvpOverviewResponse = new();
    public API_PVPResultResponse pvpResultResponse = new();

    /// <summary>Who is shown, and attacked next.</summary>
    public API_PVPOpponentResponse OpponentInfo = new();

    /// <summary>Why the last search found nobody; empty if it did.</summary>
    public string OpponentError = "";

    /// <summary>The attack that the next one avenges; empty if there is none.</summary>
    public string RevengeId = "";

    /// <summary>Attacks by the player and on the player, the latest first.</summary>
    public IReadOnlyList<PVPLog> PVPLogs = [];

    /// <summary>Who defends the city.</summary>
    public DefensiveTeam defensiveTeam = new();

    // Whether the last attack has brought the player into another league.
    public bool leagueHasChanged;
    public bool hasBeenPromoted;
    public E_LeagueType previousLeagueType;
    public E_LeagueType newLeagueType;

    /// <summary>The player's.</summary>
    public E_LeagueType League => pvpOverviewResponse.league;

    public int Trophies => pvpOverviewResponse.trophies;
    public int BossCount => pvpOverviewResponse.boss_count;
    public int WeaponsCount => pvpOverviewResponse.weapon_count;

    /// <summary>Whether five bosses with a weapon each are ready to attack.</summary>
    public static bool IsTeamComplete => SharedData.battleData.team is { Count: 5 } team && team.TrueForAll(pair => pair.IsPairComplete);

    /// <summary>Looks for somebody to attack.</summary>
    /// <returns>Nothing if the team isn't complete, which the player is told.</returns>
    public static WssRequest? PVPOpponent(bool p_skip = false, string p_revenge_id = "")
    {
        if (IsTeamComplete)
        {
            return GameManager.API.PVPOpponent(p_skip, p_revenge_id);
        }

        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPIncompleteTeam);
        return null;
    }

    /// <summary>If nobody was found, the last opponent stays.</summary>
    public void SaveOpponentInfo(JSONNode p_reply)
    {
        OpponentError = p_reply["error"];
        if (OpponentError.Length == 0)
        {
            OpponentInfo = new API_PVPOpponentResponse();
            p_reply.Fill(OpponentInfo);
        }
    }

    public void UpdateDefensiveTeam()
    {
        var team = pvpOverviewResponse.defensive_team;
        defensiveTeam = new DefensiveTeam { bosses = [.. team.bosses], weapons = [.. team.weapons] };
    }

    /// <summary>The player has seen it.</summary>
    public void ClearLeagueStatusData()
    {
        (leagueHasChanged, hasBeenPromoted) = (false, false);
        (previousLeagueType, newLeagueType) = (E_LeagueType.none, E_LeagueType.none);
    }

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
