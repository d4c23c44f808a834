namespace Velmora.Art.Buildings;

/// <summary>A low glass box with a pink roof, its name in lights and a car at the counter.</summary>
internal static class Diner
{
    public static void Build(Site site)
    {
        site.Plot(cells: 2, Hue.DarkPaving);
        site.Shadow(x: 0.2, y: 0.2, width: 1.5, depth: 1.1, height: 0.7);
        site.LightPool(1, 1.6, radius: 1.3, Palette.Cyan, strength: 0.4);

        var room = site.Block(x: 0.25, y: 0.3, width: 1.5, depth: 1.05, height: 0.66, Hue.Turquoise);
        room.LeftWall.GlassFront(0.08, 0.14, width: 1.34, height: 0.36, panes: 7);
        room.RightWall.GlassFront(0.08, 0.14, width: 0.9, height: 0.36, panes: 4);
        var roof = site.Block(x: 0.18, y: 0.23, width: 1.64, depth: 1.19, height: 0.1, Hue.SignalPink, room.Top);
        roof.LeftWall.Tube(0, 0.05, length: 1.64, Palette.Pink, width: 4);
        roof.RightWall.Tube(0, 0.05, length: 1.19, Palette.Pink, width: 4);

        site.Billboard(0.4, 0.85, width: 1.15, height: 0.5, "DINER", Palette.Cyan, z: 1, foot: 0.84);
        site.Car(0.5, 1.58, Hue.SignalYellow, Heading.UpperLeft);
    }
}
