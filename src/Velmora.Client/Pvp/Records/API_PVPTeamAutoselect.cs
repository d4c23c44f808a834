namespace Velmora.API.PVP;

/// <summary>The best team that the player has.</summary>
public sealed class API_PVPTeamAutoselect
{
    public List<TeamOverviewItem> bosses = [];
    public List<TeamOverviewItem> weapons = [];
    public List<TeamOverviewBooster> boosters = [];

    /// <summary>Empty if there is one, else "need_5_bosses_and_weapons".</summary>
    public string error = "";
}
