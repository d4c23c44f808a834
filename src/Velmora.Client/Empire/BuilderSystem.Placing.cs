namespace Velmora.Empire;

/// <summary>
/// What was bought gets its place: it hangs over the city until the player confirms it or lets it go. Only then the server hears of
/// it, and until it answers the site stands there without a number.
/// </summary>
public sealed partial class BuilderSystem
{
    /// <summary>Whether a new building hangs over the city. Then everything else has to wait.</summary>
    public static readonly Signal<bool> OnPlacement = new();

    /// <summary>Their places are taken, but the server hasn't said yet what becomes of them.</summary>
    private readonly List<BaseBuilding> orderedBuildings = [];

    /// <summary>Says whether the player may have another one of what was placed.</summary>
    private Func<bool>? canBuyAnother;

    /// <summary>Where the last one of a row stands.</summary>
    private GridPosition? lastOfRow;

    /// <summary>Whether the player looks for a place, be it for something new or for what stood somewhere else.</summary>
    public static bool IsHandFull =>
        Instance is { tempNewBuilding: not null } || CurrentBuildingSelected is { buildingManager.IsInTheAir: true };

    /// <summary>What hangs over the city.</summary>
    public NewBuildingManager? tempNewBuilding { get; private set; }

    /// <summary>Hangs a building over free ground, as near to the middle of the screen as there is any.</summary>
    /// <param name="p_type">What was bought.</param>
    /// <param name="p_canBuyAnother">For what one buys by the dozen: after each one that is confirmed, whether the next may follow.</param>
    public void SpawnNewBuilding(E_EmpireBuildingType p_type, Func<bool>? p_canBuyAnother = null)
    {
        Deselect();
        var building = new BaseBuilding(p_type);
        if (gridManager.FindSpace(building.Cells, map.Centre) is not { } corner)
        {
            ScreensManager.Instance.simpleDialogScreen.noSpaceBuildingSize = (building.Cells, building.Cells);
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.NotEnoughSpaceEmpire);
            return;
        }

        (canBuyAnother, lastOfRow) = (p_canBuyAnother, null);
        Hang(building, corner, CityGrid.MiddleOf(corner, building.Cells));
        OnPlacement.Raise(true);
    }

    /// <summary>It was bought: now it has a number, and a builder is at work.</summary>
    public void UpdateNewBuildingData(BaseBuilding p_building, JSONNode p_reply)
    {
        if (!buildingDataList.TryAdd(p_reply["building_id"], p_building))
        {
            // A list of all buildings has been faster, so it stands there already.
            return;
        }

        p_building.buildingId = p_reply["building_id"];
        p_building.upgradeTimeRequired = p_reply["upgrade_time_left"];
        p_building.Read(p_reply);
        if (p_building.HasFinishedUpgrading)
        {
            // What takes no time to build needs nobody who comes to look.
            GameManager.API.BuildingUpgradeConfirm(p_building);
        }
        else if (tempNewBuilding is null && CurrentBuildingSelected is null && ScreensManager.Instance.AreAllScreensClosed)
        {
            Select(p_building);
        }
    }

    /// <summary>Whoever turns to something else has let it go.</summary>
    private void DestroyPlacementBuilding()
    {
        if (tempNewBuilding is { } building)
        {
            tempNewBuilding = null;
            building.Vanish();
            OnPlacement.Raise(false);
        }
    }

    private void Hang(BaseBuilding p_building, GridPosition p_corner, Point p_view) => tempNewBuilding = map.Add(
        new NewBuildingManager(p_building, p_corner, p_view)
        {
            Confirmed = AcceptBuildingPlacement,
            Cancelled = DestroyPlacementBuilding,
        });

    private void AcceptBuildingPlacement(GridPosition p_corner)
    {
        var placed = tempNewBuilding!;
        AudioManager.PlaySound("UpgradeStart");
        Run(C_Order(placed.buildingData, p_corner));
        placed.Destroy();
        tempNewBuilding = null;
        if (canBuyAnother?.Invoke() != true || !HangNext(placed.buildingData))
        {
            OnPlacement.Raise(false);
        }
    }

    /// <summary>
    /// The next one goes on in the line of the last two. The map moves along, so it comes to lie under the finger that has just
    /// confirmed.
    /// </summary>
    private bool HangNext(BaseBuilding p_placed)
    {
        var (here, cells) = (p_placed.GridPosition, p_placed.Cells);
        var last = lastOfRow ?? new(here.xPos - cells, here.yPos);
        lastOfRow = here;
        int Next(int p_last, int p_here) => p_here + Math.Clamp(p_here - p_last, -2 * cells, 2 * cells);
        var wanted = new GridPosition(Next(last.xPos, here.xPos), Next(last.yPos, here.yPos));
        if (gridManager.FindSpace(cells, CityGrid.MiddleOf(wanted, cells)) is not { } corner)
        {
            return false;
        }

        var step = CityGrid.MiddleOf(corner, cells) - CityGrid.MiddleOf(here, cells);
        Hang(new BaseBuilding(p_placed.buildingType), corner, map.Centre + step);
        return true;
    }

    /// <summary>If the server refuses it or is never heard again, the site goes.</summary>
    private async Routine C_Order(BaseBuilding p_building, GridPosition p_corner)
    {
        p_building.Place(p_corner);
        orderedBuildings.Add(p_building);
        var manager = map.Add(NewManager(p_building));
        var order = GameManager.API.ShopBuyBuilding(p_building);
        manager.Land();
        await Wait.Until(() => order.IsOver);
        orderedBuildings.Remove(p_building);
        if (p_building.buildingId < 0)
        {
            manager.TearDown();
        }
    }
}
