using Velmora.Art.Buildings;
using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>The scaffold in front of a building that grows.</summary>
public sealed record ScaffoldLook(int Cells) : GroundLook(Cells, Cells, Margin: 1)
{
    private const double Height = 1.25;

    protected override double Rise => Height;

    protected override void Paint(Site site) => ConstructionSite.Scaffold(site, Cells - 0.3, front: Cells - 0.3, Height);
}
