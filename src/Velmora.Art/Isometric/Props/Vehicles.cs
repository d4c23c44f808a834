namespace Velmora.Art.Isometric.Props;

/// <summary>Where a car drives to, as the viewer sees it.</summary>
public enum Heading
{
    LowerRight,
    LowerLeft,
    UpperLeft,
    UpperRight,
}

public static class Vehicles
{
    private const double Length = 0.62;
    private const double Width = 0.3;
    private static readonly SKColor Tyre = Rgb(0x0f0b2c);

    /// <summary>A car with its lights on. Coming nearer it shows its headlights, going away its tail lights.</summary>
    public static void Car(this Site site, double x, double y, SKColor colour, Heading heading)
    {
        var alongX = heading is Heading.LowerRight or Heading.UpperLeft;
        var comesNearer = heading is Heading.LowerRight or Heading.LowerLeft;
        Spot Place(double along, double across, double z) =>
            alongX ? (x + along, y + across, z) : (x + across, y + along, z);
        void Body(Spot corner, double length, double width, double height, Material paint)
        {
            var (sizeX, sizeY) = alongX ? (length, width) : (width, length);
            site.Block(corner.X, corner.Y, sizeX, sizeY, height, paint, corner.Z, footShade: 0.3);
        }

        var (sizeX, sizeY) = alongX ? (Length, Width) : (Width, Length);
        site.Floorplate(x - 0.04, y - 0.02, sizeX + 0.1, sizeY + 0.06, Palette.Ink.Opacity(0.5), z: 0);
        if (comesNearer)
        {
            site.Face(
                [
                    Place(Length, 0.02, 0),
                    Place(Length, Width - 0.02, 0),
                    Place(Length + 1, Width + 0.22, 0),
                    Place(Length + 1, -0.22, 0),
                ],
                Brush.Between(
                    Place(Length, 0, 0),
                    Place(Length + 1, 0, 0),
                    Palette.Lamp.Opacity(0.55),
                    Palette.Lamp.Opacity(0)));
        }

        var paint = Material.Of(colour);
        var glass = paint with { Left = Rgb(0x8fb4ff), Right = Rgb(0x33408f), Top = paint.Top.Lighter(0.1) };
        Body(Place(0, 0, 0.05), Length, Width, height: 0.13, paint);
        Body(Place(0.13, 0.03, 0.18), Length / 2, Width - 0.06, height: 0.11, glass);

        var light = comesNearer ? Palette.Lamp : Palette.Red;
        foreach (var side in new[] { 0.05, 0.25 })
        {
            Point lamp = Place(Length, side, 0.13);
            site.Painter.Glow(lamp.X, lamp.Y, 11, light, strength: 0.9);
            site.Painter.Dot(lamp.X, lamp.Y, 2.8, light.Lighter(0.5));
        }
    }

    /// <summary>A concrete mixer, driving to the lower right.</summary>
    public static void ConcreteMixer(this Site site, double x, double y, SKColor cabin)
    {
        var painter = site.Painter;
        site.Block(x, y, 0.95, 0.4, 0.12, Hue.Indigo);
        site.Block(x + 0.68, y + 0.02, 0.26, 0.36, 0.3, cabin, floor: 0.18)
            .RightWall.Rectangle(0.04, 0.13, 0.28, 0.12, Rgb(0xbfeaff));

        Point middle = new Spot(x + 0.33, y + 0.2, 0.42);
        var drum = Shape.Oval(middle.X, middle.Y, 40, 24).Turned(30, middle);
        var band = Shape.Rectangle(middle.X - 5, middle.Y - 40, 10, 80).Turned(18, middle);
        painter.TwoTone(drum, Rgb(0xd3ccf5), Rgb(0x6259aa), width: 12, height: 10);
        painter.Rim(drum, Palette.Cyan, width: 3);
        painter.Fill(drum.Within(band), cabin.Opacity(0.9));

        foreach (var axle in new[] { 0.14, 0.4, 0.8 })
        {
            Point wheel = new Spot(x + axle, y + 0.4, 0.07);
            painter.Oval(wheel.X, wheel.Y, 8, 10, Tyre);
            painter.Oval(wheel.X, wheel.Y, 3.4, 4.4, Rgb(0x8f86d8));
        }
    }

    /// <summary>An ambulance with its blue lights on, its side to the lower left.</summary>
    public static void Ambulance(this Site site, double x, double y)
    {
        var van = site.Block(x, y, 0.8, 0.36, 0.34, Rgb(0xe4e2ff), floor: 0.1);
        van.LeftWall
            .Rectangle(0, 0.1, 0.8, 0.08, Palette.Pink)
            .Rectangle(0.5, 0.18, 0.22, 0.12, Rgb(0x4a59b8));
        van.RightWall.Rectangle(0.04, 0.14, 0.28, 0.14, Rgb(0x9fe4ff));
        site.Bulbs(2, (x + 0.45, y + 0.35, 0.47), (x + 0.75, y + 0.05, 0.47), Palette.Cyan, radius: 4);
    }
}
