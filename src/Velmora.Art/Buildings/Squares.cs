using Velmora.Art.Vehicles;

namespace Velmora.Art.Buildings;

/// <summary>Open places between the houses.</summary>
internal static class Squares
{
    private static readonly (double X, double Y)[] BackCorners = [(0.4, 0.4), (1.6, 0.4)];
    private static readonly (double X, double Y)[] FrontCorners = [(0.4, 1.6), (1.6, 1.6)];

    public static void Fountain(Site site)
    {
        site.Plot(cells: 2, Hue.SquarePaving);
        Trees(site, BackCorners);
        site.Fountain(1, 1, radius: 0.5);
        Trees(site, FrontCorners);
    }

    public static void Helipad(Site site)
    {
        site.Plot(cells: 2, Hue.HelipadPaving);
        site.Helipad((1, 1, 0.07), radius: 0.8);
        foreach (var (x, y) in new[] { (0.2, 0.2), (1.8, 0.2), (0.2, 1.8), (1.8, 1.8) })
        {
            site.Bulbs(1, (x, y, 0.1), (x, y, 0.1), Palette.Red, radius: 4);
        }

        site.Face([(0.5, 0.9, 0.07), (1.3, 0.5, 0.07), (1.6, 1, 0.07), (0.8, 1.5, 0.07)], Palette.Ink.Opacity(0.35));
        Point middle = new Spot(1, 1, 0.5);
        site.Painter.At(
            middle.X, middle.Y, scale: 1.05, degrees: 0, () => Helicopter.Paint(site.Painter, 225, Rgb(0x9a8cff)));
    }

    private static void Trees(Site site, ReadOnlySpan<(double X, double Y)> places)
    {
        foreach (var (x, y) in places)
        {
            site.Tree(x, y, size: 0.6);
        }
    }
}
