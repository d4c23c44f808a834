using Velmora.Art;

namespace Velmora.Empire;

/// <summary>A building on the map. A tap collects what it has produced.</summary>
public sealed class BaseBuildingManager : Image
{
    public readonly BuildingCanvasManager buildingCanvas;

    private const int PRODUCED = 120;

    public BaseBuildingManager(string p_name, int p_x, int p_y)
    {
        var building = Catalogue.Buildings.First(building => building.Name == p_name);
        Name = p_name;
        Look = new BuildingLook(building);
        Position = CityGrid.Place(p_x + building.Cells / 2.0, p_y + building.Cells / 2.0);
        Order = -Y;
        Children = [buildingCanvas = new BuildingCanvasManager { Y = building.Bounds.Height * 0.45 }];
    }

    protected override void OnStarted() => buildingCanvas.InitBuildingCanvas(Pictures.Icon("cash"), CollectResource);

    /// <summary>Its ground, which is a diamond.</summary>
    protected override bool Covers(double x, double y) =>
        Math.Abs(x / Width - 0.5) + Math.Abs(y / Height - 0.5) <= 0.5;

    private void CollectResource()
    {
        var resources = SharedData.resourcesData;
        buildingCanvas.ShowCollectButton(false);
        buildingCanvas.ShowFloatingStack(Pictures.Icon("cash"), PRODUCED);
        resources.ModifyCashRoll(resources.Cash + PRODUCED);
        Managers.MasterCanvasManager.Instance.flyingCash.ShowFlyingResourcesUI(PRODUCED, buildingCanvas);
    }
}
