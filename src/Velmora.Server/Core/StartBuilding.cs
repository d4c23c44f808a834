namespace Velmora.Server.Core;

/// <summary>A building that a new player finds, perhaps at work.</summary>
/// <param name="Minutes">The length of its production; 0 if it has none.</param>
/// <param name="Stock">What that brings in.</param>
/// <param name="Wait">How long it still takes.</param>
public sealed record StartBuilding(E_EmpireBuildingType Type, int X, int Y, int Minutes, int Stock, TimeSpan Wait)
{
    public bool IsAtWork => Minutes > 0 || Wait > TimeSpan.Zero;

    internal static StartBuilding Read(Row row, Economy economy)
    {
        var (type, x, y) = (row.One<E_EmpireBuildingType>("type"), row.Number("x", -100), row.Number("y", -100));
        TableProblem.If(!economy.Buildings.ContainsKey(type), $"{type} isn't in buildings.txt");
        return new StartBuilding(type, x, y, row.Number("minutes"), row.Number("stock"), row.Time("wait"));
    }
}
