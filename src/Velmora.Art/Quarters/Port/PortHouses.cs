namespace Velmora.Art.Quarters.Port;

/// <summary>
/// Fills the old port between its lanes. No house is so high that it would reach over a place behind it: those are
/// painted later, on top of this ground.
/// </summary>
internal static class PortHouses
{
    private const double Gap = 0.16;
    private const double Step = 0.25;

    /// <summary>So many kinds, the last ones, only fill what the others leave.</summary>
    private const int Small = 3;

    private static readonly House[] Kinds =
    [
        new(2.6, 2, Height: 2, Dockside.Tenement),
        new(2.1, 1.5, Height: 1.5, Dockside.RowHouses),
        new(3, 1.9, Height: 1.2, Dockside.Shed),
        new(1.9, 2.4, Height: 1.7, Dockside.CornerHouse),
        new(2.2, 1.9, Height: 1.15, Dockside.MarketHall),
        new(1.9, 1.9, Height: 1.3, Dockside.Tank),
        new(2.3, 1.3, Height: 1.05, Dockside.Containers),
        new(1.4, 1.4, Height: 1.1, Dockside.Cottage),
        new(1.6, 1.2, Height: 0.55, Dockside.Grove),
        new(1.3, 0.9, Height: 0.3, Dockside.Corner),
        new(0.8, 0.7, Height: 0.42, Dockside.Tree),
    ];

    /// <summary>What lies on the water or stands beside it.</summary>
    private static readonly (Plot Plot, Action<Site> Recipe)[] Landmarks =
    [
        (new(9.3, -1.2, 5.6, 1.6), Boats.Freighter),
        (new(-1, 21.4, 5.6, 1.6), Boats.Freighter),
        (new(-3.5, 11.85, 1.6, 0.7), Boats.Barge),
        (new(12.2, 11.85, 1.6, 0.7), Boats.Barge),
        (new(20.5, -1.4, 1.6, 0.7), Boats.Barge),
        (new(7.5, 23.2, 1.6, 0.7), Boats.Barge),
        (new(0.4, 19.4, 0.8, 0.8), Boats.Lighthouse),
    ];

    public static void Draw(Site site)
    {
        var all = Lay()
            .Concat(Landmarks)
            .Concat(PortGround.Lamps.Select(lamp => (Plot: new Plot(lamp.X, lamp.Y, Width: 0, Depth: 0), Recipe: (Action<Site>)Lamp)))
            .OrderBy(one => one.Plot.X + one.Plot.Y + (one.Plot.Width + one.Plot.Depth) / 2);
        foreach (var (plot, recipe) in all)
        {
            Point corner = new Spot(plot.X, plot.Y);
            site.Painter.At(corner.X, corner.Y, scale: 1, degrees: 0, () => recipe(site));
        }
    }

    private static void Lamp(Site site) => site.Lamp(0, 0, height: 0.7, Rgb(0xffb45a), radius: 0.6);

    /// <summary>From the back to the front, each free place gets the first house that fits.</summary>
    private static IEnumerable<(Plot Plot, Action<Site> Recipe)> Lay()
    {
        var places = PortQuarter.Places.Concat(PortQuarter.DepotYards).Select(place => place.Plot).ToArray();
        var taken = PortGround.Taken.Concat(places.Select(place => place.Grown(0.12))).ToList();
        var random = new Random(7);
        Func<double, double, bool>[] parts = [PortQuarter.Shows, PortQuarter.ShowsBeside];
        foreach (var shows in parts)
        {
            for (var y = PortGround.Land.Y; y < PortGround.Land.Front; y += Step)
            {
                for (var x = PortGround.Land.X; x < PortGround.Land.Right; x += Step)
                {
                    if (!shows(x, y))
                    {
                        continue;
                    }

                    var inTheWay = taken.FindIndex(plot => plot.Contains(x + 0.2, y + 0.2));
                    if (inTheWay >= 0)
                    {
                        // on to the first step behind it
                        x = Math.Max(x, Math.Floor((taken[inTheWay].Right - 0.2) / Step) * Step);
                    }
                    else if (FindHouse(x, y) is { } house)
                    {
                        var number = random.Next(100);
                        taken.Add(new Plot(x - Gap / 2, y - Gap / 2, house.Width + Gap, house.Depth + Gap));
                        yield return (house.At(x, y), site => house.Recipe(site, number));
                    }
                }
            }
        }

        House? FindHouse(double x, double y)
        {
            var large = Kinds.Length - Small;
            var first = random.Next(large);
            return Enumerable.Range(0, Kinds.Length)
                .Select(i => Kinds[i < large ? (first + i) % large : i])
                .FirstOrDefault(house => !taken.Any(house.At(x, y).Meets) && !places.Any(house.Hides(x, y).Meets));
        }
    }

    /// <param name="Width">In cells.</param>
    /// <param name="Depth">In cells.</param>
    /// <param name="Height">Of its roof.</param>
    /// <param name="Recipe">Gets a number by which equal houses differ.</param>
    private sealed record House(double Width, double Depth, double Height, Action<Site, int> Recipe)
    {
        public Plot At(double x, double y) => new(x, y, Width, Depth);

        /// <summary>The ground that the viewer doesn't see if it stands there.</summary>
        public Plot Hides(double x, double y)
        {
            var behind = Height * Spot.HalfCellWidth / (2 * Spot.HalfCellHeight);
            return new(x - behind, y - behind, Width + behind, Depth + behind);
        }
    }
}
