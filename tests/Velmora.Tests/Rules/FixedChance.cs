namespace Velmora.Tests;

/// <summary>Luck that never changes: from 0, where everything possible happens, to 1.</summary>
internal sealed class FixedChance(double value) : Random
{
    public override double NextDouble() => value;

    public override int Next(int maxValue) => (int)(value * (maxValue - 1));

    public override int Next(int minValue, int maxValue) => minValue + Next(maxValue - minValue);
}
