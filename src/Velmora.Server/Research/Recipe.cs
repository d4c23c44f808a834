namespace Velmora.Server.Research;

/// <summary>What the workshop makes, a piece at a time.</summary>
/// <param name="Level">Of the workshop, from which on it is offered.</param>
public sealed record Recipe(
    E_ItemType Booster,
    E_ResearchType Research,
    int Level,
    TimeSpan Time,
    int Cash,
    IReadOnlyList<Portion> Materials)
{
    internal static Recipe Read(Row row) => new(
        row.One<E_ItemType>("booster", prefix: "item_"),
        row.One<E_ResearchType>("research"),
        row.Number("level", least: 1),
        row.Time("time"),
        row.Number("cash", least: 1),
        row.Portions("materials"));
}
