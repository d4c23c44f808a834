using Velmora.Managers;

namespace Velmora.Server.Shop;

/// <param name="Points">From how many on the level holds.</param>
public sealed record VipLevel(int Number, int Points, IReadOnlyDictionary<string, int> Benefits)
{
    private static readonly E_BenefitType[] BenefitTypes =
    [
        .. Enum.GetValues<E_BenefitType>().TakeWhile(benefit => benefit <= E_BenefitType.simple_villa_cash),
    ];

    internal static VipLevel Read(Row row) => new(
        row.Number("level"),
        row.Number("points"),
        BenefitTypes.ToDictionary(benefit => $"{benefit}", benefit => row.Number($"{benefit}")));
}

/// <param name="Free">For everybody of that level, every day.</param>
/// <param name="Golden">For pocket money, once.</param>
/// <param name="Cents">What the golden one costs.</param>
public sealed record VipChests(int Level, IReadOnlyList<Portion> Free, IReadOnlyList<Portion> Golden, int Cents)
{
    internal static VipChests Read(Row row) =>
        new(row.Number("level"), row.Portions("free"), row.Portions("golden"), row.Number("cents", least: 1));
}
