namespace Velmora.Art.Quarters.Desert;

/// <summary>What all areas have: a slab of their own colour, the promenade on which the stages are, and their attraction.</summary>
internal static class AreaGround
{
    private const double Cells = CityArea.Cells;

    /// <summary>Small houses that fill the corners; their own plots are two cells wide.</summary>
    private static readonly string[] Neighbours =
        ["diner", "nightclub", "fountain", "simple_house_b", "workshop", "garden_house", "city_pool"];

    /// <param name="site">The area's back corner is the origin.</param>
    /// <param name="number">Of the area. Neighbours differ by it.</param>
    /// <param name="paving">Its colour.</param>
    /// <param name="attraction">Stands on 4 cells a side, as high as it likes: behind it lies only the back of other areas.</param>
    public static void Draw(Site site, int number, SKColor paving, Action<Site> attraction)
    {
        site.Plot(Cells, paving, margin: 0.02);
        Promenade(site, paving);
        site.LightPool(2.4, 2.6, radius: 3, Palette.Pink, strength: 0.34, Site.Floor);
        Neighbour(site, 4.35, 0.05, scale: 0.76, Neighbours[number % Neighbours.Length]);
        attraction(site);
        Neighbour(site, 0.1, 4.2, scale: 0.72, Neighbours[(number * 3 + 1) % Neighbours.Length]);
        foreach (var (x, y) in new[] { (2, 5.35), (4, 5.45), (5.45, 5.4), (5.4, 3.2), (5.45, 1.9) })
        {
            site.Palm(x, y, size: 0.55);
        }

        foreach (var (x, y) in new[] { (0.2, 6.85), (3.5, 6.85), (6.85, 6.85), (6.85, 3.6), (6.85, 0.25) })
        {
            site.Lamp(x, y, height: 0.6, number % 2 == 0 ? Palette.Pink : Palette.Amber, radius: 0.7);
        }

        foreach (var (x, y, coat) in new[]
        {
            (1.8, 6.55, Palette.Cyan), (3.5, 5.95, Palette.Gold), (5.9, 5.3, Palette.Pink), (6.5, 1.9, Palette.Green),
        })
        {
            site.Passer(x, y, coat.Darker(0.35), floor: Site.Floor, size: 0.8);
        }
    }

    private static void Neighbour(Site site, double x, double y, double scale, string building)
    {
        Point corner = new Spot(x, y, Site.Floor);
        site.Painter.Place(Catalogue.Find(building), corner.X, corner.Y, scale);
    }

    /// <summary>A pale way along the front, then back to the attraction's door.</summary>
    private static void Promenade(Site site, SKColor paving)
    {
        var (pale, joint) = (paving.Lighter(0.1).Mix(Rgb(0xffb890), 0.12), paving.Darker(0.3).Opacity(0.35));
        foreach (var (x, y, width, depth) in new[]
        {
            (0.35, 5.75, 6.4, 1), (5.75, 0.45, 1, 6.3), (4.35, 1.75, 1.5, 0.9), (4.3, 1.75, 0.95, 3.5), (2.4, 4.3, 2.8, 0.95),
        })
        {
            site.Floorplate(x, y, width, depth, pale);
        }

        for (var tile = 0.6; tile < 6.6; tile += 0.5)
        {
            site.Line([(tile, 5.75, Site.Floor), (tile, 6.75, Site.Floor)], joint, width: 2);
            site.Line([(5.75, tile, Site.Floor), (6.75, tile, Site.Floor)], joint, width: 2);
        }
    }
}
