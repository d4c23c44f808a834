namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>The last bed before the desert, or the first.</summary>
internal static class DesertMotel
{
    private static readonly SKColor Plaster = Rgb(0xd87a5c);

    private static readonly SKPath Cactus = new Pen(50, 96)
        .LineTo(50, 8)
        .MoveTo(50, 66)
        .BendTo(18, 66, 18, 34)
        .MoveTo(50, 54)
        .BendTo(82, 54, 82, 24);

    public static void Build(Site site)
    {
        site.Shadow(x: 0.3, y: 0.3, width: 3.6, depth: 3.3, height: 1);
        var back = site.Block(x: 0.3, y: 0.3, width: 3.6, depth: 0.95, height: 0.95, Plaster);
        Rooms(back.LeftWall, perFloor: 6);
        back.Parapet();
        var side = site.Block(x: 0.3, y: 1.25, width: 0.95, depth: 2.3, height: 0.95, Plaster);
        Rooms(side.RightWall, perFloor: 4);
        side.LeftWall.Windows(columns: 2, rows: 2, WindowLights.Evening);
        side.Parapet();
        site.Pool(1.9, 1.9, width: 1.2, depth: 0.8);
        site.Car(3.3, 1.7, Hue.SeaMetal, Heading.LowerLeft, isParked: true);
        site.Car(3.3, 2.6, Palette.Red, Heading.LowerLeft, isParked: true);
        Sign(site);
    }

    /// <summary>A door and a window each, on two floors.</summary>
    private static void Rooms(Wall wall, int perFloor)
    {
        var step = wall.Width / perFloor;
        for (var i = 0; i < perFloor * 2; i++)
        {
            var (floor, room) = Math.DivRem(i, perFloor);
            var (x, y) = (room * step + 0.06, floor * 0.47);
            wall.Rectangle(x, y, width: 0.17, height: 0.32, (room % 2 == 0 ? Palette.Cyan : Palette.Pink).Darker(0.2))
                .Window(x + 0.22, y + 0.12, width: 0.2, height: 0.18, i % 3 == 0 ? WindowLight.Dark : WindowLight.Warm);
        }

        wall.Line((0, 0.46), (wall.Width, 0.46), Rgb(0xffe0c8), width: 4);
    }

    private static void Sign(Site site)
    {
        site.Line([(3.6, 3.5, 0), (3.6, 3.5, 2.6)], Rgb(0x2a1650), width: 17);
        site.Line([(3.58, 3.52, 0), (3.58, 3.52, 2.6)], Rgb(0xffb3a0), width: 4);
        Point sign = new Spot(3.6, 3.5, 2.5);
        site.Painter.NeonBoard("MOTEL", sign.X, sign.Y, width: 210, height: 88, Palette.Cyan);
        site.Painter.Glow(sign.X, sign.Y - 120, 130, Palette.Green, strength: 0.45);
        site.Painter.Tube(Cactus.Placed(sign.X - 62, sign.Y - 170, 1.24), Palette.Green, width: 12);
    }
}
