namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>The biggest slot machine in the world has 800 rooms.</summary>
internal static class JackpotHotel
{
    public static void Build(Site site)
    {
        site.Shadow(x: 0.5, y: 0.6, width: 3, depth: 2.6, height: 2);
        var machine = site.Block(x: 0.5, y: 0.7, width: 3, depth: 2.1, height: 3.1, Rgb(0x8a3fd0));
        machine.RightWall.Windows(columns: 5, rows: 6, WindowLights.Lounge, gap: 0.13);
        machine.LeftWall.Rectangle(0.28, 1.15, width: 2.44, height: 1.15, Palette.Gold, Palette.DarkGold);
        foreach (var x in new[] { 0.38, 1.17, 1.96 })
        {
            machine.LeftWall.Rectangle(
                x, 1.25, width: 0.66, height: 0.95, Rgb(0xffffff), Rgb(0xcfc4ff)).Letters("7", x + 0.33, 1.42, size: 0.62, Palette.Red);
        }

        machine.LeftWall
            .Letters("JACKPOT", 1.5, 2.55, size: 0.36, Palette.Gold, board: Rgb(0x2a0f58))
            .GlassFront(0.2, 0.1, width: 2.6, height: 0.42, panes: 9)
            .Tube(0.1, 0.72, length: 2.8, Palette.Cyan)
            .Tube(0.1, 0.9, length: 2.8, Palette.Pink);
        site.Block(x: 0.35, y: 0.55, width: 3.3, depth: 2.4, height: 0.26, Hue.Raspberry, machine.Top).Parapet();
        site.NeonSign((2, 1.7, machine.Top + 1), Shape.Star(50, 54, 46), Palette.Gold, size: 1.5, width: 9);
        site.Bulbs(14, (0.35, 2.95, machine.Top + 0.1), (3.65, 2.95, machine.Top + 0.1), Palette.Lamp);
        site.Bulbs(10, (3.65, 2.95, machine.Top + 0.1), (3.65, 0.55, machine.Top + 0.1), Palette.Lamp);
        site.Line([(3.6, 1.8, 1.2), (4.1, 1.8, 1.4), (4.1, 1.8, 2.6)], Rgb(0xd9d2ff), width: 12);
        Point knob = new Spot(4.1, 1.8, 2.7);
        site.Painter.Dot(knob.X, knob.Y, 27, Brush.Ball(Rgb(0xffa0b0), Palette.Red, Rgb(0x9a1038)));
    }
}
