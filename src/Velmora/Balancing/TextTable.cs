namespace Velmora.Balancing;

/// <summary>Rows of texts, written with their columns side by side.</summary>
internal static class TextTable
{
    /// <param name="texts">How many columns on the left are words, not numbers.</param>
    public static string Write(IReadOnlyList<string[]> rows, int texts = 0)
    {
        var widths = Enumerable.Range(0, rows[0].Length).Select(column => rows.Max(row => row[column].Length)).ToList();
        var lines = rows.Select(row => string.Join("  ", row.Select(
            (cell, column) => column < texts ? cell.PadRight(widths[column]) : cell.PadLeft(widths[column]))).TrimEnd());
        return string.Join(Environment.NewLine, lines) + Environment.NewLine;
    }
}
