namespace Velmora.Art.Buildings;

/// <summary>A family house, later with a storey or two more. No two neighbours paint theirs alike.</summary>
internal static class House
{
    public static readonly (SKColor Walls, SKColor Tiles)[] Colours =
    [
        (Hue.Plaster, Hue.RoseTiles),
        (Hue.PaleSlab, Hue.BlueTiles),
        (Hue.Apricot, Hue.RedTiles),
        (Hue.Ivory, Hue.SeaMetal),
    ];

    public static void Build(Site site, (SKColor Walls, SKColor Tiles) colours, int rank)
    {
        var (walls, tiles) = colours;
        var storey = rank * 0.5;
        site.Plot(cells: 2, Hue.Lawn, paved: false);
        site.Shadow(x: 0.3, y: 0.3, width: 1.25, depth: 1.15, height: 0.9);
        site.Cypress(0.2, 0.25, size: 0.6);

        var house = site.Block(x: 0.35, y: 0.3, width: 1.25, depth: 1.2, height: 0.95 + storey, walls);
        house.RightWall
            .Window(0.16, 0.2, width: 0.3, height: 0.34)
            .Window(0.72, 0.2, width: 0.3, height: 0.34);
        house.LeftWall
            .Window(0.68, 0.24, width: 0.4, height: 0.36)
            .Door(0.2, width: 0.28, height: 0.5);
        for (var floor = 0; floor < rank; floor++)
        {
            var sill = 0.86 + floor * 0.5;
            house.RightWall
                .Window(0.16, sill, width: 0.26, height: 0.32)
                .Window(0.5, sill, width: 0.26, height: 0.32, WindowLight.Dark)
                .Window(0.84, sill, width: 0.26, height: 0.32);
            house.LeftWall
                .Window(0.2, sill + 0.06, width: 0.3, height: 0.32)
                .Window(0.74, sill + 0.06, width: 0.3, height: 0.32);
        }

        if (rank > 1)
        {
            site.Block(x: 0.9, y: house.Front, width: 0.6, depth: 0.16, height: 0.12, tiles, floor: 1.3, footShade: 0.2);
        }

        site.Block(x: 0.6, y: 0.5, width: 0.2, depth: 0.2, height: 0.62, Hue.Chimney, floor: 1.2 + storey);
        house.RidgeRoof(height: 0.55, tiles);
        house.RightWall.Window(0.58, house.Height + 0.04, width: 0.2, height: 0.22);
        site.Smoke((0.7, 0.6, 1.9 + storey), size: 0.55);

        house.LeftWall.Awning(0.1, 0.68, width: 0.5, reach: 0.22, tiles, drop: 0.06);
        site.Carpet(x: 0.56, y: 1.55, width: 0.26, length: 0.39, Rgb(0x8c80c8));
        site.Hedge(0.95, 1.78, width: 0.75, depth: 0.12);
        site.Tree(1.78, 1.3, size: 0.5);
        site.Lamp(0.3, 1.8, height: 0.42, radius: 0.5);
    }
}
