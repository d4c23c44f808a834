using Velmora.Art;
using Velmora.Art.Isometric;
using Velmora.Art.Quarters.Port;

namespace Velmora.Managers.Crimes;

public sealed partial class BaseCrimesBuildingManager
{
    /// <param name="p_type">The place.</param>
    /// <param name="p_place">Where that is.</param>
    /// <param name="p_depotType">What kind of depot stands there, if it is one.</param>
    public BaseCrimesBuildingManager(E_CrimeBuildingType p_type, PortPlace p_place, E_LootDepotType? p_depotType = null)
    {
        (buildingType, depotType, cell) = (p_type, p_depotType, new(p_place.X, p_place.Y));
        Name = IsDepot ? $"{p_depotType}" : $"{p_type}";
        building = (Building)Catalogue.Find(IsDepot ? $"{p_depotType}" : p_place.Building);
        (Width, Height) = (p_place.Cells * 2 * Spot.HalfCellWidth, p_place.Cells * 2 * Spot.HalfCellHeight);
        Position = CrimesSceneManager.MiddleOf(cell);
        Order = -Y;
        Tapped = BuildingSelected;
        var roof = -building.SolidBounds.Top + Height / 2;
        HoverPoint = Position + (-Width * 0.3, 130 + roof * 0.4);
        Children =
        [
            spotlight = new Node { Top = 0, Width = 0, Height = 0, IsActive = false, Look = new SpotlightLook(p_place.Cells) },
            picture = new Image(new BuildingLook(building)) { Top = 0, Pivot = (0.5, 0.5) },
            dustVFX = new Particles { Width = 0, Height = 0 },
            crimeBuildingLockIcon = new Column
            {
                Width = 240,
                KeepsSize = 0.6,
                Y = roof * 0.6,
                IsActive = false,
                IsTouchable = false,
                Children =
                [
                    new Image(Pictures.Icon("lock")) { Height = 84 },
                    new Row
                    {
                        Gap = 6,
                        Children = [new Image(Pictures.Icon("power")) { Height = 38 }, requiredPower = new Label("", Letters.OnMap)],
                    },
                ],
            },
        ];
        buildingCanvas = new BuildingCanvasManager
        {
            Position = Position + (0, roof), Order = HelicopterManager.ABOVE_BUILDINGS + 1,
        };
    }
}
