namespace Velmora.Server.Bosses;

/// <summary>What the training camp makes of coins and materials, one boss at a time.</summary>
/// <param name="Level">Of the camp, from which on it is offered.</param>
/// <param name="Chances">Of a hundred bosses so many have 1 to 5 stars.</param>
/// <param name="Color">Null for all.</param>
public sealed record Training(
    E_BossTrainingType Type,
    int Level,
    TimeSpan Time,
    int Cash,
    int BossCoins,
    IReadOnlyList<Portion> Materials,
    IReadOnlyDictionary<int, int> Chances,
    E_AttributeColor? Color)
{
    internal static Training Read(Row row)
    {
        var chances = row.Numbered();
        TableProblem.If(chances.Values.Sum() != 100, "the chances don't add up to 100");
        return new Training(
            row.One<E_BossTrainingType>("training"),
            row.Number("level", least: 1),
            row.Time("time"),
            row.Number("cash"),
            row.Number("boss_coins"),
            row.Portions("materials"),
            chances,
            row.OneOrNone<E_AttributeColor>("color"));
    }
}
