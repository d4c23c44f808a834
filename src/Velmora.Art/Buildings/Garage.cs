namespace Velmora.Art.Buildings;

/// <summary>Two yellow gates, a neon wrench on the roof and a car that waits for its turn.</summary>
internal static class Garage
{
    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.WorkshopPaving);
        site.Shadow(x: 0.2, y: 0.2, width: 1.5, depth: 1.2, height: 0.8);

        var workshop = site.Block(x: 0.25, y: 0.25, width: 1.5, depth: 1.1, height: 0.8 + 0.5 * rank, Hue.GarageBlue);
        workshop.LeftWall
            .Gate(0.12, width: 0.56, height: 0.52, Hue.SignalYellow)
            .Gate(0.82, width: 0.56, height: 0.52, Hue.SignalYellow)
            .Tube(0.06, 0.7, length: 1.38, Palette.Amber);
        workshop.RightWall
            .Window(0.15, 0.28, width: 0.32, height: 0.28)
            .Window(0.62, 0.28, width: 0.32, height: 0.28);
        for (var floor = 0; floor < rank; floor++)
        {
            workshop.LeftWall.GlassFront(0.12, 0.86 + floor * 0.5, width: 1.26, height: 0.28, panes: 5, WindowLight.Blue);
            workshop.RightWall.GlassFront(0.12, 0.86 + floor * 0.5, width: 0.86, height: 0.28, panes: 3, WindowLight.Blue);
        }

        workshop.Parapet();
        site.AirConditioner(0.4, 0.4, workshop.Deck, size: 0.28);
        site.NeonSign((1.2, 0.8, workshop.Top + 0.49), Emblem.Wrench, Palette.Amber, size: 0.66, width: 5);

        site.Car(0.35, 1.5, Rgb(0xe8425a), Heading.UpperLeft);
        for (var tyre = 0; tyre < 3; tyre++)
        {
            site.Cylinder(1.62, 1.72, radius: 0.12, height: 0.07, Rgb(0x2c2560), Site.Floor + tyre * 0.07);
        }
    }
}
