using Velmora.Art.Buildings;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>The scaffold in front of a building that grows.</summary>
public sealed record ScaffoldLook(int Cells) : GroundLook(Cells, Cells, Margin: 1)
{
    private const double HEIGHT = 1.25;

    protected override double Rise => HEIGHT;

    protected override void Paint(Site p_site) => ConstructionSite.Scaffold(p_site, Cells - 0.3, front: Cells - 0.3, HEIGHT);
}
