namespace Velmora.Server.Core;

/// <summary>A building that a new player finds, perhaps with something ready to collect.</summary>
public sealed record StartBuilding(E_EmpireBuildingType Type, int X, int Y, bool IsReady, int Minutes, int Stock)
{
    internal static StartBuilding Read(Row row, Economy economy)
    {
        var (type, x, y) = (row.One<E_EmpireBuildingType>("type"), row.Number("x", -100), row.Number("y", -100));
        TableProblem.If(!economy.Buildings.ContainsKey(type), $"{type} isn't in buildings.txt");
        return new StartBuilding(type, x, y, row.Text("ready") is "yes", row.Number("minutes"), row.Number("stock"));
    }
}
