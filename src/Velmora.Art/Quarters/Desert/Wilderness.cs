namespace Velmora.Art.Quarters.Desert;

/// <summary>What stands in the sand round the city of games.</summary>
internal static class Wilderness
{
    private const int Things = 120;

    /// <summary>Nothing stands nearer to the next thing.</summary>
    private const double Apart = 1.6;

    private static readonly SKColor Rock = Rgb(0xb4565a);
    private static readonly SKColor Green = Rgb(0x3f9a78);

    public static void Draw(Site site, SKRect area, int seed)
    {
        var random = new Random(seed);
        foreach (var (x, y) in Places(random, area).OrderBy(place => place.X + place.Y))
        {
            switch (random.Next(7))
            {
                case 0 or 1 or 2:
                    Cactus(site, x, y, size: 0.5 + random.NextDouble() * 0.4);
                    break;
                case 3 when !DesertGround.IsCityWithin(3.6, x, y):
                    Butte(site, random, x, y, size: 0.8 + random.NextDouble() * 0.9);
                    break;
                case 4:
                    site.Bush(x, y, size: 0.5, Rgb(0x5f7a58));
                    break;
                default:
                    site.Heap(x, y, radius: 0.12 + random.NextDouble() * 0.16, height: 0.12, Rgb(0xa0607a));
                    break;
            }
        }
    }

    private static List<Point> Places(Random random, SKRect area)
    {
        // The cells round the middle of the area, as many as there are round the city.
        var across = area.MidX / (2 * Spot.HalfCellWidth);
        const int Tries = 900;
        var places = new List<Point>();
        for (var i = 0; i < Tries && places.Count < Things; i++)
        {
            Point place = (random.NextDouble() * 60 - 20 + across, random.NextDouble() * 60 - 20 - across);
            Point onMap = new Spot(place.X, place.Y);
            if (area.Contains(onMap) && !DesertGround.IsCityWithin(1.7, place.X, place.Y)
                && places.All(other => Math.Abs(other.X - place.X) + Math.Abs(other.Y - place.Y) > Apart))
            {
                places.Add(place);
            }
        }

        return places;
    }

    private static void Cactus(Site site, double x, double y, double size)
    {
        var painter = site.Painter;
        Point foot = new Spot(x, y);
        painter.At(foot.X, foot.Y, size, degrees: 0, () =>
        {
            painter.Oval(12, 2, 30, 9, Palette.Ink.Opacity(0.4));
            painter.Line([(0, 0), (0, -84)], Green.Darker(0.35), width: 22);
            painter.Line([(0, -26), (-28, -30), (-28, -58)], Green.Darker(0.2), width: 13);
            painter.Line([(0, -40), (27, -44), (27, -70)], Green.Darker(0.42), width: 13);
            painter.Line([(-3, -2), (-3, -84)], Green, width: 14);
            painter.Line([(-30, -34), (-30, -58)], Green.Lighter(0.1), width: 7);
            painter.Line([(8, -10), (8, -82)], Rgb(0xffb080).Opacity(0.7), width: 2.6);
            painter.Dot(0, -96, 6, Palette.Pink);
        });
    }

    /// <summary>A table of rock, cut by wind, on a foot of its own rubble. No two are alike.</summary>
    private static void Butte(Site site, Random random, double x, double y, double size)
    {
        double Rough(double amount) => (random.NextDouble() - 0.5) * amount;

        var painter = site.Painter;
        Point foot = new Spot(x, y);
        var (left, right, top, edge) = (-74 + Rough(26), 78 + Rough(26), -128 + Rough(40), 8 + Rough(30));
        double[] layers = [top + 29 + Rough(8), top + 58 + Rough(8), top + 87 + Rough(8)];
        painter.At(foot.X, foot.Y, size, degrees: 0, () =>
        {
            painter.Polygon([(-100, 8), (150, -16), (250, 10), (150, 44), (-20, 40)], Palette.Ink.Opacity(0.26));
            SKPath rubble = new Pen(-138, 14)
                .BendTo(-90, -26, left, -40)
                .LineTo(right, -40)
                .BendTo(112, -22, 140, 10)
                .BendTo(0, 62, -138, 14)
                .Close();
            painter.TwoTone(rubble, Brush.Down(Rock.Darker(0.04), Rock.Darker(0.22)), Rock.Darker(0.46), width: 118, height: 0);

            SKPath wall = new Pen(left - 6, -18)
                .LineTo(left + 4, top + 34)
                .LineTo(left + 14, top)
                .LineTo(right - 12, top)
                .LineTo(right, top + 40)
                .LineTo(right + 8, -16)
                .BendTo(0, 20, left - 6, -18)
                .Close();
            var shade = Shape.Polygon([(edge, top - 10), (right + 40, top - 10), (right + 40, 40), (edge - 12, 40), (edge + 9, top * 0.4)]);
            painter.Fill(wall, Brush.Down(Rock.Lighter(0.16), Rock.Darker(0.1)));
            painter.Fill(wall.Within(shade), Brush.Down(Rock.Darker(0.34), Rock.Darker(0.52)));
            painter.Framed(wall, () => Array.ForEach(layers, layer => painter.Line(
                [(left - 20, layer), (edge, layer + 9), (right + 20, layer - 2)], Rock.Darker(0.5).Opacity(0.4), width: 4)));

            SKPath plateau = new Pen(left + 12, top).LineTo(-8, top - 17).LineTo(right - 12, top).LineTo(edge, top + 15).Close();
            painter.Fill(plateau, Rock.Lighter(0.34));
            painter.Line([(left + 12, top), (edge, top + 15), (right - 12, top)], Rgb(0xffd0b0), width: 3);
        });
    }
}
