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

    public static readonly SKPath Goat = new Pen(4, 37)
        .CurveTo(2, 42, 5, 47, 12, 47)
        .BendTo(15, 47, 17, 46)
        .BendTo(13, 56, 18, 64)
        .BendTo(25, 58, 25, 49)
        .CurveTo(25, 58, 26, 64, 30, 69)
        .LineTo(29, 97)
        .LineTo(36, 97)
        .LineTo(39, 76)
        .LineTo(42, 76)
        .LineTo(43, 94)
        .LineTo(49, 94)
        .LineTo(50, 75)
        .BendTo(60, 77, 68, 71)
        .LineTo(70, 81)
        .LineTo(65, 94)
        .LineTo(71, 94)
        .LineTo(77, 81)
        .LineTo(79, 97)
        .LineTo(86, 97)
        .LineTo(86, 78)
        .CurveTo(91, 68, 90, 58, 87, 52)
        .BendTo(97, 50, 96, 38)
        .BendTo(90, 44, 82, 45)
        .BendTo(62, 39, 46, 44)
        .BendTo(36, 40, 33, 27)
        .CurveTo(50, 28, 60, 16, 50, 1)
        .CurveTo(50, 14, 38, 18, 26, 16)
        .BendTo(18, 17, 16, 24)
        .BendTo(11, 30, 4, 37)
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
