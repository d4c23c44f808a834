namespace Velmora.Art.Isometric.Props;

/// <summary>One car on its place, piece by piece from the ground up.</summary>
internal sealed class CarDrawing(Site site, double x, double y, CarModel car, Heading heading)
{
    private readonly double _length = car.Length;
    private readonly bool _isAlongX = heading is Heading.LowerRight or Heading.UpperLeft;
    private readonly bool _comesNearer = heading is Heading.LowerRight or Heading.LowerLeft;

    public void DrawShadow()
    {
        var (sizeX, sizeY) = car.SizeAlong(heading);
        site.Floorplate(x - 0.04, y - 0.02, sizeX + 0.1, sizeY + 0.06, Palette.Ink.Opacity(0.5), z: 0);
    }

    /// <summary>What they light up; only whoever comes nearer shows it.</summary>
    public void DrawHeadlights()
    {
        const double Reach = 1;
        if (!_comesNearer)
        {
            return;
        }

        site.Face(
            [
                Place(_length, 0.02, 0),
                Place(_length, CarModel.Width - 0.02, 0),
                Place(_length + Reach, CarModel.Width + 0.22, 0),
                Place(_length + Reach, -0.22, 0),
            ],
            Brush.Between(
                Place(_length, 0, 0),
                Place(_length + Reach, 0, 0),
                Palette.Lamp.Opacity(0.55),
                Palette.Lamp.Opacity(0)));
    }

    public void DrawBody()
    {
        var paint = Material.Of(car.Paint);
        var glass = paint with { Left = Rgb(0x8fb4ff), Right = Rgb(0x33408f), Top = paint.Top.Lighter(0.1) };
        var body = Box(0, 0, 0.05, _length, car.BodyHeight, paint);
        if (car.Stripe is { } stripe)
        {
            var middle = CarModel.Width / 2;
            site.Line([Place(0.04, middle, body.Top), Place(_length - 0.04, middle, body.Top)], stripe, width: 6);
        }

        // A car that comes nearer has its cabin towards its tail, which is the far end then.
        var (start, end) = _comesNearer ? car.Cabin : (_length - car.Cabin.End, _length - car.Cabin.Start);
        if (car.IsOpen)
        {
            DrawSeats(start, end, body.Top);
            return;
        }

        var cabin = Box(start, 0.03, body.Top, end - start, car.CabinHeight, glass);
        var side = _isAlongX ? cabin.LeftWall : cabin.RightWall;
        for (var post = 1; post < car.Panes; post++)
        {
            var place = (end - start) * post / car.Panes;
            side.Line((place, 0), (place, car.CabinHeight), _isAlongX ? paint.Left : paint.Right, width: 3.4);
        }

        if (car.RoofSign is { } sign)
        {
            Box((start + end) / 2 - 0.04, 0.08, cabin.Top, length: 0.08, height: 0.06, sign);
        }
    }

    /// <summary>Two people with the wind in their hair, and the screen before them.</summary>
    private void DrawSeats(double start, double end, double top)
    {
        const double Side = 0.04;
        site.Face(
            [Place(start, Side, top), Place(end, Side, top), Place(end, CarModel.Width - Side, top), Place(start, CarModel.Width - Side, top)],
            Vehicles.Tyre);
        var front = _comesNearer ? end : start;
        Spot[] screen =
        [
            Place(front, Side, top), Place(front, CarModel.Width - Side, top),
            Place(front, CarModel.Width - Side, top + 0.09), Place(front, Side, top + 0.09),
        ];
        if (!_comesNearer)
        {
            site.Face(screen, Rgb(0xbdf3ff).Opacity(0.8));
        }

        foreach (var (seat, hair) in new[] { (0.09, Hue.Trunk), (0.2, Palette.Gold) })
        {
            Point head = Place((start + end) / 2, seat, top + 0.07);
            site.Painter.Dot(head.X, head.Y, 5.2, hair);
            if (_comesNearer)
            {
                site.Painter.Dot(head.X + 1, head.Y + 1.6, 3.6, SkinTone.Honey);
            }
        }

        if (_comesNearer)
        {
            site.Face(screen, Rgb(0xbdf3ff).Opacity(0.55));
        }
    }

    public void DrawWheels()
    {
        foreach (var axle in new[] { 0.13, _length - 0.13 })
        {
            Point wheel = Place(axle, CarModel.Width, 0.06);
            site.Painter.Oval(wheel.X, wheel.Y, 5.4, 6.4, Vehicles.Tyre);
            site.Painter.Oval(wheel.X, wheel.Y, 2.2, 2.8, Rgb(0x8f86d8));
        }
    }

    public void DrawLamps(bool areOff)
    {
        var light = _comesNearer ? Palette.Lamp : Palette.Red;
        foreach (var side in new[] { 0.05, 0.25 })
        {
            Point lamp = Place(_length, side, 0.13);
            if (!areOff)
            {
                site.Painter.Glow(lamp.X, lamp.Y, 11, light, strength: 0.9);
            }

            site.Painter.Dot(lamp.X, lamp.Y, 2.8, areOff ? light.Darker(0.45) : light.Lighter(0.5));
        }
    }

    private Spot Place(double along, double across, double z) =>
        _isAlongX ? (x + along, y + across, z) : (x + across, y + along, z);

    private Block Box(double along, double across, double z, double length, double height, Material paint)
    {
        var (corner, width) = (Place(along, across, z), CarModel.Width - 2 * across);
        var (sizeX, sizeY) = _isAlongX ? (length, width) : (width, length);
        return site.Block(corner.X, corner.Y, sizeX, sizeY, height, paint, corner.Z, footShade: 0.3);
    }
}
