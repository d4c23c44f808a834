using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>Somebody else's city. One can look round in it, and go home again.</summary>
public sealed partial class PlayerEmpireSceneManager : BaseSceneManager
{
    /// <summary>Nobody is to know what is going on there.</summary>
    private static readonly E_EmpireBuildingType[] hidden =
        [E_EmpireBuildingType.none, E_EmpireBuildingType.boss_training_camp, E_EmpireBuildingType.casino];

    /// <summary>What the server has been asked for the city that is visited now.</summary>
    private static WssRequest? request;

    private readonly CityMap map;
    private readonly Node lots, unknownHint;
    private readonly Label canvasTitleLabel;

    /// <summary>It stays dark until the city is known, or nobody can say any more what it looks like.</summary>
    public override bool IsReady => request is null or { IsOver: true };

    public static void Visit(string p_username)
    {
        if (!GameSceneManager.Instance.IsMoving)
        {
            SharedData.otherEmpireUsername = p_username;
            SharedData.otherEmpireData = default;
            request = GameManager.API.ViewPlayerEmpire(p_username);
            GameSceneManager.Instance.MoveToScene(E_GameScenes.PlayerEmpireMap);
        }
    }

    public override bool StepBack()
    {
        GoBackButton();
        return true;
    }

    protected override void OnStarted()
    {
        canvasTitleLabel.Text = LocalizationManager.GetKeyValue("empire_from_user_new", ("{username}", SharedData.otherEmpireUsername));
        Run(C_ShowCity());
    }

    private async Routine C_ShowCity()
    {
        await Wait.Until(() => IsReady);
        var empire = SharedData.otherEmpireData;
        unknownHint.IsActive = !empire.Exists;
        var owned = empire["areas"].Select(area => (int)area["area"]).ToHashSet();
        foreach (var lot in CityPlan.Lots.Where(lot => !owned.Contains(lot.id)))
        {
            lots.Add(new EmpireSimpleLot(lot));
        }

        GeneratePlayersEmpire(empire["buildings"]);
    }

    private void GeneratePlayersEmpire(JSONNode p_buildings)
    {
        foreach (var record in p_buildings)
        {
            var type = WireWords.Read<E_EmpireBuildingType>(record["type"]);
            if (!hidden.Contains(type) && GridManager.IsInside(new(record["x"], record["y"]), Footprints.SizeOf(type)))
            {
                var building = new BaseBuilding(type) { IsSimplified = true };
                building.InitSimplifiedData(record);
                map.Add(Show(building));
            }
        }
    }

    /// <summary>It only stands there: whoever taps it taps the ground.</summary>
    private static Node Show(BaseBuilding p_building)
    {
        var body = new BuildingBody(p_building.Cells);
        body.Show(p_building, p_isWorking: p_building.IsProducing && ProduceTiers.Of(p_building.buildingType).Count > 0, p_isIdle: false);
        var middle = CityGrid.MiddleOf(p_building.GridPosition, p_building.Cells);
        return new Node
        {
            Name = $"{p_building.buildingType}",
            Width = p_building.Cells * 2 * Spot.HalfCellWidth,
            Height = p_building.Cells * 2 * Spot.HalfCellHeight,
            Position = middle,
            Order = -middle.Y,
            IsTouchable = false,
            Children = [p_building, body],
        };
    }

    private void GoBackButton() => GameSceneManager.Instance.MoveToScene(E_GameScenes.EmpireMap, p_unloadPreviousScene: true);
}
