namespace Velmora.Art.Buildings;

/// <summary>Each shows from afar what is kept in it.</summary>
public static class Storehouses
{
    /// <summary>A safe the size of a house, with bundles of notes that no longer fit.</summary>
    public static void Cash(Site site)
    {
        site.Plot(cells: 2, Hue.BankPaving);
        site.Shadow(x: 0.25, y: 0.25, width: 1.35, depth: 1.25, height: 1.2);
        site.LightPool(0.9, 1.65, radius: 1, Palette.Green, strength: 0.4);

        var safe = site.Block(x: 0.25, y: 0.25, width: 1.35, depth: 1.25, height: 1.05, Hue.SafeGreen);
        safe.LeftWall
            .Rectangle(0.1, 0.08, width: 1.15, height: 0.88, Hue.SafeGreen.Darker(0.35))
            .Rectangle(0.15, 0.13, width: 1.05, height: 0.78, Hue.SafeGreen.Lighter(0.2), Hue.SafeGreen);
        SafeWheel(site, safe.LeftWall.At(0.68, 0.52));
        foreach (var hinge in new[] { 0.2, 0.68 })
        {
            safe.LeftWall.Rectangle(0.07, hinge, width: 0.09, height: 0.16, Palette.Gold);
        }

        safe.RightWall.Letters("CASH", 0.62, 0.42, size: 0.28, Palette.Green, board: Rgb(0x102a3a));
        foreach (var (x, y) in new[] { (0.4, 0.4), (0.9, 0.4), (0.4, 0.8), (0.9, 0.8) })
        {
            site.NoteBundle(x, y, safe.Top);
        }

        site.NoteBundle(x: 0.62, y: 0.6, safe.Top + 0.17);

        site.NoteBundle(x: 0.35, y: 1.62, Site.Floor);
    }

    /// <summary>A barn with a green roof and bales in front of its gate.</summary>
    public static void Weed(Site site)
    {
        site.Plot(cells: 2, Hue.FarmLawn);
        site.Shadow(x: 0.25, y: 0.25, width: 1.35, depth: 1.1, height: 1);
        site.LightPool(0.9, 1.6, radius: 1, Palette.Green, strength: 0.4);

        var barn = site.Block(x: 0.3, y: 0.25, width: 1.3, depth: 1.15, height: 0.62, Hue.BarnWood);
        barn.RightWall
            .Window(0.16, 0.2, width: 0.26, height: 0.26, WindowLight.Green)
            .Window(0.7, 0.2, width: 0.26, height: 0.26, WindowLight.Green);
        barn.TempleRoof(height: 0.66, Hue.LeafGreen, overhang: 0.09);
        barn.LeftWall
            .Gate(0.36, width: 0.58, height: 0.48, Hue.PaleRust, slats: 2)
            .Line((0.36, 0), (0.94, 0.48), Hue.BarnWood, width: 4)
            .Line((0.36, 0.48), (0.94, 0), Hue.BarnWood, width: 4);
        site.NeonSign((0.95, 1.4, 0.98), Emblem.HempLeaf, Palette.Green, size: 0.66, width: 4);

        site.Crates(0.3, 1.6, Hue.LeafGreen, size: 0.2);
        site.Crates(1.35, 1.6, Hue.LeafGreen, size: 0.18);
    }

    /// <summary>Three grey silos over a heap of sacks.</summary>
    public static void Concrete(Site site)
    {
        site.Plot(cells: 2, Hue.WorksPaving);
        site.Shadow(x: 0.25, y: 0.25, width: 1.4, depth: 1.2, height: 1.4);

        Silo(site, x: 0.55, y: 0.5, height: 1.3);
        Silo(site, x: 1.3, y: 0.5, height: 1.3);
        site.Pipe([(0.55, 0.5, 1.62), (1.3, 0.5, 1.62)], Hue.SignalYellow);
        Silo(site, x: 0.9, y: 1.05, height: 1.1);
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

    /// <summary>Shelves of girders under a blue roof, and a crab crane over them.</summary>
    public static void Steel(Site site)
    {
        site.Plot(cells: 2, Hue.BluePaving);
        site.Shadow(x: 0.2, y: 0.3, width: 1.5, depth: 1.2, height: 1.1);

        var back = site.Block(x: 0.2, y: 0.25, width: 1.5, depth: 0.1, height: 1, Hue.MillBlue);
        back.LeftWall.Rectangle(0, 0, width: 1.5, height: 1, Rgb(0x2a3f9a), Rgb(0x1a2258));
        for (var shelf = 0; shelf < 3; shelf++)
        {
            var floor = Site.Floor + shelf * 0.3;
            site.Block(x: 0.22, y: 0.4, width: 1.42, depth: 0.6, height: 0.04, Hue.SignalYellow, floor);
            for (var girder = 0; girder < 3; girder++)
            {
                var y = 0.45 + girder * 0.18;
                site.Block(x: 0.28, y, width: 1.32, depth: 0.13, height: 0.14, Rgb(0xa8bcff), floor + 0.04);
            }
        }

        foreach (var x in new[] { 0.22, 0.92, 1.62 })
        {
            site.Block(x, y: 1, width: 0.07, depth: 0.07, height: 1, Hue.SignalYellow);
        }

        var roof = site.Block(x: 0.12, y: 0.18, width: 1.68, depth: 1.02, height: 0.1, Hue.SteelBlue, floor: 1.08);
        roof.LeftWall.Tube(0, 0.05, length: 1.68, Palette.Cyan, width: 4);
        roof.RightWall.Tube(0, 0.05, length: 1.02, Palette.Cyan, width: 4);
        Point middle = new Spot(0.96, 0.69, roof.Top + 0.3);
        site.Painter.Glow(middle.X, middle.Y, 50, Palette.Cyan, strength: 0.4);
        site.Block(x: 0.5, y: 0.6, width: 0.92, depth: 0.34, height: 0.1, Rgb(0xc8d6ff), roof.Top);
        site.Block(x: 0.5, y: 0.72, width: 0.92, depth: 0.1, height: 0.2, Rgb(0xc8d6ff), roof.Top + 0.1);
        site.Block(x: 0.5, y: 0.6, width: 0.92, depth: 0.34, height: 0.1, Rgb(0xc8d6ff), roof.Top + 0.3);

        site.Girders(0.4, 1.5, length: 1, girders: 3, layers: 2, Rgb(0x8fa6ee));
    }

    private static void Silo(Site site, double x, double y, double height) =>
        site.Cylinder(x, y, radius: 0.32, height, Hue.Concrete, cap: Cap.Cone(0.26))
            .Hoop(height - 0.35, Palette.Amber, width: 5);

    private static void SafeWheel(Site site, Point middle)
    {
        var painter = site.Painter;
        painter.Oval(middle.X, middle.Y, 17, 21, Palette.DarkGold);
        painter.OvalLine(middle.X, middle.Y, 17, 21, Palette.Gold, width: 5);
        for (var spoke = 0; spoke < 3; spoke++)
        {
            var angle = spoke * Math.PI / 3 + 0.3;
            painter.Line(
                [middle.Around(24, 30, angle), middle.Around(24, 30, angle + Math.PI)], Palette.PaleGold, width: 4);
        }

        painter.Dot(middle.X, middle.Y, 6, Palette.PaleGold);
    }
}
