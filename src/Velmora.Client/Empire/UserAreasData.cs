namespace Velmora.Data;

/// <summary>Which land the player owns, and what the next piece costs.</summary>
public sealed class UserAreasData
{
    public static readonly Signal OnUserAreaDataUpdated = new();

    private readonly HashSet<int> ownedAreas = [];

    public int areaCashCost;
    public int areaPermitCost;

    public void SetUserAreaData(JSONNode p_reply)
    {
        ownedAreas.Clear();
        ownedAreas.UnionWith(p_reply["areas"].Where(area => area["status"] == "owned").Select(area => (int)area["area"]));
        (areaCashCost, areaPermitCost) = (p_reply["next_area"]["cash"], p_reply["next_area"]["building_permit"]);
        OnUserAreaDataUpdated.Raise();
    }

    public bool IsOwned(CityLot p_lot) => ownedAreas.Contains(p_lot.id);

    /// <summary>Whether the player may build on a cell.</summary>
    public bool IsOwned(int p_x, int p_y) => CityPlan.Lots.Any(lot => lot.Holds(p_x, p_y) && IsOwned(lot));
}
