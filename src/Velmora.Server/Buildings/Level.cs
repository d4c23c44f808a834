namespace Velmora.Server.Buildings;

/// <param name="Price">Of reaching this level, like the time and the requirements.</param>
/// <param name="Requirements">
/// Levels of other buildings, "corvane_power" or "vip"; the client tests two. A first level can also ask for areas of the
/// campaign, "las_vegas": only the shop shows that.
/// </param>
public sealed record Level(
    int Number,
    Price Price,
    TimeSpan Time,
    int Power,
    IReadOnlyDictionary<string, int> Requirements,
    IReadOnlyDictionary<Yield, int> Yields)
{
    public int this[Yield yield] => Yields.GetValueOrDefault(yield);

    internal static Level Read(Row row, E_EmpireBuildingType type) => new(
        row.Number("level", least: 1),
        new Price(row.Number("cash"), row.Number("concrete"), row.Number("steel")),
        row.Time("time"),
        row.Number("power"),
        ReadRequirements(row, isForFirstLevel: row.Number("level") == 1),
        YieldList.Of(type).ToDictionary(yield => yield, yield => row.Number($"{yield}")));

    internal static IReadOnlyDictionary<string, int> ReadRequirements(Row row, bool isForFirstLevel = true)
    {
        var requirements = row.Pairs("requires");
        TableProblem.If(requirements.Count > 2, "more than two requirements");
        var unknown = requirements.Keys.FirstOrDefault(name =>
            name is not ("corvane_power" or "vip") && !Enum.IsDefined(typeof(E_EmpireBuildingType), name)
            && !(isForFirstLevel && name is "las_vegas"));
        TableProblem.If(unknown is not null, $"{unknown} can't be required");
        return requirements;
    }
}
