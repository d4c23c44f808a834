namespace Velmora.Art.CasinoHall;

/// <summary>
/// The wheel of fortune with ten prizes. The origin of every part is the middle of the wheel. The first segment lies to the
/// left of the top, the others follow counterclockwise.
/// </summary>
public static class FortuneWheel
{
    public const int Segments = 10;
    public const double Radius = 440;

    private static readonly Brush Velvet = Brush.Down(Rgb(0xb02a6a), Rgb(0x5a1458));

    private static readonly SKColor[] Colours = [Rgb(0xe8325a), Rgb(0x7a3fe0), Rgb(0x2a8ae8), Rgb(0x12a884), Rgb(0xf08a2a)];

    /// <summary>What it stands on, in a light of its own.</summary>
    public static readonly Picture Stand = new("fortune_wheel_stand", painter =>
    {
        painter.Glow(0, 0, 800, Palette.Gold, strength: 0.35);
        Point[] stand = [(-151, 450), (-279, 710), (279, 710), (151, 450)];
        painter.Polygon(stand, Brush.Down(Rgb(0x8a1f60), Rgb(0x3c1048)));
        painter.Line(stand, Palette.Gold, width: 8);
    });

    /// <summary>What turns.</summary>
    public static readonly Picture Disc = new("fortune_wheel", painter =>
    {
        painter.Dot(0, 0, Radius + 6, Palette.DarkGold);
        for (var segment = 0; segment < Segments; segment++)
        {
            Segment(painter, segment, Colours[segment % Colours.Length]);
        }

        for (var segment = 0; segment < Segments; segment++)
        {
            var (end, stud) = (Place(segment - 0.5, Radius), Place(segment - 0.5, Radius - 14));
            painter.Line([(0, 0), end], Palette.DarkGold, width: 11);
            painter.Line([(0, 0), end], Palette.PaleGold, width: 4.5);
            painter.Dot(stud.X, stud.Y, 13, Palette.DarkGold);
            painter.Dot(stud.X - 1, stud.Y - 1, 10, Palette.PaleGold);
        }

        painter.Ring(0, 0, Radius, Ornaments.Gilt, width: 14);
    });

    /// <summary>What stands still: the rim with its lamps' sockets, and the hub.</summary>
    public static readonly Picture Frame = new("fortune_wheel_frame", painter =>
    {
        painter.Ring(0, 8, Radius + 38, Palette.Ink.Opacity(0.45), width: 72);
        painter.Ring(0, 0, Radius + 36, Velvet, width: 62);
        painter.Ring(0, 0, Radius + 8, Ornaments.Gilt, width: 9);
        painter.Ring(0, 0, Radius + 66, Ornaments.Gilt, width: 11);

        painter.Dot(0, 7, 136, Palette.Ink.Opacity(0.45));
        painter.Dot(0, 0, 130, Ornaments.Gilt);
        painter.Dot(0, 0, 120, Velvet);
        painter.Dot(0, 0, 76, Palette.DarkGold);
        painter.Dot(0, -2, 71, Brush.Ball(Rgb(0xfff6cc), Palette.Gold, Rgb(0xd8861f)));
        painter.Fill(Emblem.Crown.Placed(-42, -46, scale: 0.84), Rgb(0x9a5614));
    });

    /// <summary>It hangs over the top of the wheel, and turns round its own upper end when a stud passes.</summary>
    public static readonly Picture Pointer = new("fortune_wheel_pointer", painter =>
    {
        SKPath pointer = new Pen(0, 118).LineTo(-44, 6).BendTo(-46, -46, 0, -48).BendTo(46, -46, 44, 6).Close();
        painter.Fill(pointer.Moved(0, 9), Palette.Ink.Opacity(0.5));
        painter.TwoTone(pointer, Brush.Down(Rgb(0xff8a9a), Palette.Red), Rgb(0xa01440), width: 17, height: 0);
        painter.Stroke(pointer, Palette.PaleGold, width: 7);
        painter.Dot(0, -4, 19, Ornaments.GoldBall);
    });

    /// <summary>On the rim.</summary>
    public static IReadOnlyList<Point> OuterLamps { get; } =
        [.. Enumerable.Range(0, Segments).Select(lamp => Place(lamp - 0.5, Radius + 36))];

    /// <summary>Round the hub.</summary>
    public static IReadOnlyList<Point> InnerLamps { get; } =
        [.. Enumerable.Range(0, 8).Select(lamp => new Point(0, 0).Around(98, 98, lamp * Math.PI / 4))];

    /// <summary>A place in the middle of a segment, so far from the middle of the wheel.</summary>
    public static Point Place(double segment, double distance) =>
        new Point(0, 0).Around(distance, distance, -Math.PI / 2 - (segment + 0.5) * Math.Tau / Segments);

    /// <summary>How far something in a segment is turned, clockwise, so that it stands upright under the pointer.</summary>
    public static double Turn(int segment) => -(segment + 0.5) * 360 / Segments;

    private static void Segment(Painter painter, int segment, SKColor colour)
    {
        const int Corners = 12;
        Point[] border = [.. Enumerable.Range(0, Corners + 1).Select(corner => Place(segment - 0.5 + (double)corner / Corners, Radius))];
        painter.Polygon(
            [(0, 0), .. border], Brush.Between((0, 0), Place(segment, Radius), colour.Darker(0.45), colour, colour.Lighter(0.18)));
        painter.Polygon([(0, 0), .. border[7..]], Palette.White.Opacity(0.08));
    }
}
