namespace Velmora.Art.Buildings;

/// <summary>A grey block of cells behind a wall, with two towers that see everything.</summary>
internal static class Jail
{
    private static readonly SKColor Stone = Rgb(0x8f9ac0);

    public static void Build(Site site)
    {
        site.Plot(cells: 4, Hue.WorksPaving);
        site.Shadow(x: 0.3, y: 0.3, width: 3.2, depth: 3, height: 1);
        site.Block(x: 0.2, y: 0.2, width: 3.4, depth: 0.12, height: 0.62, Stone);
        site.Block(x: 0.2, y: 0.2, width: 0.12, depth: 3.2, height: 0.62, Stone);
        Tower(site, x: 0.15, y: 0.15, lean: -150);

        var cells = site.Block(x: 0.85, y: 0.75, width: 2.1, depth: 1.5, height: 1.6, Stone);
        Bars(cells.LeftWall, columns: 5);
        Bars(cells.RightWall, columns: 4);
        cells.Parapet();
        site.AirConditioner(1.1, 1, cells.Deck);
        site.AirConditioner(1.1, 1.5, cells.Deck);
        site.Billboard(1.4, 1.6, width: 1.35, height: 0.6, "JAIL", Palette.Red, z: cells.Top + 0.2, foot: cells.Deck);

        site.Floorplate(1, 2.45, width: 1.4, depth: 0.75, Rgb(0x5a4f8c));
        site.Line([(1.7, 2.45, Site.Floor), (1.7, 3.2, Site.Floor)], Palette.White.Opacity(0.4), width: 3);

        Wall(site, site.Block(x: 3.48, y: 0.2, width: 0.12, depth: 3.2, height: 0.62, Stone).RightWall);
        var front = site.Block(x: 0.2, y: 3.4, width: 3.4, depth: 0.12, height: 0.62, Stone);
        Wall(site, front.LeftWall);
        front.LeftWall
            .Gate(1.35, width: 0.7, height: 0.5, Hue.SignalYellow, slats: 2)
            .Rectangle(0.5, 0.26, width: 0.5, height: 0.12, Palette.Red)
            .Rectangle(2.4, 0.26, width: 0.5, height: 0.12, Palette.Red);
        Tower(site, x: 3.25, y: 3.2, lean: 300);
    }

    private static void Bars(Wall wall, int columns)
    {
        var step = wall.Width / columns;
        for (var i = 0; i < columns * 3; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var (x, y) = (column * step + step * 0.24, 0.18 + row * 0.47);
            wall.Window(x, y, step * 0.52, height: 0.28, i % 4 == 1 ? WindowLight.Dark : WindowLight.Warm);
            for (var bar = 1; bar < 4; bar++)
            {
                var place = x + step * 0.13 * bar;
                wall.Line((place, y), (place, y + 0.28), Palette.Ink.Opacity(0.85), width: 2.4);
            }
        }
    }

    /// <summary>Barbed wire along its top.</summary>
    private static void Wall(Site site, Wall wall)
    {
        for (var x = 0.08; x < wall.Width; x += 0.14)
        {
            var loop = wall.At(x, wall.Height + 0.06);
            site.Painter.Ring(loop.X, loop.Y, 5.5, Palette.Lavender.Opacity(0.8), width: 1.6);
        }
    }

    private static void Tower(Site site, double x, double y, double lean)
    {
        var shaft = site.Block(x, y, width: 0.42, depth: 0.42, height: 1.35, Stone);
        var cabin = site.Block(x - 0.07, y - 0.07, width: 0.56, depth: 0.56, height: 0.36, Hue.Indigo, shaft.Top);
        cabin.LeftWall.GlassFront(0.05, 0.08, width: 0.46, height: 0.2, panes: 3);
        cabin.RightWall.GlassFront(0.05, 0.08, width: 0.46, height: 0.2, panes: 3);
        cabin.PyramidRoof(height: 0.28, Hue.SignalPink);
        site.SkyBeam((x + 0.2, y + 0.2, cabin.Top + 0.3), lean, length: 230, strength: 0.3);
    }
}
