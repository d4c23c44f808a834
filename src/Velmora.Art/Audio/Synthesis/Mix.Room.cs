using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>The space around what was sent there.</summary>
public sealed partial class Mix
{
    /// <summary>
    /// What was sent, in whole rows of samples; a loop gets its own end in front, so that the tail is already there
    /// at the start.
    /// </summary>
    private float[] Sent(double before, out int from)
    {
        from = Loop ? (int)(before * Rate) : 0;
        var x = new float[(from + L.Length + Vector<float>.Count) / Vector<float>.Count * Vector<float>.Count];
        sent!.CopyTo(x, from);
        for (int i = from; i > 0;)
        {
            int n = Math.Min(i, L.Length);
            sent.AsSpan(L.Length - n).CopyTo(x.AsSpan(i -= n));
        }

        return x;
    }

    /// <summary>Repeats what was sent, left and right in turn, each time softer and duller.</summary>
    [MethodImpl(Hot)]
    public Mix Echo(double every, double keep = 0.4)
    {
        if (sent == null)
        {
            return this;
        }

        int d = (int)(every * Rate);
        float a = 0, b = 0, k = (float)keep;
        var x = Sent(every * Math.Ceiling(7 / -Math.Log(keep)), out int from);
        float[] left = new float[x.Length], right = new float[x.Length];
        for (int i = d; i < x.Length; i++)
        {
            left[i] = a += 0.4f * ((x[i - d] + right[i - d]) * k - a);
            right[i] = b += 0.4f * (left[i - d] * k - b);
        }

        Voice.Lay(left.AsSpan(from, L.Length), L, 1);
        Voice.Lay(right.AsSpan(from, L.Length), R, 1);
        return this;
    }

    /// <summary>A cheap room for what was sent: seconds until it is silent, and how bright it is in Hz.</summary>
    [MethodImpl(Hot)]
    public Mix Room(double length = 1.2, double bright = 4500)
    {
        if (sent == null)
        {
            return this;
        }

        const int Chunk = 4096, Past = 3200, Line = Past + Chunk;
        int[] size = [1327, 1571, 1823, 2069, 2309, 2579, 2843, 3109], spread = [149, 223, 347, 461];
        int wide = Vector<float>.Count;
        var x = Sent(length * 1.4, out int from);
        float same = (float)Math.Exp(-Math.Tau * bright / Rate), dull = 0;
        var lines = new float[8 * Line];
        var blur = spread.Select(d => new float[d + Chunk]).ToArray();
        Span<Vector<float>> now = stackalloc Vector<float>[8], keep = stackalloc Vector<float>[8];
        for (int n = 0; n < 8; n++)
        {
            keep[n] = new((float)Math.Pow(0.001, size[n] / (length * Rate)) / 2);
        }

        ref float line = ref lines[0];
        float[] l = new float[Chunk], r = new float[Chunk];
        for (int start = 0; start < x.Length; start += Chunk)
        {
            var part = x.AsSpan(start, Math.Min(Chunk, x.Length - start));
            int run = part.Length;
            dull = Dull(part, same, dull);
            for (int n = 0; n < 4; n++)
            {
                Blur(part, blur[n], spread[n]);
            }

            for (int i = 0; i < run; i += wide)
            {
                var sum = Vector<float>.Zero;
                // Each wall gives back its past, a little duller.
                for (int n = 0; n < 8; n++)
                {
                    nuint at = (nuint)(n * Line + Past + i - size[n]);
                    sum += now[n] = (Vector.LoadUnsafe(ref line, at) + Vector.LoadUnsafe(ref line, at - 1)) * keep[n];
                }

                (now[0] - now[2] + now[4] - now[6]).CopyTo(l, i);
                (now[1] - now[3] + now[5] - now[7]).CopyTo(r, i);
                sum = new Vector<float>(part[i..]) - sum * 0.25f;
                for (int n = 0; n < 8; n++)
                {
                    // And hears all the others.
                    (now[n] + sum).StoreUnsafe(ref line, (nuint)(n * Line + Past + i));
                }
            }

            for (int n = 0; n < 8; n++)
            {
                Array.Copy(lines, n * Line + run, lines, n * Line, Past);
            }

            int skip = Math.Max(0, from - start), end = Math.Min(run, from + L.Length - start);
            if (end <= skip)
            {
                continue;
            }

            Voice.Lay(l.AsSpan(skip, end - skip), L.AsSpan(start + skip - from), 0.5f);
            Voice.Lay(r.AsSpan(skip, end - skip), R.AsSpan(start + skip - from), 0.5f);
        }

        return this;
    }

    [MethodImpl(Hot)]
    private static float Dull(Span<float> x, float same, float last)
    {
        float twice = same * same, k = 1 - same;
        // Two at a time: less waiting for the one before.
        for (int i = 0; i < x.Length - 1; i += 2)
        {
            float a = x[i] * k, b = x[i + 1] * k + a * same;
            x[i] = last * same + a;
            x[i + 1] = last = last * twice + b;
        }

        return last;
    }

    /// <summary>An all-pass: smears a click into many without changing its colour.</summary>
    [MethodImpl(Hot)]
    private static void Blur(Span<float> x, float[] past, int delay)
    {
        for (int i = 0; i < x.Length; i += Vector<float>.Count)
        {
            var old = new Vector<float>(past, i);
            var into = new Vector<float>(x[i..]) - old * 0.6f;
            into.CopyTo(past, i + delay);
            (old + into * 0.6f).CopyTo(x[i..]);
        }

        Array.Copy(past, x.Length, past, 0, delay);
    }
}
