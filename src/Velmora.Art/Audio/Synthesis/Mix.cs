using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>
/// The stereo picture. Whatever runs past the end of an ordinary mix is cut; in a loop it comes round to the start,
/// and so do the echo and the room, which is why loops have no seam.
/// </summary>
public sealed partial class Mix(double seconds, bool loop = false)
{
    private const int Rate = Voice.Rate;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;

    public readonly float[] L = new float[(int)(seconds * Rate + 0.5)], R = new float[(int)(seconds * Rate + 0.5)];
    public readonly bool Loop = loop;
    private float[]? sent;

    /// <summary>
    /// Places a voice. Gain is how loud its loudest moment becomes, pan -1 to 1, send its share for Echo and Room.
    /// </summary>
    public Mix Add(Voice v, double gain = 1, double at = 0, double pan = 0, double send = 0)
    {
        Put(v, gain / v.Top(), at, pan, send);
        v.Free();
        return this;
    }

    [MethodImpl(Hot)]
    internal Mix Put(Voice v, double gain, double at, double pan, double send)
    {
        double angle = (pan + 1) * Math.PI / 4;
        float l = (float)(gain * Math.Cos(angle)), r = (float)(gain * Math.Sin(angle));
        float w = (float)(gain * send);
        if (send > 0)
        {
            sent ??= new float[L.Length];
        }

        int to = (int)Math.Round(at * Rate), from = 0;
        to = Loop ? (to % L.Length + L.Length) % L.Length : Math.Max(0, to);
        while (from < v.S.Length && to < L.Length)
        {
            int n = Math.Min(v.S.Length - from, L.Length - to);
            Voice.Lay(v.S.Slice(from, n), L.AsSpan(to, n), l);
            Voice.Lay(v.S.Slice(from, n), R.AsSpan(to, n), r);
            if (send > 0)
            {
                Voice.Lay(v.S.Slice(from, n), sent.AsSpan(to, n), w);
            }

            from += n;
            to = Loop ? 0 : L.Length;
        }

        return this;
    }

    /// <summary>A few notes written as text (see Pitch.Read), beat seconds per beat.</summary>
    public Mix Notes(
        Rng r, Instrument play, string notes, double beat,
        double gain = 1, double at = 0, double pan = 0, double send = 0)
    {
        foreach (var (start, beats, keys) in Pitch.Read(notes))
        {
            foreach (int key in keys)
            {
                Add(
                    play(Pitch.Hz(key), beats * beat, 0.8, r),
                    gain / Math.Sqrt(keys.Length),
                    at + start * beat,
                    pan,
                    send);
            }
        }

        return this;
    }

    /// <summary>Many small things, thick at first and then thinner: coins, leaves, gravel, sparks.</summary>
    public Mix Scatter(Rng r, int count, double from, double to, Func<Voice> grain, double gain = 1, double send = 0)
    {
        for (int i = 0; i < count; i++)
        {
            Add(
                grain(),
                gain * r.Between(0.3, 1),
                from + (to - from) * Math.Pow(r.Between(0, 1), 1.5),
                r.Next() * 0.7,
                send);
        }

        return this;
    }
}
