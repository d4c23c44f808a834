namespace Velmora.Server.Research;

/// <summary>Research points in a hurry.</summary>
/// <param name="Currency">Cash or gold.</param>
/// <param name="Dearer">By how many per cent each one makes the next one of that day dearer.</param>
public sealed record PointsPack(string Name, int ResearchPoints, Total Currency, Amount Price, int Dearer)
{
    internal static PointsPack Read(Row row)
    {
        var currency = row.One<Total>("currency");
        return new(
            row.Text("pack"), row.Number("research_points", least: 1), currency, row.Amount("price", currency), row.Number("dearer"));
    }
}
