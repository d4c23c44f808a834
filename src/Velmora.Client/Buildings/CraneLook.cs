using Velmora.Art.Isometric;
using Velmora.Art.Isometric.Props;

namespace Velmora.Empire;

/// <summary>The crane behind a building that grows: so high over the ground, in cells.</summary>
public sealed record CraneLook(int Cells, double Height) : GroundLook(Cells, Cells, Margin: 1)
{
    protected override double Rise => Height + 1;

    protected override void Paint(Site p_site) => p_site.TowerCrane(0.3, 0.3, Height);
}
