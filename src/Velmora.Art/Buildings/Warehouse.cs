namespace Velmora.Art.Buildings;

/// <summary>Two brick halls under barrel roofs.</summary>
internal static class Warehouse
{
    public static void Build(Site site)
    {
        site.Plot(cells: 3, Hue.WarehousePaving);
        site.Shadow(x: 0.2, y: 0.2, width: 2.4, depth: 2, height: 1);

        Hall(site, y: 0.25);
        Hall(site, y: 1.25).LeftWall
            .Window(0.2, 0.2, width: 0.34, height: 0.26)
            .Window(0.7, 0.2, width: 0.34, height: 0.26, WindowLight.Dark)
            .Window(1.2, 0.2, width: 0.34, height: 0.26)
            .Window(1.7, 0.2, width: 0.34, height: 0.26);

        site.Crates(0.4, 2.5, Hue.Wood, size: 0.22);
        site.Crates(1, 2.52, Hue.Turquoise, size: 0.22);
        site.Lamp(2.7, 2.7, height: 0.7);
    }

    private static Block Hall(Site site, double y)
    {
        var hall = site.Block(x: 0.25, y, width: 2.2, depth: 1, height: 0.62, Hue.Brick);
        hall.RightWall.Gate(0.18, width: 0.64, height: 0.5, Hue.SignalYellow);
        return hall.BarrelRoof(height: 0.36, Hue.SeaMetal);
    }
}
