namespace Velmora.Art.Buildings;

/// <summary>A slim tower with an upright neon sign, a striped awning and a water tank.</summary>
internal static class Hotel
{
    public static void Build(Site site)
    {
        site.Plot(cells: 2, Hue.DarkPaving);
        site.Shadow(x: 0.2, y: 0.2, width: 1.5, depth: 1.4, height: 2.4);

        var tower = site.Block(x: 0.3, y: 0.25, width: 1.35, depth: 1.35, height: 2.55, Hue.Rust);
        tower.LeftWall
            .Windows(columns: 3, rows: 5, WindowLights.Evening, margin: 0.12, gap: 0.14, rowGap: 0.16, above: 0.5)
            .GlassFront(0.5, 0.04, width: 0.75, height: 0.4, panes: 3)
            .Awning(0.45, 0.5, width: 0.85, reach: 0.22, Rgb(0xe8325a), stripe: Rgb(0xffe3ea), strips: 6);
        tower.RightWall
            .Windows(columns: 3, rows: 5, WindowLights.Busy, margin: 0.12, gap: 0.14, rowGap: 0.16, above: 0.5)
            .Window(0.2, 0.1, width: 0.4, height: 0.3)
            .Window(0.75, 0.1, width: 0.4, height: 0.3);

        var cornice = site.Block(x: 0.22, y: 0.17, width: 1.51, depth: 1.51, height: 0.09, Hue.PaleRust, tower.Top);
        cornice.Parapet();
        site.Cylinder(0.65, 0.55, radius: 0.25, height: 0.42, Hue.Wood, floor: 2.85, cap: Cap.Cone(0.4));
        site.AirConditioner(1.2, 0.5, cornice.Deck, size: 0.28);
        tower.LeftWall.UprightSign("HOTEL", 0.09, top: 2.38, size: 0.27, Palette.Cyan);
        site.Tree(1.8, 1.75, size: 0.5);
    }
}
