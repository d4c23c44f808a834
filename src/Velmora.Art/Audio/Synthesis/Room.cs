using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>
/// A few walls that give back what they hear, each after a time of its own and a little duller, and hear each other.
/// </summary>
/// <param name="length">Seconds until it is silent.</param>
/// <param name="bright">In Hz.</param>
internal sealed class Room(double length, double bright)
{
    /// <summary>In samples.</summary>
    public const int MostAtOnce = 4096;

    private const int Rate = Voice.Rate;
    private const int Walls = 8;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;

    /// <summary>As much of the past as the farthest wall needs.</summary>
    private const int Past = 3200;
    private const int LineLength = Past + MostAtOnce;

    /// <summary>How many samples the way to each wall and back takes. They have nothing in common, or it would hum.</summary>
    private static readonly int[] Ways = [1327, 1571, 1823, 2069, 2309, 2579, 2843, 3109];
    private static readonly int[] BlurWays = [149, 223, 347, 461];

    private readonly float _dullness = (float)Math.Exp(-Math.Tau * bright / Rate);
    private readonly float[] _kept = [.. Ways.Select(way => (float)Math.Pow(0.001, way / (length * Rate)) / 2)];
    private readonly float[][] _blurs = [.. BlurWays.Select(way => new float[way + MostAtOnce])];

    /// <summary>What each wall has heard: its past, then the present.</summary>
    private readonly float[] _lines = new float[Walls * LineLength];
    private float _last;

    public float[] Left { get; } = new float[MostAtOnce];

    public float[] Right { get; } = new float[MostAtOnce];

    /// <summary>Answers a piece of sound, which it changes, in Left and Right.</summary>
    [MethodImpl(Hot)]
    public void Hear(Span<float> sound)
    {
        _last = Dull(sound, _dullness, _last);
        for (int i = 0; i < BlurWays.Length; i++)
        {
            Blur(sound, _blurs[i], BlurWays[i]);
        }

        Reflect(sound);
        for (int wall = 0; wall < Walls; wall++)
        {
            Array.Copy(_lines, wall * LineLength + sound.Length, _lines, wall * LineLength, Past);
        }
    }

    [MethodImpl(Hot)]
    private void Reflect(Span<float> sound)
    {
        Span<Vector<float>> now = stackalloc Vector<float>[Walls], kept = stackalloc Vector<float>[Walls];
        for (int wall = 0; wall < Walls; wall++)
        {
            kept[wall] = new(_kept[wall]);
        }

        var ways = Ways;
        ref float line = ref _lines[0];
        for (int i = 0; i < sound.Length; i += Vector<float>.Count)
        {
            var all = Vector<float>.Zero;
            for (int wall = 0; wall < Walls; wall++)
            {
                // Two neighbours together are a little duller than one.
                nuint at = (nuint)(wall * LineLength + Past + i - ways[wall]);
                all += now[wall] = (Vector.LoadUnsafe(ref line, at) + Vector.LoadUnsafe(ref line, at - 1)) * kept[wall];
            }

            (now[0] - now[2] + now[4] - now[6]).CopyTo(Left, i);
            (now[1] - now[3] + now[5] - now[7]).CopyTo(Right, i);
            all = new Vector<float>(sound[i..]) - all * 0.25f;
            for (int wall = 0; wall < Walls; wall++)
            {
                (now[wall] + all).StoreUnsafe(ref line, (nuint)(wall * LineLength + Past + i));
            }
        }
    }

    /// <summary>Takes out what is bright, two samples at a time: less waiting for the one before.</summary>
    [MethodImpl(Hot)]
    private static float Dull(Span<float> sound, float dullness, float last)
    {
        float twice = dullness * dullness, fresh = 1 - dullness;
        for (int i = 0; i < sound.Length - 1; i += 2)
        {
            float one = sound[i] * fresh, next = sound[i + 1] * fresh + one * dullness;
            sound[i] = last * dullness + one;
            sound[i + 1] = last = last * twice + next;
        }

        return last;
    }

    /// <summary>An all-pass: smears a click into many without changing its colour.</summary>
    [MethodImpl(Hot)]
    private static void Blur(Span<float> sound, float[] past, int way)
    {
        for (int i = 0; i < sound.Length; i += Vector<float>.Count)
        {
            var old = new Vector<float>(past, i);
            var into = new Vector<float>(sound[i..]) - old * 0.6f;
            into.CopyTo(past, i + way);
            (old + into * 0.6f).CopyTo(sound[i..]);
        }

        Array.Copy(past, sound.Length, past, 0, way);
    }
}
