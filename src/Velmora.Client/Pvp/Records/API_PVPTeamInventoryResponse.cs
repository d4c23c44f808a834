namespace Velmora.API.PVP;

/// <summary>Everybody and everything that a team can be made of.</summary>
public sealed class API_PVPTeamInventoryResponse
{
    public List<TeamOverviewItem> bosses = [];
    public List<TeamOverviewItem> weapons = [];
    public List<TeamOverviewBooster> boosters = [];

    /// <summary>How many kinds of boosters can be taken along.</summary>
    public int booster_slots;
}
