using Velmora.Art.Quarters.Port;

namespace Velmora.Managers.Crimes;

/// <summary>The old port: shops to rob, depots to raid, a jail, and the player's helicopter over them.</summary>
public sealed partial class CrimesSceneManager : BaseSceneManager
{
    /// <summary>How high it hovers where nothing stands.</summary>
    private const double OVER_STREETS = 130;

    private const double SECONDS_AHEAD = 2;

    /// <summary>The helicopter is seen that far above the middle: the shops below it aren't to lie under the menu.</summary>
    private const double SIGHT_BELOW = 270;

    private const double HIGHLIGHT_SECONDS = 5;

    /// <summary>Nobody has so much yet: with this the server announces what comes later.</summary>
    private const int POWER_FOR_LOCKED_DEPOTS = 100_000;

    private static readonly SKColor sea = new(0x1f, 0x48, 0x54);

    public readonly HelicopterManager helicopter;

    private readonly CameraManager map;
    private readonly CrimesManager crimes;

    public static Point MiddleOf(GridPosition p_cell) =>
        CityGrid.Place(p_cell.xPos * PortQuarter.GridScale, p_cell.yPos * PortQuarter.GridScale);

    /// <summary>What stands there already stays; what the server doesn't name any more goes.</summary>
    public void ShowDepots(JSONNode p_locations)
    {
        var depots = SharedData.depotUnlockingBehaviour == 0 ? [] : p_locations.Where(location => location["type"].Exists).ToList();
        var places = depots.Select(depot => (string)depot["location"]).ToHashSet();
        crimes.crimeBuildingsList.FindAll(building => building.IsDepot && !places.Contains($"{building.buildingType}")).ForEach(Remove);
        depots.ForEach(SpawnDepotAtPoint);
    }

    public void Remove(BaseCrimesBuildingManager p_building)
    {
        crimes.crimeBuildingsList.Remove(p_building);
        p_building.Destroy();
    }

    /// <summary>
    /// To a place that has just opened to the player, or else to the helicopter. If that flies, to where it will be in a moment:
    /// one sees it leave, or arrive if it is fast.
    /// </summary>
    public void DoCrimesPanning()
    {
        if (!helicopter.helicopterDataLoaded || !IsEnabled)
        {
            return;
        }

        var opened = crimes.crimeBuildingsList.Find(building => building.buildingType == SharedData.crimesPanningBuilding);
        SharedData.crimesPanningBuilding = E_CrimeBuildingType.none;
        map.PanCameraToPosition(opened?.Position ?? helicopter.PlaceIn(SECONDS_AHEAD) + (0, -SIGHT_BELOW));
        opened?.Highlight(HIGHLIGHT_SECONDS);
    }

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnLootDepotSpawnAsync, SpawnDepotAtPoint);
        WhileAlive(GameManager.OnAfterSoftClose, DoCrimesPanning);
    }

    /// <summary>Where the player is shows as soon as the server has said how it stands here.</summary>
    protected override void OnEnabled() => ScreensManager.Instance.ShowGameOpenQueuedScreens();

    private void SpawnDepotAtPoint(JSONNode p_depotData)
    {
        var place = WireWords.Read<E_CrimeBuildingType>(p_depotData["location"]);
        if (!place.IsDepot() || crimes.crimeBuildingsList.Exists(building => building.buildingType == place))
        {
            return;
        }

        var depot = Build(new(place, PortQuarter.DepotYards[(int)place], WireWords.Read<E_LootDepotType>(p_depotData["type"])));
        if (SharedData.depotUnlockingBehaviour == 2)
        {
            depot.After(1, () => depot.SetDepotRequiredCorvanePower(POWER_FOR_LOCKED_DEPOTS));
        }
    }

    private BaseCrimesBuildingManager Build(BaseCrimesBuildingManager p_building)
    {
        crimes.crimeBuildingsList.Add(p_building);
        return map.Add(p_building);
    }

    private Point HoverPoint(GridPosition p_cell) =>
        crimes.crimeBuildingsList.Find(building => building.cell == p_cell)?.HoverPoint ?? MiddleOf(p_cell) + (0, OVER_STREETS);
}
