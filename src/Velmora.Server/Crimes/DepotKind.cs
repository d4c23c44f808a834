namespace Velmora.Server.Crimes;

/// <summary>A depot that several raid together. Its loot is the chest of the same name.</summary>
/// <param name="Weight">How often it appears, compared to the others.</param>
/// <param name="Raiders">That there is room for.</param>
/// <param name="Success">Of an empty raid, in per cent.</param>
/// <param name="Each">What every raider adds.</param>
/// <param name="Stays">How long it can be raided.</param>
public sealed record DepotKind(E_LootDepotType Type, int Weight, int Raiders, int Success, int Each, TimeSpan Stays, TimeSpan Jail)
{
    /// <summary>What a charge of TNT adds.</summary>
    public const int ByTnt = 5;

    internal static DepotKind Read(Row row) => new(
        row.One<E_LootDepotType>("depot"),
        row.Number("weight", least: 1),
        row.Number("raiders", least: 1),
        row.Number("success"),
        row.Number("each"),
        row.Time("stays"),
        row.Time("jail"));
}
