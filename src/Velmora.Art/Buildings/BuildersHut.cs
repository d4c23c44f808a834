namespace Velmora.Art.Buildings;

/// <summary>Two stacked site cabins under a giant helmet, with planks and cones in the yard.</summary>
internal static class BuildersHut
{
    public static void Build(Site site)
    {
        site.Plot(cells: 2, Hue.Earth);
        site.Shadow(x: 0.2, y: 0.25, width: 1.5, depth: 1, height: 1.2);
        site.LightPool(1, 1.5, radius: 1.2, Palette.Amber, strength: 0.45);

        var office = site.Block(x: 0.2, y: 0.35, width: 1.5, depth: 0.8, height: 0.56, Hue.SignalYellow);
        office.LeftWall
            .Rectangle(0, 0.02, width: 1.5, height: 0.07, Rgb(0x3a2a5c))
            .Door(0.14, width: 0.26, height: 0.42)
            .Window(0.56, 0.2, width: 0.34, height: 0.24)
            .Window(1.02, 0.2, width: 0.34, height: 0.24);
        office.RightWall.Window(0.24, 0.2, width: 0.34, height: 0.24);

        var canteen = site.Block(x: 0.2, y: 0.4, width: 1.05, depth: 0.7, height: 0.5, Hue.CabinBlue, office.Top);
        canteen.LeftWall
            .Window(0.14, 0.16, width: 0.32, height: 0.22)
            .Window(0.58, 0.16, width: 0.32, height: 0.22, WindowLight.Dark);
        canteen.RightWall.Door(0.22, width: 0.24, height: 0.38);
        site.Fence(canteen.Right, 1.12, length: 0.44, Hue.Scaffold, height: office.Top + 0.18);
        Helmet(site, x: 0.72, y: 0.72, canteen.Top);

        Planks(site);
        foreach (var (x, y) in new[] { (1.78, 1.3), (1.78, 1.58), (1.5, 1.8) })
        {
            site.TrafficCone(x, y);
        }
    }

    private static void Helmet(Site site, double x, double y, double floor)
    {
        var shell = Rgb(0xffb020);
        site.Cylinder(x, y, radius: 0.46, height: 0.05, shell, floor);
        site.Cylinder(x, y, radius: 0.35, height: 0.08, shell, floor + 0.05, cap: Cap.Dome(0.34));
        Point front = new Spot(x, y, floor + 0.1);
        SKPath ridge = new Pen(front.X - 8, front.Y + 24).BendTo(front.X - 16, front.Y - 34, front.X + 8, front.Y - 34);
        site.Painter.Stroke(ridge, Rgb(0xfff0b8), width: 7);
    }

    private static void Planks(Site site)
    {
        for (var layer = 0; layer < 3; layer++)
        {
            site.Block(
                x: 0.25,
                y: 1.5 + layer * 0.03,
                width: 0.85,
                depth: 0.3 - layer * 0.06,
                height: 0.06,
                Hue.PaleRust,
                Site.Floor + layer * 0.06);
        }
    }
}
