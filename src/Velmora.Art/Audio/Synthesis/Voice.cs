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
    /// <summary>Samples a second.</summary>
    public const int Rate = 44100;

    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;

    /// <summary>A row: as many samples as this machine counts at once.</summary>
    private static readonly int RowLength = Vector<float>.Count;

    private readonly int _length;

    /// <summary>In whole rows, so a little longer than the sound.</summary>
    private readonly int _fullLength;
    private float[] _memory;
    private bool _isEndless;

    public Voice(double seconds)
    {
        _length = Math.Max(1, (int)(seconds * Rate + 0.5));
        _fullLength = (_length / RowLength + 1) * RowLength;
        _memory = ArrayPool<float>.Shared.Rent(_fullLength);
        Array.Clear(_memory, 0, _fullLength);
    }

    public Span<float> Samples => _memory.AsSpan(0, _length);

    private Span<Vector<float>> Rows => MemoryMarshal.Cast<float, Vector<float>>(_memory.AsSpan(0, _fullLength));

    /// <summary>Lays another voice over this one; each counts by its own loudest moment.</summary>
    [MethodImpl(Hot)]
    public Voice Plus(Voice other, double gain = 1, double at = 0)
    {
        var from = Samples[Math.Min(_length, (int)(at * Rate))..];
        Lay(other.Samples[..Math.Min(other._length, from.Length)], from, (float)gain * Peak() / other.Peak());
        other.Free();
        return this;
    }

    /// <summary>The loudest moment.</summary>
    [MethodImpl(Hot)]
    public float Peak()
    {
        const float Silence = 1e-9f;
        var peaks = Vector<float>.Zero;
        foreach (var row in Rows)
        {
            peaks = Vector.Max(peaks, Vector.Abs(row));
        }

        float peak = Silence;
        for (int i = 0; i < RowLength; i++)
        {
            peak = Math.Max(peak, peaks[i]);
        }

        return peak;
    }

    internal void Free()
    {
        ArrayPool<float>.Shared.Return(_memory);
        _memory = [];
    }

    /// <summary>Adds a sound to what is there.</summary>
    [MethodImpl(Hot)]
    internal static void Lay(ReadOnlySpan<float> sound, Span<float> there, float gain)
    {
        int i = 0;
        for (; i + RowLength <= sound.Length; i += RowLength)
        {
            (new Vector<float>(there[i..]) + new Vector<float>(sound[i..]) * gain).CopyTo(there[i..]);
        }

        for (; i < sound.Length; i++)
        {
            there[i] += sound[i] * gain;
        }
    }
}
