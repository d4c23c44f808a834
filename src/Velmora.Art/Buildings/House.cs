namespace Velmora.Art.Buildings;

/// <summary>A family house, later with a storey more. No two neighbours paint theirs alike.</summary>
public static class House
{
    internal static readonly (SKColor Walls, SKColor Tiles)[] Colours =
    [
        (Hue.Plaster, Hue.RoseTiles),
        (Hue.PaleSlab, Hue.BlueTiles),
        (Hue.Apricot, Hue.RedTiles),
        (Hue.Ivory, Hue.SeaMetal),
    ];

    internal static void Build(Site site, (SKColor Walls, SKColor Tiles) colours, int rank)
    {
        var (walls, tiles) = colours;
        var storey = rank * 0.5;
        site.Plot(cells: 2, Hue.Lawn, paved: false);
        site.Shadow(x: 0.3, y: 0.3, width: 1.25, depth: 1.15, height: 0.9);
        site.Cypress(0.2, 0.25, size: 0.6);

        var house = site.Block(x: 0.35, y: 0.3, width: 1.25, depth: 1.2, height: 0.95 + storey, walls);
        house.RightWall
            .Window(0.16, 0.2, width: 0.3, height: 0.34)
            .Window(0.72, 0.2, width: 0.3, height: 0.34)
            .Window(0.45, 0.86 + storey, width: 0.3, height: 0.3);
        house.LeftWall
            .Window(0.68, 0.24, width: 0.4, height: 0.36)
            .Door(0.2, width: 0.28, height: 0.5);
        if (rank > 0)
        {
            house.RightWall.Windows(columns: 3, rows: 1, WindowLights.Evening, margin: 0.1, above: 0.72);
            house.LeftWall
                .Window(0.2, 0.92, width: 0.3, height: 0.34)
                .Window(0.74, 0.92, width: 0.3, height: 0.34);
        }

        site.Block(x: 0.6, y: 0.5, width: 0.2, depth: 0.2, height: 0.62, Hue.Chimney, floor: 1.2 + storey);
        house.RidgeRoof(height: 0.55, tiles);
        site.Smoke((0.7, 0.6, 1.9 + storey), size: 0.55);

        house.LeftWall.Awning(0.1, 0.68, width: 0.5, reach: 0.22, tiles, drop: 0.06);
        site.Carpet(x: 0.56, y: 1.55, width: 0.26, length: 0.39, Rgb(0x8c80c8));
        site.Hedge(0.95, 1.78, width: 0.75, depth: 0.12);
        site.Tree(1.78, 1.3, size: 0.5);
        site.Lamp(0.3, 1.8, height: 0.42, radius: 0.5);
    }
}
