namespace Velmora.Art.Buildings;

/// <summary>Each shows from afar what is kept in it, and with its rank how much.</summary>
internal static class Storehouses
{
    /// <summary>A safe as large as a hut, then as a house, with bundles of notes that no longer fit. At last a golden one stands on top.</summary>
    public static void Cash(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.BankPaving);
        site.Shadow(x: 0.25, y: 0.25, width: 1.35, depth: 1.25, height: 1.2);
        site.LightPool(0.9, 1.65, radius: 1, Palette.Green, strength: 0.4);
        if (rank == 0)
        {
            Safe(site, x: 0.5, y: 0.45, size: 0.95, Site.Floor, Hue.SafeGreen);
            site.NoteBundle(x: 0.35, y: 1.52, Site.Floor);
            return;
        }

        var safe = Safe(site, x: 0.25, y: 0.25, size: 1.35, Site.Floor, Hue.SafeGreen);
        safe.RightWall.Letters("CASH", 0.66, 0.42, size: 0.28, Palette.Green, board: Rgb(0x102a3a));
        if (rank == 1)
        {
            NotePile(site, safe.Top);
        }
        else
        {
            Safe(site, x: 0.35, y: 0.35, size: 0.85, safe.Top, Palette.Gold);
            site.NoteBundle(x: 1.14, y: 0.4, safe.Top);
            site.NoteBundle(x: 1.14, y: 0.8, safe.Top);
            site.NoteBundle(x: 0.3, y: 1.24, safe.Top);
            site.NoteBundle(x: 0.78, y: 1.24, safe.Top);
        }

        site.NoteBundle(x: 0.35, y: 1.64, Site.Floor);
    }

    private static Block Safe(Site site, double x, double y, double size, double floor, SKColor paint)
    {
        var safe = site.Block(x, y, size, size, size * 0.8, paint == Palette.Gold ? Material.Gold : paint, floor);
        safe.LeftWall
            .Rectangle(size * 0.07, size * 0.06, size * 0.86, size * 0.67, paint.Darker(0.35))
            .Rectangle(size * 0.11, size * 0.1, size * 0.78, size * 0.59, paint.Lighter(0.2), paint);
        foreach (var hinge in new[] { 0.15, 0.52 })
        {
            safe.LeftWall.Rectangle(size * 0.05, size * hinge, size * 0.07, size * 0.12, Palette.PaleGold);
        }

        var middle = safe.LeftWall.At(size * 0.5, size * 0.4);
        site.Painter.At(middle.X, middle.Y, size * 0.78, degrees: 0, () => SafeWheel(site.Painter));
        return safe;
    }

    private static void NotePile(Site site, double floor)
    {
        foreach (var (x, y) in new[] { (0.4, 0.45), (0.92, 0.45), (0.4, 0.9), (0.92, 0.9) })
        {
            site.NoteBundle(x, y, floor);
        }

        site.NoteBundle(x: 0.66, y: 0.68, floor + 0.17);
    }

    /// <summary>A barn with a green roof and bales in front of its gate.</summary>
    public static void Weed(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.FarmLawn);
        site.Shadow(x: 0.25, y: 0.25, width: 1.35, depth: 1.1, height: 1);
        site.LightPool(0.9, 1.6, radius: 1, Palette.Green, strength: 0.4);

        for (var silo = 0; silo < rank; silo++)
        {
            site.Cylinder(1.62 - silo * 0.5, 0.3, radius: 0.24, height: 1.3, Hue.FeedTank, cap: Cap.Dome(0.24))
                .Hoop(1, Palette.Green, width: 4);
        }

        var back = rank > 0 ? 0.5 : 0.25;
        var barn = site.Block(x: 0.3, back, width: 1.3, depth: 1.4 - back, height: 0.62, Hue.BarnWood);
        barn.RightWall
            .Window(0.16, 0.2, width: 0.26, height: 0.26, WindowLight.Green)
            .Window(0.56, 0.2, width: 0.26, height: 0.26, WindowLight.Green);
        barn.TempleRoof(height: 0.66, Hue.LeafGreen, overhang: 0.09);
        barn.LeftWall
            .Gate(0.36, width: 0.58, height: 0.48, Hue.PaleRust, slats: 2)
            .Line((0.36, 0), (0.94, 0.48), Hue.BarnWood, width: 4)
            .Line((0.36, 0.48), (0.94, 0), Hue.BarnWood, width: 4);
        site.NeonSign((0.95, 1.4, 0.98), Emblem.HempLeaf, Palette.Green, size: 0.66, width: 4);

        site.Crates(0.3, 1.6, Hue.LeafGreen, size: 0.2);
        site.Crates(1.35, 1.6, Hue.LeafGreen, size: 0.18);
    }

    /// <summary>Up to three grey silos over a heap of sacks.</summary>
    public static void Concrete(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.WorksPaving);
        site.Shadow(x: 0.25, y: 0.25, width: 1.4, depth: 1.2, height: 1.4);

        if (rank > 0)
        {
            Silo(site, x: 0.55, y: 0.5, height: 1.3);
            Silo(site, x: 1.3, y: 0.5, height: 1.3);
            site.Pipe([(0.55, 0.5, 1.82), (1.3, 0.5, 1.82)], Hue.SignalYellow);
        }

        if (rank != 1)
        {
            Silo(site, x: 0.9, y: 1.05, height: 1.1);
        }

        var hut = site.Block(x: 1.3, y: 0.95, width: 0.5, depth: 0.5, height: 0.5, Hue.SignalYellow);
        hut.LeftWall.Door(0.12, width: 0.24, height: 0.38);
        hut.RightWall.Window(0.12, 0.18, width: 0.26, height: 0.2);

        for (var sack = 0; sack < 7; sack++)
        {
            var (layer, place) = sack < 4 ? (0, sack) : (1, sack - 4);
            site.Block(
                x: 0.25 + place * 0.27 + layer * 0.13,
                y: 1.6,
                width: 0.24,
                depth: 0.2,
                height: 0.1,
                Hue.PaleSlab,
                Site.Floor + layer * 0.1);
        }
    }

    /// <summary>Girders as thick as a door is high, under a yellow gantry that lifts one more.</summary>
    public static void Steel(Site site, int rank)
    {
        const double Side = 0.36;
        site.Plot(cells: 2, Hue.BluePaving);
        site.Shadow(x: 0.2, y: 0.3, width: 1.5, depth: 1.2, height: 0.9);
        site.LightPool(0.9, 1.4, radius: 1.1, Palette.Cyan, strength: 0.35);

        var top = 1.62 + 0.3 * rank;
        GantryLeg(site, y: 0.2, top);
        for (var layer = 0; layer <= rank; layer++)
        {
            for (var girder = 0; girder < 3 - layer; girder++)
            {
                Girder(site, x: 0.25, y: 0.36 + girder * (Side + 0.04) + layer * 0.2, length: 1.45, Side, Site.Floor + layer * Side, Hue.Steel);
            }
        }

        Girder(site, x: 0.45, y: 0.78, length: 1, Side * 0.8, floor: top - 0.5, Hue.ForgeOrange);
        site.Line([(0.95, 0.92, top - 0.22), (0.95, 0.92, top)], Palette.Lavender, width: 3);
        var beam = site.Block(x: 0.86, y: 0.14, width: 0.18, depth: 1.62, height: 0.14, Hue.SignalYellow, top);
        beam.RightWall.Tube(0.05, 0.07, length: 1.5, Palette.Cyan);
        GantryLeg(site, y: 1.66, top);
    }

    private static void Girder(Site site, double x, double y, double length, double side, double floor, SKColor steel)
    {
        var plate = side * 0.2;
        site.Block(x, y, length, side, plate, steel, floor, footShade: 0.15);
        site.Block(x, y + side * 0.38, length, side * 0.24, side - 2 * plate, steel.Darker(0.5), floor + plate, footShade: 0.5);
        site.Block(x, y, length, side, plate, steel, floor + side - plate, footShade: 0.15);
    }

    private static void GantryLeg(Site site, double y, double height)
    {
        foreach (var foot in new[] { 0.55, 1.35 })
        {
            site.Line([(foot, y, Site.Floor), (0.95, y, height)], Hue.SignalYellow.Darker(0.45), width: 9);
            site.Line([(foot, y, Site.Floor), (0.95, y, height)], Hue.SignalYellow, width: 5);
        }
    }

    private static void Silo(Site site, double x, double y, double height) =>
        site.Cylinder(x, y, radius: 0.32, height, Hue.Concrete, cap: Cap.Cone(0.46))
            .Hoop(height - 0.35, Palette.Amber, width: 5);

    private static void SafeWheel(Painter painter)
    {
        Point middle = (0, 0);
        painter.Oval(0, 0, 17, 21, Palette.DarkGold);
        painter.OvalLine(0, 0, 17, 21, Palette.Gold, width: 5);
        for (var spoke = 0; spoke < 3; spoke++)
        {
            var angle = spoke * Math.PI / 3 + 0.3;
            painter.Line([middle.Around(24, 30, angle), middle.Around(24, 30, angle + Math.PI)], Palette.PaleGold, width: 4);
        }

        painter.Dot(0, 0, 6, Palette.PaleGold);
    }
}
