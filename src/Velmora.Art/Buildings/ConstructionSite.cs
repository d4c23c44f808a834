namespace Velmora.Art.Buildings;

/// <summary>
/// Raw floors on pillars, a scaffold, a crane and heaps of material, on as many cells as are built on.
/// </summary>
public static class ConstructionSite
{
    private const double Bay = 0.8;
    private const double Storey = 0.72;
    private static readonly SKColor Pillar = Rgb(0x7d74a8);
    private static readonly SKColor RawBrick = Rgb(0xc0605a);
    private static readonly SKColor RawSlab = Rgb(0xa39ac0);

    public static void Build(Site site, int cells)
    {
        site.Plot(cells, Hue.Earth, paved: false);
        if (cells == 1)
        {
            Pit(site);
            return;
        }

        var (bays, side) = (cells - 1, cells - 1.15);
        site.Floorplate(x: 0.3, y: 0.3, width: side + 0.25, depth: side + 0.1, Rgb(0x33264f));
        site.Shadow(x: 0.4, y: 0.4, width: side, depth: side - 0.1, height: 1.4);
        site.TowerCrane(0.25, 0.25, height: 0.7 + cells * 0.62);

        var floor = Site.Floor;
        for (var storey = 0; storey < bays; storey++)
        {
            Frame(site, bays, floor);
            WorkLight(site, cells * 0.6, floor);

            // The higher, the less is done.
            floor = Slab(site, side, side - 0.1 - storey * Bay, floor + Storey - 0.1).Top;
        }

        site.Block(x: 0.8, y: 0.62, width: 0.12 * cells, depth: 0.08 * cells, height: 0.18, RawBrick, floor);
        for (var x = 0.5; x < side + 0.35; x += 0.4)
        {
            site.Line([(x, 0.55, floor), (x, 0.55, floor + 0.3)], Rgb(0xff9a6a), width: 3);
        }

        Scaffold(site, side, front: side + 0.35, height: Math.Min(floor, 1.5));
        site.Fence(0.12, cells - 0.12, length: cells - 0.3, Hue.SignalYellow);
        site.Crates(cells - 0.55, 1, Hue.Wood, size: cells > 2 ? 0.24 : 0.16);
        site.Heap(cells - 0.32, cells - 0.85, radius: 0.2, height: 0.25, Rgb(0xb0705a));
        if (cells > 2)
        {
            site.Girders(cells - 1.4, cells - 0.48, length: 0.8, girders: 3, layers: 1, Rgb(0xff9f6a));
        }

        site.Lamp(cells - 0.3, cells - 0.3, height: cells > 2 ? 0.8 : 0.5, radius: 0.7);
    }

    public static void Scaffold(Site site, double width, double front, double height)
    {
        for (var x = 0.5; x < width + 0.3; x += 0.65)
        {
            site.Line([(x, front + 0.18, Site.Floor), (x, front + 0.18, height)], Hue.Scaffold, width: 3.4);
        }

        var length = width - 0.35;
        for (var floor = 0.5; floor < height; floor += 0.6)
        {
            site.Block(x: 0.45, front, length, depth: 0.2, height: 0.04, Hue.Wood, floor);
            site.Line(
                [(0.5, front + 0.18, floor - 0.45), (0.4 + length, front + 0.18, floor)], Hue.Scaffold, width: 2.6);
        }

        site.Line(
            [(0.45, front + 0.2, height - 0.08), (0.45 + length, front + 0.2, height - 0.08)],
            Hue.Scaffold,
            width: 2.6);
    }

    /// <summary>Where something small will stand: a hole, its earth and a barrier.</summary>
    private static void Pit(Site site)
    {
        site.Floorplate(0.3, 0.42, width: 0.4, depth: 0.36, Rgb(0x1d1336));
        site.Heap(0.55, 0.28, radius: 0.2, height: 0.26, Rgb(0xb0705a));
        site.TrafficCone(0.2, 0.5);
        site.TrafficCone(0.8, 0.5);
        site.Fence(0.16, 0.86, length: 0.7, Hue.SignalYellow, height: 0.24);
        site.Lamp(0.84, 0.86, height: 0.36, radius: 0.4);
    }

    /// <summary>The pillars of a storey, with the first walls between them.</summary>
    private static void Frame(Site site, int bays, double floor)
    {
        for (var row = 0; row <= bays; row++)
        {
            var y = 0.45 + row * (Bay - 0.05);
            for (var column = 0; column <= bays; column++)
            {
                site.Block(
                    0.45 + column * Bay, y, width: 0.14, depth: 0.14, Storey - 0.1, Pillar, floor, footShade: 0.2);
            }

            if (row == 0)
            {
                site.Block(x: 0.6, y: 0.6, width: Bay * bays - 0.2, depth: 0.1, height: 0.45, RawBrick, floor);
            }
            else if (row == bays)
            {
                site.Block(x: 0.6, y: y + 0.02, width: Bay - 0.15, depth: 0.1, height: 0.4, RawBrick, floor);
            }
        }
    }

    private static void WorkLight(Site site, double place, double floor)
    {
        Point lamp = new Spot(place, place, floor + 0.3);
        site.Painter.Glow(lamp.X, lamp.Y, 60, 34, Palette.Amber, strength: 0.6);
        site.Painter.Dot(lamp.X, lamp.Y, 4, Palette.PaleGold);
    }

    /// <summary>A floor of raw concrete with a yellow safety edge.</summary>
    private static Block Slab(Site site, double width, double depth, double floor)
    {
        var slab = site.Block(x: 0.4, y: 0.4, width, depth, height: 0.1, RawSlab, floor);
        var edge = floor + 0.05;
        site.Line(
            [(slab.X, slab.Front, edge), (slab.Right, slab.Front, edge), (slab.Right, slab.Y, edge)],
            Hue.SignalYellow,
            width: 4);
        return slab;
    }
}
