namespace Velmora.Managers;

public partial class BaseBuildingManager
{
    public BaseBuildingManager(BaseBuilding p_building)
        : base(p_building)
    {
        Name = $"{p_building.buildingType}";
        Tapped = OnTapped;
        Children = [buildingData, body, buildingCanvas = new BuildingCanvasManager()];
    }
}
