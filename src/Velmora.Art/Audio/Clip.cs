using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Velmora.Art.Audio;

/// <summary>A finished sound: 16 bit stereo at 44.1 kHz, left and right in turn.</summary>
public sealed record Clip(short[] Pcm, bool Loop)
{
    private const int Rate = Voice.Rate;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;
    /// <summary>-1.5 dB.</summary>
    private const float Ceiling = 0.84f;

    public double Seconds => Pcm.Length / 2.0 / Rate;

    /// <summary>
    /// Takes out rumble and dead air, sets the loudness, keeps peaks under the ceiling, closes the ends.
    /// </summary>
    [MethodImpl(Hot)]
    public static Clip From(Mix mix, double loudness)
    {
        Span<float> l = mix.L, r = mix.R;
        Unrumble(l, r, mix.Loop);
        int n = l.Length;
        if (!mix.Loop)
        {
            float quiet = 0.0015f * Math.Max(Times(l, 1), Times(r, 1));
            while (n > 64 && Math.Abs(l[n - 1]) + Math.Abs(r[n - 1]) < quiet)
            {
                n--;
            }

            l = l[..n];
            r = r[..n];
        }

        // The ceiling took some of it: ask for that once more.
        if (Scale(l, r, loudness - Loudness(l, r), mix.Loop))
        {
            Scale(l, r, 1.5 * (loudness - Loudness(l, r)), mix.Loop);
        }

        if (!mix.Loop)
        {
            int fade = Math.Min(n / 8, Rate / 50), start = 24;
            for (int i = 0; i < fade; i++)
            {
                float g = (float)i / fade;
                g *= g * (3 - 2 * g);
                l[n - 1 - i] *= g;
                r[n - 1 - i] *= g;
            }

            for (int i = 0; i < start; i++)
            {
                l[i] *= (float)i / start;
                r[i] *= (float)i / start;
            }
        }

        var pcm = new short[n * 2];
        // Added to 1.5 * 2^23, a number leaves its nearest whole in the low bits.
        for (int i = 0; i < n; i++)
        {
            pcm[2 * i] = (short)BitConverter.SingleToInt32Bits(l[i] * 32767 + 12582912f);
            pcm[2 * i + 1] = (short)BitConverter.SingleToInt32Bits(r[i] * 32767 + 12582912f);
        }

        return new Clip(pcm, mix.Loop);
    }

    /// <summary>Two gentle steps below 22 Hz; takes out DC as well.</summary>
    [MethodImpl(Hot)]
    private static void Unrumble(Span<float> l, Span<float> r, bool loop)
    {
        double keep = Math.Exp(-Math.Tau * 22 / Rate), k = 1 - keep;
        Vector128<double> a = default, b = default;
        int n = l.Length;
        for (int i = loop ? -Math.Min(n, Rate) : 0; i < n; i++)
        {
            int at = i < 0 ? i + n : i;
            var x = Vector128.Create((double)l[at], r[at]);
            var y = x - a;
            var z = y - b;
            a = a * keep + x * k;
            b = b * keep + y * k;
            if (i >= 0)
            {
                (l[i], r[i]) = ((float)z[0], (float)z[1]);
            }
        }
    }

    /// <summary>
    /// LUFS-like: K-weighted as in ITU-R BS.1770, but over blocks of 100 ms (the ear's own span) so that taps count
    /// too; blocks 10 dB under the mean are left out.
    /// </summary>
    [MethodImpl(Hot)]
    public static double Loudness(ReadOnlySpan<float> l, ReadOnlySpan<float> r)
    {
        const int Hop = Rate / 40;
        double k = Math.Tan(Math.PI * 1681.97 / Rate), q = k / 0.70717;
        double h = Math.Pow(10, 3.99984 / 20), m = Math.Pow(h, 0.49966677);
        double n = 1 + q + k * k, b0 = (h + m * q + k * k) / n, b1 = 2 * (k * k - h) / n, b2 = (h - m * q + k * k) / n;
        double a1 = 2 * (k * k - 1) / n, a2 = (1 - q + k * k) / n;
        k = Math.Tan(Math.PI * 38.135 / Rate);
        q = k / 0.50033;
        n = 1 + q + k * k;
        double c1 = 2 * (k * k - 1) / n, c2 = (1 - q + k * k) / n;

        // Both halves at once: two ears, two places.
        int half = (l.Length + 2 * Hop - 1) / (2 * Hop), jump = half * Hop;
        var hops = new double[2 * half + 3];
        Vector256<double> s1 = default, s2 = default, t1 = default, t2 = default;
        // The second half warms up on the end of the first.
        for (int hop = -1, i = -Hop; hop < half; hop++)
        {
            var sum = Vector256<double>.Zero;
            for (int end = i + Hop; i < end; i++)
            {
                int j = i + jump;
                bool now = i >= 0 && i < l.Length, then = j < l.Length;
                var x = Vector256.Create(now ? l[i] : 0d, now ? r[i] : 0d, then ? l[j] : 0d, then ? r[j] : 0d);
                var y = x * b0 + s1;
                s1 = x * b1 + s2 - y * a1;
                s2 = x * b2 - y * a2;
                var z = y + t1;
                t1 = t2 - y * 2 - z * c1;
                t2 = y - z * c2;
                sum += z * z;
            }

            if (hop >= 0)
            {
                (hops[hop], hops[hop + half]) = ((sum[0] + sum[1]) / (Hop * 4), (sum[2] + sum[3]) / (Hop * 4));
            }
        }

        int blocks = Math.Max(1, (l.Length + Hop - 1) / Hop - 3);
        double Mean(double over)
        {
            double all = 0;
            int count = 0;
            for (int i = 0; i < blocks; i++)
            {
                double e = hops[i] + hops[i + 1] + hops[i + 2] + hops[i + 3];
                if (e > over)
                {
                    all += e;
                    count++;
                }
            }

            return all / Math.Max(1, count);
        }

        return -0.691 + 10 * Math.Log10(Mean(Mean(1e-7) * 0.1) + 1e-12);
    }

    /// <summary>
    /// Louder or softer; where that goes over the ceiling it turns down just before the peak and slowly up again
    /// after it.
    /// </summary>
    [MethodImpl(Hot)]
    private static bool Scale(Span<float> l, Span<float> r, double db, bool loop)
    {
        float gain = (float)Math.Pow(10, db / 20);
        if (Math.Max(Times(l, gain), Times(r, gain)) <= Ceiling)
        {
            return false;
        }

        int first = 0, n = l.Length;
        // Nothing to do long before the first peak or after the last.
        if (!loop)
        {
            while (Math.Abs(l[first]) <= Ceiling && Math.Abs(r[first]) <= Ceiling)
            {
                first++;
            }

            while (Math.Abs(l[n - 1]) <= Ceiling && Math.Abs(r[n - 1]) <= Ceiling)
            {
                n--;
            }

            first = Math.Max(0, first - Rate / 50);
            n = Math.Min(l.Length, n + Rate / 3);
        }

        var over = new float[n];
        float after = MathF.Exp(-1f / (0.05f * Rate)), before = MathF.Exp(-1f / (0.0015f * Rate)), e = 0;
        for (int round = loop ? 0 : 1; round < 2; round++)
        {
            for (int i = first; i < n; i++)
            {
                over[i] = e = Math.Max(Math.Max(Math.Abs(l[i]), Math.Abs(r[i])) / Ceiling - 1, e * after);
            }
        }

        e = 0;
        for (int round = loop ? 0 : 1; round < 2; round++)
        {
            for (int i = n - 1; i >= first; i--)
            {
                over[i] = e = Math.Max(over[i], e * before);
            }
        }

        for (int i = first; i < n; i++)
        {
            float g = 1 / (1 + over[i]);
            l[i] *= g;
            r[i] *= g;
        }

        return true;
    }

    /// <summary>Gives back the new top.</summary>
    [MethodImpl(Hot)]
    private static float Times(Span<float> x, float gain)
    {
        var top = Vector<float>.Zero;
        int i = 0;
        float t = 0;
        for (; i + Vector<float>.Count <= x.Length; i += Vector<float>.Count)
        {
            var v = new Vector<float>(x[i..]) * gain;
            v.CopyTo(x[i..]);
            top = Vector.Max(top, Vector.Abs(v));
        }

        for (; i < x.Length; i++)
        {
            x[i] *= gain;
            t = Math.Max(t, Math.Abs(x[i]));
        }

        for (int k = 0; k < Vector<float>.Count; k++)
        {
            t = Math.Max(t, top[k]);
        }

        return t;
    }

    /// <summary>The same as a .wav file.</summary>
    public byte[] Wav()
    {
        var file = new MemoryStream(44 + Pcm.Length * 2);
        var w = new BinaryWriter(file);
        w.Write("RIFF"u8);
        w.Write(36 + Pcm.Length * 2);
        w.Write("WAVEfmt "u8);
        w.Write(16);
        w.Write((short)1);
        w.Write((short)2);
        w.Write(Rate);
        w.Write(Rate * 4);
        w.Write((short)4);
        w.Write((short)16);
        w.Write("data"u8);
        w.Write(Pcm.Length * 2);
        w.Write(System.Runtime.InteropServices.MemoryMarshal.AsBytes<short>(Pcm));
        return file.ToArray();
    }
}
