namespace Velmora.Art.Buildings;

/// <summary>A sandstone temple under a copper roof, with a gold coin in its gable.</summary>
internal static class Bank
{
    public static void Build(Site site)
    {
        site.Plot(cells: 3, Hue.BankPaving);
        site.Shadow(x: 0.3, y: 0.3, width: 2.2, depth: 2, height: 1.2);

        site.Block(x: 0.35, y: 0.35, width: 2.2, depth: 1.95, height: 0.16, Hue.Sandstone);
        var hall = site.Block(x: 0.5, y: 0.45, width: 1.9, depth: 1.5, height: 0.95, Hue.DarkSandstone, floor: 0.22);
        hall.RightWall.Windows(columns: 4, rows: 1, WindowLights.Busy, margin: 0.2);
        hall.LeftWall.GlassFront(0.3, 0.05, width: 1.3, height: 0.62, panes: 5);
        site.Columns(6, x: 0.55, y: 2.12, length: 1.8, height: 0.95, Hue.Sandstone, floor: 0.22);

        var beam = site.Block(x: 0.4, y: 0.4, width: 2.1, depth: 1.85, height: 0.05, Hue.Sandstone, floor: 1.12);
        beam.TempleRoof(height: 0.5, Hue.Copper, overhang: 0.05, seamEvery: 0.3);
        var gable = beam.LeftWall.At(1, 0.18);
        site.Painter.Coin(gable.X, gable.Y, radius: 17);

        site.Steps(0.7, 2.3, width: 1.5, Hue.Sandstone);
        site.Lamp(0.3, 2.75, height: 0.6, radius: 0.7);
        site.Lamp(2.6, 2.75, height: 0.6, radius: 0.7);
        site.Cypress(2.78, 0.5, size: 0.6);
        site.Cypress(2.78, 1.2, size: 0.6);
    }
}
