using System.Buffers;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>
/// One mono layer of a sound: start from a source, then shape it, each step in place.
/// Adding it to a Mix (or, with Plus, to another voice) uses it up: its memory goes to the next one.
/// </summary>
public sealed partial class Voice
{
    public const int Rate = 44100;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;

    /// <summary>A row: as many samples as this machine counts at once.</summary>
    private static readonly int Wide = Vector<float>.Count;

    /// <summary>Whole rows, so a little longer than the sound.</summary>
    private float[] all;
    private readonly int length, whole;
    private bool endless;

    public Voice(double seconds)
    {
        length = Math.Max(1, (int)(seconds * Rate + 0.5));
        whole = (length / Wide + 1) * Wide;
        all = ArrayPool<float>.Shared.Rent(whole);
        Array.Clear(all, 0, whole);
    }

    internal void Free()
    {
        ArrayPool<float>.Shared.Return(all);
        all = [];
    }

    public Span<float> S => all.AsSpan(0, length);
    private Span<Vector<float>> Rows => MemoryMarshal.Cast<float, Vector<float>>(all.AsSpan(0, whole));

    /// <summary>Lays another voice over this one; each counts by its own loudest moment.</summary>
    [MethodImpl(Hot)]
    public Voice Plus(Voice other, double gain = 1, double at = 0)
    {
        var from = S[Math.Min(length, (int)(at * Rate))..];
        Lay(other.S[..Math.Min(other.length, from.Length)], from, (float)gain * Top() / other.Top());
        other.Free();
        return this;
    }

    /// <summary>Adds a to b.</summary>
    [MethodImpl(Hot)]
    internal static void Lay(ReadOnlySpan<float> a, Span<float> b, float gain)
    {
        int i = 0;
        for (; i + Wide <= a.Length; i += Wide)
        {
            (new Vector<float>(b[i..]) + new Vector<float>(a[i..]) * gain).CopyTo(b[i..]);
        }

        for (; i < a.Length; i++)
        {
            b[i] += a[i] * gain;
        }
    }

    /// <summary>The loudest moment.</summary>
    [MethodImpl(Hot)]
    public float Top()
    {
        var top = Vector<float>.Zero;
        float t = 1e-9f;
        foreach (var row in Rows)
        {
            top = Vector.Max(top, Vector.Abs(row));
        }

        for (int k = 0; k < Wide; k++)
        {
            t = Math.Max(t, top[k]);
        }

        return t;
    }
}
