namespace Velmora.Art.Buildings;

/// <summary>Flat storeys with solar panels, a garage, palms and a lit pool.</summary>
internal static class Villa
{
    public static readonly (SKColor Walls, SKColor UpperWalls, SKColor Slabs)[] Colours =
    [
        (Hue.Apricot, Hue.Terracotta, Hue.PaleSlab), (Hue.Ivory, Hue.CabinBlue, Hue.SteelBlue),
        (Hue.Ivory, Hue.Plum, Hue.RoseTiles),
    ];

    public static void Build(Site site, (SKColor Walls, SKColor UpperWalls, SKColor Slabs) colours, int rank)
    {
        site.Plot(cells: 3, Hue.GardenLawn, paved: false);
        site.Shadow(x: 0.25, y: 0.2, width: 2.2, depth: 1.4, height: 1.2);
        site.Palm(0.3, 0.3, size: 0.8);
        site.Cypress(2.75, 0.35, size: 0.7);

        var terrace = LivingRoom(site, colours.Walls, colours.Slabs);
        var roof = Bedrooms(site, terrace, colours.UpperWalls, colours.Slabs, rank);
        SolarPanels(site, roof.Top + 0.01);

        site.Hedge(2, 0.45, width: 0.5, depth: 0.7, height: 0.12, terrace.Top);
        site.Hedge(2.05, 1.4, width: 0.5, depth: 0.18, height: 0.1, terrace.Top);
        site.Pool(x: 0.5, y: 2, width: 1.25, depth: 0.65);
        site.Block(x: 2, y: 2.05, width: 0.16, depth: 0.4, height: 0.08, Rgb(0xf0e6ff));
        site.Block(x: 2.28, y: 2.05, width: 0.16, depth: 0.4, height: 0.08, Rgb(0xf0e6ff));
        site.Palm(2.7, 2.6, size: 0.85);
        site.Palm(0.28, 2.72, size: 0.6);
        site.Hedge(0.6, 2.8, width: 1.5, depth: 0.1);
    }

    /// <summary>Gives back the terrace on its roof.</summary>
    private static Block LivingRoom(Site site, SKColor walls, SKColor slabs)
    {
        var living = site.Block(x: 0.35, y: 0.35, width: 2.2, depth: 1.3, height: 0.72, walls);
        living.LeftWall
            .GlassFront(0.15, 0.04, width: 1.1, height: 0.5, panes: 4)
            .Door(1.55, width: 0.3, height: 0.5);
        living.RightWall.Gate(0.2, width: 0.8, height: 0.5, Rgb(0x8f7fd0), slats: 4);
        return site.Block(x: 0.28, y: 0.28, width: 2.36, depth: 1.48, height: 0.08, slabs, living.Top);
    }

    /// <summary>Gives back their roof.</summary>
    private static Block Bedrooms(Site site, Block terrace, SKColor walls, SKColor slabs, int rank)
    {
        var bedrooms = site.Block(
            x: 0.5, y: 0.4, width: 1.35, depth: 0.95, height: 0.62 + rank * 0.55, walls, terrace.Top);
        bedrooms.LeftWall.GlassFront(0.12, 0.1, width: 1.1, height: 0.4, panes: 4);
        bedrooms.RightWall
            .Window(0.15, 0.14, width: 0.28, height: 0.32)
            .Window(0.55, 0.14, width: 0.28, height: 0.32);
        for (var floor = 1; floor <= rank; floor++)
        {
            bedrooms.LeftWall.GlassFront(0.12, 0.1 + floor * 0.54, width: 1.1, height: 0.4, panes: 4);
            bedrooms.RightWall.GlassFront(0.12, 0.1 + floor * 0.54, width: 0.7, height: 0.4, panes: 3);
        }

        if (rank > 0)
        {
            terrace.LeftWall.Tube(0, 0.04, length: 2.36, Palette.Cyan);
            terrace.RightWall.Tube(0, 0.04, length: 1.48, Palette.Cyan);
        }

        var roof = site.Block(x: 0.42, y: 0.32, width: 1.52, depth: 1.12, height: 0.08, slabs, bedrooms.Top);
        if (rank > 1)
        {
            roof.LeftWall.Tube(0, 0.04, length: 1.52, Palette.Gold);
            roof.RightWall.Tube(0, 0.04, length: 1.12, Palette.Gold);
        }

        return roof;
    }

    private static void SolarPanels(Site site, double z)
    {
        foreach (var x in new[] { 0.6, 1, 1.4 })
        {
            site.Floorplate(x, 0.5, width: 0.32, depth: 0.6, Rgb(0x2f4fc0), z);
            site.Line([(x, 1.1, z), (x + 0.32, 1.1, z)], Rgb(0x9fd0ff), width: 2);
        }
    }
}
