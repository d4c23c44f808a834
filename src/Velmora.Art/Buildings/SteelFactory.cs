namespace Velmora.Art.Buildings;

/// <summary>A mill with a sawtooth roof, smoking chimneys and the glow of the furnace behind its gate.</summary>
internal static class SteelFactory
{
    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.BluePaving);
        site.Shadow(x: 0.2, y: 0.2, width: 2.3, depth: 2, height: 1.4);
        for (var chimney = 0; chimney <= rank; chimney++)
        {
            Chimney(
                site, x: 0.5 + chimney * 0.6, height: 2.35 - chimney * 0.35 + rank * 0.1, smoke: 1.1 - chimney * 0.2);
        }

        var mill = site.Block(x: 0.2, y: 0.75, width: 2.25, depth: 1.45, height: 0.95, Hue.MillBlue);
        mill.SawtoothRoof(height: 0.42, teeth: 3, Hue.SteelBlue);
        mill.LeftWall
            .Window(0.14, 0.45, width: 0.3, height: 0.3)
            .Window(0.52, 0.45, width: 0.3, height: 0.3)
            .Tube(0.06, 0.86, length: 2.1, Palette.Amber);
        FurnaceGate(mill.LeftWall, x: 1.05);
        site.LightPool(1.7, 2.5, radius: 0.85, Rgb(0xff7a2a), strength: 0.75);
        mill.RightWall
            .Window(0.15, 0.45, width: 0.3, height: 0.3)
            .Window(0.57, 0.45, width: 0.3, height: 0.3)
            .Window(1, 0.45, width: 0.3, height: 0.3, WindowLight.Dark)
            .Tube(0.05, 0.86, length: 1.35, Palette.Amber);

        site.Girders(0.25, 2.42, length: 0.75, girders: 3, layers: 2, Rgb(0x8fa6ee));
        site.Girders(1.85, 2.5, length: 0.85, girders: 2, layers: 2, Rgb(0xb7c6ff));
        site.Cylinder(2.72, 0.5, radius: 0.17, height: 0.75, Hue.Steel, cap: Cap.Dome(0.12));
        site.Pipe([(2.72, 0.7, 0.5), (2.72, 1.6, 0.5)], Rgb(0xffb37a), width: 7);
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
