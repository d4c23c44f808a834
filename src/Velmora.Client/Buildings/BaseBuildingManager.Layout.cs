using Velmora.Art.Isometric;

namespace Velmora.Managers;

public partial class BaseBuildingManager
{
    public BaseBuildingManager(BaseBuilding p_building)
    {
        buildingData = p_building;
        Name = $"{p_building.buildingType}";
        (Width, Height) = (p_building.Cells * 2 * Spot.HalfCellWidth, p_building.Cells * 2 * Spot.HalfCellHeight);
        Tapped = OnTapped;
        Children =
        [
            buildingData,
            body = new BuildingBody(p_building.Cells),
            buildingCanvas = new BuildingCanvasManager(),
        ];
    }
}
