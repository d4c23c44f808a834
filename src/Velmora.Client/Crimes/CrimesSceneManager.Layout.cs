using Velmora.Art.Quarters.Port;

namespace Velmora.Managers.Crimes;

public sealed partial class CrimesSceneManager
{
    public CrimesSceneManager()
    {
        (Look, Music) = (new Fill(sea), "CrimesBackground");
        var area = PortQuarter.Area;
        var path = new HelicopterPath();
        rootMapObject = map = new CameraManager
        {
            MinZoom = 0.45,
            MaxZoom = 1.6,
            Zoom = 0.62,
            Min = (area.Left, -area.Bottom),
            Max = (area.Right, -area.Top),
            GroundWidth = 9000,
            Tapped = CrimesManager.Deselect,
            Children =
            [
                new MapGround(PortQuarter.Tiles),
                path,
                helicopter = new HelicopterManager { Path = path, HoverPoint = HoverPoint },
            ],
        };
        Children = [map, crimes = new CrimesManager(this)];
        hudElements = new CrimeStatusScreenManager(helicopter);
        foreach (var place in PortQuarter.Places)
        {
            Build(new BaseCrimesBuildingManager(Enum.Parse<E_CrimeBuildingType>(place.Building), place));
        }
    }
}
