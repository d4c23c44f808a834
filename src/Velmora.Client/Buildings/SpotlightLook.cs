using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>A line of light round the ground of a building: it is the one that the player has chosen.</summary>
public sealed record SpotlightLook(int Cells) : GroundLook(Cells, Cells, Margin: 1)
{
    private const double RIM = 0.1;

    protected override void Paint(Site p_site) =>
        p_site.Floorplate(-RIM, -RIM, Cells + 2 * RIM, Cells + 2 * RIM, Art.Colours.Palette.PaleGold, z: 0);
}
