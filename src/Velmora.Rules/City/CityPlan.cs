namespace Velmora;

/// <summary>
/// The land of every city: blocks of 12 x 12 cells, 3 across and 4 deep, with streets of 3 cells between them. Cell
/// (0, 0) lies in the middle of the block where everybody starts. Blocks consist of lots, and players build on their
/// own lots only.
/// </summary>
public static class CityPlan
{
    public const int BLOCK_SIZE = 12;
    public const int STREET_WIDTH = 3;

    // Maxima are the first cells outside.
    public const int MIN_X = -21;
    public const int MAX_X = 21;
    public const int MIN_Y = -36;
    public const int MAX_Y = 21;

    /// <summary>How many lots a new player owns.</summary>
    public const int START_LOTS = 2;

    private const int HOME = -6;
    private const int PERIOD = BLOCK_SIZE + STREET_WIDTH;

    /// <summary>The corners of all blocks, the home block first and the others by the way there.</summary>
    public static readonly IReadOnlyList<(int x, int y)> BlockCorners =
    [
        .. from x in new[] { HOME - PERIOD, HOME, HOME + PERIOD }
           from y in new[] { HOME - 2 * PERIOD, HOME - PERIOD, HOME, HOME + PERIOD }
           orderby Math.Abs(x - HOME) + Math.Abs(y - HOME), y, x
           select (x, y),
    ];

    /// <summary>Lots 1 and 2 are the halves of the home block. Every other block has eight equal ones.</summary>
    public static readonly IReadOnlyList<CityLot> Lots = [.. HomeLots(), .. OtherLots()];

    public static bool IsStreet(int p_x, int p_y) => IsBetweenBlocks(p_x) || IsBetweenBlocks(p_y);

    private static bool IsBetweenBlocks(int p_cell) => ((p_cell - HOME) % PERIOD + PERIOD) % PERIOD >= BLOCK_SIZE;

    private static CityLot[] HomeLots() =>
    [
        new(id: 1, HOME, HOME, BLOCK_SIZE / 2, BLOCK_SIZE),
        new(id: 2, HOME + BLOCK_SIZE / 2, HOME, BLOCK_SIZE / 2, BLOCK_SIZE),
    ];

    private static IEnumerable<CityLot> OtherLots()
    {
        const int Width = BLOCK_SIZE / 4;
        const int Height = BLOCK_SIZE / 2;
        var corners =
            from block in BlockCorners.Skip(1)
            from y in new[] { 0, Height }
            from x in new[] { 0, Width, 2 * Width, 3 * Width }
            select (x: block.x + x, y: block.y + y);
        return corners.Select((corner, i) => new CityLot(START_LOTS + 1 + i, corner.x, corner.y, Width, Height));
    }
}

/// <summary>A piece of land that is bought as a whole.</summary>
/// <param name="id">Counts from 1.</param>
/// <param name="x">The column of its first cell.</param>
/// <param name="y">The row of its first cell.</param>
/// <param name="width">Its cells along x.</param>
/// <param name="height">Its cells along y.</param>
public sealed record CityLot(int id, int x, int y, int width, int height)
{
    public bool Holds(int p_x, int p_y) => p_x >= x && p_x < x + width && p_y >= y && p_y < y + height;
}
