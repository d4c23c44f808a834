namespace Velmora.Art.Buildings;

/// <summary>Two raw floors on pillars, a scaffold, a crane and heaps of material.</summary>
public static class ConstructionSite
{
    private static readonly SKColor Pillar = Rgb(0x7d74a8);
    private static readonly SKColor RawBrick = Rgb(0xc0605a);
    private static readonly SKColor RawSlab = Rgb(0xa39ac0);

    public static void Build(Site site)
    {
        site.Plot(cells: 3, Hue.Earth, paved: false);
        site.Floorplate(x: 0.3, y: 0.3, width: 2.1, depth: 1.95, Rgb(0x33264f));
        site.Shadow(x: 0.4, y: 0.4, width: 1.8, depth: 1.7, height: 1.4);
        site.TowerCrane(0.25, 0.25, height: 2.5);

        PillarRow(site, y: 0.45, Site.Floor, 0.45, 1.25, 2.05);
        PillarRow(site, y: 1.2, Site.Floor, 0.45, 1.25);
        site.Block(x: 0.5, y: 0.55, width: 0.75, depth: 1.3, height: 0.55, RawBrick);
        PillarRow(site, y: 1.2, Site.Floor, 2.05);
        PillarRow(site, y: 1.95, Site.Floor, 0.45, 1.25, 2.05);
        var first = Slab(site, depth: 1.75, floor: 0.68);

        PillarRow(site, y: 0.45, first.Top, 0.45, 1.25, 2.05);
        site.Block(x: 0.55, y: 0.5, width: 1.4, depth: 0.08, height: 0.5, RawBrick, first.Top);
        site.Block(x: 0.5, y: 0.58, width: 0.08, depth: 0.55, height: 0.5, RawBrick, first.Top);
        PillarRow(site, y: 1.2, first.Top, 0.45, 1.25, 2.05);
        site.Block(x: 1.3, y: 1.6, width: 0.3, depth: 0.3, height: 0.22, Hue.Wood, first.Top);
        PillarRow(site, y: 1.95, first.Top, 0.45, 1.25, 2.05);
        var second = Slab(site, depth: 0.95, floor: 1.4);
        foreach (var x in new[] { 0.5, 0.9, 1.3, 1.7, 2.1 })
        {
            site.Line([(x, 0.55, second.Top), (x, 0.55, second.Top + 0.3)], Rgb(0xff9a6a), width: 3);
            site.Line([(x, 1.2, second.Top), (x, 1.2, second.Top + 0.3)], Rgb(0xff9a6a), width: 3);
        }

        Scaffold(site);
        site.Fence(0.12, 2.88, length: 2.7, Hue.SignalYellow);
        site.Crates(2.45, 1, Hue.Wood);
        site.Girders(1.6, 2.52, length: 0.8, girders: 3, layers: 1, Rgb(0xff9f6a));
        site.Heap(2.6, 1.9, radius: 0.24, height: 0.25, Rgb(0xb0705a));
        site.Lamp(2.7, 2.7, height: 0.8);
    }

    private static void PillarRow(Site site, double y, double floor, params double[] places)
    {
        foreach (var x in places)
        {
            site.Block(x, y, width: 0.14, depth: 0.14, height: 0.62, Pillar, floor, footShade: 0.2);
        }
    }

    /// <summary>A floor of raw concrete with a yellow safety edge.</summary>
    private static Block Slab(Site site, double depth, double floor)
    {
        var slab = site.Block(x: 0.4, y: 0.4, width: 1.85, depth, height: 0.1, RawSlab, floor);
        var edge = floor + 0.05;
        site.Line(
            [(slab.X, slab.Front, edge), (slab.Right, slab.Front, edge), (slab.Right, slab.Y, edge)],
            Hue.SignalYellow,
            width: 4);
        return slab;
    }

    private static void Scaffold(Site site)
    {
        foreach (var x in new[] { 0.5, 1.2, 1.9 })
        {
            site.Line([(x, 2.38, Site.Floor), (x, 2.38, 1.5)], Hue.Scaffold, width: 3.4);
        }

        site.Block(x: 0.45, y: 2.2, width: 1.5, depth: 0.2, height: 0.04, Hue.Wood, floor: 0.55);
        site.Block(x: 0.45, y: 2.2, width: 1.5, depth: 0.2, height: 0.04, Hue.Wood, floor: 1.15);
        site.Line([(0.5, 2.38, Site.Floor), (1.2, 2.38, 0.55), (1.9, 2.38, 1.15)], Hue.Scaffold, width: 2.6);
        site.Line([(0.45, 2.4, 1.42), (1.95, 2.4, 1.42)], Hue.Scaffold, width: 2.6);
    }
}
