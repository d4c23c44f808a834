using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>A phase is an int whose whole range is one turn, so it wraps by itself.</summary>
internal static class Waves
{
    public const double WholeTurn = 4294967296;
    public const float HalfTurn = 2147483648;

    /// <summary>Sines of a row of phases; good to one part in 100,000 and quick.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector<float> Sin(Vector<int> phase)
    {
        var x = Vector.ConvertToSingle(phase) * (MathF.Tau / (float)WholeTurn);
        var half = new Vector<float>(MathF.PI / 2);
        var z = half - Vector.Abs(Vector.Abs(x) - half);
        var q = z * z;
        z *= Vector<float>.One - q * (
            new Vector<float>(1 / 6f) - q * (
                new Vector<float>(1 / 120f) - q * (new Vector<float>(1 / 5040f) - q * (1 / 362880f))));
        return Vector.ConditionalSelect(Vector.LessThan(x, Vector<float>.Zero), -z, z);
    }
}
