namespace Velmora.Data;

public enum E_AreaStatus
{
    none,
    locked,
    owned,
    purchaseable,
}

/// <summary>Which land the player owns or could buy, and what the next piece costs.</summary>
public sealed class UserAreasData
{
    public static readonly Signal OnUserAreaDataUpdated = new();

    private readonly Dictionary<int, E_AreaStatus> areaStatuses = [];
    private readonly HashSet<(int x, int y)> ownedCells = [];

    public int areaCashCost;
    public int areaPermitCost;

    /// <summary>So many pieces may be bought, until research opens up more.</summary>
    public int maxAreas;

    /// <summary>Without those of the start.</summary>
    public int TotalplayerOwnedAreas => CityPlan.Lots.Count(IsOwned) - CityPlan.START_LOTS;

    public void SetUserAreaData(JSONNode p_reply)
    {
        areaStatuses.Clear();
        ownedCells.Clear();
        (areaCashCost, areaPermitCost) = (p_reply["next_area"]["cash"], p_reply["next_area"]["building_permit"]);
        maxAreas = p_reply["max_areas"];
        foreach (var area in p_reply["areas"])
        {
            Set(area["area"], WireWords.Read<E_AreaStatus>(area["status"]));
        }

        OnUserAreaDataUpdated.Raise();
    }

    /// <summary>It was bought, and can be built on at once.</summary>
    public void TakeOver(int p_areaId)
    {
        Set(p_areaId, E_AreaStatus.owned);
        OnUserAreaDataUpdated.Raise();
    }

    /// <summary>As long as nothing may be bought, all land that isn't the player's is locked.</summary>
    public E_AreaStatus StatusOf(CityLot p_lot) => areaStatuses.GetValueOrDefault(p_lot.id) switch
    {
        E_AreaStatus.owned => E_AreaStatus.owned,
        E_AreaStatus.purchaseable when maxAreas > 0 => E_AreaStatus.purchaseable,
        _ => E_AreaStatus.locked,
    };

    public bool IsOwned(CityLot p_lot) => StatusOf(p_lot) == E_AreaStatus.owned;

    /// <summary>Whether the player may build on a cell.</summary>
    public bool IsOwned(int p_x, int p_y) => ownedCells.Contains((p_x, p_y));

    private void Set(int p_areaId, E_AreaStatus p_status)
    {
        areaStatuses[p_areaId] = p_status;
        if (p_status == E_AreaStatus.owned && CityPlan.Lots.FirstOrDefault(lot => lot.id == p_areaId) is { } lot)
        {
            ownedCells.UnionWith(GridManager.CellsAt(new(lot.x, lot.y), lot.width));
        }
    }
}
