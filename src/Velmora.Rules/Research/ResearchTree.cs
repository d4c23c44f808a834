namespace Velmora;

/// <summary>The shape of the research tree: rows of one to three researches. Three rows need one more level of the laboratory.</summary>
public static class ResearchTree
{
    public const int ROWS_PER_LEVEL = 3;

    /// <summary>How many stand in each row, again and again.</summary>
    public static readonly IReadOnlyList<int> RowPattern = [1, 2, 3, 2, 3, 2, 3, 2];

    /// <param name="p_place">Counts from 0, from the top down and from left to right.</param>
    public static int RowOf(int p_place)
    {
        var row = 0;
        for (; p_place >= RowPattern[row % RowPattern.Count]; row++)
        {
            p_place -= RowPattern[row % RowPattern.Count];
        }

        return row;
    }

    /// <summary>The level of the laboratory that a research needs.</summary>
    public static int LaboratoryLevelOf(int p_place) => RowOf(p_place) / ROWS_PER_LEVEL + 1;
}
