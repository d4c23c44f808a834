using Velmora.Art;
using Velmora.Art.Quarters.Port;

namespace Velmora.Gallery;

/// <summary>The old port with its shops, half of them still closed.</summary>
internal sealed class PortView : Map
{
    private const double Far = 0.45;
    private const double Near = 1;

    public PortView()
    {
        var area = PortQuarter.Area;
        (Mask, Min, Max) = (Mask.Box, (area.Left, -area.Bottom), (area.Right, -area.Top));
        (MinZoom, Zoom, Centre) = (Far, Far, (0, -200));
        Children =
        [
            new MapGround(PortQuarter.Tiles),
            .. PortQuarter.Places.Select((place, i) => Shop(place, isOpen: i % 2 == 0)),
        ];
    }

    private Image Shop(PortPlace place, bool isOpen)
    {
        var look = new BuildingLook(Catalogue.Buildings.First(building => building.Name == place.Building));
        var position = CityGrid.Place(place.X * PortQuarter.GridScale, place.Y * PortQuarter.GridScale);
        return new Image(isOpen ? look : new ShadedLook(look, Palette.Violet))
        {
            Position = position,
            Order = -position.Y,
            StopsTouches = true,
            Tapped = () => GoTo(position),
        };
    }

    private void GoTo(Point place)
    {
        var isNear = Zoom == Near;
        Together(ZoomTo(isNear ? Far : Near, 0.5, Ease.OutCubic), CentreTo(isNear ? (0, -200) : place, 0.5, Ease.OutCubic));
    }
}
