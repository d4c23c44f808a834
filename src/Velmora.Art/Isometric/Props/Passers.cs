namespace Velmora.Art.Isometric.Props;

/// <summary>People as one sees them from above: a coat, a head, and mostly a hat.</summary>
public static class Passers
{
    private static readonly SKPath Coat = new Pen(-7, 0)
        .LineTo(-6.5, -14)
        .BendTo(-6, -21, 0, -21)
        .BendTo(6, -21, 6.5, -14)
        .LineTo(7, 0)
        .BendTo(0, 4, -7, 0)
        .Close();

    public static void Passer(
        this Site site, double x, double y, SKColor coat, SKColor? hat = null, double floor = 0, double size = 1)
    {
        Point foot = new Spot(x, y, floor);
        var painter = site.Painter;
        painter.At(foot.X, foot.Y, size, degrees: 0, () =>
        {
            painter.Oval(5, 1, 11, 4.5, Palette.Ink.Opacity(0.5));
            painter.TwoTone(Coat, coat.Lighter(0.08), coat.Darker(0.45), width: 5, height: 0);
            painter.Rim(Coat, coat.Mix(Palette.Cyan, 0.6), width: 1.6);
            painter.Dot(0.2, -26, 5, Hue.Trunk);
            painter.Dot(-0.8, -24.6, 4.2, SkinTone.Honey);
            if (hat is { } felt)
            {
                painter.Oval(-0.5, -27.5, 8, 2.8, felt.Darker(0.2));
                painter.Rectangle(-5, -33, 9, 6, felt, radius: 2);
            }
        });
    }
}
