namespace Velmora.Art.Isometric.Props;

/// <summary>Where a car drives to, as the viewer sees it.</summary>
public enum Heading
{
    LowerRight,
    LowerLeft,
    UpperLeft,
    UpperRight,
}

/// <summary>What distinguishes a car from others, in cells.</summary>
public sealed record CarModel(SKColor Paint)
{
    public const double Width = 0.3;

    public double Length { get; init; } = 0.62;

    public double BodyHeight { get; init; } = 0.13;

    /// <summary>From where to where, counted from the tail.</summary>
    public (double Start, double End) Cabin { get; init; } = (0.13, 0.44);

    public double CabinHeight { get; init; } = 0.11;

    public SKColor? RoofSign { get; init; }

    public SKColor? Stripe { get; init; }

    public static implicit operator CarModel(SKColor paint) => new(paint);

    public (double X, double Y) SizeAlong(Heading heading) =>
        heading is Heading.LowerRight or Heading.UpperLeft ? (Length, Width) : (Width, Length);
}

public static class Vehicles
{
    private static readonly SKColor Tyre = Rgb(0x0f0b2c);

    /// <summary>
    /// A car with its lights on, unless it is parked. Coming nearer it shows its headlights, going away its tail lights.
    /// </summary>
    public static void Car(this Site site, double x, double y, CarModel car, Heading heading, bool isParked = false)
    {
        var (length, width) = (car.Length, CarModel.Width);
        var alongX = heading is Heading.LowerRight or Heading.UpperLeft;
        var comesNearer = heading is Heading.LowerRight or Heading.LowerLeft;
        Spot Place(double along, double across, double z) =>
            alongX ? (x + along, y + across, z) : (x + across, y + along, z);
        Block Body(double along, double across, double z, double bodyLength, double height, Material paint)
        {
            var (corner, bodyWidth) = (Place(along, across, z), width - 2 * across);
            var (bodyX, bodyY) = alongX ? (bodyLength, bodyWidth) : (bodyWidth, bodyLength);
            return site.Block(corner.X, corner.Y, bodyX, bodyY, height, paint, corner.Z, footShade: 0.3);
        }

        var (sizeX, sizeY) = car.SizeAlong(heading);
        site.Floorplate(x - 0.04, y - 0.02, sizeX + 0.1, sizeY + 0.06, Palette.Ink.Opacity(0.5), z: 0);
        if (comesNearer && !isParked)
        {
            site.Face(
                [
                    Place(length, 0.02, 0),
                    Place(length, width - 0.02, 0),
                    Place(length + 1, width + 0.22, 0),
                    Place(length + 1, -0.22, 0),
                ],
                Brush.Between(
                    Place(length, 0, 0),
                    Place(length + 1, 0, 0),
                    Palette.Lamp.Opacity(0.55),
                    Palette.Lamp.Opacity(0)));
        }

        var paint = Material.Of(car.Paint);
        var glass = paint with { Left = Rgb(0x8fb4ff), Right = Rgb(0x33408f), Top = paint.Top.Lighter(0.1) };
        var body = Body(0, 0, 0.05, length, car.BodyHeight, paint);
        if (car.Stripe is { } stripe)
        {
            var (from, to) = (Place(0, width / 2, body.Top), Place(length, width / 2, body.Top));
            site.Line([from, to], stripe, width: 6);
        }

        // A car that comes nearer has its cabin towards its tail, which is the far end then.
        var (start, end) = comesNearer ? car.Cabin : (length - car.Cabin.End, length - car.Cabin.Start);
        var cabin = Body(start, 0.03, body.Top, end - start, car.CabinHeight, glass);
        if (car.RoofSign is { } sign)
        {
            Body((start + end) / 2 - 0.04, 0.08, cabin.Top, bodyLength: 0.08, height: 0.06, sign);
        }

        foreach (var axle in new[] { 0.13, length - 0.13 })
        {
            Point wheel = Place(axle, width, 0.06);
            site.Painter.Oval(wheel.X, wheel.Y, 5.4, 6.4, Tyre);
            site.Painter.Oval(wheel.X, wheel.Y, 2.2, 2.8, Rgb(0x8f86d8));
        }

        var light = comesNearer ? Palette.Lamp : Palette.Red;
        foreach (var side in new[] { 0.05, 0.25 })
        {
            Point lamp = Place(length, side, 0.13);
            if (!isParked)
            {
                site.Painter.Glow(lamp.X, lamp.Y, 11, light, strength: 0.9);
            }

            site.Painter.Dot(lamp.X, lamp.Y, 2.8, isParked ? light.Darker(0.45) : light.Lighter(0.5));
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
