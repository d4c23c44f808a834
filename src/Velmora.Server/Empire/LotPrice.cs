namespace Velmora.Server.Empire;

/// <summary>What the first lot costs that one buys, the second and so on.</summary>
public sealed record LotPrice(int Bought, int Cash, int Permits)
{
    internal static LotPrice Read(Row row) => new(row.Number("bought"), row.Number("cash"), row.Number("permits"));
}
