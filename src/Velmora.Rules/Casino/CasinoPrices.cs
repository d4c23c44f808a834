namespace Velmora;

/// <summary>What the casino's games cost in chips when they aren't free.</summary>
public static class CasinoPrices
{
    public const int WHEEL = 250;
    public const int HIGHER_LOWER = 50;
}
