using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>Repeatable chance: the same seed always gives the same sound.</summary>
public sealed class Rng(uint seed)
{
    private uint state = (seed ^ 0x9E3779B9) * 2654435769 | 1;

    /// <summary>Anything from -1 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Next()
    {
        uint s = state;
        s ^= s << 13;
        s ^= s >> 17;
        s ^= s << 5;
        state = s;
        return (int)s * (1f / 2147483648f);
    }

    public double Between(double low, double high) => low + (high - low) * (Next() * 0.5 + 0.5);
    public double Near(double value, double part = 0.015) => value * (1 + part * Next());
    public double OneOf(params ReadOnlySpan<double> values) => values[(int)Between(0, values.Length - 0.001)];
    public bool Chance(double part) => Between(0, 1) < part;
}
