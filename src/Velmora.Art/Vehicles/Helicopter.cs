namespace Velmora.Art.Vehicles;

/// <summary>
/// The player's helicopter, seen from the side that its heading turns to the viewer. The origin lies in the middle of
/// its body. Its shadow is a picture of its own, since it stays on the ground, and so is the rotor, since it turns.
/// </summary>
public static class Helicopter
{
    private const double Unit = 0.72;

    /// <summary>Of the rotor's axle, in units of the body.</summary>
    private const double Axle = 0.58;

    /// <summary>How far over the origin the rotor turns.</summary>
    public const double RotorHeight = Axle * Spot.HalfCellWidth * Unit;

    /// <summary>The rotor is drawn as seen from above. Where it turns, it is only so high as a share of its width.</summary>
    public const double Flatness = Spot.CircleHeight / Spot.CircleWidth;

    private static readonly SKColor Blade = Rgb(0xf1edff);
    private static readonly SKColor Metal = Rgb(0xd9d2ff);

    /// <param name="painter">Paints it.</param>
    /// <param name="degrees">Where its nose points on the ground: 0 to the right, 90 away from the viewer.</param>
    /// <param name="colour">That of its hull.</param>
    public static void Paint(Painter painter, double degrees, SKColor colour)
    {
        var frame = new Frame(degrees);
        if (frame.LooksAway)
        {
            Cockpit(painter, frame);
            Skids(painter, frame);
            Body(painter, frame, colour);
            Tail(painter, frame, colour);
        }
        else
        {
            Tail(painter, frame, colour);
            Skids(painter, frame);
            Body(painter, frame, colour);
            Cockpit(painter, frame);
        }

        painter.Line([frame.At(0.02, 0, 0.34), frame.At(0.02, 0, Axle)], Metal, width: 5);
    }

    public static void PaintRotor(Painter painter)
    {
        painter.Dot(0, 0, 80, Blade.Opacity(0.13));
        painter.Ring(0, 0, 76, Blade.Opacity(0.16), width: 6);
        foreach (var (x, y) in new[] { (78, 0), (0, 78) })
        {
            painter.Line([(-x, -y), (x, y)], Blade.Opacity(0.3), width: 13);
            painter.Line([(-x, -y), (x, y)], Blade.Opacity(0.8), width: 4);
        }

        painter.Dot(0, 0, 7, Blade);
    }

    public static void PaintShadow(Painter painter, double degrees)
    {
        var frame = new Frame(degrees);
        var shade = Palette.Ink.Opacity(0.42);
        painter.Fill(
            frame.Ball(0, 0, 0, length: 0.6, width: 0.32, height: 0)
                .With(Shape.Bar(frame.At(-0.3, 0, 0), frame.At(-1.2, 0, 0), width: 9))
                .With(Shape.Bar(frame.At(-1.2, -0.2, 0), frame.At(-1.2, 0.2, 0), width: 7)),
            shade);
        painter.Fill(frame.Ball(0.05, 0, 0, length: 1.05, width: 1.05, height: 0), Palette.Ink.Opacity(0.16));
    }

    private static void Body(Painter painter, Frame frame, SKColor colour)
    {
        var body = frame.Ball(0, 0, 0, length: 0.62, width: 0.34, height: 0.36);
        painter.TwoTone(body, colour.Lighter(0.1), colour.Darker(0.42), width: 20, height: 8);
        painter.Rim(body, Palette.Cyan, width: 3);
        foreach (var side in new[] { -1, 1 })
        {
            // Only the side towards the viewer has a door to be seen.
            if (side * frame.SideTowardsViewer > 0.25)
            {
                var door = new[] { (0.1, 0.16), (-0.2, 0.16), (-0.2, -0.1), (0.1, -0.1) };
                painter.Polygon(
                    [.. door.Select(corner => frame.At(corner.Item1, side * 0.32, corner.Item2))],
                    Brush.Down(Rgb(0xffedb0), Palette.Amber));
            }
        }

        painter.Line([frame.At(-0.45, 0, 0.24), frame.At(0.1, 0, 0.36)], Palette.Gold, width: 4);
    }

    private static void Cockpit(Painter painter, Frame frame)
    {
        var glass = frame.Ball(0.34, 0, 0.02, length: 0.34, width: 0.29, height: 0.28);
        painter.Fill(glass, Brush.Diagonal(Rgb(0xeafcff), Rgb(0x4fb6ff), Rgb(0x2a57c8)));
        painter.Rim(glass, Rgb(0xd8faff), width: 2.4);
        var nose = frame.At(0.66, 0, -0.12);
        painter.Glow(nose.X, nose.Y, 17, Palette.Red, strength: 0.8);
    }

    private static void Tail(Painter painter, Frame frame, SKColor colour)
    {
        var (root, end) = (frame.At(-0.35, 0, 0.1), frame.At(-1.22, 0, 0.2));
        painter.Line([root, end], colour.Darker(0.35), width: 15);
        painter.Line([root - (0, 3), end - (0, 3)], colour.Lighter(0.1), width: 6);
        painter.Line([frame.At(-1.08, -0.2, 0.2), frame.At(-1.08, 0.2, 0.2)], Palette.DarkGold, width: 7);
        painter.Polygon(
            [frame.At(-1.02, 0, 0.2), frame.At(-1.2, 0, 0.58), frame.At(-1.38, 0, 0.58), frame.At(-1.28, 0, 0.12)],
            Palette.Gold);
        painter.Line([frame.At(-1.2, 0, 0.58), frame.At(-1.38, 0, 0.58)], Palette.PaleGold, width: 3);
        var rotor = frame.At(-1.26, 0.05, 0.32);
        painter.Dot(rotor.X, rotor.Y, 13, Metal.Opacity(0.3));
    }

    private static void Skids(Painter painter, Frame frame)
    {
        var near = frame.SideTowardsViewer >= 0 ? 1 : -1;
        foreach (var side in new[] { -near, near })
        {
            var colour = side == near ? Metal : Metal.Darker(0.4);
            foreach (var place in new[] { -0.22, 0.24 })
            {
                painter.Line([frame.At(place, side * 0.2, -0.2), frame.At(place, side * 0.32, -0.5)], colour, width: 4);
            }

            painter.Line([frame.At(-0.46, side * 0.32, -0.5), frame.At(0.5, side * 0.32, -0.5)], colour, width: 5);
        }
    }

    /// <summary>Places on a thing that has turned on the ground: forwards, to its right side, up.</summary>
    private readonly struct Frame(double degrees)
    {
        private readonly double _sine = Math.Sin(degrees * Math.PI / 180);
        private readonly double _cosine = Math.Cos(degrees * Math.PI / 180);

        public bool LooksAway => _sine > 0.1;

        /// <summary>1 if the viewer sees the right side, -1 if the left one, 0 if neither.</summary>
        public double SideTowardsViewer => _cosine;

        public Point At(double forwards, double right, double up) => (
            (forwards * _cosine + right * _sine) * Spot.CircleWidth * Unit,
            ((right * _cosine - forwards * _sine) * Spot.CircleHeight - up * Spot.HalfCellWidth) * Unit);

        /// <summary>The outline of an ellipsoid is an ellipse: that of its three half axes' common spread.</summary>
        public SKPath Ball(double forwards, double right, double up, double length, double width, double height)
        {
            Point middle = At(forwards, right, up);
            Point[] axes = [At(length, 0, 0), At(0, width, 0), At(0, 0, height)];
            var (xx, yy) = (axes.Sum(axis => axis.X * axis.X), axes.Sum(axis => axis.Y * axis.Y));
            var xy = axes.Sum(axis => axis.X * axis.Y);
            var spread = Math.Sqrt((xx - yy) * (xx - yy) / 4 + xy * xy);
            var (large, small) = ((xx + yy) / 2 + spread, Math.Max(0, (xx + yy) / 2 - spread));
            var turn = Math.Atan2(2 * xy, xx - yy) / 2 * 180 / Math.PI;
            return Shape.Oval(middle.X, middle.Y, Math.Sqrt(large), Math.Sqrt(small)).Turned(turn, middle);
        }
    }
}
