namespace Velmora.Art.Isometric.Props;

/// <summary>Flat figures that stand upright and face the viewer, as big as the house under them allows.</summary>
public static class Figures
{
    public static readonly SKPath Anvil = new Pen(2, 24)
        .LineTo(30, 12)
        .LineTo(96, 12)
        .LineTo(96, 34)
        .BendTo(70, 38, 66, 56)
        .LineTo(84, 72)
        .LineTo(84, 88)
        .LineTo(24, 88)
        .LineTo(24, 72)
        .LineTo(42, 56)
        .BendTo(38, 36, 2, 24)
        .Close();

    public static readonly SKPath Goat = new Pen(12, 34)
        .LineTo(4, 42)
        .LineTo(8, 50)
        .LineTo(15, 49)
        .LineTo(16, 60)
        .LineTo(22, 49)
        .BendTo(24, 62, 31, 66)
        .LineTo(29, 98)
        .LineTo(38, 98)
        .LineTo(42, 74)
        .LineTo(66, 74)
        .LineTo(70, 98)
        .LineTo(79, 98)
        .LineTo(82, 66)
        .LineTo(87, 50)
        .LineTo(95, 42)
        .LineTo(84, 42)
        .BendTo(60, 42, 42, 44)
        .BendTo(34, 38, 33, 28)
        .BendTo(52, 22, 46, 2)
        .BendTo(40, 16, 28, 18)
        .BendTo(18, 22, 12, 34)
        .Close();

    public static readonly SKPath Fedora = new Pen(2, 72)
        .BendTo(20, 76, 23, 62)
        .CurveTo(26, 30, 32, 12, 45, 20)
        .BendTo(52, 25, 59, 18)
        .CurveTo(72, 10, 76, 36, 78, 60)
        .BendTo(84, 72, 98, 62)
        .BendTo(84, 94, 50, 94)
        .BendTo(16, 94, 2, 72)
        .Close();

    /// <param name="foot">Where its lower edge stands.</param>
    public static void Figure(this Site site, Spot foot, SKPath path, SKColor colour, double size)
    {
        Point place = foot;
        var shape = path.Placed(place.X - 50 * size, place.Y - 96 * size, size);
        site.Painter.Fill(shape.Moved(5 * size, 2 * size), colour.Darker(0.6));
        site.Painter.TwoTone(shape, colour.Lighter(0.1), colour.Darker(0.35), 12 * size, 4 * size);
        site.Painter.Rim(shape, colour.Lighter(0.75), width: 3);
    }
}
