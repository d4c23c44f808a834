namespace Velmora.Art.Buildings;

/// <summary>
/// The city that isn't the player's yet, on squares of 4 cells: real houses, but seen as through the night. Nothing is
/// so high that it would reach over the player's buildings behind it.
/// </summary>
internal static class Neighbours
{
    public const int Cells = 4;

    public static readonly Action<Site>[] Kinds =
    [
        site => Put(site, 0.5, 0.5, Warehouse.Build),
        site =>
        {
            Put(site, 1.8, 0.3, house => House.Build(house, House.Colours[2], rank: 0));
            Put(site, 0.3, 1.7, garage => Garage.Build(garage, rank: 0));
        },
        Ruin,
        site =>
        {
            Put(site, 1.1, 1.1, Hotel.Build);
            site.Tree(0.7, 2.8, size: 0.7);
            site.Tree(3.3, 0.9, size: 0.6);
        },
        site =>
        {
            Put(site, 1.8, 0.3, Nightclub.Build);
            Put(site, 0.3, 1.7, Diner.Build);
        },
        Scrapyard,
        site => Put(site, 0.5, 0.5, Bank.Build),
        site => Put(site, 0.5, 0.5, Shops.Pawn),
        site => Put(site, 0.5, 0.5, Shops.Electronics),
        site => Put(site, 1, 1, Shrines.Church),
        site =>
        {
            Put(site, 1.8, 0.3, house => House.Build(house, House.Colours[0], rank: 0));
            Put(site, 0.3, 1.7, house => House.Build(house, House.Colours[1], rank: 0));
        },
    ];

    private const double Darkness = 0.16;

    private static readonly SKColor Night = Rgb(0x2a2270);

    /// <summary>Who lives on a square of the city. The same house only stands again three squares further on.</summary>
    public static int KindAt(int column, int row)
    {
        var kind = (column + 3 * row) % Kinds.Length;
        return kind < 0 ? kind + Kinds.Length : kind;
    }

    /// <summary>So many rows of as many squares, from (x, y) on. The first is of that kind.</summary>
    public static void Build(Site site, double x, double y, int kind, int rows = 1)
    {
        site.Painter.Veiled(Night, Darkness, Squares);

        void Squares()
        {
            for (var square = 0; square < rows * rows; square++)
            {
                var (row, column) = Math.DivRem(square, rows);
                Put(site, x + column * Cells, y + row * Cells, Kinds[KindAt(kind + column, row)]);
            }
        }
    }

    private static void Put(Site site, double x, double y, Action<Site> recipe)
    {
        Point place = new Spot(x, y);
        site.Painter.At(place.X, place.Y, scale: 1, degrees: 0, () => recipe(site));
    }

    /// <summary>Two walls that nobody has pulled down yet, among weeds.</summary>
    private static void Ruin(Site site)
    {
        site.Floorplate(0.9, 0.9, width: 2.2, depth: 2, Rgb(0x4a3f70), z: 0);
        var back = site.Block(x: 0.9, y: 0.9, width: 1.7, depth: 0.14, height: 0.9, Hue.Brick, floor: 0);
        back.LeftWall.Window(0.3, 0.3, width: 0.3, height: 0.36, WindowLight.Dark)
            .Window(1, 0.3, width: 0.3, height: 0.36, WindowLight.Dark);
        site.Block(x: 0.9, y: 1.04, width: 0.14, depth: 1.3, height: 0.7, Hue.Brick, floor: 0);
        site.Block(x: 0.9, y: 2.34, width: 0.14, depth: 0.5, height: 0.3, Hue.Brick, floor: 0);
        site.Heap(1.9, 1.6, radius: 0.4, height: 0.35, Hue.Brick);
        site.Heap(2.7, 2.4, radius: 0.28, height: 0.22, Hue.Concrete);
        foreach (var (x, y, size) in new[] { (0.6, 3.1, 0.6), (2.9, 1.1, 0.7), (1.5, 2.7, 0.5), (3.3, 3, 0.8) })
        {
            site.Bush(x, y, size, Hue.Leaves);
        }

        site.Fence(0.5, 3.5, length: 2, Palette.Lavender, height: 0.3);
    }

    /// <summary>Containers, tyres and cars that were somebody's once.</summary>
    private static void Scrapyard(Site site)
    {
        site.Block(x: 0.7, y: 0.6, width: 1.5, depth: 0.6, height: 0.55, Hue.Rust, floor: 0);
        site.Block(x: 0.9, y: 0.6, width: 1.5, depth: 0.6, height: 0.55, Hue.CabinBlue, floor: 0.55);
        site.Block(x: 2.7, y: 0.9, width: 0.6, depth: 1.4, height: 0.55, Hue.SeaMetal, floor: 0);
        for (var tyre = 0; tyre < 4; tyre++)
        {
            site.Cylinder(0.8, 1.9, radius: 0.17, height: 0.1, Rgb(0x3c3580), floor: tyre * 0.1);
        }

        site.Car(1.3, 1.7, Hue.Wine, Heading.UpperRight);
        site.Car(1.9, 2.6, Hue.Mustard, Heading.UpperLeft);
        site.Heap(1.1, 2.9, radius: 0.35, height: 0.3, Hue.Zinc);
        site.Fence(0.5, 3.5, length: 3, Palette.Lavender, height: 0.3);
        site.Lamp(3.3, 3.3, height: 0.8);
    }
}
