namespace Velmora.Art.Isometric.Props;

/// <summary>All that has wheels.</summary>
public static class Vehicles
{
    internal static readonly SKColor Tyre = Rgb(0x0f0b2c);

    /// <summary>
    /// A car with its lights on, unless it is parked. Coming nearer it shows its headlights, going away its tail lights.
    /// </summary>
    public static void Car(this Site site, double x, double y, CarModel car, Heading heading, bool isParked = false)
    {
        var drawing = new CarDrawing(site, x, y, car, heading);
        drawing.DrawShadow();
        if (!isParked)
        {
            drawing.DrawHeadlights();
        }

        drawing.DrawBody();
        drawing.DrawWheels();
        drawing.DrawLamps(isParked);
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
