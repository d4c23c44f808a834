namespace Velmora.Art.Isometric.Props;

/// <summary>A tree with a broad crown, for a place of its own.</summary>
public static class Maples
{
    // the clumps of leaves that make a broad crown: x, y, radius
    private static readonly (double X, double Y, double Radius)[] Crown =
    [
        (-30, -4, 18), (30, -2, 18), (-17, -26, 20), (18, -25, 20), (0, -43, 18), (-13, 9, 18), (15, 10, 18), (0, -10, 24),
    ];

    public static void Maple(this Site site, double x, double y, SKColor leaves)
    {
        var painter = site.Painter;
        Point foot = new Spot(x, y, Site.Floor);
        painter.Oval(foot.X + 14, foot.Y + 2, 36, 17, Palette.Ink.Opacity(0.4));
        painter.Line([foot, foot - (1, 40)], Hue.Trunk, width: 10);
        painter.Line([foot - (0, 26), foot - (20, 52)], Hue.Trunk, width: 6);
        painter.Line([foot - (0, 26), foot + (20, -52)], Hue.Trunk, width: 6);

        var middle = foot - (0, 66);
        DrawCrown(painter, middle + (2, 1.6), leaves.Mix(Palette.Cyan, 0.55), share: 1);
        DrawCrown(painter, middle, leaves.Darker(0.45), share: 1);
        DrawCrown(painter, middle - (5, 4), leaves.Darker(0.12), share: 0.86);
        DrawLeaves(painter, middle - (5, 14), leaves);
    }

    private static void DrawCrown(Painter painter, Point middle, SKColor shade, double share)
    {
        foreach (var (x, y, radius) in Crown)
        {
            painter.Oval(middle.X + x, middle.Y + y, radius * share, radius * share * 0.92, shade);
        }
    }

    /// <summary>Single ones in a spiral: those towards the light are bright.</summary>
    private static void DrawLeaves(Painter painter, Point middle, SKColor leaves)
    {
        for (var leaf = 0; leaf < 25; leaf++)
        {
            var place = middle.Around(6 + leaf * 1.2, 6 + leaf * 1.1, leaf * 2.4);
            var isLit = place.X + place.Y < middle.X + middle.Y + 9;
            painter.Oval(place.X, place.Y, 4.6, 3, isLit ? leaves.Lighter(0.2) : leaves.Darker(0.28));
        }
    }
}
