namespace Velmora.Server.Crimes;

/// <param name="X">The cell of the map, like Y.</param>
/// <param name="Power">Opens the place.</param>
/// <param name="Recovery">How long it stays shut after a crime.</param>
/// <param name="Harder">By how many per cent crimes succeed less often there.</param>
public sealed record CrimePlace(E_CrimeBuildingType Type, int X, int Y, int Power, TimeSpan Recovery, int Harder)
{
    /// <summary>With the skills for it, a car dealer opens to far weaker players.</summary>
    private const int PartOfPowerWithSkills = 10;

    /// <summary>How much opens it to somebody who knows this.</summary>
    public int PowerWith(Knowledge knowledge) => IsEasedBy(knowledge) ? Power / PartOfPowerWithSkills : Power;

    public bool IsOpenTo(int power, Knowledge knowledge) => power >= PowerWith(knowledge);

    internal static CrimePlace Read(Row row) => new(
        row.One<E_CrimeBuildingType>("place"),
        row.Number("x", least: -100),
        row.Number("y", least: -100),
        row.Number("power"),
        row.Time("recovery"),
        row.Number("harder"));

    private bool IsEasedBy(Knowledge knowledge) =>
        Type is E_CrimeBuildingType.car_dealer && knowledge.Has(E_ResearchType.car_robbery_skills);
}
