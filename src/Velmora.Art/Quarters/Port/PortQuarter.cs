namespace Velmora.Art.Quarters.Port;

/// <summary>
/// The old port, where the shops are that get robbed: brick, cobbles, canals and fog, unlike the player's own city. Its
/// origin is the middle of the jail, from where all places are counted; the places themselves are buildings that stand on it.
/// </summary>
public static class PortQuarter
{
    /// <summary>The grid on which the places are counted has cells half as wide as a building's.</summary>
    public const double GridScale = 0.5;

    /// <summary>How far the quarter reaches to each side of its origin.</summary>
    public static readonly SKRect Area = new(-1900, -2750, 2150, 1900);

    public static readonly Picture Ground = MapTiles.Framed("port_quarter", Area, PortGround.Draw);

    /// <summary>What a wide window shows of it.</summary>
    internal static readonly SKRect WideArea = SKRect.Inflate(Area, Beside * Area.Width / 12, 0);

    public static readonly Picture Surroundings = MapTiles.Framed("port_and_suburbs", WideArea, PortGround.Draw);

    /// <summary>So many more pieces on each side.</summary>
    private const int Beside = 8;

    /// <summary>The ground in pieces so small that a few new ones fit into a frame.</summary>
    public static IReadOnlyList<Picture> Tiles { get; } =
        MapTiles.Cut(Surroundings, columns: 12 + 2 * Beside, rows: 12);

    /// <summary>What always stands in the quarter.</summary>
    public static IReadOnlyList<PortPlace> Places { get; } =
    [
        new("jail", 0, 0, Cells: 4) { Light = Palette.Red },
        new("jewelry", 23, 7) { Light = Palette.Cyan },
        new("electronic_shop", 7, -20) { Light = Palette.Purple },
        new("car_dealer", 16, 32) { Light = Palette.Pink },
        new("liquor_shop", 16, 11) { Light = Palette.Green },
        new("pawn_shop", -21, 0) { Light = Palette.Gold },
    ];

    /// <summary>Where a depot can turn up, from the first to the nineteenth.</summary>
    public static IReadOnlyList<PortPlace> DepotYards { get; } =
    [
        Yard(-53, -17), Yard(-45, -33), Yard(-33, -1), Yard(-26, -18), Yard(-9, 9), Yard(-46, -45), Yard(-21, -26), Yard(-30, -54),
        Yard(-16, -62), Yard(-5, -37), Yard(14, -27), Yard(-9, 29), Yard(-2, 11), Yard(10, 15), Yard(-3, -10), Yard(11, 2),
        Yard(27, 17), Yard(30, -6), Yard(45, 3),
    ];

    /// <summary>Whether one sees anything of what stands at a place. Suburbs that only touch the corners don't count.</summary>
    internal static bool Shows(double x, double y)
    {
        Point place = new Spot(x, y);
        return x is >= -44 and < 36 && SKRect.Inflate(Area, 200, 200).Contains(place);
    }

    /// <summary>Whether only a wide window shows it.</summary>
    internal static bool ShowsBeside(double x, double y)
    {
        Point place = new Spot(x, y);
        return !Shows(x, y) && SKRect.Inflate(WideArea, 200, 200).Contains(place);
    }

    private static PortPlace Yard(int x, int y) => new("depot", x, y, Cells: 2) { Light = Palette.Red };
}

/// <param name="Building">The kind of building that stands there.</param>
/// <param name="X">The middle of it on the grid, to the lower right.</param>
/// <param name="Y">The same to the lower left.</param>
/// <param name="Cells">A building's cells a side.</param>
public sealed record PortPlace(string Building, int X, int Y, int Cells = 3)
{
    /// <summary>The back corner: where the building's picture has its origin.</summary>
    public Spot Corner => (X * PortQuarter.GridScale - Cells / 2.0, Y * PortQuarter.GridScale - Cells / 2.0, 0);

    /// <summary>What its sign throws on the wet ground.</summary>
    internal SKColor Light { get; init; }

    internal Plot Plot => new(Corner.X, Corner.Y, Cells, Cells);
}
