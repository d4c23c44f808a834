namespace Velmora.Server.Crimes;

/// <summary>What somebody can do who has robbed a place often.</summary>
/// <param name="Crimes">That lead to the next level.</param>
/// <param name="Success">In per cent.</param>
/// <param name="Jail">How long for the others.</param>
/// <param name="Kinds">How many kinds of things are looted.</param>
/// <param name="Pieces">Of each of them.</param>
public sealed record CrimeSkill(int Level, int Crimes, int Success, TimeSpan Jail, int Kinds, int Pieces)
{
    internal static CrimeSkill Read(Row row) => new(
        row.Number("level"),
        row.Number("crimes"),
        row.Number("success", least: 1),
        row.Time("jail"),
        row.Number("kinds", least: 1),
        row.Number("pieces", least: 1));
}
