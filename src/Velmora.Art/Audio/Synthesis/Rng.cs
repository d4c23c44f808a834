using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>Repeatable chance: the same seed always gives the same sound.</summary>
public sealed class Rng(uint seed)
{
    private uint _state = (seed ^ 0x9E3779B9) * 2654435769 | 1;

    /// <summary>Anything from -1 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Next()
    {
        uint state = _state;
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        _state = state;
        return (int)state * (1f / Waves.HalfTurn);
    }

    public double Between(double low, double high) => low + (high - low) * (Next() * 0.5 + 0.5);

    /// <summary>The value, or up to this part of it more or less.</summary>
    public double Near(double value, double part = 0.015) => value * (1 + part * Next());

    public double OneOf(params ReadOnlySpan<double> values) => values[(int)Between(0, values.Length - 0.001)];

    public bool Chance(double part) => Between(0, 1) < part;
}
