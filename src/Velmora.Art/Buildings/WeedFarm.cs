namespace Velmora.Art.Buildings;

/// <summary>
/// Greenhouses under pink grow lamps, with a technics block and tanks for the feed. It starts with one of glass and a
/// field behind it.
/// </summary>
internal static class WeedFarm
{
    /// <summary>While it works, there are only seedlings.</summary>
    public static void BuildSown(Site site, int rank) => Build(site, rank, growth: 0.35);

    public static void Build(Site site, int rank) => Build(site, rank, growth: 1);

    private static void Build(Site site, int rank, double growth)
    {
        site.Plot(cells: 3, Hue.FarmLawn);
        site.Shadow(x: 0.2, y: 0.2, width: 2.5, depth: 2.5, height: 0.8);
        site.LightPool(1.5, 1.6, radius: 1.9, Rgb(0xff5fc0), strength: 0.3);

        var height = rank > 1 ? 0.8 : 0.5;
        if (rank == 0)
        {
            site.HempField(x: 0.2, y: 0.2, width: 2, depth: 1.05, growth);
        }
        else
        {
            site.GlassHall(x: 0.2, y: 0.2, width: 2, depth: 1.05, height, roofHeight: 0.42, growth);
        }

        var technics = site.Block(x: 2.3, y: 0.25, width: 0.5, depth: 0.95, height + 0.25, Hue.FarmGreen);
        technics.RightWall
            .Window(0.15, 0.3, width: 0.28, height: 0.28)
            .Window(0.55, 0.3, width: 0.28, height: 0.28, WindowLight.Dark);
        technics.Parapet();
        site.AirConditioner(2.4, 0.4, technics.Deck, size: 0.26);
        site.GlassHall(x: 0.2, y: 1.5, width: 2, depth: 1.05, height, roofHeight: 0.42, growth);

        foreach (var y in new[] { 1.65, 2.15 })
        {
            var tank = site.Cylinder(2.55, y, radius: 0.2, height + 0.12, Hue.FeedTank, cap: Cap.Dome(0.14));
            if (rank > 1)
            {
                tank.Hoop(0.3, Palette.Gold, width: 5).Hoop(0.7, Palette.Gold, width: 5);
            }
        }

        site.Pipe([(2.55, 1.9, 0.6), (2.2, 1.9, 0.6)], Rgb(0x8fe0c8));
        site.Crates(2.3, 2.5, Hue.Wood, size: 0.2);
        site.NeonSign((0.35, 2.75, 0.72), Emblem.HempLeaf, Palette.Green, size: 0.82, width: 4.5);
        site.Hedge(0.7, 2.75, width: 1.2, depth: 0.12);
    }
}
