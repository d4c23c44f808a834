namespace Velmora.Art.Buildings;

/// <summary>
/// A mill with a sawtooth roof, smoking chimneys and the glow of the furnace behind its gate. It gets longer, then higher, with
/// a blast furnace beside it.
/// </summary>
internal static class SteelFactory
{
    public static void Build(Site site, int rank)
    {
        var length = rank == 0 ? 1.55 : 2.25;
        var height = rank == 2 ? 1.4 : 0.95;
        site.Plot(cells: 3, Hue.BluePaving);
        site.Shadow(x: 0.2, y: 0.2, length, depth: 2, height: 1.4);
        for (var chimney = 0; chimney <= rank; chimney++)
        {
            Chimney(site, x: 0.5 + chimney * 0.6, height: height + 1.4 - chimney * 0.35, smoke: 1.1 - chimney * 0.2);
        }

        var mill = site.Block(x: 0.2, y: 0.75, length, depth: 1.45, height, Hue.MillBlue);
        mill.SawtoothRoof(height: 0.42, teeth: rank == 0 ? 2 : 3, Hue.SteelBlue);
        mill.LeftWall.Window(0.14, 0.45, width: 0.3, height: 0.3).Tube(0.06, 0.86, length - 0.15, Palette.Amber);
        mill.RightWall
            .Window(0.15, 0.45, width: 0.3, height: 0.3)
            .Window(0.57, 0.45, width: 0.3, height: 0.3)
            .Window(1, 0.45, width: 0.3, height: 0.3, WindowLight.Dark)
            .Tube(0.05, 0.86, length: 1.35, Palette.Amber);
        if (rank > 0)
        {
            mill.LeftWall.Window(0.52, 0.45, width: 0.3, height: 0.3);
        }

        if (rank == 2)
        {
            mill.LeftWall.GlassFront(0.14, 0.98, length - 0.28, height: 0.28, panes: 9);
            mill.RightWall.GlassFront(0.12, 0.98, width: 1.2, height: 0.28, panes: 5);
        }

        FurnaceGate(mill.LeftWall, length - 1.2);
        site.LightPool(length - 0.55, 2.5, radius: 0.85, Rgb(0xff7a2a), strength: 0.75);
        site.Girders(0.25, 2.42, length: 0.75, girders: 3, layers: 2, Rgb(0x8fa6ee));
        if (rank == 0)
        {
            site.Heap(2.25, 1.3, radius: 0.34, height: 0.4, Hue.Rust);
            site.Heap(2.4, 2, radius: 0.26, height: 0.28, Hue.Rust);
            return;
        }

        site.Girders(1.85, 2.5, length: 0.85, girders: 2, layers: 2, Rgb(0xb7c6ff));
        if (rank == 1)
        {
            site.Cylinder(2.72, 0.5, radius: 0.17, height: 0.75, Hue.Steel, cap: Cap.Dome(0.12));
            site.Pipe([(2.72, 0.7, 0.5), (2.72, 1.6, 0.5)], Rgb(0xffb37a), width: 7);
        }
        else
        {
            BlastFurnace(site, x: 2.7, y: 1.3);
        }
    }

    private static void BlastFurnace(Site site, double x, double y)
    {
        site.Cylinder(x, y, radius: 0.24, height: 1.5, Hue.Rust, topRadius: 0.15)
            .Hoop(0.4, Palette.Gold)
            .Hoop(0.9, Palette.Gold);
        Point mouth = new Spot(x, y, 1.56);
        site.Painter.Glow(mouth.X, mouth.Y, 60, Palette.Amber, strength: 0.9);
        site.Painter.Oval(mouth.X, mouth.Y, 12, 8, Palette.PaleGold);
        site.LightPool(x, y + 0.3, radius: 0.6, Palette.Amber, strength: 0.5);
    }

    private static void Chimney(Site site, double x, double height, double smoke)
    {
        site.Cylinder(x, 0.45, radius: 0.2, height, Hue.Chimney, topRadius: 0.15)
            .Hoop(height - 0.21, Palette.Red, width: 6);
        site.Smoke((x, 0.45, height + 0.1), smoke, Rgb(0xffb58a));
    }

    private static void FurnaceGate(Wall wall, double x)
    {
        wall.Rectangle(x - 0.04, 0, width: 1.03, height: 0.75, Palette.Ink.Opacity(0.7));
        wall.Rectangle(x, 0, width: 0.95, height: 0.7, top: Rgb(0xfff6c9), bottom: Rgb(0xff6a2a));
        wall.Rectangle(x, 0.52, width: 0.95, height: 0.18, Rgb(0x33276f));
        for (var bar = 0; bar < 4; bar++)
        {
            wall.Rectangle(x + 0.13 + bar * 0.21, 0, width: 0.035, height: 0.52, Rgb(0x7a2030).Opacity(0.55));
        }
    }
}
