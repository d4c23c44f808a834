using Velmora.Art.Isometric;
using ArtPoint = Velmora.Art.Drawing.Point;

namespace Velmora.Managers.Campaign;

internal static class MapPlaces
{
    extension(ArtPoint p_place)
    {
        /// <summary>Pictures count downwards, maps upwards.</summary>
        public Point OnMap => (p_place.X, -p_place.Y);
    }

    extension(Spot p_place)
    {
        public Point OnMap => ((ArtPoint)p_place).OnMap;
    }
}
