using Velmora.Art;
using Velmora.Art.Quarters.Port;

namespace Velmora.Gallery;

/// <summary>The old port with its shops, half of them still closed.</summary>
internal sealed class PortView : Map
{
    private const double FAR = 0.45;
    private const double NEAR = 1;

    public PortView()
    {
        var area = PortQuarter.Area;
        (Mask, Min, Max) = (Mask.Box, (area.Left, -area.Bottom), (area.Right, -area.Top));
        (MinZoom, Zoom, Centre) = (FAR, FAR, (0, -200));
        Children =
        [
            new MapGround(PortQuarter.Tiles),
            .. PortQuarter.Places.Select((place, i) => Shop(place, p_isOpen: i % 2 == 0)),
        ];
    }

    private Image Shop(PortPlace p_place, bool p_isOpen)
    {
        var look = new BuildingLook(Catalogue.Buildings.First(building => building.Name == p_place.Building));
        var position = CityGrid.Place(p_place.X * PortQuarter.GridScale, p_place.Y * PortQuarter.GridScale);
        return new Image(p_isOpen ? look : new ShadedLook(look, Palette.Violet))
        {
            Position = position,
            Order = -position.Y,
            StopsTouches = true,
            Tapped = () => GoTo(position),
        };
    }

    private void GoTo(Point p_place)
    {
        var isNear = Zoom == NEAR;
        Together(ZoomTo(isNear ? FAR : NEAR, 0.5, Ease.OutCubic), CentreTo(isNear ? (0, -200) : p_place, 0.5, Ease.OutCubic));
    }
}
