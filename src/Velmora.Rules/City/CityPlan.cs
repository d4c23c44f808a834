namespace Velmora;

/// <summary>
/// The land of every city: blocks of 12 x 12 cells, 3 across and 4 deep, with streets of 3 cells between them. Everybody
/// starts with the two in the middle; cell (0, 0) lies in one of them. The others consist of nine lots each, and players
/// build on their own lots only.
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

    /// <summary>How many more can be bought after each research of the land.</summary>
    public const int LOTS_OF_A_RESEARCH = 3;

    private const int HOME = -6;
    private const int PERIOD = BLOCK_SIZE + STREET_WIDTH;

    /// <summary>The corners of all blocks, the nearest to the middle first.</summary>
    public static readonly IReadOnlyList<(int x, int y)> BlockCorners =
    [
        .. from x in new[] { HOME - PERIOD, HOME, HOME + PERIOD }
           from y in new[] { HOME - 2 * PERIOD, HOME - PERIOD, HOME, HOME + PERIOD }
           orderby Math.Abs(x - HOME) + Math.Abs(y - HOME + PERIOD / 2), y descending, x
           select (x, y),
    ];

    /// <summary>The first two are whole blocks, the others a ninth of one.</summary>
    public static readonly IReadOnlyList<CityLot> Lots = [.. StartLots(), .. OtherLots()];

    private static IEnumerable<CityLot> StartLots() =>
        BlockCorners.Take(START_LOTS).Select((block, i) => new CityLot(1 + i, block.x, block.y, BLOCK_SIZE, BLOCK_SIZE));

    private static IEnumerable<CityLot> OtherLots()
    {
        const int Size = BLOCK_SIZE / 3;
        var corners =
            from block in BlockCorners.Skip(START_LOTS)
            from y in new[] { 0, Size, 2 * Size }
            from x in new[] { 0, Size, 2 * Size }
            select (x: block.x + x, y: block.y + y);
        return corners.Select((corner, i) => new CityLot(START_LOTS + 1 + i, corner.x, corner.y, Size, Size));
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

    /// <summary>Whether no other land lies between the two, but at most a street. Corners don't count.</summary>
    public bool LiesBeside(CityLot p_other)
    {
        var across = Gap(x, width, p_other.x, p_other.width);
        var along = Gap(y, height, p_other.y, p_other.height);
        return (across < 0 && along <= CityPlan.STREET_WIDTH) || (along < 0 && across <= CityPlan.STREET_WIDTH);
    }

    /// <summary>The cells between two stretches; less than 0 if they overlap.</summary>
    private static int Gap(int p_start, int p_length, int p_otherStart, int p_otherLength) =>
        Math.Max(p_otherStart - (p_start + p_length), p_start - (p_otherStart + p_otherLength));
}
