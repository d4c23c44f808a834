namespace Velmora.Art.Buildings;

/// <summary>Silos, a mixing tower with a yellow cap, a belt to the gravel and a mixer in the yard.</summary>
internal static class ConcreteFactory
{
    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.WorksPaving);
        site.Shadow(x: 0.2, y: 0.2, width: 1.6, depth: 1.2, height: 2);
        if (rank < 2)
        {
            site.Heap(2.35, 0.6, radius: 0.5, height: 0.55, Rgb(0xa89ed6));
        }

        Silos(site, rank);
        if (rank > 1)
        {
            site.Heap(2.5, 1.2, radius: 0.36, height: 0.4, Rgb(0xa89ed6));
        }

        Hall(site);
        site.ConveyorBelt((1.25, 1.35, 1.55), (2.45, 1.35, 0.35), width: 0.24, Hue.SignalYellow);
        site.ConcreteMixer(1.9, 2.15, cabin: Rgb(0xff8a4d));
        site.Block(x: 0.3, y: 2.5, width: 0.5, depth: 0.22, height: 0.2, Hue.Concrete);
        site.Block(x: 0.85, y: 2.5, width: 0.5, depth: 0.22, height: 0.2, Hue.Concrete);
        site.Block(x: 0.56, y: 2.5, width: 0.5, depth: 0.22, height: 0.2, Hue.Concrete, floor: 0.26);
        site.Lamp(2.75, 2.75, height: 0.6, Palette.Cyan);
    }

    private static void Silos(Site site, int rank)
    {
        var height = rank > 1 ? 2.3 : 1.75;
        for (var silo = 0; silo <= rank; silo++)
        {
            var x = 0.55 + silo * 0.8;
            site.Cylinder(x, 0.55, radius: 0.36, height, Hue.Concrete, cap: Cap.Cone(0.52))
                .Hoop(0.64, Rgb(0x3c3580).Opacity(0.6))
                .Hoop(1.24, Rgb(0x3c3580).Opacity(0.6));
        }

        if (rank > 0)
        {
            site.Pipe([(0.55, 0.55, height + 0.57), (0.55 + rank * 0.8, 0.55, height + 0.57)], Rgb(0xffc24d));
        }
    }

    /// <summary>With the mixing tower on its roof.</summary>
    private static void Hall(Site site)
    {
        var hall = site.Block(x: 0.25, y: 1.1, width: 1.35, depth: 1.1, height: 1.15, Hue.Taupe);
        hall.LeftWall
            .Gate(0.2, width: 0.6, height: 0.62, Hue.SignalYellow)
            .Window(0.95, 0.3, width: 0.28, height: 0.3)
            .Tube(0.08, 1, length: 1.2, Palette.Cyan);
        hall.RightWall
            .Window(0.15, 0.62, width: 0.3, height: 0.28)
            .Window(0.62, 0.62, width: 0.3, height: 0.28)
            .Tube(0.06, 1, length: 1, Palette.Cyan);
        hall.Parapet();

        var mixer = site.Block(x: 0.5, y: 1.3, width: 0.7, depth: 0.7, height: 0.75, Hue.Concrete, hall.Deck);
        mixer.LeftWall.Window(0.15, 0.25, width: 0.4, height: 0.28);
        mixer.RightWall.Window(0.15, 0.25, width: 0.4, height: 0.28, WindowLight.Dark);
        mixer.PyramidRoof(height: 0.28, Hue.SignalYellow);
    }
}
